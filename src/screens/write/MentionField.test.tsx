/*
 * Drives the field with a real store and a mocked API client, and checks whom it offers, its text,
 * its tags and its caret. Each test starts with an empty field and a signed-in user, because the
 * field doesn't search for guests. The server's answer is the same three people whatever the
 * keyword, so any narrowing of the list is the field's own work.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { api } from '../../api/client';
import type { Session } from '../../services/auth';
import { configureStore } from '../../store';
import { MentionField } from './MentionField';

/**
 * "jo" is found in John and Joanna but not in Jörg, as "ö" isn't "o".
 */
const people = ['John', 'Joanna', 'Jörg'].map((display_name) => ({
  _id: display_name,
  username: display_name.toLowerCase(),
  display_name,
}));

jest.mock('../../api/client', () => ({ api: { post: jest.fn() } }));
jest.mock('../../platform/network', () => ({
  ...jest.requireActual('../../platform/network'),
  // Being offline keeps the field from showing an error message for the failed search.
  isOffline: async () => true,
}));
const search = jest.mocked(api.post);

const onChange = jest.fn();
const field = () => screen.getByLabelText('Say something');
const offered = () => screen.queryAllByText(/^@/).map(({ props }) => props.children.join(''));
/**
 * The async `act` lets the answer of the mocked search arrive and render before the test goes on.
 */
const type = (text: string) => act(async () => fireEvent.changeText(field(), text));

beforeEach(async () => {
  search.mockReset().mockResolvedValue({ data: { data: { result: people } } });
  const store = configureStore();
  store.dispatch({ type: 'SIGN_IN', session: { userId: 'maya' } as Session });
  render(
    <Provider store={store}>
      <MentionField placeholder="Say something" onChange={onChange} />
    </Provider>,
  );
  await act(async () => {});
});

test('a name that begins with "@" is searched for, and the person chosen stands in the text', async () => {
  await type('🏀 @');
  expect(offered()).toEqual(['@John', '@Joanna', '@Jörg']);
  await type('🏀 @jo');
  expect(offered()).toEqual(['@John', '@Joanna']);
  expect(search.mock.calls.map(([, sent]) => sent)).toMatchObject([
    { keyword: '@' },
    { keyword: '@jo' },
  ]);

  fireEvent.press(screen.getByLabelText('@John'));
  expect(offered()).toEqual([]);
  expect(field().props).toMatchObject({ value: '🏀 @John ', selection: { start: 9, end: 9 } });
  const john = { name: '@John', id: 'John', username: 'john', startPosition: 3, endPosition: 7 };
  expect(onChange).toHaveBeenLastCalledWith('🏀 @John ', [john]);

  // The caret is the writer's again.
  fireEvent(field(), 'selectionChange', { nativeEvent: { selection: { start: 2, end: 2 } } });
  expect(field().props.selection).toBeUndefined();

  // With its "n" deleted the text no longer holds the whole mention, so the rest of the name and
  // the tag go too. The spaces before and after it remain.
  await type('🏀 @Joh ');
  expect(field().props.value).toBe('🏀  ');
  expect(onChange).toHaveBeenLastCalledWith('🏀  ', []);
});

test('a search that fails ends, and the next one finds people again', async () => {
  search.mockRejectedValueOnce(new Error('no network'));
  await type('@');
  // The failed word counts as answered, so the field stops waiting for it.
  expect(screen.queryByLabelText('Loading')).toBeNull();
  await type('@jo');
  expect(offered()).toEqual(['@John', '@Joanna']);
});
