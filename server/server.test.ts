/*
 * Tests the server from outside, over HTTP and sockets, on a port of its own. The helpers build on
 * each other: call sends a request, clientWith binds headers to it and unpacks the reply, and
 * signIn returns such a client for one person. The world is reset before each test, and some tests
 * then add their own people, zones and posts through /dev/seed. Many expected ids, names and
 * counts come from the sample world, so a change there can show up here.
 */
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import io from 'socket.io-client';

import type {
  CommentEntry,
  FanZone,
  LeagueConferences,
  NotificationItem,
  Postcard,
  UserRow,
  ZoneCandidate,
} from '../src/types/records';
import { sharedBy } from '../src/store/postChanges';
import { readForm } from './http';
import { server } from './routes';
import { EVERYBODY, sendEvent } from './socket';

/**
 * Known once the server listens. The tables of test.each are built before that, so they hold paths
 * and not whole addresses.
 */
let address: string;
// Port 0 lets the system choose a free one, so the tests don't collide with a server that is
// already running. listen resolves to the full address, port included.
beforeAll(async () => {
  address = await server.listen({ port: 0, host: '127.0.0.1' });
});
// The promise is returned so that the runner waits until the server has closed.
afterAll(() => server.close());
// Here too the promise counts: without it a test could start while the world is still being reset.
// Tests sign in for themselves and carry no client over from one to the next.
beforeEach(() => call('/dev/reset'));

/**
 * fetch doesn't reject on a status such as 403, so refusals can be read like other replies. It
 * does throw when a GET has a body, hence the undefined.
 */
const call = (path: string, body: object = {}, headers = {}, method = 'POST') =>
  fetch(address + path, {
    method,
    headers: { 'content-type': 'application/json', ...headers },
    body: method === 'GET' ? undefined : JSON.stringify(body),
  });

/**
 * data is any because each address answers in its own shape; tests that want types cast the part
 * they read.
 */
type Client = (
  path: string,
  body?: object,
  method?: string,
) => Promise<{ status: number; message: string; data: any }>;

/** Asks version 2 in somebody's name. An address without a body is read. */
const clientWith =
  (headers = {}): Client =>
  async (path, body, method = body ? 'POST' : 'GET') => {
    // The address is normalised by fetch, so a path may climb out of version 2:
    // '/../v1/notifications' becomes /api/v1/notifications. An empty object counts as a body, so
    // passing {} is how a test posts without content.
    const reply = await call(`/api/v2${path}`, body, headers, method);
    // Each reply has to be JSON here, refusals as well. Photos and other raw content are therefore
    // fetched directly in the tests below.
    const { message, data } = await reply.json();
    return { status: reply.status, message, data };
  };
/**
 * pageOfFeed recognises this very object, so a second client without headers would not pass for a
 * guest there.
 */
const guest = clientWith();

/**
 * Works for people whose address is their username at varno.test; the default password is shared
 * by those who sign in here. Each call logs in anew, so one person can hold several clients at
 * once.
 */
async function signIn(name: string, password = 'Varno1!') {
  const form = { email: `${name}@varno.test`, password, device_type: 'android' };
  const { data } = await guest('/auth/login', form);
  return clientWith({ authorization: `Bearer ${data.response.token.accessToken}` });
}

/**
 * Guests have an address of their own for the feed. Where a test needs the whole feed in one go,
 * it asks for a page of 1000.
 */
const pageOfFeed = async (client: Client, page = 1, perPage = 8): Promise<Postcard[]> => {
  const path = client === guest ? '/postcard/feeds-guest' : '/postcard/feeds-v2';
  return (await client(path, { page, perPage })).data.result.data;
};

const FIRST = 'post-game-seven';
const SOCKS = 'zone-lucky-socks';
const first = { postcard: FIRST };
/**
 * The comment's id belongs to post-game-seven while postcard names post-icing. This mismatch is
 * what the reply has to be refused for.
 */
const lost = { postcard: 'post-icing', comment: 'comment-post-game-seven-1', reply: 'Yes!' };
const trophy = { fandom: 'entry-maya-1-1' };
const maya = { email: 'maya@varno.test', password: 'Varno1!', name: 'Maya' };
const inSocks = { zone_id: SOCKS };
const strangerTo = { ...inSocks, to_id: 'user-iris' };
/**
 * The fields of a plain public post. Tests spread it into a new object and override what matters
 * to them, so it stays the same for the next one.
 */
const note = { text: 'Hello', privacy: 'Public', tags: [], zone_id: '', type: '' };
const withPhoto = (link: string) => ({ ...note, postArray: [{ link, name: 'a', type: 'image' }] });

// An empty name in the second column means a guest. Paths stand without their leading slash, which
// the test adds. As the world is reset before each row, rows can be added or moved freely.
test.each([
  // what is refused, to whom, at which address, what was sent, the answer
  ['a wrong password', '', 'auth/login', { ...maya, password: '1' }, '401 Incorrect'],
  ['a like of a guest', '', 'postcard/like', first, '401 Your session'],
  ['a second account for an address', '', 'auth/register', maya, '409 This email'],
  ['a name taken', 'newcomer', 'users/completeProfile', { display_name: 'theo' }, '409 Somebody'],
  ['a wrong old password', 'maya', 'users/updatepassword', { oldPassword: '1' }, '400 Your old'],
  ['a like of a deactivated account', 'asleep', 'postcard/like', first, '403 Your account'],
  ['the end of another one’s post', 'theo', 'postcard/delete', first, '403 This post is not'],
  ['an empty post', 'maya', 'postcard/create', { ...note, text: ' ' }, '400 There is nothing'],
  ['a lost photo', 'maya', 'postcard/create', withPhoto('/blob/1'), '400 One of the files'],
  ['a post in a closed zone', 'iris', 'postcard/create', { ...note, zone_id: SOCKS }, '403 Follow'],
  ['a cover for another one’s zone', 'theo', `zone/update-cover/${SOCKS}`, {}, '403 This fan zone'],
  [
    'a look at who asks to come in',
    'theo',
    'zone/getFollowerRequests',
    inSocks,
    '403 This fan zone',
  ],
  ['a way into a closed zone', 'iris', 'zone/follow', inSocks, '403 Its owner'],
  ['a closed zone as a favorite', 'iris', 'zone/favourite', inSocks, '403 Follow'],
  [
    'a list of a closed zone’s people',
    'iris',
    'zone/zones-followers',
    inSocks,
    '403 This fan zone',
  ],
  ['a stranger as a guest', 'amina', 'zone/invitation-request', strangerTo, '403 You can invite'],
  ['a zone without a name', 'iris', 'zone/create', { name: ' ', league: 'nba' }, '400 A fan zone'],
  ['a 31st of June', 'maya', 'users/update', { dob: '31-06-1999' }, '400 This is no birthday'],
  ['a reply under the wrong post', 'maya', 'comments/reply', lost, '404 This comment'],
  ['a yes to nobody', 'maya', 'requests/accept', { user: 'user-theo' }, '400 This request'],
  ['the end of another one’s trophy', 'theo', 'fandom/delete', trophy, '403 This entry is not'],
  ['an address that is yet to come', 'maya', 'no/such/address', {}, '404 The server'],
])('refuses %s', async (_title, who, path, body, answer) => {
  const client = who ? await signIn(who) : guest;
  const { status, message } = await client(`/${path}`, body);
  // Status and message are joined into one string, so a single comparison checks the number
  // together with the words that follow it. '403 Follow' fails for another status as well as for
  // another reason.
  expect(`${status} ${message}`).toContain(answer);
});

