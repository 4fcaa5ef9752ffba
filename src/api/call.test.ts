/*
 * Checks how call functions turn incomplete or refused answers into data that can be shown, or
 * into a failure. The client's adapter is replaced by a canned body, so its parsing and its
 * removal of nulls still run, followed by the defaults of the real call functions.
 */
import { isLastPage } from '../services/records';
import type { HttpReply } from '../types/api';
import { api } from './client';
import { listCommentsAPI } from './comments';
import { fetchUserProfileInfo } from './people';
import { fetchLikedUsers } from './posts';
import { fanzoneDetails } from './zones';

/**
 * Stays in place until it is called again, so each test sets its own answer before it sends. The
 * body goes out as text because the client parses it.
 */
const answerWith = (body: unknown) => {
  api.defaults.adapter = async (config) => ({
    ...{ config, status: 200, statusText: '', headers: {} },
    data: JSON.stringify(body),
  });
};

const page = { postcard: 'a post', page: 1, perPage: 10 };
/**
 * These are functions because the table below is built before any answer is set.
 */
const likes = () => fetchLikedUsers(page);
const comments = () => listCommentsAPI(page);
const zone = () => fanzoneDetails('zone');
const profile = () => fetchUserProfileInfo('maya');

test.each<[string, () => Promise<HttpReply<{ result: unknown }>>, unknown, object]>([
  ['no data is an empty list', likes, null, []],
  ['so is an answer without the list', likes, {}, []],
  ['and null in its place', likes, { result: null }, []],
  ['and a record in its place', likes, { result: {} }, []],
  [
    'what is there of a person is shown; without an id it is nobody',
    likes,
    { result: [null, { _id: 'iris', name: 'Iris', username: null }, { name: 'Hank' }, 'Theo'] },
    [{ _id: 'iris', name: 'Iris', username: '', display_name: '', picture: '', role: 'user' }],
  ],
  [
    'an entry without its comment leaves the others',
    comments,
    { result: [{ _id: '1' }, { _id: '2', comment: { _id: 'a', text: 'Hi' }, reply: {} }] },
    [{ _id: '2', comment: expect.objectContaining({ text: 'Hi', tagged_users: [] }) }],
  ],
  [
    'what is known of a zone already stays, if nothing is said of it',
    zone,
    { result: { zoneDetail: { _id: 'zone', followers: {} }, images: null } },
    { zoneDetail: { _id: 'zone' }, images: [], videos: [] },
  ],
])('%s', async (_title, send, data, arrived) => {
  answerWith({ status: 1, data });
  expect((await send()).data.data.result).toEqual(arrived);
});

test('what can’t be shown counts on its page: others may follow', async () => {
  // Three entries are sent and one can be shown. The page still counts as three: full for a page
  // size of 3, so more may follow, but short of 4, so it is the last.
  const sent = [null, { _id: '1' }, { _id: '2', comment: { _id: 'a' } }];
  answerWith({ status: 1, data: { result: sent } });
  const { result } = (await comments()).data.data;
  expect([result.length, isLastPage(result, 3), isLastPage(result, 4)]).toEqual([1, false, true]);
});

// The first two reasons come from the call function's own error, the third is the server's
// message, passed on because its status is 0.
test.each([
  ['without its person', { status: 1, message: 'Success', data: { result: {} } }, 'lacks'],
  ['with a person of whom nothing is told', { data: { result: { user: {} } } }, 'lacks'],
  ['that is refused with a 200', { status: 0, message: 'She has left.', data: null }, 'She has'],
])('a profile %s is a failure', async (_title, body, reason) => {
  answerWith(body);
  await expect(profile()).rejects.toMatchObject({ message: expect.stringContaining(reason) });
});
