import { mention } from '../services/recordDefaults';
import { complete, isRecord, recordsOf, shownOf, withDefaults } from '../services/records';
import type { HttpReply } from '../types/api';
import type { MentionTag, PostMedia, Postcard, SentPostcard } from '../types/records';

/**
 * Posts are made whole here, once, as they arrive: whatever draws or counts them later may rely on
 * all their fields. A call function that brings posts without this doesn't fit their type.
 */

const defaults = {
  user_id: '',
  username: '',
  user_display_name: '',
  user_fullname: '',
  user_image: '',
  createdAt: '',
  text: '',
  // What isn't known to be public is passed on by nobody.
  privacy: 'Private',
  like_count: 0,
  dislike_count: 0,
  hottake_count: 0,
  share_count: 0,
  comment_count: 0,
};

/** Fan-zone feeds send each flag as a list whose first element counts. */
const isSet = (flag: unknown) => Boolean([flag].flat()[0]);

const wholeTags = (tags: unknown) => withDefaults<MentionTag[]>(tags, [mention]);

const wholeMedia = (medias: unknown) =>
  recordsOf<PostMedia>(medias)
    .filter(({ url }) => url)
    .map((medium) => ({
      ...medium,
      type: String(medium.type).includes('video') ? 'video' : 'image',
    })) as PostMedia[];

/** The post that a post shares, in either of the forms in which the server sends it. */
function wholeShared(shared: unknown): Postcard['shared_postcard'] {
  if (!isRecord(shared)) return undefined;
  const { _id, _source } = shared;
  return !_id && isRecord(_source) ? { _source: wholePost(_source) } : wholePost(shared);
}

function wholePost(sent: SentPostcard): Postcard {
  return {
    ...complete(sent, defaults),
    is_liked: isSet(sent.is_liked),
    is_disliked: isSet(sent.is_disliked),
    is_hottake: isSet(sent.is_hottake),
    medias: wholeMedia(sent.medias),
    tagged_users: wholeTags(sent.tagged_users),
    caption_tags: wholeTags(sent.caption_tags),
    shared_postcard: wholeShared(sent.shared_postcard),
  } as Postcard;
}

/** An answer with posts, before they are made whole. */
export const posts = { result: { data: [{}] } } as const;

/** Called when posts are asked for. What it returns gets the posts when they arrive, and may change them. */
type OnAsked = () => (arrived: Postcard[]) => Postcard[];
let onAsked: OnAsked = () => (arrived) => arrived;
export const whenPostsAreAsked = (call: OnAsked) => void (onAsked = call);

type Call<Params, Data> = (params: Params) => Promise<HttpReply<Data>>;

const changed = <Data, Changed>(reply: HttpReply<Data>, data: Changed): HttpReply<Changed> => ({
  ...reply,
  data: { ...reply.data, data },
});

type Feed<Post> = { result: { data: Post[] } };
type WithWholePosts<Data extends Feed<unknown>> = Omit<Data, 'result'> & {
  result: Omit<Data['result'], 'data'> & { data: Postcard[] };
};

/** For a page of posts. One without an id, which nothing could be done with, is left out. */
export const withWholePosts =
  <Params, Data extends Feed<SentPostcard>>(send: Call<Params, Data>) =>
  async (params: Params) => {
    const receive = onAsked();
    const reply = await send(params);
    const data = reply.data?.data;
    const sent = recordsOf<Postcard>(data?.result?.data);
    const posts = shownOf(sent, receive(sent.filter(({ _id }) => _id).map(wholePost)));
    const result = data?.result && { ...data.result, data: posts };
    return changed(reply, { ...data, result } as WithWholePosts<Data>);
  };

/** For a single post. */
export const withWholePost =
  <Params>(send: Call<Params, { result: SentPostcard }>) =>
  async (params: Params) => {
    const receive = onAsked();
    const reply = await send(params);
    const post = reply.data?.data?.result;
    const [result] = receive(post?._id ? [wholePost(post)] : []);
    return changed(reply, { result });
  };
