import type { RefObject } from 'react';

import type { AlertHandle } from '../../components/sheets/AlertView';
import { UNKNOWN_ERROR } from '../../services/failures';
import { SNACKBAR, showSnackbar } from '../../services/snackbar';
import type { ApiEnvelope } from '../../types/api';
import type { GiveUp } from './useForm';

/**
 * What the server says to a request for an account: in the page's dialog, which leads on to the
 * log-in, or in passing to somebody who has left the page. Should they come back to it, its form is empty.
 */
export function outcomeOf(
  reply: ApiEnvelope,
  dialog: RefObject<AlertHandle | null>,
  openLogin: () => void,
  giveUp: GiveUp,
  empty?: () => void,
) {
  const { status, message = status === 1 ? 'Done' : UNKNOWN_ERROR } = reply;
  if (status !== 1) {
    return giveUp(reply, () => dialog.current?.setValues('alert', 'Alert', message));
  }
  return {
    here: () =>
      dialog.current?.setValues('success', 'Success', message, [
        { title: 'OK', onPress: openLogin },
      ]),
    elsewhere() {
      empty?.();
      showSnackbar(message, { duration: SNACKBAR.long });
    },
  };
}
