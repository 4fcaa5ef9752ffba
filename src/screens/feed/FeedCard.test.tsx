import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import type { Session } from '../../services/auth';
import { configureStore } from '../../store';
import { useStore } from '../../store/hooks';
import type { Postcard } from '../../types/records';
import { FeedCard } from './FeedCard';
import { useCardHost } from './useCardHost';

const happened: string[] = [];
const happens = (what: string) => void happened.push(what);

/** The last word of each address that was asked. */
const sent: string[] = [];
jest.mock('../../api/client', () => ({
  api: {
    post: async (address: string) => {
      sent.push(address.split('/').at(-1)!);
      return { data: {} };
    },
  },
}));
/** A card draws its post's time once for each time that it is drawn itself. */
const drawn: string[] = [];
jest.mock('../post/TimeAgo', () => ({
  TimeAgo: ({ time }: { time: string }) => void drawn.push(time),
}));
jest.mock('../../components/WebFrame', () => ({}));
jest.mock('../../platform/motion', () => ({ isMotionReduced: () => true }));
jest.mock('../../services/navigation', () => ({
  openPage: (name: string, { type, _id }: { type?: string; _id?: string }) =>
    happens([name, type, _id].filter(Boolean).join(' ')),
  pushPage: happens,
}));
jest.mock('../../platform/openLink', () => ({ openLink: (link: string) => happens(link) }));
jest.mock('../../components/sheets/LoginPrompt', () => ({ askToLogIn: () => happens('log in') }));
jest.mock('../../components/PictureViewer', () => ({
  showPictures: ([picture]: string[]) => happens(picture),
}));

const post: Postcard = {
  _id: 'post',
  user_id: 'theo',
  username: 'theo',
  user_display_name: 'Theo',
  user_fullname: 'Theo',
  user_image: '',
  createdAt: 'above',
  privacy: 'Public',
  text: '',
  like_count: 10,
  dislike_count: 20,
  hottake_count: 0,
  comment_count: 40,
  share_count: 50,
  is_liked: false,
  is_disliked: false,
  is_hottake: false,
};

const below: Postcard = { ...post, _id: 'below', createdAt: 'below', privacy: 'Private' };

function Feed({ isZone }: { isZone: boolean }) {
  const posts = useStore(({ homeplate }) => homeplate.listFeeds);
  const host = useCardHost({
    openMenu: () => happens('menu'),
    openUser: (name) => happens(name),
    openReports: isZone ? () => happens('reports') : undefined,
  });
  return posts.map((one) => <FeedCard key={one._id} post={one} host={host} />);
}

/** Shows a post to Maya or to a guest, with another post below. */
async function show(more: Partial<Postcard> = {}, { isGuest = false, isZone = false } = {}) {
  happened.length = 0;
  sent.length = 0;

  const store = configureStore();
  if (!isGuest) {
    const session = { userToken: 'a token', userId: 'maya' } as Session;
    store.dispatch({ type: 'SIGN_IN', session });
  }
  store.dispatch({ type: 'FEED_SUCCESS', page: 1, data: [{ ...post, ...more }, below] });
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Feed isZone={isZone} />
      </NavigationContainer>
    </Provider>,
  );
  // The phone reads who is signed in.
  await act(async () => {});
}

/** The name of a reaction tells its count, too. */
const labelled = (label: string) => screen.queryAllByLabelText(new RegExp(`^${label}(, \\d+)?$`));
const press = (label: string) => fireEvent.press(labelled(label)[0]);
const pressText = (text: string | RegExp) => fireEvent.press(screen.getAllByText(text)[0]);

const photo = (name: string) => ({ type: 'image' as const, url: `${name}.jpg` });
const clip = { type: 'video' as const, url: 'clip.mp4' };
const link = { medias_type: 'link', text: 'https://a.b' };
const named = {
  text: 'See @Al at https://a.b/c',
  tagged_users: [{ name: '@Al', username: 'al', id: '', startPosition: 4, endPosition: 6 }],
};

