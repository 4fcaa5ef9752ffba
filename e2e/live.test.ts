import { expect, test } from './app';
import { bell, countOn, likeButton, openAs } from './steps';

const MAYAS_POST = 'Game seven, here we come!';

test('a like shows at once on the phone of whoever wrote the post', async ({
  page,
  browser,
  baseURL,
}) => {
  await openAs(page, 'maya');
  const likes = likeButton(page, MAYAS_POST);
  const before = await countOn(likes);

  const theo = await browser.newPage({ baseURL });
  await openAs(theo, 'theo');
  await likeButton(theo, MAYAS_POST).click();

  await expect.poll(() => countOn(likes)).toBe(before + 1);
  // Five others have been waiting for her.
  await expect(bell(page)).toHaveText('6');
  await theo.close();
});
