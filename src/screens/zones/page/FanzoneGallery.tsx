import { useLayoutEffect, useRef } from 'react';

import { ListEmptyComponent } from '../../../components/lists/ListEmptyComponent';
import { usePagedList } from '../../../components/lists/usePagedList';
import { fanzoneActions } from '../../../store/fanzone';
import { useRequest } from '../../../store/hooks';
import type { ScreenProps } from '../../../types/screens';
import { MediaGrid } from '../../media/MediaGrid';

/** All photos of a fan zone, or all its videos. */
export function FanzoneGallery({ route, navigation }: ScreenProps<'FanzonePhotos'>) {
  const { zoneId: zone_id, type, title = '' } = route.params;
  const ask = useRequest();

  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  // Each time all of them and ten more: what was posted meanwhile moves none of them out of sight.
  const photos = async (perPage: number) => {
    const query = { zone_id, photoPage: 1, photoPerPage: perPage };
    const { images, imagesCount } = (await ask(fanzoneActions.getFanzeonGallery, query)).result;
    return { rows: images, last: images.length >= imagesCount };
  };
  const videos = async (perPage: number) => {
    const query = { zone_id, videoPage: 1, videoPerPage: perPage };
    const { videos, videosCount = 0 } = (await ask(fanzoneActions.getFanzeonGallery, query)).result;
    return { rows: videos, last: videos.length >= videosCount };
  };
  const isVideos = type === 'videos';
  // All that stand come again together: any of them may have gone.
  const standing = useRef(1);
  const items = usePagedList(
    (page) => {
      standing.current = Math.max(standing.current, page);
      return (isVideos ? videos : photos)(10 * standing.current);
    },
    { renewOnFocus: true },
  );

  return (
    <MediaGrid
      items={items}
      type={isVideos ? 'video' : 'image'}
      empty={
        <ListEmptyComponent
          icon="imageEmpty"
          iconSize={{ width: 80, height: 80 }}
          title="No Photos Found"
        />
      }
    />
  );
}
