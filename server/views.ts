import type {
  CommentEntry,
  FanZone,
  GalleryItem,
  Id,
  NewsItem,
  NotificationItem,
  Player,
  Postcard,
  PostMedia,
  ProfilePermissions,
  Reaction,
  Reply,
  Team,
  TeammateSuggestion,
  TvVideo,
  UserProfile,
  UserRow,
  ZoneInvitation,
} from '../src/types/records';
import { chats } from './chat/world';
import { refuse } from './http';
import {
  people,
  posts,
  reels,
  allComments,
  zones,
  type Invitation,
  type News,
  type Person,
  type Post,
  type Reel,
  type StoredComment,
  type Zone,
} from './world';
import type { Told } from './world/notifications';

/**
 * The part of the world that a viewer may see. Without a viewer, it is a guest.
 *
 * Knowing an id gives no right to the record. So a route takes records from `seenPost`, `joinedZone`,
 * `ownZone` and the like, which refuse everybody else.
 */

/** The record that a request names, or the refusal. */
const finder =
  <Row extends { _id: Id }>(rows: Row[], refusal: string) =>
  (id: Id) =>
    rows.find(({ _id }) => _id === id) ?? refuse(refusal, 404);

export const personWith = finder(people, 'This person has left Varno.');
export const zoneWith = finder(zones, 'This fan zone is gone.');

// People

const blocks = (one: Person, other: Person) => one.blocked.has(other._id);

/** Deactivated people are gone for everybody, and blocks work both ways. */
export const isThere = (person: Person, viewer?: Person) =>
  person.status === 1 && !(viewer && (blocks(viewer, person) || blocks(person, viewer)));

/** Whether the viewer may see the author. */
const isSeen =
  (viewer?: Person) =>
  ({ author }: { author: Id }) =>
    isThere(personWith(author), viewer);

const seenBy = (key: '_id' | 'username') => (value: string, viewer?: Person) =>
  people.find((person) => person[key] === value && isThere(person, viewer)) ??
  refuse('This person has left Varno.', 404);
/** The person for somebody who can find them. */
export const seenPerson = seenBy('_id');
export const seenNamed = seenBy('username');

/** Only people whom the viewer can find: so the count fits the list behind it. */
const seenOf = (ids: Iterable<Id>, viewer?: Person) =>
  [...ids].filter((id) => isThere(personWith(id), viewer));

export const hasWord = (person: Person, keyword: string) =>
  [person.name, person.display_name, person.username].some((name) =>
    name.toLowerCase().includes(keyword.trim().toLowerCase()),
  );

export const asRow = (person: Person, viewer?: Person): UserRow & Partial<Team> => ({
  _id: person._id,
  username: person.username,
  display_name: person.display_name,
  name: person.name,
  picture: person.picture,
  role: person.role,
  verified: person.verified,
  sportsdata_league: person.sportsdata_league,
  sportsdata_global_team_id: person.sportsdata_global_team_id,
  sportsdata_sr_id: person.sportsdata_sr_id,
  sportsdata_team_code: person.sportsdata_team_code,
  ...(viewer && {
    is_teammate: viewer.teammates.has(person._id),
    is_teammate_request_sent: viewer.asked.has(person._id),
    is_teammate_request_received: person.asked.has(viewer._id),
    is_favourite: viewer.favourites.has(person._id),
    // Two flags, one meaning: the app says "Following".
    is_following: viewer.following.has(person._id),
    is_followed: viewer.following.has(person._id),
  }),
});

export const asTeam = (team: Person, viewer?: Person) => asRow(team, viewer) as Team;
export const asPlayer = (player: Person, viewer?: Person) =>
  ({ ...asRow(player, viewer), fullname: player.name }) as Player;

/** A suggested person. The flags are seen from that person's side. */
export function asSuggestion(person: Person, viewer?: Person): TeammateSuggestion {
  const { _id, username, display_name, name, picture, role } = person;
  return {
    ...{ _id, username, display_name, name, picture, role },
    is_teammate: [false],
    is_teammate_request_sent: [!!viewer && person.asked.has(viewer._id)],
    is_teammate_request_received: [!!viewer && viewer.asked.has(_id)],
  };
}

const isClose = (person: Person, viewer?: Person) =>
  person === viewer || !!viewer?.teammates.has(person._id);

export function asProfile(person: Person, viewer?: Person): UserProfile {
  const { cover_photo, country, jersey_name, jersey_number, bio, email, gender, dob } = person;
  const isShown = isClose(person, viewer) || person.privacy.account === 'Public';
  return {
    ...asRow(person, viewer),
    sportsdata_player_id: person.sportsdata_player_id,
    cover_photo,
    jersey_name,
    jersey_number,
    ...(isShown && { country, bio }),
    ...(person === viewer && { email, gender, dob }),
  } as UserProfile;
}

export function permissionsOf(owner: Person, viewer?: Person): ProfilePermissions {
  const shows = (area: keyof ProfilePermissions) =>
    isClose(owner, viewer) || owner.privacy[area] === 'Public';
  return {
    timeline: shows('timeline'),
    favourites: shows('favourites'),
    sportshistory: shows('sportshistory'),
    teammates: shows('teammates'),
    gallery: shows('gallery'),
  };
}