// Three states of a token are tried: fresh, expired and altered. The expiry is brought about by
// /dev/expire/access, so nothing has to wait for the clock.
test('an access token expires, and the refresh token brings a new one', async () => {
  const { token } = (await guest('/auth/login', maya)).data.response;
  // Takes any object with an accessToken, because the two sources differ: a log-in nests it in
  // response.token, a refresh puts it in response itself.
  const statusWith = async ({ accessToken }: typeof token) =>
    (await clientWith({ authorization: `Bearer ${accessToken}` })('/notifications/count')).status;

  expect(await statusWith(token)).toBe(200);
  await call('/dev/expire/access');
  expect(await statusWith(token)).toBe(401);
  const query = new URLSearchParams({ email: maya.email, refreshToken: token.refreshToken });
  // The refresh reads its values from the query. The empty body is there to make this a POST.
  const refreshed = await guest(`/auth/refresh-token?${query}`, {});
  expect(await statusWith(refreshed.data.response)).toBe(200);
  // One letter too many at the end must be enough for a refusal, or the token would be compared by
  // its beginning only.
  expect(await statusWith({ accessToken: `${token.accessToken}x` })).toBe(401);
});

test('the feed holds over 300 posts, each once, and no two neighbours alike', async () => {
  // The page must be larger than the feed, as the checks for duplicates and neighbours are about
  // the whole of it.
  const feed = await pageOfFeed(guest, 1, 1000);
  expect(feed.length).toBeGreaterThan(300);
  expect(new Set(feed.map(({ _id }) => _id)).size).toBe(feed.length);
  // The last post has no neighbour; the question mark turns the comparison into one with
  // undefined, which a text passes.
  feed.forEach(({ text }, index) => expect(text).not.toBe(feed[index + 1]?.text));
  const sharing = feed.filter((post) => sharedBy(post));
  // A post that shares another can't be older than what it shares. Comparing the list of offenders
  // with an empty one shows them if the test fails.
  expect(sharing.filter((post) => post.createdAt < sharedBy(post)!.createdAt)).toEqual([]);
  // Pages count from 1, so with 8 to a page the second holds the posts at index 8 to 15.
  expect((await pageOfFeed(guest, 2)).map(({ _id }) => _id)).toEqual(
    feed.slice(8, 16).map(({ _id }) => _id),
  );
});

test('a like takes the place of a dislike, for the one who looks', async () => {
  // Inside this test maya is a client and hides the log-in form of the same name above. The same
  // happens in several tests below.
  const [maya, theo] = [await signIn('maya'), await signIn('theo')];
  const [before] = await pageOfFeed(theo);
  await theo('/postcard/dislike', { postcard: FIRST });
  await theo('/postcard/like', { postcard: FIRST });
  // The dislike is counted up and then taken back by the like, so its number ends where it began
  // while the likes gain one. This needs a post that theo hasn't liked in the sample world.
  const after = { like_count: before.like_count + 1, dislike_count: before.dislike_count };
  expect((await pageOfFeed(theo))[0]).toMatchObject({
    ...after,
    is_liked: true,
    is_disliked: false,
  });
  // The counts are the same for everybody who looks, but is_liked belongs to the viewer: maya sees
  // the new number without having liked anything.
  expect((await pageOfFeed(maya))[0]).toMatchObject({ ...after, is_liked: false });
});

// The second column is who acts. theo blocks maya, whereas maya deactivates or deletes her own
// account; in each case it is theo who looks afterwards.
test.each([
  ['blocked', 'theo', '/users/block'],
  ['deactivated', 'maya', '/users/deactivate'],
  ['deleted', 'maya', '/users/deleteUser-mobile'],
])('the posts of a %s person leave the feed', async (_title, who, path) => {
  const theo = await signIn('theo');
  expect((await pageOfFeed(theo))[0]._id).toBe(FIRST);
  const actor = await signIn(who);
  // One body serves all three rows, though it is the block that needs to be told whom it concerns.
  await actor(path, { user: 'user-maya' });
  const left = await pageOfFeed(theo, 1, 1000);
  expect(left.filter(({ username }) => username === 'maya')).toEqual([]);
  expect((await theo('/users/maya')).status).toBe(404);
  // One object with the fields of all three addresses, so that the loop can send the same to each.
  const known = { user: 'user-maya', varnoTv: 'reel-game-day', page: 1 };
  for (const address of ['/users/followers', '/users/photos', '/varnotv/varnoTvDetails']) {
    expect((await theo(address, known)).status).toBe(404);
  }
});

test('whoever the owner of a fan zone blocks is put out of it and its chat, and stays out', async () => {
  const [maya, theo] = [await signIn('maya'), await signIn('theo')];
  // maya owns the first zone and is a mere follower in the second, so the test can tell the two
  // apart: blocking puts theo out of hers, but leaves her in the other.
  const [crew, choir] = ['zone-kingsbridge-late', 'zone-frostmere-choir'];
  const members = async (client: Client, zone: string) =>
    (await client(`/zone/${zone}`)).data.result.zoneDetail.followers;
  const { guid } = (await maya('/fanchat/create-group', { _id: crew })).data;
  // Tries to read the chat's members as theo. The status is enough: 200 while he belongs to the
  // chat, 403 afterwards.
  const readChat = async () =>
    (await call('/dev/chat', { as: 'theo', call: 'members', sent: { guid } })).status;
  expect(await members(maya, crew)).toContain('user-theo');
  expect(await readChat()).toBe(200);

  await maya('/users/block', { user: 'user-theo' });
  // With the block in place, the chat, following and asking to follow are each closed to theo.
  expect(await readChat()).toBe(403);
  expect((await theo('/zone/follow', { zone_id: crew })).status).toBe(403);
  expect((await theo('/zone/follow-request', { _id: crew })).status).toBe(403);
  // Lifting the block doesn't bring the membership back. theo is still missing from the followers,
  // and must follow again himself, which works from now on.
  await maya('/users/unblock', { user: 'user-theo' });
  expect(await members(maya, crew)).not.toContain('user-theo');
  // In the other’s zone one stays.
  expect(await members(maya, choir)).toContain('user-maya');
  expect((await theo('/zone/follow', { zone_id: crew })).status).toBe(200);
});

