import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { configureStore } from '../../store';
import type { MainPages } from '../../types/routes';
import { TeamNews } from './TeamNews';

jest.mock('./NewsList', () => ({ NewsList: () => null }));
let asked: object;
jest.mock('../../api/client', () => ({
  api: {
    post: async (_address: string, query: object) => {
      asked = query;
      return { data: { data: { result: [] } } };
    },
  },
}));

const navigation = createNavigationContainerRef();
const Stack = createNativeStackNavigator<Pick<MainPages, 'TeamNews'>>();

test.each<[string, MainPages['TeamNews'] | undefined, object]>([
  ['NFL News', undefined, { league: 'nfl', channel_id: '', zoneType: '' }],
  [
    'NCAAMB Top 25 News',
    { league: 'NCAAMB', team: '', zoneType: 'top_25', heading: 'Top 25' },
    { league: 'ncaamb', channel_id: '', zoneType: 'top_25' },
  ],
  [
    'NBA Sand Mesa Cacti News',
    { league: 'NBA', team: 'global-smc', zoneType: '', heading: '', teamName: 'Sand Mesa Cacti' },
    { league: 'nba', channel_id: 'global-smc', zoneType: '' },
  ],
])('%s', async (title, initialParams, query) => {
  render(
    <Provider store={configureStore()}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="TeamNews" component={TeamNews} initialParams={initialParams} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await waitFor(() => expect(asked).toEqual({ page: 1, perPage: 12, ...query }));
  expect(navigation.getCurrentOptions()).toHaveProperty('title', title);
});
