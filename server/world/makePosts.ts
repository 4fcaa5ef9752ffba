/*
 * Builds the posts and comments of a made-up world out of short sketches, people, news and zones.
 * A sketch goes through factsOf, which turns it into post fields, then newPost, which fills in the
 * defaults, then withItsMedia, which adds a record for each photo or clip. makePosts and
 * makeZonePosts run that path for the general posts and for the zones; makeComments takes finished
 * things with an id and a date and spreads a conversation over the time since then. Random choices
 * are drawn in turn from seeded generators, so an extra draw, or a change in their order, can
 * change what later records get.
 */
import type { Id, MentionTag, Reaction } from '../../src/types/records';
import type { News, Person, Post, StoredComment, Zone } from '../world';
import { seededRandom } from './seededRandom';
import { anyComment, anyReply, conversations } from './comments';
import { longTail } from './longTail';
import { sketches, type PostSketch } from './posts';

/**
 * The clock is read at each call, so a post keeps its age from run to run while its date moves
 * along. 60_000 is the number of milliseconds in a minute.
 */
export const minutesAgo = (minutes: number) =>
  new Date(Date.now() - minutes * 60_000).toISOString();

/** A text in which "@theo" has become the mention of whoever has that user name. */
function withMentions(text: string, people: Person[]) {
  // Positions count in the rewritten text, not in the one passed in, because a display name may be
  // longer or shorter than the user name it replaces.
  const tags: MentionTag[] = [];
  let written = '';
  for (const piece of text.split(/(@\w+)/)) {
    const person = piece.startsWith('@') && people.find(({ username }) => `@${username}` === piece);
    // Plain text and a mention of an unknown user name both end up here and are copied as they
    // are, without a tag.
    if (!person) {
      written += piece;
      continue;
    }
    const name = `@${person.display_name}`;
    tags.push({
      name,
      id: person._id,
      username: person.username,
      startPosition: written.length,
      endPosition: written.length + name.length - 1,
    });
    written += name;
  }
  return { text: written, tags };
}

/**
 * The facts are spread last and win over the defaults, and that includes a key that is present but
 * undefined. A caller who wants a default has to leave the key out. The map and the array are made
 * anew at each call, so no two posts share them by default.
 */
export const newPost = (facts: Pick<Post, '_id' | 'author'> & Partial<Post>): Post => ({
  createdAt: minutesAgo(0),
  privacy: 'Public',
  text: '',
  reactions: new Map(),
  crowd: 0,
  reports: [],
  ...facts,
});

/** A post, and after it one for each of its photos and clips: these have reactions of their own. */
export function withItsMedia(post: Post): Post[] {
  // The number in the id is the place in medias, from 1: the second media of "post-3" is
  // "post-3-media-2". The crowd isn't passed on, so a media record starts at 0 even if its post
  // has a crowd. A post without medias leaves this undefined.
  const ofMedia = post.medias?.map((media, index) =>
    newPost({
      _id: `${post._id}-media-${index + 1}`,
      author: post.author,
      createdAt: post.createdAt,
      privacy: post.privacy,
      medias: [media],
      zone: post.zone,
      partOf: post._id,
    }),
  );
  // Post and media record hold the same media object, so this one write gives both of them the
  // link to the record that carries the reactions. It changes the object that came in with the
  // post; a media object used in two posts would keep the link of the later one.
  post.medias?.forEach((media, index) => (media.context_id = ofMedia?.[index]._id));
  return [post, ...(ofMedia ?? [])];
}

const photo = (name: string) => ({ type: 'image' as const, url: `/media/photos/${name}.jpg` });
const clip = (name: string) => ({
  type: 'video' as const,
  url: `/media/video/${name}.mp4`,
  thumbnail: `/media/video/${name}.jpg`,
});

/** What a sketch tells of its post. */
export function factsOf(sketch: PostSketch, people: Person[], news: News[]): Partial<Post> {
  // makeZonePosts passes an empty list, so there no item is found and the sketch becomes an
  // ordinary post.
  const item = news.find(({ _id }) => _id === sketch.news);
  const { text, tags } = withMentions(sketch.text ?? '', people);
  // Several names are parted by single spaces. Clips come before photos, which settles the numbers
  // in withItsMedia: with the video "a" and the photos "b c", the clip is media 1 and the photos
  // are 2 and 3.
  const medias = [
    ...(sketch.video?.split(' ').map(clip) ?? []),
    ...(sketch.photos?.split(' ').map(photo) ?? []),
  ];
  // Order and missing keys matter here. The id is left out when the sketch has none, since an
  // undefined one would wipe out the id that the caller set before spreading these facts. For a
  // piece of news, asPost comes after medias and replaces them with the picture of the news. The
  // text of the post is then that of the news, and the sketch’s own words move to news_share_text,
  // with their mentions in caption_tags, because the positions belong to those words.
  return {
    ...(sketch.id && { _id: sketch.id }),
    location: sketch.location,
    privacy: sketch.privacy ?? 'Public',
    shares: sketch.shares,
    zone: sketch.zone,
    crowd: sketch.crowd ?? 0,
    medias_type: sketch.link && 'link',
    og_description: sketch.link?.says,
    og_image: sketch.link?.picture && `/media/news/${sketch.link.picture}.jpg`,
    medias,
    ...(item
      ? { ...asPost(item), news_share_text: text, caption_tags: tags }
      : { text, tagged_users: tags }),
  };
}

