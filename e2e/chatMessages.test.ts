/*
 * Reads conversations as a person would: scrolling back to the beginning, moving by keyboard, and
 * opening links, videos and photos. The scrolling tests record what stands on the screen at many
 * moments, because a message that is out of order or missing may show for just a short while. The
 * heights of bubbles are compared before and after new messages, to prove that the reader's place
 * holds. `scrollUpTo` does the moving and hands its looks to the caller, who checks them.
 */
import { expect, test, type Locator, type Page } from './app';
import { bubble, openChats, openConversation, textToMaya } from './chatSteps';
import { press } from './steps';

/** Whatever stands in a conversation, from top to bottom, with its height on the screen. */
const placesOf = async (what: Locator) => {
  // Reads heights and texts in one go inside the page, so that they belong to the same moment even
  // while the list moves.
  const places = await what.evaluateAll((shown) =>
    shown
      // The list may have taken it away since it was found.
      .filter((one) => one.isConnected)
      .map((one) => [one.getBoundingClientRect().top, one.textContent] as const),
  );
  // Sorted by height, as the order in the page need not be the order on the screen.
  return places.sort(([one], [other]) => one - other);
};

/** Gives what stood there at each look on the way. Only what is near the screen is drawn, by and by. */
async function scrollUpTo(page: Page, text: string) {
  const looks: (string | null)[][] = [];
  const look = async () => {
    const places = await placesOf(page.getByRole('article'));
    looks.push(places.map(([, one]) => one));
    return places.some(([top]) => top > -200 && top < 400);
  };
  await page.mouse.move(200, 400);
  // Each round scrolls up by 600, looks every 50 ms until a message begins between -200 and 400,
  // then gives the wanted text 100 ms to be in sight. If it isn't, the next round follows at once.
  await expect(async () => {
    await page.mouse.wheel(0, -600);
    // Nobody scrolls on before there is something to read.
    await expect.poll(look, { intervals: [50] }).toBe(true);
    await expect(bubble(page, text)).toBeInViewport({ timeout: 100 });
  }).toPass({ intervals: [0] });
  // One more look, so that the place where the scrolling ended is recorded too.
  await look();
  return looks;
}

/**
 * "Game 24: ..." gives 24. Texts without a game, and null, give nothing and drop out, so dates or
 * other talk don't disturb the comparison.
 */
const gamesIn = (texts: (string | null)[]) =>
  texts.flatMap((text) => text?.match(/Game (\d+)/)?.[1] ?? []).map(Number);

/**
 * Sorts a copy, since `sort` changes its array and would make the comparison with the original
 * meaningless. The comparator is needed as well: by default 10 comes before 9.
 */
const sorted = (numbers: number[]) => [...numbers].sort((one, other) => one - other);

test('a long conversation goes back to its beginning, and keeps the reader’s place', async ({
  page,
  server,
}) => {
  await openChats(page);
  await openConversation(page, 'Theo');
  await expect(bubble(page, 'I am still standing on the couch.')).toBeInViewport();

  // The second page gets lost once.
  await server.fail('/fanchat/messages', 500, 1);
  // Ends where the lost page leaves off. The looks from before and after "Try again" are checked
  // together, so a gap or a mix-up at the seam would be noticed.
  const newer = await scrollUpTo(page, 'Game 24:');
  await press(page, 'Try again');
  const looks = [...newer, ...(await scrollUpTo(page, 'Game 1:'))];
  for (const games of looks.map(gamesIn)) expect(games).toEqual(sorted(games));
  const all = [...new Set(looks.flat())];
  // The set counts a message once, however many looks have seen it. The expected row is 1, 1, 2, 2
  // and so on: index 0 and 1 give 1, index 71 gives 1 + 35 = 36. So 36 games have two different
  // messages each.
  expect(sorted(gamesIn(all))).toEqual(Array.from({ length: 72 }, (_, index) => 1 + (index >> 1)));
  // The list of chats behind the conversation has dates, too.
  const dates = page.getByText(/^(Today|Yesterday|\d+\/\d+\/\d+)$/).filter({ visible: true });
  const days = (await placesOf(dates)).map(([, day]) => day);
  expect(days.length).toBeGreaterThan(5);
  // A date that stood above two parts of the same day would make the set smaller than the list.
  expect(new Set(days).size).toBe(days.length);

  const place = () => bubble(page, 'Game 3:').boundingBox();
  const before = await place();
  await server.chat('theo', 'sendMessage', textToMaya('Are you reading old stories?'));
  await expect(page.getByRole('button', { name: 'New message' })).toBeVisible();
  // With 0 digits `toBeCloseTo` accepts less than half a pixel of difference, which allows for
  // rounding but not for a shift by a line.
  await expect.poll(async () => (await place())?.y).toBeCloseTo(before!.y, 0);
  await press(page, 'New message');
  await expect(bubble(page, 'Are you reading old stories?')).toBeInViewport();
  await expect(page.getByRole('button', { name: 'New message' })).toBeHidden();
});

