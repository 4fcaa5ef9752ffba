import { useState } from 'react';

import { usePagedList } from '../../components/lists/usePagedList';
import { useRequest } from '../../store/hooks';
import { varnoTvActions } from '../../store/varnoTv';
import type { TvVideo } from '../../types/records';
import { beginFetch, useReelUpdates } from './reelUpdates';

/** The chosen video, which is known already and plays at once, and those that follow it. */
export function useReels(chosen: TvVideo) {
  const ask = useRequest();
  const [known, setKnown] = useState([chosen]);
  const { rows, ...list } = usePagedList(async (page) => {
    const applyUpdates = beginFetch();
    const query = { page, perPage: 5, varnoTv: chosen._id };
    const { resultArray } = await ask(varnoTvActions.fetchVarnoTVDetails, query);
    return { rows: applyUpdates(resultArray), last: resultArray.length === 0 };
  });
  useReelUpdates((update) => {
    setKnown(update);
    list.changeShown(update);
  });
  return { ...list, reels: rows.length > 0 ? rows : known };
}
