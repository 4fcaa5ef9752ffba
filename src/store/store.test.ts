/** @jest-environment node */
import axios, { type AxiosInstance } from 'axios';
import type { AddressInfo } from 'node:net';

import { server } from '../../server/routes';
import { askWhetherSignedIn } from '../api/call';
import { api } from '../api/client';
import { LOCAL_SERVER } from '../config/settings';
import type { Session } from '../services/auth';
import { saveUserDetails } from '../services/session';
import { actionsOf } from '../services/socket';
import type { NotificationItem, Postcard, UserProfile } from '../types/records';
import { configureStore, type StoreAction, type StoreState } from '.';
import { authActions } from './auth';
import { fanzoneActions, zoneEdited } from './fanzone';
import * as home from './homeplate';
import { lockerRoomActions } from './lockerRoom';
import * as notifications from './notifications';
import * as postCard from './postCard';
import { postChanges } from './postChanges';
import { relationChanged } from './relations';
import type { Request } from './request';
import { settingsActions } from './settings';

const post = (_id: string, more: Partial<Postcard> = {}) => ({ _id, ...more }) as Postcard;
const feed = (page: number, ...data: Postcard[]) => ({ type: 'FEED_SUCCESS', data, page }) as const;
const signIn = (userToken: string) =>
  ({ type: 'SIGN_IN', session: { userToken } as Session }) as const;
const item = (_id: string, more: Partial<NotificationItem> = {}) =>
  ({ _id, ...more }) as NotificationItem;
const items = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, index) => item(`${first + index}`));
const listed = (page: number, ...data: NotificationItem[]) =>
  ({ type: 'NOTIFICATION_LIST_SUCCESS', data, page }) as const;