test('private posts and locked areas show to teammates only', async () => {
  const theo = await signIn('theo');
  const timeline = { user: 'user-quinn', page: 1, perPage: 10, filter: 'own' };
  const { data } = await theo('/postcard/timeline', timeline);
  // A locked area is not refused with an error: the list comes back empty, and the permission flag
  // tells why.
  expect(data).toMatchObject({ result: { data: [] }, permission: { timeline: false } });

  await theo('/requests/create', { user: 'user-quinn' });
  const quinn = await signIn('quinn');
  // theo must have asked first, for quinn answers a request that is waiting and names the one who
  // sent it.
  await quinn('/requests/accept', { user: 'user-theo' });
  const opened = await theo('/postcard/timeline', timeline);
  // toMatchObject wants arrays of equal length, so this also says that the timeline holds exactly
  // one post.
  expect(opened.data).toMatchObject({ result: { data: [{ privacy: 'Private' }] } });
});

test('a zone knows its followers, and whom of one’s teammates one may ask in', async () => {
  const amina = await signIn('amina');
  const query = { zone_id: SOCKS, page: 1, perPage: 20 };
  // 'lind' isn't part of the username theo, so the search has to look at more than usernames.
  const found = await amina('/zone/zones-followers', { ...query, searchTerm: 'lind' });
  expect(found.data.result.map(({ username }: UserRow) => username)).toEqual(['theo']);

  const { data } = await amina('/zone/searchwithteammates', { ...query, keyword: '' });
  // Membership is looked at first: somebody who is in counts as in, whether or not an invitation
  // is still noted.
  const state = ({ username, is_member, received_invite }: ZoneCandidate) =>
    `${username} is ${is_member ? 'in' : received_invite ? 'asked' : 'out'}`;
  // The order is part of the expectation. maya is 'asked' because the sample world holds an open
  // invitation for her, the same one that the next tests answer.
  expect(data.result.map(state)).toEqual(['maya is asked', 'theo is in', 'arjun is out']);
});

/** Who waits at the door of a fan zone, and the line that tells maya of it. */
const doors = {
  InviteRequest: {
    sent: { request_id: 'invitation-1', user_id: 'user-amina' },
    ...{ other: 'amina', newcomer: 'user-maya', zone: SOCKS, line: 'notification-4' },
  },
  FollowRequest: {
    sent: { request_id: 'any', user_id: 'user-rafa', zone_id: 'zone-front-row' },
    ...{ other: 'rafa', newcomer: 'user-rafa', zone: 'zone-front-row', line: 'notification-6' },
  },
};

// An invitation is answered by the newcomer, a follow request by the zone's owner; maya plays the
// first part in one case and the second in the other. That is why the texts of 'here' and 'there'
// change places between the two accepted rows.
test.each([
  // what maya answers, how, how often the newcomer is in then, what she and the other one read
  ['InviteRequest', 'accept', 1, 'You can look around now in', 'has joined'],
  ['InviteRequest', 'reject', 0, 'invited you to', 'would rather not join'],
  ['FollowRequest', 'accept', 1, 'has joined', 'You can look around now in'],
  ['FollowRequest', 'reject', 0, 'wanted to follow', 'Not this time:'],
] as const)('%s: only maya may %s, and once', async (door, operation, times, here, there) => {
  const { sent, other, newcomer, zone, line } = doors[door];
  const [maya, theOther] = [await signIn('maya'), await signIn(other)];
  const answer = async (client: Client) =>
    (await client(`/zone/acceptReject${door}`, { ...sent, operation })).status;
  // The wrong person tries first, while the request is still open. After maya's answer a refusal
  // would prove nothing, since the request is gone by then, as her own second try shows with 404.
  expect(await answer(theOther)).toBeGreaterThan(400);
  expect(await answer(maya)).toBe(200);
  expect(await answer(maya)).toBe(404);

  const { followers, follow_requests } = (await maya(`/zone/${zone}`)).data.result.zoneDetail;
  // Counting instead of asking whether the id is contained also catches a newcomer who was entered
  // twice.
  expect(followers.filter((id: string) => id === newcomer)).toHaveLength(times);
  expect(follow_requests).not.toContain(newcomer);
  const told = async (client: Client): Promise<NotificationItem[]> =>
    (await client('/../v1/notifications?page=1')).data.result;
  // maya's line is found by its id, which settle keeps when it rewrites a notification. The other
  // person gets a new one, and notify puts new ones at the front, hence the index 0.
  expect((await told(maya)).find(({ _id }) => _id === line)?.message).toContain(here);
  expect((await told(theOther))[0].message).toContain(there);
});

