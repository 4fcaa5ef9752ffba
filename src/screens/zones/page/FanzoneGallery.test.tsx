import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { configureStore } from '../../../store';
import type { MainPages } from '../../../types/routes';
import type { MediaGrid } from '../../media/MediaGrid';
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

const Stack = createNativeStackNavigator<Pick<MainPages, 'FanzonePhotos'>>();

test('a gallery brings ten videos more each time, until it has them all', async () => {
  render(
    <Provider store={configureStore()}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen
            name="FanzonePhotos"
            component={FanzoneGallery}
            initialParams={{ zoneId: 'zone', type: 'videos' }}
          />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await waitFor(() => expect(grid.items.rows).toHaveLength(10));
  expect(grid.items.hasMore).toBe(true);
  act(() => grid.items.loadMore());
  await waitFor(() => expect(grid.items.rows).toHaveLength(15));
  expect(grid.items.hasMore).toBe(false);
  expect(grid.type).toBe('video');
});
