import { useCallback, useMemo, useState } from 'react';

import { usePagedList } from '../../components/lists/usePagedList';
import { useAsk } from '../../store/hooks';
import { varnoTvActions } from '../../store/varnoTv';
import type { Id, TvVideo } from '../../types/records';

export type ChangeReel = (reel: TvVideo, next: (reel: TvVideo) => TvVideo) => void;

/** The chosen video, which is known already and plays at once, and those that follow it. */
export function useReels(chosen: TvVideo) {
  const ask = useAsk();
  const { rows, refresh, ...list } = usePagedList(async (page) => {
    const query = { page, perPage: 5, varnoTv: chosen._id };
    const { resultArray } = await ask(varnoTvActions.fetchVarnoTVDetails, query);
    return { rows: resultArray, last: resultArray.length === 0 };
  });

  // Whatever the viewer has done holds, also when a page comes that doesn't know of it yet.
  const [changed, setChanged] = useState<Record<Id, TvVideo>>({});
  const change: ChangeReel = useCallback(
    (reel, next) =>
      setChanged((before) => ({ ...before, [reel._id]: next(before[reel._id] ?? reel) })),
    [],
  );
  const reels = useMemo(
    () => (rows.length > 0 ? rows : [chosen]).map((reel) => changed[reel._id] ?? reel),
    [rows, chosen, changed],
  );

  return {
    ...list,
    reels,
    change,
    refresh: () => {
      setChanged({});
      return refresh();
    },
  };
}