// Each row is a list of steps, separated by blanks and run in that order. 'ask open' means that
// maya asks to follow and amina then makes the zone public, which has to let her in.
test.each([
  // what happens after amina has invited maya, and whether maya is in then
  ['ask accept', true],
  ['ask open', true],
  ['open follow', true],
  ['nothing', false],
])('whoever is put out can’t come back with an old invitation: %s', async (steps, isIn) => {
  const [maya, amina] = [await signIn('maya'), await signIn('amina')];
  const turn = (privacy: string) => amina(`/zone/update-zone/${SOCKS}`, { privacy }, 'PATCH');
  const guestOfAmina = { ...inSocks, user_id: 'user-maya' };
  // The steps by name. They are functions so that a row runs just the ones it lists, when their
  // turn comes.
  const take: Record<string, () => unknown> = {
    ask: () => maya('/zone/follow-request', { _id: SOCKS }),
    accept: () =>
      amina('/zone/acceptRejectFollowRequest', { ...guestOfAmina, operation: 'accept' }),
    open: () => turn('Public'),
    follow: () => maya('/zone/follow', inSocks),
    nothing: () => {},
  };
  // One step at a time: accepting before the request has arrived, or following before the zone is
  // open, would lead elsewhere.
  for (const step of steps.split(' ')) await take[step]();

  const zone = async () => (await amina(`/zone/${SOCKS}`)).data.result.zoneDetail as FanZone;
  // Counts what still wants an answer in this zone. Other notifications about it, such as that
  // somebody has joined, are left out.
  const waiting = async (client: Client) =>
    ((await client('/../v1/notifications?page=1')).data.result as NotificationItem[]).filter(
      ({ activity, zone_id }) =>
        zone_id === SOCKS && ['zone invitation', 'zone request'].includes(activity),
    );
  expect((await zone()).followers?.includes('user-maya')).toBe(isIn);
  expect((await zone()).follow_requests).toEqual([]);
  expect(await waiting(amina)).toEqual([]);
  // Coming in by any way uses up the invitation. In the row 'nothing' it is still waiting, so maya
  // has one.
  expect(await waiting(maya)).toHaveLength(isIn ? 0 : 1);

  // The zone must be private again, or maya could walk in without an invitation and the last
  // checks would say little.
  await turn('Private');
  // This also covers the row in which maya never came in: removing her withdraws the open
  // invitation, so answering it gives 404 there too.
  await amina('/zone/remove-user', guestOfAmina);
  const answer = { ...doors.InviteRequest.sent, operation: 'accept' };
  expect((await maya('/zone/acceptRejectInviteRequest', answer)).status).toBe(404);
  expect(await waiting(maya)).toEqual([]);
  expect((await zone()).followers).not.toContain('user-maya');
});

test('a new zone stands in its league, and hears who would like to come in', async () => {
  const [maya, rafa] = [await signIn('maya'), await signIn('rafa')];
  const words = { name: 'North Stand', description: 'Bring scarves.', privacy: 'Private' };
  // channel_name is left empty, yet 'Ashford Elks' is expected below: the name is looked up by
  // channel_id and not taken from the form.
  const team = { league: 'ncaafb', channel_id: 'global-ase', channel_name: '', zone_type: 'Team' };
  await maya('/zone/create', { ...words, ...team });

  // A divisionName of undefined vanishes when the body becomes JSON, so a call with the league
  // alone sends no such field.
  const explored = async (league: string, divisionName?: string) => {
    const asked = { page: 1, perPage: 50, league, channel_id: '', zoneType: '', divisionName };
    return (await guest('/zone/getZonesToExplore-guest', asked)).data.result as FanZone[];
  };
  const [zone] = await explored('ncaafb', 'Coast Division');
  // The new zone has no followers; its owner isn't counted as one.
  expect(zone).toMatchObject({ ...words, channel_name: 'Ashford Elks', followers: [] });
  expect(await explored('ncaafb', 'Inland Division')).not.toContainEqual(zone);
  expect((await explored('nba')).every(({ league }) => league === 'nba')).toBe(true);

  const asking = async () =>
    (await maya('/zone/getFollowerRequests', { zone_id: zone._id })).data.result as object[];
  const heard = async () =>
    (await maya('/../v1/notifications?page=1')).data.result[0].message as string;
  await rafa('/zone/follow-request', zone);
  // Asked twice on purpose. One entry is expected in the owner's list, so the second request must
  // not add another.
  await rafa('/zone/follow-request', zone);
  expect(await asking()).toMatchObject([{ req_user_username: 'rafa' }]);
  expect(await heard()).toContain('North Stand');
  // Cancelling takes back both traces of the request, the entry in the zone's list and the
  // notification that maya got.
  await rafa('/zone/cancel-request', zone);
  expect(await asking()).toEqual([]);
  expect(await heard()).not.toContain('North Stand');
});

test('what is posted in a private zone stays there, photos, mentions and all', async () => {
  const zone = { _id: 'zone-north', name: 'North Stand', description: '', cover: 'pennants' };
  // kofi is let into the zone by the seed, iris is not. The text mentions both, which is what the
  // counts below depend on.
  await call('/dev/seed', {
    zones: [{ ...zone, owner: 'theo', isPrivate: true, with: 'kofi' }],
    posts: [{ by: 'theo', text: '@kofi, not a word to @iris.', photos: 'scarves', zone: zone._id }],
  });
  const theo = await signIn('theo');
  const feed = await theo('/zone/feeds', { zone_id: 'zone-north', page: 1, perPage: 5 });
  const [{ _id, medias }] = feed.data.result.data;
  // A photo has a record of its own, reached by its context_id. It has to be as closed as the post
  // that holds it, or it could be shared on its own.
  for (const postcard of [_id, medias[0].context_id]) {
    const share = await theo('/postcard/sharePost', { postcard, shareId: ['homeplate'] });
    expect(share.message).toContain('North Stand is private');
  }

  const tags = ['user-kofi', 'user-iris'].map((id) => ({ id }));
  await theo('/postcard/comment', { postcard: _id, comment: 'Not one!', tags });
  const unseenBy = async (name: string) =>
    (await (await signIn(name))('/notifications/count')).data.result;
  // kofi is mentioned in the post and again in the comment, which makes two. iris is named in both
  // as well, but can't see the zone, so she gets none.
  expect([await unseenBy('kofi'), await unseenBy('iris')]).toEqual([2, 0]);

  // Whoever is put out hears no more of it.
  await theo('/zone/remove-user', { zone_id: zone._id, user_id: 'user-kofi' });
  const kofi = await signIn('kofi');
  // The two notifications had already been delivered, so this shows that losing access hides old
  // ones too.
  expect((await kofi('/../v1/notifications?page=1')).data.result).toEqual([]);
});

