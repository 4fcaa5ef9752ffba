import type { PushMessage } from '../src/types/records';
import { expect, type Locator, type Page, type Route } from './app';

/** What a person does, in words. How it is clicked stands here and nowhere else. */

export const PASSWORD = 'Varno1!';

export const homePlate = (page: Page) => page.getByRole('tab', { name: 'Home Plate' });

export async function openAsGuest(page: Page) {
  await page.goto('/');
  await page.getByRole('button', { name: 'Continue as Guest' }).click();
  await expect(homePlate(page)).toBeVisible();
}

/** Presses a button of the page in front. */
export const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last().click();

/** Right after an answer a press doesn't count: nobody can have read it by then. So people press again. */
export async function pressAgain(page: Page, name: string, appears: Locator) {
  // After a press that counted it waits for the server, and the next page may hold one of the same name.
  const button = await page.getByRole('button', { name, exact: true }).last().elementHandle();
  await expect(async () => {
    if (!(await appears.isVisible())) await button!.click({ timeout: 2000 });
    await expect(appears).toBeVisible({ timeout: 500 });
  }).toPass();
}

/** Two taps at one spot, a fifth of a second apart. Between them comes what the first one does. */
export async function tapTwice(page: Page, x: number, y: number, appears: Locator) {
  const hand = await page.context().newCDPSession(page);
  await hand.send('Emulation.setTouchEmulationEnabled', { enabled: true });
  const start = Date.now() / 1000;
  const tap = async (timestamp: number) => {
    const touchPoints = [{ x, y }];
    await hand.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints, timestamp });
    await hand.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [], timestamp });
  };
  await tap(start);
  await expect(appears).toBeVisible();
  // A busy machine sends late what a finger does in time.
  await tap(start + 0.2);
}

export const field = (page: Page, label: string) =>
  page.getByRole('textbox', { name: label, exact: true });

/** Presses what asks for photos or videos. Files of `server/media` stand in for what lies on a phone. */
export async function pickFiles(page: Page, button: string, ...files: string[]) {
  await press(page, button);
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Select from library...');
  await (await chooser).setFiles(files.map((file) => `server/media/${file}`));
}

export async function openLogin(page: Page) {
  await page.goto('/');
  await press(page, 'Get Started');
}

export async function logIn(page: Page, name: string, password = PASSWORD) {
  await field(page, 'Email').fill(`${name}@varno.test`);
  await field(page, 'Password').fill(password);
  await press(page, 'Log In');
}

/** The address names who holds the phone. Nothing shows before they are signed in. */
export async function openAs(page: Page, name: string) {
  await page.goto(`/?as=${name}`);
  await page.locator('[data-press]').first().waitFor({ state: 'attached' });
  // A wheel turns what lies under the mouse.
  await page.mouse.move(195, 500);
}

/** The last step of a new person, which nobody can skip. */
export async function chooseJersey(page: Page, username: string) {
  await field(page, 'Username').fill(username);
  await field(page, 'Jersey Name').fill('hurricane');
  await field(page, 'Jersey Number').fill('007');
  await press(page, 'Let’s Go');
}

export const post = (page: Page, text: string) =>
  page.getByRole('article').filter({ hasText: text });

/** A fan zone in a list. */
export const zone = (page: Page, name: string) =>
  page.getByRole('button', { name: new RegExp(`^${name}, `) });

/** Swipes through the feed until a post is in front. */
export async function scrollToPost(page: Page, text: string) {
  const anyPost = page.getByRole('article').first();
  await expect(anyPost).toBeVisible();
  // Less than a screen at a time: the list forgets the posts that have gone by.
  while ((await post(page, text).count()) === 0) await scrollList(anyPost, 300);
  await post(page, text).scrollIntoViewIfNeeded();
}

/** Scrolls the list that a row lies in, until what comes into view is drawn. */
export const scrollList = (row: Locator, down: number) =>
  row.evaluate((element, way) => {
    let list: Element | null = element;
    while (list && !/auto|scroll/.test(getComputedStyle(list).overflowY)) list = list.parentElement;
    list?.scrollBy(0, way);
    return new Promise((drawn) => requestAnimationFrame(() => setTimeout(drawn)));
  }, down);

/** Searches for a fan, a team or an athlete, and opens their page. */
export async function openFound(page: Page, name: string, kind?: 'Teams' | 'Celebrities') {
  await press(page, 'Search');
  await page.getByRole('searchbox').fill(name);
  if (kind) await openTab(page, kind);
  await page.getByRole('group', { name, exact: true }).getByRole('link').click();
}