/** Most people like what they react to. */
const kinds: Reaction[] = ['dislike', 'hottake', 'hottake'];

export function makePosts(people: Person[], news: News[]): Post[] {
  // One generator serves all the posts, so a sketch added near the top can shift the reactions of
  // everything below it.
  const { below, happens } = seededRandom(3);
  const fans = people.filter(({ role, status }) => role === 'user' && status === 1);
  // Everybody is in here, not just the fans, so that a team can be the author of a sketch too.
  const named = new Map(people.map((person) => [person.username, person]));
  const authors = fans.filter(({ picture, privacy }) => picture && privacy.timeline === 'Public');
  const teams = people.filter(({ role }) => role === 'team');

  // Sketches run from newest to oldest. Index 0 is 4 minutes old, index 1 rounds to 14, index 10
  // is 4 + 90 + 90 = 184. The user name in by must belong to one of the people, or reading its _id
  // throws. A sketch with an id of its own replaces "post-N", but still takes up its number.
  const written = (sketch: PostSketch, index: number): Post =>
    newPost({
      _id: `post-${index + 1}`,
      author: (named.get(sketch.by) as Person)._id,
      // The further back, the rarer.
      createdAt: minutesAgo(Math.round(4 + index * 9 + index * index * 0.9)),
      ...factsOf(sketch, people, news),
    });

  const reactionsTo = (post: Post, isRecent: boolean) => {
    // Drawn once for each record, even for one with a crowd that then gets no single reactions. A
    // draw of 12 makes an interest of 0.12, which is then put to each fan in turn.
    const interest = below(30) / 100;
    for (const { _id } of post.crowd ? [] : fans) {
      // The two whom the journeys sign in as have not seen the latest posts.
      const isYetToCome = isRecent && ['user-maya', 'user-theo'].includes(_id);
      // The order of these tests counts: for the author, and for those who haven't seen the post,
      // no number is drawn at all.
      if (_id === post.author || isYetToCome || !happens(interest)) continue;
      // Index 0 is a dislike, 1 and 2 are hot takes, and a higher number points past the end of
      // kinds and becomes a like.
      post.reactions.set(_id, kinds[below(12)] ?? 'like');
    }
  };

  // The written sketches have to come first: they get the latest dates, and the index alone tells
  // reactionsTo whether a post is recent.
  const all = [...sketches, ...longTail(270, authors, teams)];
  // The index counts sketches, not records, so the media records of a recent post are recent as
  // well. Each of them draws an interest of its own.
  return all.flatMap((sketch, index) => {
    const records = withItsMedia(written(sketch, index));
    records.forEach((post) => reactionsTo(post, index < sketches.length));
    return records;
  });
}

/** What people tell each other in their fan zones. One of them has talked for weeks. */
export function makeZonePosts(zones: Zone[], people: Person[]): Post[] {
  const teams = people.filter(({ role }) => role === 'team');
  return zones.flatMap((zone, number) => {
    // The check on id keeps a team without one from matching a zone without a channel_id, as
    // undefined equals undefined.
    const about = teams.find(({ sportsdata_global_team_id: id }) => id && id === zone.channel_id);
    // Members have no picture, while the authors that makePosts hands to longTail must have one,
    // so nobody is in both lists.
    const members = people.filter(
      ({ _id, favourites, picture }) =>
        !picture && zone.followers.includes(_id) && teams.some((team) => favourites.has(team._id)),
    );
    if (members.length === 0) return [];
    // Each zone has its own generator, seeded with its place in the list. More posts in one zone
    // leave the others alone, but moving a zone changes its seed.
    const { below, happens } = seededRandom(number);
    // The filter goes through all followers before the first kind is drawn, so the draws for who
    // reacts come before the draws for how.
    const reactions = (interest: number) =>
      new Map(
        zone.followers
          .filter(() => happens(interest))
          .map((id) => [id, kinds[below(12)] ?? 'like'] as const),
      );
    // Apart from the one long zone, lengths lie between 4 and 12 and take nine different values
    // before they repeat: zones 0, 1, 2 and 3 get 4, 9, 5 and 10.
    const length = zone._id === 'zone-kingsbridge-late' ? 44 : 4 + ((number * 5) % 9);
    // Posts lie 200 minutes apart, and each zone starts 7 minutes further back than the one
    // before: in zone 2, index 3 is 100 + 14 + 600 = 714 minutes old. The author's id is put
    // together from the user name rather than looked up, so members need ids of the form "user-"
    // plus user name. The zone and the reactions follow the facts of the sketch in order to win
    // over them.
    return longTail(length, members, teams, number, about).flatMap((sketch, index) =>
      withItsMedia(
        newPost({
          _id: `post-${zone._id}-${index + 1}`,
          author: `user-${sketch.by}`,
          createdAt: minutesAgo(100 + number * 7 + index * 200),
          ...factsOf(sketch, people, []),
          zone: zone._id,
          reactions: reactions(below(30) / 100),
        }),
      ),
    );
  });
}

