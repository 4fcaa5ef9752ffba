/*
 * Checks voice messages, videos and downloads in the chat, from the first click until the
 * conversation is left. Sound can't be read off the page, so `listenTo` swaps the page's `Audio`
 * for a class that records its players, and the function it returns tells the state of each. It
 * has to be called before the page is opened. The tests compare that list with the buttons and
 * times shown, while messages, calls and deletions come in through `server`.
 */
import { readFile } from 'node:fs/promises';

import { expect, test, type Locator, type Page } from './app';
import { bubble, idOf, openChats, openConversation, toMaya, toSnacks } from './chatSteps';
import { press } from './steps';

const GROUP = { ...toSnacks, category: 'message' } as const;

/** Every player that the page makes, in order: what is heard can't be seen. */
async function listenTo(page: Page) {
  // An init script runs before the page's own scripts, so the replacement is there when the app
  // makes its first player.
  await page.addInitScript(() => {
    const players: HTMLAudioElement[] = [];
    window.Audio = class extends Audio {
      constructor(address?: string) {
        super(address);
        // Sounds from other addresses stay out of the list, so its positions belong to the media
        // files alone.
        if (address?.includes('/media/')) players.push(this);
      }
    };
    Object.assign(window, { players });
  });
  return () =>
    page.evaluate(() =>
      (window as unknown as { players: HTMLAudioElement[] }).players.map((player) =>
        !player.src ? 'gone' : player.paused ? 'silent' : player.muted ? 'muted' : 'heard',
      ),
    );
}

/**
 * The filter for a time such as 0:03/0:09 leaves out the same person's other messages.
 */
const voiceOf = (page: Page, name: string) =>
  page.getByRole('article', { name }).filter({ hasText: /\d:\d\d\/\d:\d\d/ });
