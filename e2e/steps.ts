import { expect, type Locator, type Page } from './app';

/** What a person does, in words. How it is clicked stands here and nowhere else. */

export const PASSWORD = 'Varno1!';

export const homePlate = (page: Page) => page.getByRole('tab', { name: 'Home Plate' });

export async function openAsGuest(page: Page) {
  await page.goto('/');
  await page.getByRole('button', { name: 'Continue as Guest' }).click();
  await expect(homePlate(page)).toBeVisible();
}

export async function logIn(page: Page, name: string, password = PASSWORD) {
  await page.getByLabel('Email').fill(`${name}@varno.test`);
  await page.getByLabel('Password', { exact: true }).fill(password);
  await page.getByRole('button', { name: 'Log In' }).last().click();
}

export async function openAs(page: Page, name: string) {
  await page.goto('/');
  await page.getByRole('button', { name: 'Get Started' }).click();
  await logIn(page, name);
}

export const post = (page: Page, text: string) =>
  page.getByRole('article').filter({ hasText: text });

export const likeButton = (page: Page, text: string) =>
  post(page, text).getByRole('button', { name: 'Like', exact: true });

/** The number on a post's button. */
export const countOn = async (button: Locator) =>
  Number((await button.textContent())?.match(/\d+/)?.[0]);

export const bell = (page: Page) => page.getByRole('button', { name: 'Notifications' });