test.each<[string, StoreAction[], { [Slice in keyof StoreState]?: object }]>([
  [
    'a page follows the ones before it, each post once, and the first starts the list anew',
    [feed(1, post('a')), feed(2, post('b')), feed(1, post('c')), feed(2, post('c'), post('d'))],
    { homeplate: { listFeeds: [{ _id: 'c' }, { _id: 'd' }] } },
  ],
  [
    'a like takes the place of a dislike, whose count falls',
    [
      feed(1, post('a', { is_disliked: true, dislike_count: 3, like_count: 1, hottake_count: 0 })),
      postChanges.changeLikeCount({ feed_id: 'a', count: 2, status: true }),
    ],
    { homeplate: { listFeeds: [{ is_liked: true, is_disliked: false, dislike_count: 2 }] } },
  ],
  [
    'a comment that is deleted with its replies leaves no count below 0',
    [
      feed(1, post('a', { comment_count: 0 })),
      postChanges.changeCommentCount({ feed_id: 'a', isIncrement: false }),
    ],
    { homeplate: { listFeeds: [{ comment_count: 0 }] } },
  ],
  [
    'a new name and picture stand under the old posts, but not under those of others',
    [
      feed(1, post('a', { user_id: 'maya' }), post('b', { user_id: 'theo', user_image: 't.jpg' })),
      postChanges.authorChanged({ _id: 'maya', display_name: 'May', name: 'M', picture: 'm.jpg' }),
    ],
    {
      homeplate: {
        listFeeds: [{ user_display_name: 'May', user_image: 'm.jpg' }, { user_image: 't.jpg' }],
      },
    },
  ],
  [
    'of somebody a post tells less than their page, and takes nothing of that away',
    [
      {
        type: 'FETCH_USER_PROFILE_SUCCESS',
        userInfo: { _id: 'maya', name: 'Maya', jersey_number: '7' } as UserProfile,
      },
      postChanges.postsArrived([post('a', { user_id: 'maya', user_fullname: 'May' })]),
    ],
    { profiles: { maya: { name: 'May', jersey_number: '7' } } },
  ],
  [
    'a post goes with any of its photos',
    [
      feed(1, post('a'), post('b', { medias: [{ type: 'image', url: '', context_id: 'photo' }] })),
      postChanges.removeItemFromFeed('photo'),
      postChanges.removeItemFromFeed('gone long ago'),
    ],
    { homeplate: { listFeeds: [{ _id: 'a' }] } },
  ],
  [
    'of somebody who was blocked nothing is left',
    [
      feed(1, post('a', { user_id: 'hank' }), post('b', { user_id: 'theo' })),
      feed(
        2,
        post('c', { user_id: 'hank' }),
        post('d', { shared_postcard: { _source: post('a', { user_id: 'hank' }) } }),
      ),
      postChanges.authorBlocked('hank'),
    ],
    { homeplate: { listFeeds: [{ _id: 'b' }, { _id: 'd', shared_postcard: undefined }] } },
  ],
  [
    'a reply without a feed leaves the one that is there',
    [feed(1, post('a')), { type: 'FEED_SUCCESS', page: 1 }],
    { homeplate: { listFeeds: [{ _id: 'a' }] } },
  ],
  [
    'a guest who signs in sees nothing more of the guest’s feed',
    [feed(1, post('a')), signIn('maya')],
    { homeplate: { listFeeds: [] } },
  ],
  [
    'a member who is signed in again keeps the feed',
    [signIn('a'), feed(1, post('a')), signIn('b')],
    { homeplate: { listFeeds: [{ _id: 'a' }] } },
  ],
  [
    'a notification that is listed already is not listed again',
    [
      listed(1, item('a')),
      notifications.onNewNotificationAction(item('a')),
      notifications.onNewNotificationAction(item('b')),
    ],
    { notifications: { notificationData: [{ _id: 'b' }, { _id: 'a' }] } },
  ],
  [
    'a request that was taken back and made again is listed once',
    [
      listed(1, item('a', { activity: 'request', created_user: 'theo' })),
      notifications.onNewNotificationAction(
        item('b', { activity: 'request', created_user: 'theo' }),
      ),
    ],
    { notifications: { notificationData: [{ _id: 'b' }] } },
  ],
  [
    'an invitation into a fan zone is gone once its owner has let one in',
    [
      listed(
        1,
        item('a', { activity: 'zone invitation', created_user: 'theo', zone_id: 'choir' }),
        item('b', { activity: 'zone invitation', created_user: 'theo', zone_id: 'attic' }),
      ),
      notifications.onNewNotificationAction(
        item('c', { activity: 'request accept', created_user: 'theo', zone_id: 'attic' }),
      ),
    ],
    { notifications: { notificationData: [{ _id: 'c' }, { _id: 'a' }] } },
  ],
  [
    'a notification that arrives while the list is on its way stands above it',
    [
      { type: 'SEND_REQUEST_FETCH_NOTIFICATION_LIST', sending: true },
      notifications.onNewNotificationAction(item('b')),
      listed(1, item('a')),
    ],
    { notifications: { notificationData: [{ _id: 'b' }, { _id: 'a' }] } },
  ],
  [
    'also when the answer knows of it already',
    [
      { type: 'SEND_REQUEST_FETCH_NOTIFICATION_LIST', sending: true },
      notifications.onNewNotificationAction(item('b')),
      listed(1, item('b'), item('a')),
    ],
    { notifications: { notificationData: [{ _id: 'b' }, { _id: 'a' }] } },
  ],
  [
    'a request that is answered while the list is on its way asks no more',
    [
      listed(1, item('a', { activity: 'request', created_user: 'theo' })),
      relationChanged('theo', { is_teammate_request_received: false }),
      listed(1, item('a', { activity: 'request', created_user: 'theo' })),
    ],
    { notifications: { notificationData: [{ _id: 'a', activity: 'answered' }] } },
  ],
  [
    'what was new when the list opened stays marked when it comes again',
    [listed(1, item('a', { viewed: false })), listed(1, item('a', { viewed: true }))],
    { notifications: { notificationData: [{ _id: 'a', viewed: false }] } },
  ],
  [
    'the first notifications come again, and what stands below them stays',
    [listed(1, ...items(1, 10)), listed(2, ...items(11, 20)), listed(1, ...items(0, 9))],
    { notifications: { notificationData: items(0, 20), page: 2 } },
  ],
  [
    'of a list that has become short nothing else stays',
    [listed(1, ...items(1, 10)), listed(2, ...items(11, 12)), listed(1, ...items(2, 10))],
    { notifications: { notificationData: items(2, 10), page: 1 } },
  ],
  [
    'requests that were answered on any page ask no more, and keep their places',
    [
      listed(
        1,
        item('a', { activity: 'request', created_user: 'theo' }),
        item('b', { activity: 'request', created_user: 'dan' }),
        item('c', { activity: 'zone request', context_id: 'c' }),
      ),
      relationChanged('theo', { is_teammate_request_received: false }),
      { type: 'ZONE_REQUEST_ANSWERED', request: 'c' },
    ],
    {
      notifications: {
        notificationData: [
          { _id: 'a', activity: 'answered' },
          { _id: 'b', activity: 'request' },
          { _id: 'c', activity: 'answered' },
        ],
      },
    },
  ],
  [
    'a lost request leaves the lists that are there',
    [
      { type: 'FAV_SPORTS', data: [{ _id: 'a', name: 'Football', league: 'nfl' }] },
      { type: 'FETCHING_DATA_FAILURE', error: 'lost' },
    ],
    { onboarding: { favSports: [{ _id: 'a' }], error: 'lost' } },
  ],
  [
    'while the next one uploads, a new post is ready',
    [postCard.togglePostCooking(true), postCard.onNotifyNewPostcard({ message: 'Ready' })],
    { postCard: { postCooking: true, newPostFlag: true, newPostMsg: 'Ready' } },
  ],
  [
    'the next file of an upload keeps the total',
    [
      postCard.updateUploadMediaCount({ uploadingItemNumber: 1, totalMediaCount: 3 }),
      postCard.updateUploadMediaCount({ uploadingItemNumber: 2 }),
    ],
    { postCard: { uploadingItemNumber: 2, totalMediaCount: 3 } },
  ],
])('%s', (_title, actions, expected) => {
  const { dispatch, getState } = configureStore();
  actions.forEach(dispatch);
  expect(getState()).toMatchObject(expected);
});

