import { useCallback } from 'react';

import { SNACKBAR, showSnackbar } from '../../services/snackbar';
import { useDispatch } from '../../store/hooks';
import { postChanges } from '../../store/postChanges';
import type { Id } from '../../types/records';

const GONE = 'This post has been deleted or is currently unavailable.';

/** For a page about a post that the server doesn't have any more. The lists lose it, too. */
export function useSayGone() {
  const dispatch = useDispatch();
  return useCallback(
    (postcard: Id) => {
      showSnackbar(GONE, { duration: SNACKBAR.long });
      dispatch(postChanges.removeItemFromFeed(postcard));
    },
    [dispatch],
  );
}
