/** As at a new start of the app: flags hold for a whole run. */
const atNewStart = () => {
  // Flags, answers, switches and modes live at the top of the module. Without the reset, what one
  // case has learned or set would reach the next.
  jest.resetModules();
  return jest.requireActual<typeof import('./features')>('./features');
};

// A column counts only if the feature names it: the first row asks for nothing, and presence has
// no extension. The last row is off although its flag is on, because the switch `calls` is.
test.each([
  ['isHideDeletedMessagesEnabled', 'no answer', 'no answer', true],
  ['isUserPresenceEnabled', 'on', 'no answer', true],
  ['isUserPresenceEnabled', 'off', 'on', false],
  ['isUserPresenceEnabled', 'no answer', 'on', false],
  ['isReactionsEnabled', 'on', 'on', true],
  ['isReactionsEnabled', 'on', 'off', false],
  ['isReactionsEnabled', 'on', 'no answer', false],
  ['isCallListEnabled', 'on', 'on', false],
] as const)(
  '%s, with its flag %s and its extension %s: %s',
  async (feature, first, second, isOn) => {
    const answer = (said: string) => async () => {
      if (said === 'no answer') throw new Error('The service is away.');
      return said === 'on';
    };
    jest.doMock('../services/chatService', () => ({
      chat: { isFeatureEnabled: answer(first), isExtensionEnabled: answer(second) },
    }));
    // The module is loaded after the mock is in place, so it gets the mocked service.
    expect(await atNewStart().isFeatureOn(feature)).toBe(isOn);
  },
);

test('a feature without its switch is off', async () => {
  const { UIKitSettings, isFeatureOn } = atNewStart();
  UIKitSettings.setHideDeletedMessages(false);
  expect(await isFeatureOn('isHideDeletedMessagesEnabled')).toBe(false);
});

// Modes are compared as they are spelt, so 'GROUPS' changes nothing.
test.each([
  ['groups', 'groups'],
  ['GROUPS', 'all_chats'],
  ['   ', 'all_chats'],
])('set to "%s", the list of chats holds "%s"', (mode, held) => {
  const { UIKitSettings, modes } = atNewStart();
  UIKitSettings.setChatListMode(mode);
  expect(modes.chatListMode).toBe(held);
});
