import { usePagedList } from '../../../components/lists/usePagedList';
import { fanzoneActions } from '../../../store/fanzone';
import { useRequest } from '../../../store/hooks';
import type { Id, Postcard } from '../../../types/records';

/** The posts of a fan zone. For whom it isn't open there are none, and nobody asks. */
export function useZoneFeed(zone_id: Id, perPage: number, isOpen = true) {
  const ask = useRequest();
  return usePagedList<Postcard>(
    async (page) => {
      if (!isOpen) return { rows: [], last: true };
      const { result } = await ask(fanzoneActions.getFanzoneFeeds, {
        page,
        perPage,
        favourites: [],
        sort: 'Recent',
        zone_id,
      });
      return { rows: result.data, last: result.count < perPage };
    },
    { filter: String(isOpen), renewOnFocus: true },
  );
}