/** So many seconds have been heard. */
const place = async (voice: Locator) =>
  Number((await voice.textContent())?.match(/0:0(\d)\//)?.[1]);
const button = (voice: Locator, name: string) => voice.getByRole('button', { name, exact: true });

async function openCommittee(page: Page) {
  await openChats(page);
  await openConversation(page, 'Snack committee');
}

test('a voice message goes on where it stood, and falls silent for another and with its conversation', async ({
  page,
  server,
}) => {
  const players = await listenTo(page);
  await openCommittee(page);
  const kofi = voiceOf(page, 'Kofi');
  await expect(kofi).toContainText('0:00/0:00');
  // Neither a length nor a player exists before the first click: opening a conversation doesn't
  // load its voice messages.
  expect(await players()).toEqual([]);

  await button(kofi, 'Play').click();
  // Waiting for at least two seconds makes a restart noticeable. Paused at 0:03, the message has
  // to show 4 or more next; a start from the beginning would show 0 or 1, which also differs from
  // 3 but fails the comparison.
  await expect(kofi).toContainText(/0:0[2-8]\/0:09/);
  await button(kofi, 'Pause').click();
  expect(await players()).toEqual(['silent']);
  const stood = await place(kofi);
  await button(kofi, 'Play').click();
  await expect(kofi).not.toContainText(`0:0${stood}/`);
  expect(await place(kofi)).toBeGreaterThan(stood);

  // Somebody else's begins without a sound, since it was muted before.
  const url = `${server.address}/media/chat/organ.mp3`;
  const organ = { ...GROUP, type: 'audio', text: 'Organ', data: { url } };
  await server.chat('amina', 'sendMessage', organ);
  const amina = voiceOf(page, 'Amina');
  await button(amina, 'Sound off').click();
  await button(amina, 'Play').click();
  await expect(button(amina, 'Pause')).toBeVisible();
  await expect(button(kofi, 'Play')).toBeVisible();
  // Players are listed in the order in which they were made, Kofi's first and Amina's second.
  // Kofi's was paused by the start of hers, not thrown away.
  expect(await players()).toEqual(['silent', 'muted']);
  await button(amina, 'Sound on').click();
  expect(await players()).toEqual(['silent', 'heard']);

  // The thumb leads to the end; after that it begins anew.
  const track = (await amina.getByRole('slider').boundingBox())!;
  // 65% of nine seconds is about 5.9, so playing goes on near 0:05 and the end is only a few
  // seconds off.
  await page.mouse.click(track.x + track.width * 0.65, track.y + track.height / 2);
  await expect(amina).toContainText(/0:0[5-8]/);
  await expect(amina).toContainText('0:00/0:09');
  await button(amina, 'Play').click();
  await expect(amina).toContainText(/0:0[1-8]\/0:09/);

  const video = `${server.address}/media/video/dunk.mp4`;
  await server.chat('theo', 'sendMessage', { ...GROUP, type: 'video', data: { url: video } });
  await press(page, 'Play the video');
  const film = page.getByRole('dialog', { name: 'Video player' });
  // This returns the promise of the expectation, so each use has to be awaited.
  const isPaused = (paused: boolean) =>
    expect(film.locator('video')).toHaveJSProperty('paused', paused);
  await isPaused(true);
  await button(film, 'Play').click();
  // The film is a video element and never enters the list; what changes here is Amina's player,
  // from 'heard' to 'silent'.
  await expect.poll(players).toEqual(['silent', 'silent']);
  await isPaused(false);
  // A call silences the video in its turn.
  await server.chat('theo', 'initiateCall', { ...toMaya, type: 'audio' });
  await press(page, 'Decline');
  await isPaused(true);
  await press(page, 'Close');
  await button(amina, 'Play').click();
  await expect.poll(players).toEqual(['silent', 'heard']);

  // Deleted while nobody is told of it.
  const id = await idOf(server, 'Organ', GROUP);
  await server.cutChat();
  await server.chat('amina', 'deleteMessage', { id });
  await expect.poll(players, { timeout: 15_000 }).toEqual(['silent', 'gone']);

  // Leaving gives up Kofi's paused player too, not just one that is sounding.
  await press(page, 'Back');
  await expect.poll(players).toEqual(['gone', 'gone']);
});

test('a voice message plays on while one reads, in a thread, too', async ({ page, server }) => {
  const players = await listenTo(page);
  await openCommittee(page);
  const kofi = voiceOf(page, 'Kofi');
  await button(kofi, 'Play').click();
  await expect(kofi).toContainText(/0:0[1-8]\/0:09/);
  // So slowly that it isn't over before the list is long.
  await page.evaluate(() => {
    const { players } = window as unknown as { players: HTMLAudioElement[] };
    // At a tenth of the speed, nine seconds last ninety.
    players[0].playbackRate = 0.1;
  });

  await press(page, '1 reply');
  await expect(bubble(page, 'Salted.')).toBeVisible();
  expect(await players()).toEqual(['heard']);
  await press(page, 'Back');

  // Whoever reads on further down hears it, too.
  const encore = { ...GROUP, type: 'text', text: 'Encore!' };
  // The texts are alike, so it doesn't matter in which order these simultaneous calls arrive.
  await Promise.all(Array.from({ length: 90 }, () => server.chat('theo', 'sendMessage', encore)));
  await expect(bubble(page, 'Encore!')).toHaveCount(90);
  // The newest comes first.
  await bubble(page, 'Encore!').first().scrollIntoViewIfNeeded();
  await expect(kofi).not.toBeInViewport();
  expect(await players()).toEqual(['heard']);
  await kofi.scrollIntoViewIfNeeded();
  await button(kofi, 'Pause').click();
  // The message scrolled back into view still controls the running player: its button pauses it,
  // and its time isn't back at 0:00.
  await expect(kofi).toContainText(/0:0[1-9]\/0:09/);
});

test('a voice message that is still loading is never heard once its reader has left', async ({
  page,
}) => {
  const players = await listenTo(page);
  // The promise below replaces this empty function as soon as it is constructed, so `answer`
  // releases the held file when called later.
  let answer = () => {};
  const isLeft = new Promise<void>((resolve) => (answer = resolve));
  await page.route('**/organ.mp3', async (route) => {
    await isLeft;
    // The page may have dropped the request by the time it is released, and continuing it may then
    // fail; that must not fail the test.
    await route.continue().catch(() => {});
  });
  await openCommittee(page);
  const kofi = voiceOf(page, 'Kofi');
  await button(kofi, 'Play').click();
  await expect(kofi.getByLabel('Loading')).toBeVisible();
  await press(page, 'Back');
  await expect(kofi).toHaveCount(0);
  // The file is released only once the conversation has left the screen. A late answer must not
  // bring the player back.
  answer();
  await expect.poll(players).toEqual(['gone']);

  // One that can't be had says so, and can be tried again.
  await page.unroute('**/organ.mp3');
  // Just one request gets the 404, so the second click reaches the real file.
  await page.route('**/organ.mp3', (route) => route.fulfill({ status: 404 }), { times: 1 });
  await openConversation(page, 'Snack committee');
  let notice = '';
  // The click may not end before the notice has gone.
  page.once('dialog', (dialog) => {
    notice = dialog.message();
    return dialog.accept();
  });
  await button(kofi, 'Play').click();
  await expect.poll(() => notice).toBe('Notice\n\naudio file error. (Error code : 1)');
  await button(kofi, 'Play').click();
  await expect(kofi).toContainText(/0:0[1-8]\/0:09/);
});

test('a file is saved under its own name, whatever folder it asks for', async ({ page }) => {
  await openCommittee(page);
  const file = bubble(page, 'x.txt').getByRole('button', { name: /^Download/ });
  // Notices from both tries are collected. The final check for exactly one entry therefore also
  // shows that the refused try never claimed a download.
  const notices: string[] = [];
  page.on('dialog', (dialog) => {
    notices.push(dialog.message());
    return dialog.accept();
  });

  await page.route('**/snacks.txt', (route) => route.fulfill({ status: 500 }), { times: 1 });
  const refused = page.waitForResponse('**/snacks.txt');
  await file.click();
  await refused;

  // The wait for the download is set up before the click, so that a quick one isn't missed.
  const saving = page.waitForEvent('download');
  await file.click();
  const saved = await saving;
  expect(saved.suggestedFilename()).toBe('x.txt');
  expect(await readFile(await saved.path(), 'utf8')).toContain('Pretzels');
  await expect.poll(() => notices).toEqual(['File Downloaded']);
});