// The second column is spread into the seeded post. The private zone exists in both rows, but just
// the first puts the post there.
test.each([
  ['in a private zone', { zone: 'zone-north' }],
  ['for teammates only', { privacy: 'Private' }],
])('who can’t see a post %s reaches nothing that is said under it', async (_title, place) => {
  const zone = { _id: 'zone-north', name: 'North Stand', description: '', cover: 'pennants' };
  // The seed is given a fixed id, so that iris can name the post though no list shows it to her.
  const postcard = 'post-psst';
  await call('/dev/seed', {
    zones: [{ ...zone, owner: 'theo', isPrivate: true }],
    posts: [{ id: postcard, by: 'theo', text: 'Psst!', ...place }],
  });
  const [theo, iris] = [await signIn('theo'), await signIn('iris')];
  const query = { postcard, page: 1, perPage: 5 };
  await theo('/postcard/comment', { postcard, comment: 'Not a word!', tags: [] });
  const [{ _id: comment }] = (await theo('/postcard/commentslist', query)).data.result;

  // An entry without a body is read by GET, as clientWith does by default.
  const ways: [path: string, body?: object][] = [
    ['/comments/reply', { postcard, comment, reply: 'Yes!', tags: [] }],
    ['/comments/replylist', { ...query, comment }],
    ['/comments/like', { comment }],
    ['/comments/unlike', { comment }],
    [`/comments/${comment}`],
  ];
  // The requests run side by side, so a like and its withdrawal may arrive in either order.
  // Nothing but their status is read, which doesn't depend on it.
  const outcomes = (client: Client) =>
    Promise.all(ways.map(async ([path, body]) => (await client(path, body)).status));
  // theo goes first to show that the addresses and bodies are right. The 404s that follow for iris
  // and the guest can then come from nothing but who is asking.
  expect(await outcomes(theo)).toEqual(ways.map(() => 200));
  expect(await outcomes(iris)).toEqual(ways.map(() => 404));
  expect((await guest('/comments/replylist-guest', { ...query, comment })).status).toBe(404);
});

test('one’s zones can be narrowed down to the teams they belong to', async () => {
  const maya = await signIn('maya');
  const { data } = await maya('/zone/teams-created', {});
  // maya has two zones of this team, as the last check shows, but the team is listed once.
  expect(data.result).toMatchObject([{ channel_id: 'global-kbm', league: 'nba' }]);
  const filter = { channel_id: 'global-kbm', league: '', searchTerm: '', page: 1, perPage: 12 };
  expect((await maya('/zone/zones-created', filter)).data.result).toHaveLength(2);
});

// Posts and zones name what is reported by different fields, postcard and zoneId, so each row
// brings its own body. The last column is the one who may read the reports.
test.each([
  ['a post', '/postcard', { postcard: FIRST }, FIRST, 'maya'],
  ['a fan zone', '/zone', { zoneId: SOCKS }, SOCKS, 'amina'],
])(
  'a report of %s is taken once, and names who wrote it',
  async (_title, path, what, id, owner) => {
    const [theo, reader] = [await signIn('theo'), await signIn(owner)];
    const report = { ...what, reason: 'Too many socks', selectedReason: 'Spam' };
    expect((await theo(`${path}/report`, report)).status).toBe(200);
    // The second report is recognised by its message. That it left no trace is seen below, where
    // reported_details holds a single entry.
    expect((await theo(`${path}/report`, report)).message).toContain('already');
    const { data } = await reader(`${path}/report-details/${id}`);
    const others = await (await signIn('iris'))(`${path}/report-details/${id}`);
    // Somebody else may be refused without any result, or get an empty one; both count as seeing
    // nothing.
    expect(others.data.result ?? []).toEqual([]);
    expect(data.result).toMatchObject([
      {
        reported_details: [{ username: 'theo', reason: 'Too many socks', selectedReason: 'Spam' }],
      },
    ]);

    await theo('/users/deleteUser-mobile', {});
    // A report goes when the account that made it is deleted, so the owner's list is empty again.
    expect((await reader(`${path}/report-details/${id}`)).data.result).toEqual([]);
  },
);

test('a team knows its players, and what is known about each', async () => {
  const query = { teams: ['global-kbm'], page: 1, perPage: 50, sortBy: 'name', sortOrder: 1 };
  const playersOf = async (wanted = {}) =>
    (await guest('/users/getplayersbyteam', { ...query, ...wanted })).data.result as UserRow[];
  // The full list, sorted by name. The checks that follow measure pages, order and exclusions
  // against it.
  const all = await playersOf();
  const names = all.map(({ name }) => name);
  expect(names).toHaveLength(11);
  // The copy is needed because sort works in place and would otherwise bring names into order
  // before they are compared.
  expect(names).toEqual([...names].sort());
  // Page 2 of 4 in falling order is what stands at index 4 to 7 of the reversed list. This shows
  // that sorting comes before paging.
  expect(await playersOf({ page: 2, perPage: 4, sortOrder: -1 })).toEqual(
    [...all].reverse().slice(4, 8),
  );
  expect(await playersOf({ excludes: [all[0]._id] })).toEqual(all.slice(1));
  // A field that isn't meant for sorting is not obeyed: the list comes back in its order by name.
  expect(await playersOf({ sortBy: 'password' })).toEqual(all);
  // Fields set to undefined are dropped from the JSON, so this is a request without teams. It gets
  // nobody, not everybody.
  expect(await playersOf({ teams: undefined, sortBy: undefined })).toEqual([]);

  const { user } = (await guest('/users/linus_jumper')).data.result;
  // The account carries the player's id, and with this id and the league the facts are found.
  const asked = { player: user.sportsdata_player_id, league: 'nba' };
  const [facts] = (await guest('/scorecard/playerdetails', asked)).data.result;
  expect(facts).toMatchObject({
    name: 'Linus Jumper',
    sportsdata_team_name: 'Kingsbridge Meteors',
  });
});

test('leagues and conferences lead to their teams, and a name to an account', async () => {
  const maya = await signIn('maya');
  const { data } = await maya('/scorecard/gamesbysportsSportradar', { sport: ['nba', 'mlb'] });
  // ncaamb comes along though it wasn't asked for, and the order of the leagues is checked with
  // it.
  expect(data.result.map(({ league }: LeagueConferences) => league)).toEqual([
    'nba',
    'ncaamb',
    'mlb',
  ]);

  const [coast] = data.result[0].conferences;
  const leagues = ['nba', 'mlb'];
  // Serves the list and the count with the same body, so that the two can be held against each
  // other.
  const select = async (path: string, conferences: object[]) =>
    (await maya(path, { role: 'team', leagues, conferences, perPage: 50 })).data.result;
  const all = await select('/users/list', []);
  expect(await select('/users/count', [])).toBe(all.length);
  // Of the other league all are still wanted.
  const some = await select('/users/list', [{ ...coast, league: 'nba' }]);
  // Choosing one conference of the nba leaves out three teams of the nba and none of the mlb.
  expect(some).toHaveLength(all.length - 3);
  expect(await select('/users/count', [{ ...coast, league: 'nba' }])).toBe(some.length);

  const find = async (role: string) =>
    (await maya('/users/search', { role, keyword: 'linus j' })).data.result.data;
  // The same keyword is tried with two roles; the role narrows the result, so a search among teams
  // doesn't find the athlete.
  expect(await find('celebrity')).toMatchObject([{ name: 'Linus Jumper', role: 'celebrity' }]);
  expect(await find('team')).toEqual([]);
});

