/*
 * Tests how `withWholePosts` completes a page of posts. Each case wraps a call that answers at
 * once and looks at the list that comes out. Nothing registers with `whenPostsAreAsked`, so the
 * posts pass through the default receiver unchanged.
 */
import type { SentPostcard } from '../types/records';
import { withWholePosts } from './wholePosts';

/** The page that arrives when the server sends this. */
async function arrives(result: unknown) {
  // `as never` lets a reply of any form in, even one that the types forbid, such as a result
  // without a list.
  const reply = { status: 200, data: { status: 1, message: '', data: { result } } };
  const { data } = await withWholePosts(async () => reply as never)({});
  // The `?.` lets a missing result come out as undefined, which the last test tells apart from an
  // empty list.
  return data.data.result?.data;
}

const photo = { type: 'image', url: 'a.jpg' };

// Each row holds a title, what is sent and the fields to expect. In the media case `null` and the
// entry without a `url` drop out, the missing type becomes `image`, and `video/mp4` becomes
// `video`.
test.each<[string, SentPostcard, object]>([
  [
    'what is missing is empty, or 0',
    { text: null },
    { text: '', username: '', medias: [], tagged_users: [], like_count: 0, comment_count: 0 },
  ],
  ['what is there stays', { text: 'Hi', like_count: 3 }, { text: 'Hi', like_count: 3 }],
  ['a list that is none is empty', { medias: null }, { medias: [] }],
  [
    'a photo needs an address, and a type is one of two',
    { medias: [null, { type: 'image' }, { url: 'a.jpg' }, { type: 'video/mp4', url: 'b' }] },
    { medias: [photo, { type: 'video', url: 'b' }] },
  ],
  [
    'the flags of fan zones come in lists',
    { is_liked: [true], is_disliked: [false], is_hottake: [] },
    { is_liked: true, is_disliked: false, is_hottake: false },
  ],
  [
    'a shared post is made whole, too',
    { shared_postcard: { _id: 'b' } },
    { shared_postcard: { _id: 'b', text: '', medias: [] } },
  ],
  [
    'also as the search index wraps it',
    { shared_postcard: { _source: { _id: 'b', medias: null } } },
    { shared_postcard: { _source: { _id: 'b', text: '', medias: [] } } },
  ],
])('%s', async (_title, sent, whole) => {
  // The `_id` is needed, or the post would be left out before it is completed. `toMatchObject`
  // ignores fields that a row doesn't name, but lists must match in length.
  expect(await arrives({ data: [{ _id: 'a', ...sent }] })).toMatchObject([whole]);
});

test('a post without an id is left out, and no list is an empty one', async () => {
  // Of the three, one has no `_id` and one is no record, so just `a` remains.
  expect(await arrives({ data: [{ text: 'Whose?' }, null, { _id: 'a' }] })).toHaveLength(1);
  expect(await arrives({ data: null })).toEqual([]);
  // Without a `result` no empty list is invented, so a caller can tell a missing feed from an
  // empty one.
  expect(await arrives(undefined)).toBeUndefined();
});
