import { useCallback, useMemo, useState } from 'react';

import { usePagedList } from '../../components/lists/usePagedList';
import { useAsk } from '../../store/hooks';
import { varnoTvActions } from '../../store/varnoTv';
import type { Id, TvVideo } from '../../types/records';

type Change = (reel: TvVideo) => TvVideo;
export type ChangeReel = (reel: Id, next: Change) => void;

/** The chosen video, which is known already and plays at once, and those that follow it. */
export function useReels(chosen: TvVideo, onChange?: ChangeReel) {
  const ask = useAsk();
  const { rows, refresh, ...list } = usePagedList(async (page) => {
    const query = { page, perPage: 5, varnoTv: chosen._id };
    const { resultArray } = await ask(varnoTvActions.fetchVarnoTVDetails, query);
    return { rows: resultArray, last: resultArray.length === 0 };
  });

  // A page may come that was sent before the viewer did something, or one that knows of it already.
  // So a change is made to whatever comes, and says what a reel becomes, not by how much it differs.
  const [changes, setChanges] = useState<Record<Id, Change>>({});
  const change: ChangeReel = useCallback(
    (reel, next) => {
      setChanges(({ [reel]: last, ...others }) => ({
        ...others,
        [reel]: last ? (before) => next(last(before)) : next,
      }));
      onChange?.(reel, next);
    },
    [onChange],
  );
  const reels = useMemo(
    () => (rows.length > 0 ? rows : [chosen]).map((reel) => changes[reel._id]?.(reel) ?? reel),
    [rows, chosen, changes],
  );

  return {
    ...list,
    reels,
    change,
    refresh: () => {
      // The reels that come know it all. Until then those that stand keep it.
      if (rows.length > 0) {
        list.change(() => reels);
        setChanges({});
      }
      return refresh();
    },
  };
}