test('galleries hold the photos of people and zones, for those who may see them', async () => {
  const [amina, hank] = [await signIn('amina'), await signIn('hank')];
  const photo = { link: '/media/photos/rink.jpg', name: 'a', type: 'image' };
  // The same photo twice still makes two records, which is why the counts below rise by 2.
  await amina('/postcard/create', { ...note, zone_id: SOCKS, postArray: [photo, photo] });
  // Gives two numbers as the client in question sees them: the photos in the zone and those on
  // amina's profile. On the way it checks that a gallery page of 1 holds the zone's first image,
  // while the count is for the whole zone.
  const counts = async (client: Client) => {
    const zone = (await client(`/zone/${SOCKS}`)).data.result;
    const page = { photoPage: 1, photoPerPage: 1 };
    const gallery = (await client('/zone/zone-gallery', { zone_id: SOCKS, ...page })).data.result;
    const own = (await client('/users/photos', { user: 'user-amina', page: 1, perPage: 5 })).data;
    expect(gallery.images).toEqual(zone.images.slice(0, 1));
    return [zone.imagesCount, own.result.photosCount];
  };
  // hank can't look into the closed zone, so his view of amina's profile is the number without the
  // two new photos. amina sees 2 more.
  const [inZone, own] = await counts(hank);
  expect(inZone).toBe(0);
  expect(await counts(amina)).toEqual([2, own + 2]);

  // One of them takes its post along, and with it the other.
  const { photos } = (await amina('/users/photos', { user: 'user-amina', page: 1 })).data.result;
  const media = photos[0]._id;
  // The refused try must come before amina's own, while the photo still exists.
  expect((await hank('/users/deletemedia', { media })).status).toBe(404);
  expect((await amina('/users/deletemedia', { media })).message).toBe('Media deleted successfully');
  // Deleting one photo removes the post with both of them, so the numbers fall by 2, back to what
  // hank saw.
  expect(await counts(amina)).toEqual([0, own]);
});

test('a trophy room shows the start of its albums, or one of them, to those who may see it', async () => {
  const look = async (client: Client, owner: string, query: object) =>
    (await client('/users/sporthistory', { user: `user-${owner}`, page: 1, ...query })).data;
  const { result } = await look(guest, 'maya', { perPage: 6, type: null });
  const lengths = ['1', '2', '3', '4'].map((album) => result[album].fandom.length);
  // Without a type each of the four albums is cut to perPage. The third shows 6 here and 12 when
  // asked for by itself; the fourth is empty.
  expect(lengths).toEqual([5, 4, 6, 0]);
  const goats = await look(guest, 'maya', { perPage: 50, type: '3' });
  expect(goats.result.fandom).toHaveLength(12);

  // Asked for one album, the server puts fandom directly into result, without the album's number
  // as a key. quinn's room is locked to a guest, yet has an entry for quinn, so the empty list
  // comes from the permission.
  const { permission, result: hidden } = await look(guest, 'quinn', { perPage: 50, type: '4' });
  expect([permission.sportshistory, hidden.fandom]).toEqual([false, []]);
  const own = await look(await signIn('quinn'), 'quinn', { perPage: 50, type: '4' });
  expect(own.result.fandom).toHaveLength(1);
});

// Watches both ways in which an activity reaches a phone: as a notification to the author and as
// an event to the rest. A phone that got both would count the same activity twice.
test('everybody hears of a like, a comment or a share once; who liked not at all', async () => {
  const zone = { _id: 'zone-north', name: 'North Stand', description: '', cover: 'pennants' };
  await call('/dev/seed', {
    zones: [{ ...zone, owner: 'theo', isPrivate: true }],
    posts: [{ id: 'post-psst', by: 'theo', text: 'Psst!', zone: zone._id }],
  });
  // A colon marks a notification of one's own, as in 'maya: like'. Without it the entry is the
  // common event, as in 'iris like'.
  const heard: string[] = [];
  const clients = ['maya', 'theo', 'iris'].map((name) => {
    const client = io(address, { transports: ['websocket'], forceNew: true });
    // Each client joins a room of its own and the common one. What is emitted before the
    // connection stands is kept by the client and sent once it does. forceNew gives each a
    // separate connection.
    client.emit('room', `user-${name}`);
    client.emit('room', 'commonSocketRoom');
    client.on('updateNotificationAction', ({ data }: any) =>
      heard.push(`${name}: ${data.activity}`),
    );
    client.on('commonNotifications', ({ activity }: any) => heard.push(`${name} ${activity}`));
    return client;
  });
  // An event sent before all three are connected would be missed by some, and the list at the end
  // would be short.
  await Promise.all(clients.map((client) => new Promise((done) => client.on('connect', done))));
  const theo = await signIn('theo');
  await theo('/postcard/like', { postcard: FIRST });
  await theo('/postcard/unlike', { postcard: FIRST });
  // Liking again after taking it back is no news: the expected list has one like from this post
  // for maya and one for iris.
  await theo('/postcard/like', { postcard: FIRST });
  // Looks for a post that theo had already liked in the sample world. Taking that like back and
  // giving it again must not be announced either.
  const liked = (await pageOfFeed(theo, 1, 1000)).find(
    (post) => post.is_liked && post._id !== FIRST,
  )!;
  await theo('/postcard/unlike', { postcard: liked._id });
  await theo('/postcard/like', { postcard: liked._id });
  await theo('/postcard/comment', { postcard: FIRST, comment: 'Yes!', tags: [] });
  // Only theo can see this one.
  await theo('/postcard/comment', { postcard: 'post-psst', comment: 'Echo!', tags: [] });
  // Shared to two places in one request, but heard as a single share.
  await theo('/postcard/sharePost', {
    postcard: FIRST,
    text: '',
    tags: [],
    shareId: ['homeplate', 'zone-frostmere-choir'],
  });
  // What was sent before has arrived when this has.
  const last = clients.map(
    (client) => new Promise((done) => client.on('snackBarNotification', done)),
  );
  // Serves as an end mark. The listeners for it are set up just before, and once each client has
  // it, the list of what was heard is complete.
  sendEvent(EVERYBODY, 'snackBarNotification', { message: 'The end' });
  await Promise.all(last);
  clients.forEach((client) => client.close());

  // Sorted because the order in which the three clients receive things isn't fixed. theo, who
  // liked, has no like here, but two comments: the second is from the private zone that he alone
  // can see.
  expect(heard.sort()).toEqual([
    'iris comment',
    'iris like',
    'iris share',
    'maya: comment',
    'maya: like',
    'maya: share',
    'theo comment',
    'theo comment',
    'theo share',
  ]);
});