test('whoever has no news stays as they are, so that their page isn’t drawn again', () => {
  const { dispatch, getState } = configureStore();
  const arrived = postChanges.postsArrived([post('a', { user_id: 'maya', username: 'maya' })]);
  dispatch(arrived);
  const { maya } = getState().profiles;
  dispatch(arrived);
  expect(getState().profiles.maya).toBe(maya);
});

describe('with the local server', () => {
  const store = configureStore();
  const asked: string[] = [];
  let origin: string;

  const ask = <Params, Given, Failure>(request: Request<Params, Given, Failure>, params: Params) =>
    new Promise<Given>((resolve, reject) =>
      store.dispatch(request(params, resolve, reject, () => reject('cancelled'))),
    );
  const mockResponse = (path: string, answer: object) =>
    axios.post(`${origin}/dev/mock-response`, { path, ...answer });

  beforeAll(async () => {
    await server.listen({ port: 0 });
    origin = `http://localhost:${(server.server.address() as AddressInfo).port}`;
    server.server.prependListener('request', ({ url }) => asked.push(url ?? ''));
    for (const client of [axios, api] as AxiosInstance[]) {
      client.interceptors.request.use((request) => {
        request.url = request.url?.replace(LOCAL_SERVER, origin);
        request.baseURL = request.baseURL?.replace(LOCAL_SERVER, origin);
        return request;
      });
    }
    askWhetherSignedIn(() => Boolean(store.getState().auth.userToken));
  });
  afterAll(() => server.close());

  test('a guest’s feed has an address of its own; after the log-in it is another', async () => {
    const firstPage = { page: 1, perPage: 8 };
    expect(await ask(home.homeplateActions.listFeeds, firstPage)).toBe(8);

    const form = { email: 'maya@varno.test', password: 'Varno1!', device_type: 'ios' };
    const { data } = await ask(authActions.loginAction, form);
    await saveUserDetails(data.response.token, data.response.user);
    store.dispatch(signIn(data.response.token.accessToken));
    await ask(home.homeplateActions.listFeeds, firstPage);

    expect(asked.filter((url) => url.includes('feeds'))).toEqual([
      '/api/v2/postcard/feeds-guest',
      '/api/v2/postcard/feeds-v2',
    ]);
  });

  test('two requests accepted in quick succession both report back', async () => {
    await mockResponse('/requests/accept', { delay: 50, times: 2 });
    const replies = await Promise.all(
      ['user-callum', 'user-elena'].map((user) =>
        ask(lockerRoomActions.acceptTeammateReq, { user }),
      ),
    );
    expect(replies.map(({ status }) => status)).toEqual([1, 1]);
  });

  test('two things added to a sports history or told of a fan zone in a row both report back', async () => {
    const { addNewAthletics, addNewBucketList, performBucketListTask } = lockerRoomActions;
    const entry = { title: 'Title', description: 'Description' };
    const report = { zoneId: 'zone-row-z', reason: 'Ads', selectedReason: 'Spam' };
    const twice = <Given>(make: () => Promise<Given>) => Promise.allSettled([make(), make()]);
    const outcomes = await Promise.all([
      twice(() => ask(addNewAthletics, entry)),
      twice(() => ask(addNewBucketList, { task: 'Task' })),
      twice(() => ask(performBucketListTask, { task: 'none', status: true as const })),
      twice(() => ask(fanzoneActions.reportFanzone, report)),
    ]);
    expect(outcomes.flat()).not.toContainEqual({ status: 'rejected', reason: 'cancelled' });
  });

  test('a follow request that arrives leaves a zone’s page its reply', async () => {
    const result = { zoneDetail: { _id: 'zone', follow_requests: ['user-theo'] } };
    await mockResponse('/zone/zone', { body: { status: 1, message: '', data: { result } } });

    const page = ask(fanzoneActions.getFanzoneDetails, 'zone');
    const arrived = { activity: 'zone request', details: { zone_id: 'zone' } };
    actionsOf.notificationAction(arrived).forEach(store.dispatch);
    expect((await page).result).toMatchObject(result);
    expect(store.getState().fanzone.requestCount).toBe(1);
  });

  test('of two answers about a fan zone the one asked for last holds, and none from before a change', async () => {
    const answer = (...follow_requests: string[]) => ({
      body: { status: 1, data: { result: { zoneDetail: { _id: 'attic', follow_requests } } } },
    });
    await mockResponse('/zone/attic', answer('theo'));
    await mockResponse('/zone/attic', { ...answer('theo', 'rafa'), delay: 100, times: 1 });
    const late = ask(fanzoneActions.recountFollowRequests, 'attic');
    while (!asked.at(-1)?.endsWith('/zone/attic')) await new Promise(setImmediate);
    await ask(fanzoneActions.getFanzoneDetails, 'attic');
    await late;
    expect(store.getState().fanzone.requestCount).toBe(1);

    await mockResponse('/zone/attic', { ...answer(), delay: 100, times: 1 });
    const timesAsked = () => asked.filter((url) => url.endsWith('/zone/attic')).length;
    const before = timesAsked();
    const older = ask(fanzoneActions.getFanzoneDetails, 'attic');
    while (timesAsked() === before) await new Promise((resolve) => setTimeout(resolve, 5));
    store.dispatch(zoneEdited({ _id: 'attic', isFav: true }));
    await older;
    expect(store.getState().fanzone.requestCount).toBe(1);
  });

  test('a fan zone of which only the answer was lost is found at once, or by a second try', async () => {
    const zone = {
      description: 'Mind your head.',
      privacy: 'Private',
      league: 'nfl',
      channel_id: '',
      channel_name: '',
      zone_type: 'All Teams',
    } as const;
    const create = (name: string) => ask(fanzoneActions.createFanzone, { ...zone, name });
    const countCreated = async (searchTerm: string) => {
      const query = { page: 1, perPage: 9, league: '', channel_id: '', searchTerm };
      return (await ask(fanzoneActions.getCreatedZones, query)).result.length;
    };
    let lost = /create$/;
    const loseAnswers = api.interceptors.response.use((reply) =>
      lost.test(reply.config.url!) ? Promise.reject(new Error('lost')) : reply,
    );
    await create('Cellar');
    lost = /zone/;
    await expect(create('Attic')).rejects.toBeDefined();
    api.interceptors.response.eject(loseAnswers);
    expect(await countCreated('Cellar')).toBe(1);
    await create('Attic');
    expect(await countCreated('Attic')).toBe(1);
    await create('Attic');
    expect(await countCreated('Attic')).toBe(2);
    // A refusal is an answer.
    await mockResponse('/zone/create', { body: { status: 0, message: 'Enough attics.' } });
    await expect(create('Attic')).rejects.toMatchObject({ message: 'Enough attics.' });
    await expect(create('Attic')).rejects.toMatchObject({ message: 'Enough attics.' });
  });

  test('the bell keeps what a live event has told while an older count was on its way', async () => {
    const body = { status: 1, message: '', data: { result: 2 } };
    await mockResponse('/notifications/count', { body, delay: 50 });
    const answer = ask(notifications.notificationActions.getNotificationCount, undefined);
    actionsOf.unseenNotificationsCount({ data: 3 }).forEach(store.dispatch);
    await answer;
    expect(store.getState().notifications.badgeCount).toBe(3);
  });

  test.each([
    ['last', 20, 80],
    ['first', 80, 20],
  ])(
    'of two counts on the bell the one asked for last holds, if it comes %s',
    async (_title, ...delays) => {
      const { getNotificationCount } = notifications.notificationActions;
      const answers = [];
      for (const [index, delay] of delays.entries()) {
        const body = { status: 1, message: '', data: { result: index + 1 } };
        await mockResponse('/notifications/count', { body, delay, times: 1 });
        const { length } = asked;
        answers.push(ask(getNotificationCount, undefined));
        while (!asked[length]?.endsWith('/count')) await new Promise(setImmediate);
      }
      await Promise.all(answers);
      expect(store.getState().notifications.badgeCount).toBe(2);
    },
  );

  test('a change that is refused inside a 200 is a refusal', async () => {
    const refusal = { status: 0, message: 'Too short.', data: {} };
    await mockResponse('/users/updatepassword', { body: refusal, times: 1 });
    const change = ask(settingsActions.changePassword, { oldPassword: 'a', newPassword: 'b' });
    await expect(change).rejects.toEqual(refusal);
  });

  test('a user name is one segment of the address, whatever it holds', async () => {
    const profile = (name: string) => ask(lockerRoomActions.fetchProfileInfo, name);
    await expect(profile('a/b?c#d')).rejects.toMatchObject({ response: { status: 404 } });
    expect(asked.at(-1)).toBe('/api/v2/users/a%2Fb%3Fc%23d');
    await expect(profile('..')).rejects.toThrow();
    expect(asked.at(-1)).toBe('/api/v2/users/a%2Fb%3Fc%23d');
  });
});