/** No notification leads to a post, comment or person that can't be opened. */
export function mayHear({ created_user, context_type, context_id }: Told, viewer?: Person) {
  if (!isThere(personWith(created_user), viewer)) return false;
  const isMeant = ({ _id }: { _id: Id }) => _id === context_id;
  if (context_type === 'post') return posts.some((post) => isMeant(post) && maySee(post, viewer));
  if (!context_type.startsWith('comment')) return true;
  return allComments.some((comment) => isMeant(comment) && mayRead(comment, viewer));
}

export function asNotification({ message, ...told }: Told): NotificationItem {
  const { username, display_name, picture } = personWith(told.created_user);
  const zone = zones.find(({ _id }) => _id === told.zone_id);
  return {
    ...told,
    message: zone ? `${message} ${zone.name}` : message,
    created_user_name: username,
    created_username: username,
    created_display_name: display_name,
    created_user_image: picture,
    zone_name: zone?.name,
    zone_image: zone?.cover_picture,
  };
}

// Posts

function maySee(post: Post, viewer?: Person): boolean {
  const author = people.find(({ _id }) => _id === post.author);
  const zone = zones.find(({ _id }) => _id === post.zone);
  if (!author || !isThere(author, viewer)) return false;
  if (zone && !mayEnter(zone, viewer)) return false;
  return post.privacy === 'Public' || isClose(author, viewer);
}

/** Whether the viewer's feeds show it. */
export const isListed = (post: Post, viewer?: Person) =>
  maySee(post, viewer) && !viewer?.hiddenPosts.has(post._id);

/** The post for somebody who may see it. */
export const seenPost = (id: Id, viewer?: Person) =>
  posts.find((post) => post._id === id && maySee(post, viewer)) ??
  refuse('This post is gone.', 404);

/** Neither in a zone nor a single photo of another post. */
export const isOnHomePlate = ({ zone, partOf }: Post) => !zone && !partOf;
/** Those who have shared a post, each once: they may have done so in several places. */
export const sharersOf = (id: Id) =>
  new Set(posts.filter(({ shares }) => shares === id).map(({ author }) => author));

/**
 * Its author learns who has reported a post, as does the owner of the fan zone where it stands.
 * Everybody else knows of their own report only.
 */
export function reportsOn({ author, zone, reports }: Post, viewer?: Person) {
  const owner = zone && zoneWith(zone).owner_id;
  const isTold = viewer && [author, owner].includes(viewer._id);
  return reports.filter(({ by }) => isTold || by === viewer?._id);
}

const WEEK = 7 * 24 * 60 * 60 * 1000;

export function asPostcard(post: Post, viewer?: Person): Postcard {
  const { author, shares, zone, partOf, reactions, crowd, reports, ...shown } = post;
  const { username, display_name, name, picture, verified } = personWith(author);
  const given = seenOf(reactions.keys(), viewer).map((id) => reactions.get(id));
  const count = (reaction: Reaction) => crowd + given.filter((one) => one === reaction).length;
  const mine = viewer && reactions.get(viewer._id);
  const original = posts.find(({ _id }) => _id === shares);
  const [media] = (partOf && post.medias) || [];

  return {
    ...shown,
    // Where a single photo or clip is shared, it shows alone.
    ...(media && { context_type: `Postcard ${media.type}`, url: media.url }),
    zone_id: zone,
    user_id: author,
    username,
    user_display_name: display_name,
    user_fullname: name,
    user_image: picture,
    verified_user: verified,
    shared_postcard: original && maySee(original, viewer) ? asShared(original, viewer) : undefined,
    like_count: count('like'),
    dislike_count: count('dislike'),
    hottake_count: count('hottake'),
    share_count: crowd + seenOf(sharersOf(post._id), viewer).length,
    comment_count: commentsOn(post._id, viewer).length,
    report_count: reportsOn(post, viewer).length,
    is_liked: mine === 'like',
    is_disliked: mine === 'dislike',
    is_hottake: mine === 'hottake',
  };
}

/** Older posts come out of the search index, which wraps them. */
function asShared(original: Post, viewer?: Person) {
  const postcard = asPostcard(original, viewer);
  const isOld = Date.parse(original.createdAt) < Date.now() - WEEK;
  return isOld ? { _source: postcard } : postcard;
}

/** The photos and clips of those posts that the viewer may see, but not the pictures of news. */
export function mediaOf(some: Post[], viewer?: Person) {
  const media = some
    .filter((post) => !post.partOf && !post.is_news_post && maySee(post, viewer))
    .flatMap(({ medias = [] }) => medias);
  return {
    images: media.filter(({ type }) => type === 'image'),
    videos: media.filter(({ type }) => type === 'video'),
  };
}

export const asGalleryItem = ({ context_id, url, thumbnail }: PostMedia): GalleryItem => ({
  _id: String(context_id),
  url,
  thumbnail,
});

// Short videos

export const reelsFor = (viewer?: Person) => reels.filter(isSeen(viewer));