test('with an account goes all that it held, also for who signs up with its address again', async () => {
  const zone = { _id: 'zone-attic', name: 'The Attic', description: '', cover: 'pennants' };
  await call('/dev/seed', {
    zones: [{ ...zone, owner: 'maya', isPrivate: true, with: 'theo' }],
    posts: [{ by: 'theo', text: 'Nobody can see us.', photos: 'scarves', zone: zone._id }],
  });
  const iris = await signIn('iris');
  const lookAt = async (path: string, user: string) =>
    (await iris(path, { user, page: 1, perPage: 100 })).data.result;
  // iris can't see into the private zone, so theo's photo there is missing from this list. When
  // the zone goes with maya's account, the photo must not turn up in it.
  const before = await lookAt('/users/photos', 'user-theo');

  await (
    await signIn('maya')
  )('/users/deleteUser-mobile', {});
  expect(await lookAt('/users/photos', 'user-theo')).toEqual(before);
  const video = await iris('/varnotv/varnoTvDetails', { varnoTv: 'reel-game-day' });
  expect(video.message).toBe('This video is gone.');

  // The same address is free again after the deletion and leads to the same id, user-maya. The
  // trophies of the former account must not come back with it.
  await guest('/auth/register', { ...maya, verify: '0' });
  expect(await lookAt('/fandom/', 'user-maya')).toEqual([]);
});

test('each number says as many as the list behind it, also to somebody who has blocked others', async () => {
  // The new post stands first in the feed and starts without likes or shares, so the numbers below
  // come from this test alone.
  await call('/dev/seed', { posts: [{ by: 'maya', text: 'New here.' }] });
  const [iris, hank] = [await signIn('iris'), await signIn('hank')];
  const [{ _id: postcard }] = await pageOfFeed(iris);
  for (const fan of [hank, await signIn('theo')]) {
    await fan('/postcard/like', { postcard });
    // The same target is named twice in one request. It counts as one share, for the two fans
    // together make 2 and not 4.
    await fan('/postcard/sharePost', { postcard, shareId: ['homeplate', 'homeplate'] });
  }
  const zone = 'zone-crease';
  // Five numbers as one client sees them. lists returns the lengths in the same order, and the two
  // must be kept in step, since they are compared place by place.
  const numbers = async (client: Client) => {
    const { like_count, share_count } = (await client(`/postcard/${postcard}`)).data.result;
    const { followers } = (await client(`/zone/${zone}`)).data.result.zoneDetail;
    const { followercount, followingcount } = (await client('/users/omar')).data.result;
    return [like_count, share_count, followers.length, followercount, followingcount];
  };
  const lists = async (client: Client) => {
    // The page has to be larger than the longest of these lists, or its length would fall short of
    // the number.
    const query = { postcard, zone_id: zone, user: 'user-omar', page: 1, perPage: 100 };
    const paths = [
      ...['/postcard/likedusers', '/postcard/sharedusers', '/zone/zones-followers'],
      ...['/users/followers', '/users/following'],
    ];
    const replies = await Promise.all(paths.map((path) => client(path, query)));
    return replies.map(({ data }) => data.result.length);
  };
  expect((await numbers(hank)).slice(0, 2)).toEqual([2, 2]);
  // iris sees one like and one share where hank sees two, as somebody she has blocked is left out
  // of her numbers.
  expect((await numbers(iris)).slice(0, 2)).toEqual([1, 1]);
  for (const client of [hank, iris]) expect(await numbers(client)).toEqual(await lists(client));
});

test('what somebody was told names the others as they are called today', async () => {
  const [maya, amina] = [await signIn('maya'), await signIn('amina')];
  // The invitation and its notification are older than this change, so both must take the name
  // from the account when they are read.
  await amina('/users/update', { display_name: 'Mina' });
  const { result } = (await maya('/../v1/notifications?page=1')).data;
  expect(result.find(({ _id }: NotificationItem) => _id === 'notification-4')).toMatchObject({
    created_display_name: 'Mina',
  });
  const invitations = await maya('/zone/list-zone-invites', { type: 'received', page: 1 });
  expect(invitations.data.result).toMatchObject([{ from_name: 'Mina' }]);
});

test('a photo goes up with its token only, and becomes a record of its own', async () => {
  const client = await signIn('maya');
  const { url, sasToken } = (await client('/postcard/getSAStoken', { fileName: 'a b.jpg' })).data
    .result;
  // The token is not part of the url and has to be added as the query. The header names the kind
  // of blob, as an upload to Azure storage does.
  const put = (query: string) =>
    fetch(`${url}?${query}`, {
      method: 'PUT',
      headers: { 'x-ms-blob-type': 'BlockBlob' },
      body: 'photo',
    });
  // The wrong signature is tried first, at the same address. That a right one is taken there
  // afterwards shows that the signature made the difference.
  expect((await put('sig=wrong')).status).toBe(403);
  expect((await put(sasToken)).status).toBe(201);
  const theo = await signIn('theo');
  // theo is signed in and knows the address, but the photo was put up under maya's session, so he
  // may not delete it.
  expect((await theo('/fanchat/deleteAzureImage', { imageUrl: url })).status).toBe(403);
  // Both ends of a range are included: bytes 1 to 2 of 'photo' are 'ho', and a partial answer has
  // the status 206.
  const part = await fetch(url, { headers: { range: 'bytes=1-2' } });
  expect([part.status, await part.text()]).toEqual([206, 'ho']);

  await client('/postcard/create', withPhoto(url));
  const [{ medias }] = await pageOfFeed(client);
  expect(medias).toMatchObject([{ url, type: 'image' }]);
  // The photo's own id, not that of its post. A comment sent there is found again under the same
  // id, and stands alone.
  const postcard = medias?.[0].context_id;
  await client('/postcard/comment', { postcard, comment: 'Mine', tags: [] });
  const comments = await client('/postcard/commentslist', { postcard, page: 1, perPage: 10 });
  expect((comments.data.result as CommentEntry[]).map(({ comment }) => comment.text)).toEqual([
    'Mine',
  ]);
});

