/*
 * Checks which request `TeamNews` sends first and which title it sets, for different route params.
 * The list and the server are replaced, so only the page's own work is looked at.
 */
import { waitFor } from '@testing-library/react-native';

import { navigationRef } from '../../services/navigation';
import type { MainPages } from '../../types/routes';
import { renderPage } from '../renderPage';
import { TeamNews } from './TeamNews';

jest.mock('./NewsList', () => ({ NewsList: () => null }));
let asked: object;
// Keeps the query for the test to compare and answers with no rows.
jest.mock('../../api/client', () => ({
  api: {
    post: async (_address: string, query: object) => {
      asked = query;
      return { data: { data: { result: [] } } };
    },
  },
}));

// Title, params, and the part of the query that differs. The league is sent in small letters but
// keeps its own spelling in the title.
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
])('%s', async (title, params, query) => {
  renderPage('TeamNews', TeamNews, params);
  await waitFor(() => expect(asked).toEqual({ page: 1, perPage: 12, ...query }));
  expect(navigationRef.getCurrentOptions()).toHaveProperty('title', title);
});