/** The short video for somebody who may see it. */
export const seenReel = (id: Id, viewer?: Person) =>
  reelsFor(viewer).find(({ _id }) => _id === id) ?? refuse('This video is gone.', 404);

export function asVideo(reel: Reel, viewer?: Person): TvVideo {
  const { author, createdAt, reactions, crowd, views, ...shown } = reel;
  const given = [...reactions.values()];
  const mine = viewer && reactions.get(viewer._id);
  return {
    ...shown,
    viewed_users_count: views,
    like_count: crowd + given.filter((one) => one === 'like').length,
    dislike_count: Math.round(crowd / 40) + given.filter((one) => one === 'dislike').length,
    comment_count: commentsOn(reel._id, viewer).length,
    user_liked: mine === 'like',
    user_disliked: mine === 'dislike',
  };
}

// Comments

const asCommentOrReply = (comment: StoredComment, viewer?: Person) => {
  const { username, display_name, name, picture } = personWith(comment.author);
  return {
    _id: comment._id,
    text: comment.text,
    tagged_users: comment.tagged_users,
    createdAt: comment.createdAt,
    user_id: comment.author,
    username,
    user_display_name: display_name,
    user_fullname: name,
    user_image: picture,
    like_count: comment.likes.size,
    is_liked: !!viewer && comment.likes.has(viewer._id),
  };
};

export const asReply: (comment: StoredComment, viewer?: Person) => Reply = asCommentOrReply;

export function asComment(comment: StoredComment, viewer?: Person): CommentEntry {
  const replies = repliesTo(comment._id, viewer);
  return {
    _id: comment._id,
    comment: {
      ...asCommentOrReply(comment, viewer),
      post_id: comment.post,
      reply_count: replies.length,
    },
    reply: replies[0] && asReply(replies[0], viewer),
  };
}

/** Whoever may see what a comment stands under may read it; a reply stands under its comment. */
function mayRead(comment: StoredComment, viewer?: Person): boolean {
  const { post: place, replyTo } = comment;
  if (!isSeen(viewer)(comment)) return false;
  if (replyTo) return allComments.some((one) => one._id === replyTo && mayRead(one, viewer));
  const post = posts.find(({ _id }) => _id === place);
  return post ? maySee(post, viewer) : reelsFor(viewer).some(({ _id }) => _id === place);
}

/** The comment or reply for somebody who may read it. */
export const seenComment = (id: Id, viewer?: Person) =>
  allComments.find((comment) => comment._id === id && mayRead(comment, viewer)) ??
  refuse('This comment is gone.', 404);

export const commentsOn = (post: Id, viewer?: Person) =>
  allComments.filter((comment) => comment.post === post && !comment.replyTo).filter(isSeen(viewer));
export const repliesTo = (comment: Id, viewer?: Person) =>
  allComments.filter(({ replyTo }) => replyTo === comment).filter(isSeen(viewer));

// Zones and news

type Door = Pick<Zone, 'privacy' | 'owner_id' | 'followers'>;

export const isIn = ({ owner_id, followers }: Door, viewer?: Person) =>
  !!viewer && (owner_id === viewer._id || followers.includes(viewer._id));
export const mayEnter = (zone: Door, viewer?: Person) =>
  zone.privacy === 'Public' || isIn(zone, viewer);

/** The zone for those who are in it. */
export function joinedZone(id: Id, viewer: Person) {
  const zone = zoneWith(id);
  return isIn(zone, viewer) ? zone : refuse(`Follow ${zone.name} first.`, 403);
}

/** The zone for its owner, who alone may run it. */
export function ownZone(id: Id, viewer: Person) {
  const zone = zoneWith(id);
  return zone.owner_id === viewer._id ? zone : refuse('This fan zone is not yours.', 403);
}

const isInChat = (guid: string, viewer?: Person) =>
  !!viewer && chats.groups.get(guid)?.members.has(viewer.username);

export function asZone(
  { favouriteOf, channel_id, reports, follow_requests, chat_info, ...zone }: Zone,
  viewer?: Person,
): FanZone {
  const owner = people.find(({ _id }) => _id === zone.owner_id);
  const isOwner = !!viewer && owner === viewer;
  return {
    ...zone,
    owner_name: owner?.display_name,
    owner_image: owner?.picture,
    // Others see only their number if it is private.
    followers: seenOf(zone.followers, viewer).map((id) => (mayEnter(zone, viewer) ? id : 'hidden')),
    // Only the owner sees the other requests.
    follow_requests: follow_requests.filter((id) => isOwner || id === viewer?._id),
    // Others join the chat by asking for it; the first one founds it.
    ...(chat_info && isInChat(chat_info.guid, viewer) && { chat_info }),
    isFav: !!viewer && favouriteOf.has(viewer._id),
  };
}

export function asInvitation({ to, ...invitation }: Invitation): ZoneInvitation {
  const { name, cover_picture } = zoneWith(invitation.zone_id);
  return {
    ...invitation,
    zone_name: [name],
    zone_image: cover_picture ? [cover_picture] : [],
    from_name: personWith(invitation.from_id).display_name,
  };
}

export const asNews = ({ team, league, ...item }: News): NewsItem => item;
