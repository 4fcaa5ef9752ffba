import { expect, test, type Page } from './app';
import { bubble, idOf, openChats, openConversation, textToMaya } from './chatSteps';
import { press } from './steps';

const reaction = (page: Page, text: string, name: string) =>
  bubble(page, text).getByRole('button', { name, exact: true });

async function holdDown(page: Page, button: ReturnType<typeof reaction>) {
  await button.hover();
  await page.mouse.down();
  await expect(page.getByText('Reactions', { exact: true })).toBeVisible();
  await page.mouse.up();
}

test('an emoji on a message shows its count on both phones, and nothing moves', async ({
  page,
  server,
  newPhone,
}) => {
  await server.chat('kofi', 'sendMessage', textToMaya('We won!'));
  await openChats(page);
  await openConversation(page, 'KofiOnAir');
  const kofi = await newPhone();
  await openChats(kofi, 'kofi');
  await openConversation(kofi, 'Maya');
  const height = async () => (await bubble(page, 'We won!').boundingBox())?.height;
  const before = await height();

  await reaction(page, 'We won!', 'Add a reaction').click();
  await page.getByRole('searchbox', { name: 'Search emojis' }).fill('party');
  await press(page, '🎉');
  await expect(reaction(kofi, 'We won!', '🎉 1, React')).toBeVisible();
  await reaction(kofi, 'We won!', '🎉 1, React').click();
  await expect(reaction(page, 'We won!', '🎉 2, React')).toBeVisible();
  await expect(reaction(kofi, 'We won!', '🎉 2, React')).toBeVisible();
  expect(await height()).toBe(before);

  await holdDown(page, reaction(page, 'We won!', '🎉 2, React'));
  for (const name of ['Maya', 'KofiOnAir'])
    await expect(page.getByRole('dialog').getByRole('group', { name })).toBeVisible();

  // What lies over the message goes with what it was opened for.
  const id = await idOf(server, 'We won!', { receiverId: 'kofi', receiverType: 'user' });
  const takeBack = { name: 'reactions', path: 'v1/react', body: { msgId: id, emoji: ':tada:' } };
  for (const person of ['maya', 'kofi']) await server.chat(person, 'callExtension', takeBack);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await reaction(page, 'We won!', 'Add a reaction').click();
  await expect(page.getByRole('searchbox', { name: 'Search emojis' })).toBeVisible();
  await server.chat('kofi', 'deleteMessage', { id });
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a reply in a thread gets an emoji in the chosen skin tone, by keyboard, too', async ({
  page,
}) => {
  await openChats(page);
  await openConversation(page, 'Snack committee');
  await press(page, '1 reply');
  await expect(bubble(page, 'Salted.').last()).toBeVisible();
  await reaction(page, 'Salted.', 'Add a reaction').press('Enter');
  await press(page, 'Skin tone 👍');
  await page.getByRole('button', { name: '👍🏻', exact: true }).first().press('Enter');
  await expect(reaction(page, 'Salted.', '👍🏻 1, React')).toBeVisible();
  await expect(reaction(page, 'Salted.', 'Add a reaction')).toBeFocused();
});
