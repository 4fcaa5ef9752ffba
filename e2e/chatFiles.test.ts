import { readFile } from 'node:fs/promises';

import { expect, test } from './app';
import { bubble, openChats, openConversation } from './chatSteps';

test('a file is saved under its own name, whatever folder it asks for', async ({ page }) => {
  await openChats(page);
  await openConversation(page, 'Snack committee');
  const file = bubble(page, '../../x.txt').getByRole('button');
  const notices: string[] = [];
  page.on('dialog', (dialog) => {
    notices.push(dialog.message());
    return dialog.accept();
  });

  await page.route('**/snacks.txt', (route) => route.fulfill({ status: 500 }), { times: 1 });
  const refused = page.waitForResponse('**/snacks.txt');
  await file.click();
  await refused;

  const saving = page.waitForEvent('download');
  await file.click();
  const saved = await saving;
  expect(saved.suggestedFilename()).toBe('x.txt');
  expect(await readFile(await saved.path(), 'utf8')).toContain('Pretzels');
  await expect.poll(() => notices).toEqual(['File Downloaded']);
});
