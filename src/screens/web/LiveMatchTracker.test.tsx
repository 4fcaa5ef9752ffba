import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { configureStore } from '../../store';
import type { ScreenProps } from '../../types/screens';
import { LiveMatchTracker } from './LiveMatchTracker';

let address = '';
jest.mock('../../components/WebPage', () => ({
  WebPage: ({ url }: { url: string }) => {
    address = url;
    return null;
  },
}));

test.each([
  ['the match that is live, for the person who looks', 'token', { matchId: 7 }, 'token?matchId=7'],
  ['the match of the settings when none is named', 'token', undefined, 'token?matchId=41972185'],
  ['a match for a guest', '', { matchId: 7 }, '?matchId=7'],
])('shows %s', (_title, token, params, ending) => {
  const store = configureStore();
  store.dispatch({ type: 'UPDATE_AUTH_TOKEN', token });
  const props = { route: { params } } as ScreenProps<'LiveMatchTracker'>;
  render(
    <Provider store={store}>
      <LiveMatchTracker {...props} />
    </Provider>,
  );
  expect(address).toMatch(new RegExp(`/lmt-mobile/${ending.replace('?', '\\?')}$`));
});
