/*
 * Checks the address that the tracker hands to its web page, with and without a match or a token.
 * A stub in place of `WebPage` records the `url` it gets, which is a function, and the test calls
 * it with the token itself.
 */
import { render } from '@testing-library/react-native';

import type { WebAddress } from '../../components/useSiteAddress';
import type { ScreenProps } from '../../types/screens';
import { LiveMatchTracker } from './LiveMatchTracker';

let address: WebAddress;
jest.mock('../../components/WebPage', () => ({
  WebPage: ({ url }: { url: WebAddress }) => {
    address = url;
    return null;
  },
}));

test.each([
  ['the match that is live, for the person who looks', 'token', { matchId: 7 }, 'token?matchId=7'],
  ['the match of the settings when none is named', 'token', undefined, 'token?matchId=41972185'],
  ['a match for a guest', '', { matchId: 7 }, '?matchId=7'],
])('shows %s', (_title, token, params, ending) => {
  const props = { route: { params } } as ScreenProps<'LiveMatchTracker'>;
  render(<LiveMatchTracker {...props} />);
  // A bare "?" would be an operator in the pattern, so it is escaped. The closing "$" makes sure
  // that nothing follows the match id.
  expect(address instanceof Function && address(token)).toMatch(
    new RegExp(`/lmt-mobile/${ending.replace('?', '\\?')}$`),
  );
});
