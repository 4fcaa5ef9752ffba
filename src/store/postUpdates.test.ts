import type { Postcard } from '../types/records';
import { configureStore } from '.';
import type { Session } from '../services/auth';
import { postChanges } from './postChanges';
import { expectPosts, postUpdates } from './postUpdates';
import { choose } from './reactions';

const post = (more: Partial<Postcard> = {}) =>
  ({ _id: 'a', text: '', like_count: 1, comment_count: 4, is_liked: false, ...more }) as Postcard;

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

const like = (posts: Postcard[]) => posts.map((one) => choose(one, 'like'));
let refuse = () => {};
const isOnItsWay = () => new Promise<void>((_, reject) => (refuse = reject));
afterEach(() => refuse());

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
    () => postUpdates.add(like, isOnItsWay()),
    { like_count: 2, is_liked: true },
    { like_count: 2, is_liked: true },
  ],
  [
    'a live event isn’t taken back by an older answer',
    { like_count: 1 },
    ({ dispatch }) => dispatch(postChanges.onNewSocketLikeHomeFeed({ context_id: 'a' })),
    { like_count: 2 },
    { like_count: 2 },
  ],
  [
    'nor counted twice by one that knows of it, and of more',
    { like_count: 3 },
    ({ dispatch }) => dispatch(postChanges.onNewSocketLikeHomeFeed({ context_id: 'a' })),
    { like_count: 3 },
    { like_count: 3 },
  ],
  [
    'an own comment that was deleted meanwhile counts no more',
    { comment_count: 4 },
    ({ dispatch }) =>
      dispatch(postChanges.changeCommentCount({ feed_id: 'a', isIncrement: false })),
    { comment_count: 3 },
    { comment_count: 3 },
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
])('%s doesn’t come back with an older answer', (_title, action, shown) => {
  const store = configureStore();
  const receive = expectPosts(store)();
  store.dispatch(action);
  expect(receive([post({ user_id: 'hank', user_display_name: 'Hank' })])).toMatchObject(shown);
});
