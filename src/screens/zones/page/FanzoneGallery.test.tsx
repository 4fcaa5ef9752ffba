import { act, waitFor } from '@testing-library/react-native';

import type { MediaGrid } from '../../media/MediaGrid';
import { renderPage } from '../../renderPage';
import { FanzoneGallery } from './FanzoneGallery';

/** What the grid was told last. */
const grid = {} as Parameters<typeof MediaGrid>[0];
jest.mock('../../media/MediaGrid', () => ({
  MediaGrid: (props: object) => void Object.assign(grid, props),
}));
jest.mock('../../../api/client', () => ({
  api: {
    post: async (_address: string, { videoPerPage }: { videoPerPage: number }) => {
      const videos = Array.from({ length: Math.min(videoPerPage, 15) }, (_, _id) => ({ _id }));
      return {
        data: { data: { result: { videos, videosCount: 15, images: [], imagesCount: 0 } } },
      };
    },
  },
}));

test('a gallery brings ten videos more each time, until it has them all', async () => {
  renderPage('FanzonePhotos', FanzoneGallery, { zoneId: 'zone', type: 'videos' });
  await waitFor(() => expect(grid.items.rows).toHaveLength(10));
  expect(grid.items.hasMore).toBe(true);
  act(() => grid.items.loadMore());
  await waitFor(() => expect(grid.items.rows).toHaveLength(15));
  expect(grid.items.hasMore).toBe(false);
  expect(grid.type).toBe('video');
});