/** What a post that shares a piece of news holds of it. */
export const asPost = (item: Pick<News, 'title' | 'content' | 'image'>): Partial<Post> => ({
  is_news_post: true,
  text: `${item.title}\n${item.content}`,
  medias: item.image ? [{ type: 'image', url: item.image }] : [],
});

/**
 * An id and a date are enough to hang comments on, so whatever has these two can be passed in.
 */
type TalkedAbout = Pick<Post, '_id' | 'createdAt'>;

export function makeComments(
  people: Person[],
  seed: number,
  things: TalkedAbout[],
): StoredComment[] {
  const { below, deck } = seededRandom(seed);
  const fans = people.filter(({ role, status }) => role === 'user' && status === 1);
  const named = new Map(people.map((person) => [person.username, person]));
  // The fan deck is shared by the writers and the likes, so a change to either moves the other. If
  // the fan drawn has no display name, writer falls back on the last fan, who therefore needs one:
  // with neither named, it throws.
  const [fan, comment, reply] = [deck(fans), deck(anyComment), deck(anyReply)];

  /** Whoever has no name yet writes nothing. */
  const writer = () => [fan(), fans.at(-1)!].find(({ display_name }) => display_name)!.username;

  // Likes are a set, so a fan drawn twice counts once, and there may be fewer likes than draws.
  // The helper tagged is defined further down, which works because nothing calls makeComment
  // before both exist.
  const makeComment = (
    post: Id,
    id: Id,
    by: Person,
    text: string,
    time: number,
  ): StoredComment => ({
    _id: id,
    post,
    author: by._id,
    ...tagged(text),
    createdAt: new Date(time).toISOString(),
    likes: new Set(Array.from({ length: below(9) }, () => fan()._id)),
  });
  const tagged = (text: string) => {
    const { text: written, tags } = withMentions(text, people);
    return { text: written, tagged_users: tags };
  };

  // A conversation written for this id comes first; without one, lines are made up. Zero lines is
  // a possible draw and leaves the thing without comments. A made-up line gets its one reply when
  // below(4) gives 0.
  return things.flatMap(({ _id: post, createdAt }) => {
    const lines =
      conversations[post] ??
      Array.from({ length: post === 'post-closet' ? 23 : below(7) }, () => ({
        by: writer(),
        text: comment(),
        replies: below(4) ? [] : [{ by: writer(), text: reply() }],
      }));
    const start = Date.parse(createdAt);
    // One more than the number of lines, so that the last comment falls before now and not on it.
    // With three lines under a post that is 240 minutes old, the step is 60 and the comments come
    // 60, 120 and 180 minutes after the post.
    const step = (Date.now() - start) / (lines.length + 1);
    // Lines are worked through from oldest to newest and turned round at the end, so the latest
    // comes first. A reply therefore stands ahead of the comment it answers. The numbers in the
    // ids still follow time, with 1 the oldest.
    return lines
      .flatMap((line, index) => {
        const id = `comment-${post}-${index + 1}`;
        const time = start + step * (index + 1);
        // Replies share out the gap before the next comment: with a step of 60, two replies come
        // 20 and 40 minutes after their comment. That keeps the whole list in order of time. Each
        // name in by must belong to one of the people, or makeComment throws on it.
        const answers = (line.replies ?? []).map(({ by, text }, number, all) => ({
          ...makeComment(
            post,
            `reply-${post}-${index + 1}-${number + 1}`,
            named.get(by) as Person,
            text,
            time + (step * (number + 1)) / (all.length + 1),
          ),
          replyTo: id,
        }));
        // The replies have already been made at this point, so their likes are drawn before those
        // of the comment itself.
        return [makeComment(post, id, named.get(line.by) as Person, line.text, time), ...answers];
      })
      .reverse();
  });
}