/** A button under a post or over a photo. Its name tells its count, too: "Like, 24". */
export const control = (place: Locator, name: string) =>
  place.getByRole('button', { name: new RegExp(`^${name}, \\d`) });

export const likeButton = (page: Page, text: string) => control(post(page, text), 'Like');

/** The number on a post's button. */
export const countOn = async (button: Locator) =>
  Number((await button.textContent())?.match(/\d+/)?.[0]);

export const bell = (page: Page) => page.getByRole('button', { name: 'Notifications' });

export const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).click();

/** The strip of live scores. */
export const scores = (page: Page) => page.locator('iframe[title="Live scores"]');

/** A page of the maker's site inside the app. */
export const sitePage = (page: Page, title: string) =>
  page.frameLocator(`iframe[title="${title}"]`);

export async function openMenu(page: Page) {
  await page.getByRole('button', { name: 'Menu' }).click();
  await expect(page.getByRole('menuitem', { name: 'Logout' })).toBeInViewport();
}

/** A tap beside the menu. */
export async function closeMenu(page: Page) {
  await page.mouse.click(380, 400);
  await expect(page.getByRole('menuitem', { name: 'Logout' })).toBeHidden();
}

export async function chooseInMenu(page: Page, entry: string) {
  await openMenu(page);
  await page.getByRole('menuitem', { name: entry }).click();
}

export async function logOut(page: Page) {
  await chooseInMenu(page, 'Logout');
  await page.getByRole('button', { name: 'Logout', exact: true }).click();
}

export const openPostMenu = (page: Page, text: string) =>
  post(page, text).getByRole('button', { name: 'Post options' }).click();

/** Moves a finger up or down the screen, in so many milliseconds. */
export async function swipe(page: Page, y: number, down: number, takes = 150) {
  const hand = await page.context().newCDPSession(page);
  const start = Date.now() / 1000;
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', part: number) =>
    hand.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: type === 'touchEnd' ? [] : [{ x: 200, y: y + down * part }],
      // A busy machine sends late what a finger does in time.
      timestamp: start + (takes * part) / 1000,
    });
  await touch('touchStart', 0);
  for (let part = 0.1; part < 1; part += 0.1) await touch('touchMove', part);
  await touch('touchMove', 1);
  await touch('touchEnd', 1);
}

/** A tap on a push message. Its `data` say where it leads. */
export const tapNotification = (page: Page, data: PushMessage['data']) =>
  page.evaluate((detail) => dispatchEvent(new CustomEvent('notificationtap', { detail })), {
    data,
  });

/** Once all pages are there, each opens without a network, too. */
export const haveAllPages = (page: Page) =>
  page.waitForFunction(() =>
    performance.getEntriesByType('resource').some(({ name }) => name.includes('/laterPages-')),
  );

/** What the phone asks of an address, or the first so many times, waits until it is let go. */
export const holdBack = (page: Page, path: string, times?: number) =>
  hold(page, path, (route, isFree) => isFree.then(() => route.continue()), times);

/** Likewise, but the server hears it at once: only its answers wait. */
export const holdBackAnswers = (page: Page, path: string, times?: number) =>
  hold(
    page,
    path,
    async (route, isFree) => {
      const response = await route.fetch();
      await isFree;
      await route.fulfill({ response });
    },
    times,
  );

async function hold(
  page: Page,
  path: string,
  pass: (route: Route, isFree: Promise<void>) => Promise<void>,
  times?: number,
) {
  let letGo = () => {};
  const isFree = new Promise<void>((resolve) => (letGo = resolve));
  await page.route(`**${path}`, (route) => pass(route, isFree), { times });
  return letGo;
}

/** What the server says to whoever holds this phone. */
export async function askServer(page: Page, path: string, sent: object) {
  const token = await page.evaluate(() => localStorage.getItem('AUTH_TOKEN'));
  const headers = { authorization: `Bearer ${token}` };
  const reply = await page.request.post(`/api/v2${path}`, { headers, data: sent });
  return (await reply.json()).data;
}

const setVisibility = (state: string) => (page: Page) =>
  page.evaluate((next) => {
    Object.defineProperty(document, 'visibilityState', { value: next, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, state);

/** For another app, or since the phone is put away. */
export const leaveApp = setVisibility('hidden');
export const returnToApp = setVisibility('visible');
