const mockLinking = { getInitialURL: jest.fn(), addEventListener: jest.fn() };
const mockService = { subscribe: jest.fn() };
const mockExtra = { hasLinkService: true };
jest.mock('react-native/Libraries/Linking/Linking', () => ({ default: mockLinking }));
jest.mock('react-native-branch', () => mockService);
jest.mock('expo-constants', () => ({ expoConfig: { extra: mockExtra } }));
jest.useFakeTimers();

/** The app begins to run. */
function start() {
  jest.clearAllMocks();
  let run!: typeof import('./deepLinks');
  jest.isolateModules(() => (run = jest.requireActual('./deepLinks')));
  return run.onLink;
}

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
  ['opened the app long before its window is made anew', 'start:a later close open', 'a'],
  ['brings the app a new window', 'start:a later close event:b later open later close open', 'a b'],
  ['the old window still hears', 'start:a later event:b close open', 'a b b'],
])('a link that %s', async (_title, reports, heard) => {
  const onLink = start();
  let answer = (_address: string | null) => {};
  const initial = new Promise<string | null>((resolve) => (answer = resolve));
  mockLinking.getInitialURL.mockReturnValue(initial);
  const told: unknown[] = [];
  const openWindow = () => onLink((params) => told.push(params['+non_branch_link'] ?? 'clicked'));
  const closeWindow = openWindow();
  const [[, open]] = mockLinking.addEventListener.mock.calls;
  const [[service]] = mockService.subscribe.mock.calls;

  for (const report of reports.split(' ')) {
    const [way, address] = report.split(':');
    if (way === 'start') answer(address || null);
    if (way === 'event') open({ url: address });
    if (way === 'service') service({ uri: address, params: {}, error: 'No answer' });
    if (way === 'own') service({ params: { '+clicked_branch_link': true } });
    if (way === 'later') jest.advanceTimersByTime(60_000);
    if (way === 'close') closeWindow();
    if (way === 'open') openWindow();
    await Promise.resolve();
  }
  expect(told.join(' ')).toBe(heard);
});

test('without a key, the link service is left alone', () => {
  mockLinking.getInitialURL.mockResolvedValue(null);
  mockExtra.hasLinkService = false;
  start()(() => {});
  expect(mockService.subscribe).not.toHaveBeenCalled();
});
