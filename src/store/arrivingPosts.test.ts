import type { Postcard } from '../types/records';
import { configureStore } from '.';
import { expectPosts } from './arrivingPosts';
import type { Session } from '../services/auth';
import { postChanges } from './postChanges';
import { granted, wishes } from './wishes';

const post = (more: Partial<Postcard> = {}) =>
  ({ _id: 'a', text: '', like_count: 1, is_liked: false, ...more }) as Postcard;

/** The home feed's post and the one that arrives on another page, after something happened on the way. */
function arrives(
  sent: Partial<Postcard>,
  meanwhile: (store: ReturnType<typeof configureStore>) => void,
) {
  const store = configureStore();
  store.dispatch({ type: 'FEED_SUCCESS', page: 1, data: [post(), post({ _id: 'b' })] });
  const receive = expectPosts(store)();
  meanwhile(store);
  const [arrived] = receive([post(sent)]);
  return [store.getState().homeplate.listFeeds[0], arrived];
}

afterEach(() => {
  wishes.clear();
  granted.clear();
});

test.each<[string, Partial<Postcard>, Parameters<typeof arrives>[1], here: object, there: object]>([
  [
    'what one page learns of a post, the home feed knows, too',
    { like_count: 5, comment_count: 3, text: 'New words' },
    () => {},
    { like_count: 5, comment_count: 3, text: '' },
    { like_count: 5, comment_count: 3, text: 'New words' },
  ],
  [
    'a like that is still on its way counts already',
    {},
    () => wishes.set('a', { reaction: 'like' }),
    { like_count: 2, is_liked: true },
    { like_count: 2, is_liked: true },
  ],
  [
    'a like that the server took while it was answering counts as well',
    {},
    () => granted.set('a', { reaction: 'like', at: Date.now() }),
    { like_count: 2, is_liked: true },
    { like_count: 2, is_liked: true },
  ],
  [
    'an earlier one does not: on another phone it may have been taken back',
    {},
    () => granted.set('a', { reaction: 'like', at: Date.now() - 1000 }),
    { like_count: 1, is_liked: false },
    { like_count: 1, is_liked: false },
  ],
  [
    'whoever has signed in meanwhile sees nothing of the one before',
    { like_count: 9 },
    ({ dispatch }) => {
      dispatch({ type: 'SIGN_IN', session: { userToken: 'b', userId: 'b' } as Session });
      dispatch({ type: 'FEED_SUCCESS', page: 1, data: [post()] });
    },
    { like_count: 1 },
    { like_count: 9 },
  ],
])('%s', (_title, sent, meanwhile, inFeed, onPage) => {
  const [known, arrived] = arrives(sent, meanwhile);
  expect(arrived).toMatchObject(onPage);
  expect(known).toMatchObject(inFeed);
});

test.each([
  ['a post that was deleted meanwhile', postChanges.removeItemFromFeed('a'), []],
  ['a post of somebody who was blocked meanwhile', postChanges.authorBlocked('hank'), []],
  [
    'an author’s old name',
    postChanges.authorChanged({ _id: 'hank', name: 'Hank', display_name: 'Henry', picture: '' }),
    [{ user_display_name: 'Henry' }],
  ],
])('%s doesn’t come back with an older answer', (_title, deed, shown) => {
  const store = configureStore();
  const receive = expectPosts(store)();
  store.dispatch(deed);
  expect(receive([post({ user_id: 'hank', user_display_name: 'Hank' })])).toMatchObject(shown);
});
