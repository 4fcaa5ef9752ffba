import { expect, test, type Locator, type Page } from './app';
import {
  bubble,
  idOf,
  openChats,
  openConversation,
  textToMaya,
  tick,
  toSnacks,
  writeMessage,
} from './chatSteps';
import { field, press } from './steps';

const QUESTION = 'Seconded. Salted?';

const replies = (page: Page, count: string) =>
  bubble(page, QUESTION).last().getByRole('button', { name: count, exact: true });

test('a reply shows in its thread only, and all phones count it', async ({
  page,
  newPhone,
  server,
}) => {
  const kofi = await newPhone();
  await Promise.all([openChats(page), openChats(kofi, 'kofi')]);
  for (const phone of [page, kofi]) await openConversation(phone, 'Snack committee');

  await replies(page, '1 reply').click();
  await expect(bubble(page, 'Salted.')).toBeVisible();
  await writeMessage(page, 'Sweet is a dessert.');
  await expect(page.getByText('2 replies').last()).toBeVisible();
  await expect(replies(kofi, '2 replies')).toBeVisible();
  await expect(bubble(kofi, 'Sweet is a dessert.')).toHaveCount(0);

  // What is typed here belongs here.
  await field(page, 'Type a message...').last().fill('And another thing');
  await press(page, 'Back');
  await expect(replies(page, '2 replies')).toBeVisible();
  await expect(bubble(page, 'Sweet is a dessert.')).toHaveCount(0);
  await expect(field(page, 'Type a message...')).toHaveValue('');

  await replies(kofi, '2 replies').click();
  await expect(bubble(kofi, 'Sweet is a dessert.')).toBeVisible();
  const question = await idOf(server, QUESTION, toSnacks);
  const id = await idOf(server, 'Sweet is a dessert.', { ...toSnacks, parentMessageId: question });
  // Nobody is told of it.
  await server.cutChat();
  await server.chat('maya', 'deleteMessage', { id });
  await expect(bubble(kofi, 'Sweet is a dessert.')).toHaveCount(0, { timeout: 15_000 });
  await expect(kofi.getByText('1 reply').last()).toBeVisible();
  await expect(replies(page, '1 reply')).toBeVisible({ timeout: 15_000 });

  // Without its message there is no thread.
  await server.chat('maya', 'deleteMessage', { id: question });
  await expect(kofi.getByRole('heading', { name: 'Thread' })).toHaveCount(0);
  await expect(bubble(kofi, 'Motion: more pretzels.')).toBeVisible();
  await expect(bubble(kofi, QUESTION)).toHaveCount(0);
});

test('who writes in a thread is seen there, and a reply that has failed in the conversation', async ({
  page,
  newPhone,
  server,
}) => {
  const kofi = await newPhone();
  await Promise.all([openChats(page), openChats(kofi, 'kofi')]);
  for (const phone of [page, kofi]) {
    await openConversation(phone, 'Snack committee');
    await replies(phone, '1 reply').click();
  }
  await field(kofi, 'Type a message...').last().pressSequentially('Hm');
  await expect(page.getByText('is Typing...')).toHaveCount(1);
  await kofi.close();

  await server.fail('/fanchat/sendMessage', 500, 1);
  await writeMessage(page, 'Sweet is a dessert.');
  await expect(tick(page, 'Sweet is a dessert.', 'Not sent')).toBeVisible();
  await press(page, 'Back');
  await expect(page.getByText('A reply was not sent.')).toBeVisible();
  await press(page, 'Send again');
  await expect(replies(page, '2 replies')).toBeVisible();
  await expect(page.getByText(/not sent/)).toHaveCount(0);

  // Meanwhile the message that it answers may be deleted.
  await replies(page, '2 replies').click();
  await server.fail('/fanchat/sendMessage', 500, 1);
  await writeMessage(page, 'So is fruit.');
  await expect(tick(page, 'So is fruit.', 'Not sent')).toBeVisible();
  await press(page, 'Back');
  await server.chat('maya', 'deleteMessage', { id: await idOf(server, QUESTION, toSnacks) });
  await press(page, 'Send again');
  await expect(page.getByText('The message that you answered was deleted.')).toBeVisible();
  await expect(page.getByText('A reply can’t be sent any more.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Send again' })).toHaveCount(0);
  await press(page, 'Delete');
  await press(page, 'OK');
  await expect(page.getByText(/any more/)).toHaveCount(0);
});

