import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { configureStore } from '../../store';
import { useForm } from './useForm';

const mockSay = jest.fn();
jest.mock('../../services/snackbar', () => ({
  ...jest.requireActual('../../services/snackbar'),
  showErrorMessage: (_failure: unknown, _otherwise?: string, left?: { what: string }) =>
    mockSay(left?.what),
}));

const atStart = { name: 'Maya', colour: 'red', password: '' };

beforeEach(() => mockSay.mockClear());

/** A form with a name, a colour and a password, as a page opens it. An edit asks what stands by now. */
function open(standing?: typeof atStart, start = atStart) {
  const store = configureStore();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  let fail = (_failure: unknown) => {};
  let succeed = () => {};
  const sent = jest.fn();
  const { result, unmount } = renderHook(
    () =>
      useForm(
        start,
        () => ({ status: true }),
        ({ name, colour }) => {
          sent(name, colour);
          return new Promise<void>((resolve, reject) => {
            succeed = resolve;
            fail = reject;
          });
        },
        {
          place: 'test',
          keeps: ['name', 'colour'],
          what: 'It wasn’t saved.',
          readLatest: standing && (async () => standing),
        },
      ),
    { wrapper },
  );
  return {
    read: () => Object.values(result.current.texts).join(' '),
    write: (name: 'name' | 'colour' | 'password', text: string) =>
      act(() => result.current.write(name, text)),
    submit: () => act(async () => void result.current.submit()),
    fail: () => act(async () => fail(new Error('out of order'))),
    succeed: () => act(async () => succeed()),
    sent,
    close: unmount,
  };
}

async function send(standing?: typeof atStart) {
  const form = open(standing);
  form.write('name', 'Luck');
  form.write('password', 'secret');
  await form.submit();
  return form;
}

test('a form that fails on its own page says why, and keeps what was typed there', async () => {
  const form = await send();
  await form.fail();
  expect(mockSay).toHaveBeenLastCalledWith(undefined);
  expect(form.read()).toBe('Luck red secret');
  form.close();
  expect(open().read()).toBe('Maya red ');
});

test('one that fails after its page has been left comes back the next time, but for its password', async () => {
  const form = await send();
  form.close();
  await form.fail();
  expect(mockSay).toHaveBeenLastCalledWith('It wasn’t saved.');
  expect(open().read()).toBe('Luck red ');
});

test('what comes back into an open form leaves alone what has been typed there since', async () => {
  const form = await send();
  form.close();
  const next = open();
  next.write('colour', 'blue');
  await form.fail();
  expect(next.read()).toBe('Luck blue ');
});

test('an edit leaves alone what another device has changed, also since the last edit', async () => {
  const standing = { ...atStart, name: 'Jo', colour: 'green' };
  const form = await send(standing);
  expect(form.sent.mock.calls).toEqual([['Luck', 'green']]);
  const next = open(standing);
  await form.succeed();
  standing.name = 'Kim';
  next.write('colour', 'blue');
  await next.submit();
  expect(next.sent.mock.calls).toEqual([['Kim', 'blue']]);
  await next.succeed();
});

test.each([
  ['what stood there', 'Maya', 'Lucky blue '],
  ['the edit before it', 'Luck', 'Lucky blue '],
  ['nothing that another device has saved', 'Jo', 'Jo blue '],
])('an edit that has failed comes back over %s', async (_, name, read) => {
  const last = await send(atStart);
  const form = open(atStart);
  form.write('name', 'Lucky');
  form.write('colour', 'blue');
  await form.submit();
  form.close();
  last.close();
  await last.succeed();
  await form.fail();
  expect(open(atStart, { ...atStart, name }).read()).toBe(read);
});

test('one that is opened anew meanwhile goes on from the last, and is sent after it', async () => {
  const form = await send(atStart);
  form.close();
  const next = open(atStart);
  expect(next.read()).toBe('Luck red ');
  next.write('colour', 'blue');
  await next.submit();
  expect(next.sent).not.toHaveBeenCalled();
  next.close();
  await form.fail();
  expect(next.sent.mock.calls).toEqual([['Luck', 'blue']]);
  expect(mockSay).not.toHaveBeenCalled();
  await next.succeed();
  // What has failed doesn't come back over what was saved after it.
  expect(open(atStart).read()).toBe('Maya red ');
});
