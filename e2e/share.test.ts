import type { Postcard } from '../src/types/records';
import { expect, test, type Page } from './app';
import { control, field, openAs, post, press, scrollToPost } from './steps';

const NEWS = 'Meteors force game seven';
const POST = 'Game seven, here we come!';
const CAPTION = 'Say something about this';

/** The posts of a fan zone, as the server knows them. */
const postsOf = (page: Page, zone_id: string) =>
  page.evaluate(
    async (query) => {
      const authorization = `Bearer ${localStorage.getItem('AUTH_TOKEN')}`;
      const headers = { 'content-type': 'application/json', authorization };
      const sent = { method: 'POST', headers, body: JSON.stringify(query) };
      const { data } = await (await fetch('/api/v2/zone/feeds', sent)).json();
      return data.result.data as Postcard[];
    },
    { zone_id, page: 1, perPage: 20 },
  );

/** The button rests for two seconds after a press. */
const shareAgain = (page: Page) =>
  expect(async () => {
    const share = page.getByRole('button', { name: 'Share', exact: true }).last();
    if (await field(page, CAPTION).isVisible()) await share.click({ timeout: 1000 });
    await expect(field(page, CAPTION)).toBeHidden({ timeout: 1000 });
  }).toPass();

test('a post goes to the home plate and to two fan zones at once', async ({ page }) => {
  const words = 'Everybody must see this';
  await openAs(page, 'maya');
  await scrollToPost(page, POST);
  await control(post(page, POST), 'Share').click();
  await field(page, CAPTION).fill(words);
  await press(page, 'Home Plate');
  await press(page, 'Both');
  await press(page, 'Share');
  await expect(page.getByText('No Fan zones selected')).toBeVisible();

  await page.getByRole('checkbox', { name: /^Pencils Only/ }).click();
  await page.getByRole('checkbox', { name: /^The Anchor Deck/ }).click();
  await shareAgain(page);
  await scrollToPost(page, words);
  await expect(post(page, words)).toHaveCount(1);
  for (const zone of ['zone-pencils', 'zone-anchor-deck']) {
    expect((await postsOf(page, zone))[0].text).toBe(words);
  }
});

test('news goes to the home plate and to a fan zone, with words that outlast a refusal', async ({
  page,
  server,
}) => {
  await openAs(page, 'maya');
  await page.getByRole('link', { name: NEWS }).first().click();
  await expect(page.getByText(/Nobody has promised anything/).last()).toBeVisible();
  await press(page, 'Share');
  await field(page, CAPTION).fill('I will bring the popcorn');
  await press(page, 'Home Plate');
  await press(page, 'Both');
  await page.getByRole('checkbox', { name: /^Pencils Only/ }).click();

  const refusal = { status: 0, message: 'Too much news today.' };
  await server.answer('/postcard/shareMultipleNews', refusal, 1);
  await press(page, 'Share');
  await expect(page.getByText(refusal.message)).toBeVisible();
  await expect(field(page, CAPTION)).toHaveValue('I will bring the popcorn');

  await shareAgain(page);
  await scrollToPost(page, 'I will bring the popcorn');
  await expect(post(page, 'I will bring the popcorn')).toContainText(NEWS);
  const [latest] = await postsOf(page, 'zone-pencils');
  expect(latest.news_share_text).toBe('I will bring the popcorn');
});