test('whoever reads old messages keeps their place when many come after an interruption', async ({
  page,
  server,
}) => {
  await openChats(page);
  await openConversation(page, 'Theo');
  await scrollUpTo(page, 'Game 30:');
  // Each game has two messages, hence `first`.
  const place = async () => (await bubble(page, 'Game 30:').first().boundingBox())?.y;
  const before = (await place())!;

  // The connection is cut before the first message is sent. The 25 then have to be caught up on,
  // which may take a while, and the button is given 15 seconds.
  await server.cutChat();
  for (let count = 1; count <= 25; count += 1)
    await server.chat('theo', 'sendMessage', textToMaya(`Missed ${count}`));
  await expect(page.getByRole('button', { name: 'New message' })).toBeVisible({ timeout: 15_000 });
  await expect.poll(place).toBeCloseTo(before, 0);
  await press(page, 'New message');
  await expect(bubble(page, 'Missed 25')).toBeInViewport();
});

test('by keyboard all messages are one stop on the way to the text field', async ({ page }) => {
  await openChats(page);
  await openConversation(page, 'Theo');
  const newest = bubble(page, 'I am still standing on the couch.');
  await expect(newest).toBeInViewport();
  await expect(page).toHaveTitle('Theo · Varno');
  const focused = page.locator(':focus');
  // One Tab per name: the way to the text field is this short however many messages are loaded.
  // Within the list the arrow keys move from message to message.
  for (const name of ['Back', 'Details', 'Theo', 'Add a reaction', 'Type a message...']) {
    await page.keyboard.press('Tab');
    await expect(focused).toHaveAttribute('aria-label', name);
  }
  await page.keyboard.press('Shift+Tab');
  await expect(newest).toBeFocused();
  await page.keyboard.press('ArrowUp');
  await expect(newest).not.toBeFocused();
  // Shows that the arrow has reached another message and not something outside the list.
  await expect(focused).toHaveRole('article');
  await page.keyboard.press('ArrowDown');
  await expect(newest).toBeFocused();
});

test('links, videos and photos of a conversation open', async ({ page, context }) => {
  // Set on the context and not on the page, because the link opens a new page, which a route of
  // this one would not cover.
  await context.route('https://anchors.varno.test/**', (route) => route.fulfill({ body: 'Hello' }));
  await openChats(page);
  await openConversation(page, 'Amina');
  const card = bubble(page, 'Season tickets are out');
  for (const link of ['anchors.varno.test/season-..', 'Visit']) {
    // Waiting begins before the click, or the new page could open unnoticed.
    const opening = page.waitForEvent('popup');
    await card.getByRole('link', { name: link }).click();
    const opened = await opening;
    expect(opened.url()).toBe('https://anchors.varno.test/season-tickets');
    await opened.close();
  }

  await press(page, 'Play the video');
  await expect(page.getByRole('slider')).toBeVisible();
  await press(page, 'Close');
  await expect(page.getByRole('slider')).toBeHidden();

  await press(page, 'Back');
  await openConversation(page, 'Snack committee');
  await press(page, 'Photo');
  await expect(page.getByRole('img', { name: 'Photo' })).toBeInViewport();
  await press(page, 'Close');
  // After the photo has closed, the conversation must still stand where it was left.
  await expect(bubble(page, 'Seconded. Salted?')).toBeInViewport();
});
