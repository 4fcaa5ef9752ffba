import { useState } from 'react';

import { usePagedList } from '../../components/lists/usePagedList';
import { isLastPage } from '../../services/records';
import { useRequest, useStore } from '../../store/hooks';
import { lockerRoomActions } from '../../store/lockerRoom';
import type { GalleryItem, Id, MediaType } from '../../types/records';
import type { PageOfUser } from '../../types/requests';

type Ask = ReturnType<typeof useRequest>;
type Found = { rows: GalleryItem[]; total?: number };

const fetchers: Record<MediaType, (ask: Ask, query: PageOfUser) => Promise<Found>> = {
  image: async (ask, query) => {
    const { photos, photosCount } = await ask(lockerRoomActions.fetchUserPhotos, query);
    return { rows: photos, total: photosCount };
  },
  video: async (ask, query) => {
    const { videos, videosCount } = await ask(lockerRoomActions.fetchUserVideos, query);
    return { rows: videos, total: videosCount };
  },
};

const PER_PAGE = 9;

/** All photos that somebody has posted, or all videos. */
export function useMedia(user: Id, type: MediaType) {
  const ask = useRequest();
  const isPrivate = useStore(({ profiles }) => profiles[user]?.permission?.gallery === false);
  const [total, setTotal] = useState<number>();
  const [restarts, setRestarts] = useState(0);

  const fetchPage = async (page: number, perPage: number) => {
    const found = await fetchers[type](ask, { user, page, perPage });
    setTotal(found.total);
    return found.rows;
  };
  const items = usePagedList(
    async (page) => {
      const rows = await fetchPage(page, PER_PAGE);
      return { rows, last: isLastPage(rows, PER_PAGE) };
    },
    { filter: `${user} ${restarts}`, renewOnFocus: true },
  );

  /** Takes away what the server no longer has. The rest keeps its place. */
  const sift = async () => {
    if (items.rows.length === 0) return;
    // New ones may have moved them down.
    const asked = items.rows.length + PER_PAGE;
    try {
      const left = new Set((await fetchPage(1, asked)).map(({ _id }) => _id));
      const gone = new Set(items.rows.map(({ _id }) => _id).filter((id) => !left.has(id)));
      items.change((rows) => rows.filter(({ _id }) => !gone.has(_id)));
    } catch {
      // Nobody can say which of them are left.
      setTotal(undefined);
      setRestarts((count) => count + 1);
    }
  };

  // What the server sends all the same is there to be seen.
  const isLocked = isPrivate && items.state === 'ready' && items.rows.length === 0;
  return isLocked
    ? { items: { ...items, state: 'locked' as const }, sift }
    : { items, total, sift };
}
