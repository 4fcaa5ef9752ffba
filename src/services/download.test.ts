/*
 * Checks the names under which files are saved, which addresses are fetched at all, and what the
 * person is told afterwards. Saving, alerts and snackbars are mocked, so nothing touches a disk or
 * a screen.
 */
import { saveFile } from '../platform/saveFile';
import { showSystemAlert } from '../platform/systemAlert';
import { downloadFile } from './download';
import { showSnackbar } from './snackbar';

jest.mock('../platform/saveFile', () => ({ saveFile: jest.fn() }));
jest.mock('../platform/systemAlert');
jest.mock('./snackbar');

const address = 'https://varno.test/file';
// A reset also removes implementations, so saveFile gives undefined, and no alert appears, until a
// test sets its own.
beforeEach(() => jest.resetAllMocks());

// Of the 304 signs in the long name, 39 and the last 20 stay around the "…", 60 in all. Emojis
// count as one sign each, and the result of 39 + 16 of them has 227 bytes, within the limit of
// 255.
test.each([
  ['report.pdf', 'report.pdf'],
  ['Näch\u0301ster Ausflug 🏟️.pdf', 'Näch\u0301ster Ausflug 🏟️.pdf'],
  ['../../x.txt', 'x.txt'],
  ['C:\\Windows\\..\\x.txt', 'x.txt'],
  ['/etc/passwd', 'passwd'],
  ['..%2Fx.txt', '%2Fx.txt'],
  ['. .\u0000.bashrc\n', 'bashrc'],
  ['song\u202egpj.exe', 'songgpj.exe'],
  ['folder/', 'file'],
  ['..', 'file'],
  ['', 'file'],
  [`${'a'.repeat(300)}.pdf`, `${'a'.repeat(39)}…${'a'.repeat(16)}.pdf`],
  [`${'🏆'.repeat(80)}.pdf`, `${'🏆'.repeat(39)}…${'🏆'.repeat(16)}.pdf`],
])('a file called %j is saved as %j', async (name, saved) => {
  await downloadFile(address, name);
  expect(saveFile).toHaveBeenCalledWith(address, saved);
});

test('only files of the web are fetched', async () => {
  await downloadFile('file:///data/secrets', 'x.txt');
  expect(saveFile).not.toHaveBeenCalled();
});

// The numbers are the expected alerts and snackbars: declining to save causes neither, and a
// failure only the latter.
test.each([
  ['has been saved', async () => true, 1, 0],
  ['somebody would rather not save', async () => false, 0, 0],
  ['does not come', async () => Promise.reject(new Error('404')), 0, 1],
])('a file that %s', async (_title, save, alerts, complaints) => {
  jest.mocked(saveFile).mockImplementation(save);
  await downloadFile(address, 'x.txt');
  expect(showSystemAlert).toHaveBeenCalledTimes(alerts);
  expect(showSnackbar).toHaveBeenCalledTimes(complaints);
});