test('whoever comes back from a thread is where they were, whatever has come meanwhile', async ({
  page,
  server,
}) => {
  await openChats(page);
  await openConversation(page, 'Snack committee');
  const thread = replies(page, '1 reply');
  const visitThread = async (text: string) => {
    // A click would scroll there.
    await thread.dispatchEvent('click');
    await expect(bubble(page, 'Salted.')).toBeVisible();
    const news = { ...toSnacks, category: 'message', type: 'text', text } as const;
    await server.chat('theo', 'sendMessage', news);
    // The covered conversation has it before one is back.
    const all = page.getByRole('article', { includeHidden: true });
    await expect(all.filter({ hasText: text })).toBeAttached();
    await press(page, 'Back');
  };

  await writeMessage(page, 'I bring the cups.');
  await expect(bubble(page, 'I bring the cups.')).toBeInViewport();
  await visitThread('Paper cups?');
  await expect(bubble(page, 'Paper cups?')).toBeInViewport();

  await thread.hover();
  const place = async () => (await thread.boundingBox())?.y;
  const before = (await place())!;
  await visitThread('Paper tears.');
  await expect.poll(place).toBeCloseTo(before, 0);
  await press(page, 'New message');
  await expect(bubble(page, 'Paper tears.')).toBeInViewport();
});

test('suggested answers go with a tap, and leave whoever reads old messages alone', async ({
  page,
  server,
}) => {
  await openChats(page);
  await openConversation(page, 'Watch party');
  await press(page, 'When does it start?');
  await expect(bubble(page, 'When does it start?')).toHaveCount(1);
  const suggestion = page.getByRole('button', { name: 'I am in!' });
  await expect(suggestion).toHaveCount(0);

  await press(page, 'Back');
  await openConversation(page, 'Theo');
  const old = bubble(page, 'Game 33:').first();
  await expect(old).toBeAttached();
  await old.scrollIntoViewIfNeeded();
  const place = async () => (await old.boundingBox())!.y;
  const before = await place();
  const answers = { reply_positive: 'I am in!', reply_negative: 'Never.' };
  const message = {
    ...textToMaya('Once more?'),
    id: 10_000,
    sentAt: Date.now() / 1000,
    sender: { uid: 'theo', name: 'Theo' },
    metadata: { '@injected': { extensions: { 'smart-reply': answers } } },
  };
  await expect.poll(() => server.chatEvent('maya', 'onTextMessageReceived', message)).toBe(1);
  await expect(suggestion).toBeAttached();
  await expect.poll(place).toBeCloseTo(before, 0);
  await press(page, 'New message');
  await expect(suggestion).toBeInViewport({ ratio: 1 });
});

test('hearts rise on both phones', async ({ page, newPhone }) => {
  const kofi = await newPhone();
  await Promise.all([openChats(page), openChats(kofi, 'kofi')]);
  for (const phone of [page, kofi]) await openConversation(phone, 'Snack committee');
  const hearts = (phone: Page) => phone.getByRole('img', { name: 'Hearts' });
  const areSeen = (phone: Page) => expect(hearts(phone).first()).toBeVisible({ timeout: 2000 });
  // They are gone soon: whoever looks too late sends others.
  await expect(async () => {
    await press(page, 'Send a heart');
    await Promise.all([page, kofi].map(areSeen));
  }).toPass();
  await expect(hearts(page)).toHaveCount(0);
});

test.describe('with a finger', () => {
  test.use({ hasTouch: true });

  test('a finger that rests on an own file starts a thread about it, or deletes it', async ({
    page,
    server,
  }) => {
    const data = { attachments: [{ url: '/media/news/season-tickets.jpg', name: 'tickets.jpg' }] };
    const file = { category: 'message', type: 'file', data } as const;
    await server.chat('maya', 'sendMessage', { ...file, ...toSnacks });
    await openChats(page);
    await openConversation(page, 'Snack committee');
    await hold(page, bubble(page, 'tickets.jpg').getByRole('button').first());
    await press(page, 'Start Thread');
    await writeMessage(page, 'One for each of us.');
    await expect(page.getByText('1 reply').last()).toBeVisible();
    await press(page, 'Back');
    await hold(page, bubble(page, 'tickets.jpg').getByRole('button').first());
    await press(page, 'Delete message');
    await expect(bubble(page, 'tickets.jpg')).toHaveCount(0);
  });
});

/** A finger rests there until something opens. */
async function hold(page: Page, place: Locator) {
  const { x, y } = (await place.boundingBox())!;
  const hand = await page.context().newCDPSession(page);
  const touchPoints = [{ x: x + 10, y: y + 10 }];
  await hand.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints });
  await expect(page.getByRole('button', { name: 'Delete message' })).toBeInViewport({ ratio: 1 });
  await hand.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}