test('a profile takes its picture from a form, and the other fields without one', async () => {
  // Logs in by hand because the token is needed outside a client, for the form below.
  const { token } = (await guest('/auth/login', maya)).data.response;
  const headers = { authorization: `Bearer ${token.accessToken}` };
  const client = clientWith(headers);
  const profile = async () => (await client('/users/maya')).data.result.user;
  const form = new FormData();
  form.append('profile', new Blob(['\xff\xd8 me']), 'profile.jpg');
  // Sent with fetch and not with call, which would label the form as JSON. Left to itself, fetch
  // writes the content type with the boundary that separates the fields.
  await fetch(`${address}/api/v2/users/update`, { method: 'POST', headers, body: form });
  const { picture } = await profile();
  expect((await fetch(picture)).status).toBe(200);

  // Refused as a whole: the name is still Maya in the profile read after the next update.
  const taken = await client('/users/update', { display_name: 'Theo' });
  expect(taken.message).toContain('Somebody else');
  // A field that isn't sent stays as it is, so the picture survives this update. An empty profile,
  // as sent below, removes it and leaves the bio alone.
  await client('/users/update', { bio: 'Row D now.' });
  expect(await profile()).toMatchObject({ bio: 'Row D now.', display_name: 'Maya', picture });
  await client('/users/update', { profile: '' });
  expect(await profile()).toMatchObject({ bio: 'Row D now.', picture: '' });
});

test('whoever made a short video hears of a comment, and is led to it', async () => {
  const video = { varnoTv: 'reel-game-day' };
  const theo = await signIn('theo');
  const [before] = (await theo('/varnotv/varnoTvDetails', video)).data.resultArray;
  await theo('/varnotv/comment', { ...video, comment: 'Good boy!', tags: [] });
  await theo('/varnotv/like', video);
  // The dislike replaces the like sent just before. So like_count is expected to be what it was at
  // the start, and dislike_count one higher.
  await theo('/varnotv/dislike', video);

  const [after, next] = (await guest('/varnotv/varnoTvDetails-guest', video)).data.resultArray;
  const { like_count, dislike_count, comment_count } = before;
  expect(after).toMatchObject({
    like_count,
    dislike_count: dislike_count + 1,
    comment_count: comment_count + 1,
  });
  // The video asked for comes first in the array, and the one after it must be another.
  expect(next._id).not.toBe(after._id);

  const maya = await signIn('maya');
  // The like and the dislike were sent after the comment, yet the comment is still the newest
  // thing maya was told.
  const [told] = (await maya('/../v1/notifications?page=1')).data.result;
  const { message, context_type, context_id } = told;
  expect([message, context_type]).toEqual(['commented on your video', 'comment varnotv']);
  // The notification carries the id of the comment, and the comment names its video by post_id.
  // This is the way from the one to the other.
  expect((await theo(`/comments/${context_id}`)).data.result.post_id).toBe(video.varnoTv);
});

test('somebody’s web page is read for this machine only, and not to its end', async () => {
  // Writes a million bytes and never ends its reply. If the page were read until its end, the
  // request below would not finish.
  const endless = createServer((_request, reply) => void reply.write('Hello'.repeat(200_000)));
  // The port is known once the server listens, so the address below can't be built any earlier.
  await new Promise<void>((ready) => endless.listen(0, '127.0.0.1', ready));
  const url = `/dev/page?address=http://127.0.0.1:${(endless.address() as AddressInfo).port}`;
  expect(await (await fetch(address + url)).text()).toMatch(/^Hello/);
  // inject hands the request to the server without a network, which allows the sender's address to
  // be chosen. From another machine the body stays empty.
  const { body } = await server.inject({ url, remoteAddress: '192.168.1.30' });
  expect(body).toBe('');
  // Not awaited, since closing is complete only when open connections have ended.
  endless.close();
});

test('several files of one name arrive as a list', async () => {
  const form = new FormData();
  form.append('title', 'Row C');
  for (const bytes of ['1', '22', '333']) form.append('image', new Blob([bytes]));
  // A Response turns the form into its multipart bytes and supplies the matching content type. The
  // boundary in that header has to belong to these very bytes, so both are taken from the same
  // object.
  const sent = new Response(form);
  const headers = { 'content-type': String(sent.headers.get('content-type')) };
  const fields = await readForm({ headers }, Buffer.from(await sent.arrayBuffer()));
  // A name that occurs once gives a plain value, one that occurs several times a list. The sizes
  // 1, 2 and 3 show that the files keep their order.
  expect(fields).toMatchObject({ title: 'Row C', image: [{ size: 1 }, { size: 2 }, { size: 3 }] });
});

test('a test orders its own people, zones and posts', async () => {
  const zone = { _id: 'zone-north', name: 'North Stand', description: '', cover: 'pennants' };
  await call('/dev/seed', {
    people: [{ username: 'nora', name: 'Nora' }],
    zones: [{ ...zone, owner: 'nora', with: 'theo', isPrivate: true }],
    posts: [
      { by: 'nora', text: 'Hello, @theo!' },
      { by: 'nora', text: 'Bring scarves.', photos: 'scarves', zone: 'zone-north' },
    ],
  });
  const theo = await signIn('theo');
  const [{ username, tagged_users }] = await pageOfFeed(theo);
  expect([username, tagged_users?.[0].id]).toEqual(['nora', 'user-theo']);
  const { zoneDetail, imagesCount } = (await theo('/zone/zone-north')).data.result;
  // Of the two seeded posts one has a photo and lies in the zone, so the zone counts one image.
  expect([zoneDetail.owner_uname, imagesCount]).toEqual(['nora', 1]);
});

test('every picture and clip of the sample world is there', async () => {
  const client = await signIn('maya');
  // Gathers replies from different parts of the world. Their shapes don't matter, since they are
  // searched as text below.
  const lists = await Promise.all([
    pageOfFeed(client, 1, 1000),
    client('/scorecard/newsV2?page=1&perPage=1000&teamNames=All%20Teams'),
    client('/zone/getZonesToExplore', { page: 1, perPage: 100 }),
    client('/users/searchall', { keyword: '', page: 1, perPage: 1000 }),
    client('/varnotv/', { page: 1, perPage: 1000 }),
    ...['maya', 'theo', 'walt'].map((name) =>
      client('/users/sporthistory', { user: `user-${name}` }),
    ),
  ]);
  // Takes each media address up to its closing quote, wherever it stands in the JSON. The set
  // keeps a picture that is used often from being asked for more than once.
  const addresses = new Set(JSON.stringify(lists).match(/http:[^"]*\/media\/[^"]*/g));
  expect(addresses.size).toBeGreaterThan(100);
  for (const one of addresses) {
    // HEAD asks for the status without the content, which is enough to know that the file is
    // there.
    const { status } = await fetch(one, { method: 'HEAD' });
    // The address is part of both strings, so a failure tells which picture is missing.
    expect(`${status} ${one}`).toBe(`200 ${one}`);
  }
});
