import { Linking } from 'react-native';
import branch from 'react-native-branch';

import { onLink } from './deepLinks';

jest.mock('react-native-branch', () => ({ subscribe: jest.fn() }));
jest.useFakeTimers();
beforeEach(() => jest.clearAllMocks());

test.each([
  // what a link does, how the phone and the link service tell of it, what the app hears
  ['starts the app', 'start:a', 'a'],
  ['starts the app, and comes as an event, too', 'start:a event:a', 'a'],
  ['starts the app, and comes as an event first', 'event:a start:a', 'a'],
  ['comes while the app runs', 'start: event:a', 'a'],
  ['is opened again later', 'start:a later event:a', 'a a'],
  ['follows another one, which the service names again', 'start:a event:b service:a', 'a b'],
  ['belongs to the service', 'start: service: own own', 'clicked'],
  ['belongs to the service and is opened again later', 'own later own', 'clicked clicked'],
])('a link that %s', async (_title, reports, heard) => {
  let answer = (_address: string | null) => {};
  const initial = new Promise<string | null>((resolve) => (answer = resolve));
  jest.mocked(Linking.getInitialURL).mockReturnValue(initial);
  const told: unknown[] = [];
  onLink((params) => told.push(params['+non_branch_link'] ?? 'clicked'));
  const [[, open]] = jest.mocked(Linking.addEventListener).mock.calls;
  const service = jest.mocked(branch.subscribe).mock.calls[0][0] as (report: object) => void;

  for (const report of reports.split(' ')) {
    const [way, address] = report.split(':');
    if (way === 'start') answer(address || null);
    if (way === 'event') open({ url: address });
    if (way === 'service') service({ uri: address, params: {}, error: 'No answer' });
    if (way === 'own') service({ params: { '+clicked_branch_link': true } });
    if (way === 'later') jest.advanceTimersByTime(60_000);
    await Promise.resolve();
  }
  expect(told.join(' ')).toBe(heard);
});
