import { expect, test, type Page } from './app';
import { bubble, openChats, openConversation, textToMaya } from './chatSteps';
import { holdBack, logIn, logOut, press } from './steps';

const option = (page: Page, name: string) => page.getByRole('button', { name });

/** How far the bar of the first option reaches, in percent. */
const bar = (page: Page, question: string) =>
  bubble(page, question)
    .locator('[style*=scaleX]')
    .first()
    .evaluate((filled) => {
      const { width } = filled.getBoundingClientRect();
      return Math.round((100 * width) / filled.parentElement!.clientWidth);
    });

test('a vote moves the bar and the count on everybody’s phone', async ({
  page: maya,
  newPhone,
  server,
}) => {
  const [kofi, theo] = await Promise.all([1, 2].map(() => newPhone()));
  const phones = { maya, kofi, theo };
  await Promise.all(Object.entries(phones).map(([name, phone]) => openChats(phone, name)));
  for (const phone of Object.values(phones)) {
    await openConversation(phone, 'Snack committee');
    await expect(bubble(phone, 'Motion: more pretzels.')).toBeVisible();
  }
  const question = 'Extra time?';
  const to = { receiver: 'group-snacks', receiverType: 'group' };
  const body = { question, options: ['Yes', 'No', 'Nachos'], ...to };
  await server.chat('theo', 'callExtension', { name: 'polls', path: 'v2/create', body });

  const expectEverywhere = async (results: string, filled: number) => {
    for (const phone of Object.values(phones)) {
      await expect(bubble(phone, question)).toContainText(question + results);
      await expect(bubble(phone, question)).toBeInViewport({ ratio: 1 });
      await expect.poll(() => bar(phone, question)).toBe(filled);
    }
  };
  await expectEverywhere('0%Yes0%No0%Nachos0 votes', 0);
  await option(maya, 'Yes').click();
  await expectEverywhere('100%Yes0%No0%Nachos1 vote', 100);
  await option(kofi, 'No').click();
  await expectEverywhere('50%Yes50%No0%Nachos2 votes', 50);
  await option(maya, 'Nachos').click();
  await expectEverywhere('0%Yes50%No50%Nachos2 votes', 0);
  await expect(option(theo, 'Yes')).toHaveCount(0);
});

test('a vote counts before it arrives, and no longer when it gets lost', async ({
  page,
  server,
}) => {
  await openChats(page);
  await openConversation(page, 'Snack committee');
  const poll = bubble(page, 'What goes with pretzels?');
  await expect(poll).toContainText('2 votes');
  await server.fail('/fanchat/callExtension', 500, 1);
  const letGo = await holdBack(page, '/fanchat/callExtension', 1);
  await press(page, /Cheese/);
  await expect(poll).toContainText('3 votes');
  letGo();
  await expect(page.getByText('Your vote was not counted. Please try again')).toBeVisible();
  await expect(poll).toContainText('2 votes');
});

test('a vote that hangs is not the next person’s, who can vote at once', async ({ page }) => {
  await openChats(page);
  await openConversation(page, 'Snack committee');
  const poll = bubble(page, 'What goes with pretzels?');
  const letGo = await holdBack(page, '/fanchat/callExtension', 1);
  await press(page, /Cheese/);
  await expect(poll).toContainText('3 votes');
  await press(page, 'Back');
  await press(page, 'Back');
  await logOut(page);
  await press(page, 'Log In');
  await logIn(page, 'kofi');
  await press(page, /^Chat/);
  await openConversation(page, 'Snack committee');
  await expect(poll).toContainText('2 votes');
  const counted = page.waitForResponse('**/fanchat/callExtension');
  await press(page, /Cheese/);
  await counted;
  letGo();
});

test('a sticker has its room before it is there', async ({ page, server }) => {
  await page.route('**/kingsbridge-meteors.svg', () => {});
  await openChats(page);
  await openConversation(page, 'Theo');
  await expect(bubble(page, 'I am still standing on the couch.')).toBeVisible();
  const name = 'kingsbridge-meteors';
  const customData = { sticker_url: `/media/teams/${name}.svg`, sticker_name: name };
  const message = { ...textToMaya(''), category: 'custom', type: 'extension_sticker' } as const;
  const sendSticker = () =>
    server.chat('theo', 'sendMessage', { ...message, data: { customData } });
  await sendSticker();
  const sticker = page.getByRole('img', { name });
  // Whoever is at the end of a conversation stays there.
  await expect(sticker).toBeInViewport({ ratio: 1 });
  expect(await sticker.boundingBox()).toMatchObject({ width: 128, height: 128 });

  // Whoever reads further up is told.
  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, -1000);
  await expect(sticker).not.toBeInViewport();
  await sendSticker();
  await press(page, 'New message');
  await expect(sticker.last()).toBeInViewport({ ratio: 1 });
});