test.each<[string, Partial<Postcard>, () => void, member: string, guest: string]>([
  ['the count of likes', {}, () => pressText('10'), 'ListPostActivityUsers like', 'log in'],
  ['a count of nobody', {}, () => pressText('0'), '', 'log in'],
  ['the count of shares', {}, () => pressText('50'), 'ListPostActivityUsers share', 'log in'],
  ['"Share"', {}, () => press('Share'), 'AddPost share', 'log in'],
  ['the only photo', { medias: [photo('a')] }, () => press('Open the photo'), 'a.jpg', 'log in'],
  [
    'the only video',
    { medias: [clip] },
    () => press('Play the video'),
    'FullScreenVideo',
    'log in',
  ],
  [
    'a photo of several',
    { medias: [photo('a'), clip] },
    () => press('Open the photo'),
    'FeedMediaFullView',
    'log in',
  ],
  ['the text of a link post', link, () => pressText('https://a.b'), 'https://a.b', 'log in'],
  [
    'a shared post',
    { shared_postcard: { _source: { ...post, _id: 'shared', text: 'Mine' } } },
    () => pressText('Mine'),
    'FeedExpanded shared',
    'log in',
  ],
  ['the author', {}, () => pressText('Theo'), 'theo', 'log in'],
  ['a mention', named, () => pressText('@Al'), 'al', 'log in'],
  [
    'an address in the text',
    named,
    () => pressText('https://a.b/c'),
    'https://a.b/c',
    'https://a.b/c',
  ],
  ['"Comment"', {}, () => press('Comment'), 'Comments', 'Comments'],
  ['the menu', {}, () => press('Post options'), 'menu', 'menu'],
])('%s leads on, and a guest no further than allowed', async (_, more, tap, member, guest) => {
  await show(more);
  tap();
  expect(happened.join()).toBe(member);

  await show(more, { isGuest: true });
  tap();
  expect(happened.join()).toBe(guest);
});

/** The counts of the three, with a star at the one that the viewer chose. */
const reactions = () =>
  ['Like', 'Dislike', 'Hottake']
    .map((label, place) => {
      const count = screen.getAllByText(/^\d+$/)[place].props.children;
      return labelled(label)[0].props['aria-pressed'] ? `${count}*` : count;
    })
    .join(' ');

test.each<[string, Partial<Postcard>, string[], string, string[]]>([
  ['a like counts at once', {}, ['Like'], '11* 20 0', ['like']],
  ['a second tap takes it back', {}, ['Like', 'Like'], '10 20 0', ['like', 'unlike']],
  ['a third one needs no further word', {}, ['Like', 'Like', 'Like'], '11* 20 0', ['like']],
  [
    'a dislike takes the place of a like and sends no more than itself',
    { is_liked: true },
    ['Dislike'],
    '9 21* 0',
    ['dislike'],
  ],
  [
    'one after the other leaves the last',
    {},
    ['Like', 'Dislike', 'Hottake'],
    '10 20 1*',
    ['like', 'hottake'],
  ],
])('%s', async (_, more, taps, shown, requests) => {
  await show(more);
  taps.forEach(press);
  expect(reactions()).toBe(shown);
  // One request is on its way at a time.
  expect(sent).toEqual(requests.slice(0, 1));
  await act(async () => {});
  expect(sent).toEqual(requests);
});

test('a tap redraws its own card alone', async () => {
  await show();
  drawn.length = 0;
  press('Like');
  expect(drawn).toEqual(['above']);
});

test.each<[string, Partial<Postcard>, boolean, string]>([
  ['a public post can be shared', {}, false, 'Share'],
  ['a private one can not', { privacy: 'Private' }, false, ''],
  ['but by its author', { privacy: 'Private', user_id: 'maya' }, false, 'Share'],
  ['a fan zone shows the reports instead', { user_id: 'maya' }, true, 'Flag'],
])('%s', async (_, more, isZone, last) => {
  await show(more, { isZone });
  const shown = ['Share', 'Flag'].filter((label) => labelled(label).length > 0);
  expect(shown.join()).toBe(last);
});
