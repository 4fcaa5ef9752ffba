/*
 * Checks how the gallery grows and renews itself, by looking at what it hands to the grid. The
 * grid is replaced by a function that keeps its props, and the server by one that makes up as many
 * videos as are asked for, up to `mockCount`.
 */
import { act, waitFor } from '@testing-library/react-native';

import { actionEnds } from '../../../components/useRefetchAfterActions';
import type { MediaGrid } from '../../media/MediaGrid';
import { renderPage } from '../../renderPage';
import { FanzoneGallery } from './FanzoneGallery';

/** What the grid was told last. */
const grid = {} as Parameters<typeof MediaGrid>[0];
jest.mock('../../media/MediaGrid', () => ({
  MediaGrid: (props: object) => void Object.assign(grid, props),
}));
/**
 * Read anew at each request, so a test can change what the server has between two of them.
 */
let mockCount = 15;
jest.mock('../../../api/client', () => ({
  api: {
    post: async (_address: string, { videoPerPage }: { videoPerPage: number }) => {
      // With 15 there, asking for 10 gives 10 and asking for 20 gives 15.
      const videos = Array.from({ length: Math.min(videoPerPage, mockCount) }, (_, _id) => ({
        _id,
      }));
      return {
        data: { data: { result: { videos, videosCount: mockCount, images: [], imagesCount: 0 } } },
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

  // A post was still being deleted as the gallery opened.
  mockCount = 13;
  // The gallery had grown to two pages, so renewing asks for 20 again and gets the 13 that are
  // left. Asking for the first page's 10 would lose three of them.
  act(() => actionEnds.emit(0));
  await waitFor(() => expect(grid.items.rows).toHaveLength(13));
});
