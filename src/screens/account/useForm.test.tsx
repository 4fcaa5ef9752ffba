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

/** A form with a name, a colour and a password, as a page opens it. */
function open() {
  const store = configureStore();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  let fail = (_failure: unknown) => {};
  const { result, unmount } = renderHook(
    () =>
      useForm(
        { name: 'Maya', colour: 'red', password: '' },
        () => ({ status: true }),
        () => new Promise<void>((_, reject) => (fail = reject)),
        { place: 'test', keeps: ['name', 'colour'], what: 'It wasn’t saved.' },
      ),
    { wrapper },
  );
  return {
    read: () => Object.values(result.current.texts).join(' '),
    write: (name: 'name' | 'colour' | 'password', text: string) =>
      act(() => result.current.write(name, text)),
    submit: () => act(() => void result.current.submit()),
    fail: () => act(async () => fail(new Error('out of order'))),
    close: unmount,
  };
}

function send() {
  const form = open();
  form.write('name', 'Luck');
  form.write('password', 'secret');
  form.submit();
  return form;
}

test('a form that fails on its own page says why, and keeps what was typed there', async () => {
  const form = send();
  await form.fail();
  expect(mockSay).toHaveBeenLastCalledWith(undefined);
  expect(form.read()).toBe('Luck red secret');
  form.close();
  expect(open().read()).toBe('Maya red ');
});

test('one that fails after its page has been left comes back the next time, but for its password', async () => {
  const form = send();
  form.close();
  await form.fail();
  expect(mockSay).toHaveBeenLastCalledWith('It wasn’t saved.');
  expect(open().read()).toBe('Luck red ');
});

test('what comes back into an open form leaves alone what has been typed there since', async () => {
  const form = send();
  form.close();
  const next = open();
  next.write('colour', 'blue');
  await form.fail();
  expect(next.read()).toBe('Luck blue ');
});
