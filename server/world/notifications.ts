import { randomUUID } from 'node:crypto';

import type { Id, NotificationItem } from '../../src/types/records';
import type { Person, Zone } from '../world';

/** What people are told of: the row's buttons, where a tap leads, and the words behind the name. */
const kinds = {
  like: ['like', 'post', 'liked your post'],
  comment: ['comment', 'post', 'commented on your post'],
  videoComment: ['comment', 'comment varnotv', 'commented on your video'],
  share: ['share', 'post', 'shared your post'],
  mention: ['mention', 'post', 'mentioned you in a post'],
  likedComment: ['like', 'comment', 'liked your comment'],
  reply: ['comment', 'comment', 'replied to your comment'],
  commentMention: ['mention', 'comment', 'mentioned you in a comment'],
  request: ['request', 'request', 'wants to be your teammate'],
  accepted: ['accept', 'user', 'is your teammate now'],
  follow: ['follow', 'user', 'follows you'],
  zoneInvitation: ['zone invitation', 'zone invitation', 'invites you to'],
  invitationAccepted: ['invite accept', 'invite accept', 'has joined'],
  invitationRejected: ['invite reject', 'invite reject', 'would rather not join'],
  zoneRequest: ['zone request', 'zone request', 'would like to follow'],
  // These two come in the name of the zone.
  letIn: ['request accept', 'request accept', 'You can look around now in'],
  keptOut: ['request reject', 'request reject', 'Not this time:'],
  // What becomes of a request that its reader has turned down.
  unwanted: ['turned down', 'user', 'wanted to be your teammate'],
  declined: ['turned down', 'user', 'invited you to'],
  leftOutside: ['turned down', 'user', 'wanted to follow'],
} as const;

export type NotificationKind = keyof typeof kinds;

/** Names and pictures come to it when somebody reads it: they may have changed by then. */
export type Told = Pick<
  NotificationItem,
  | '_id'
  | 'activity'
  | 'context_type'
  | 'context_id'
  | 'message'
  | 'createdAt'
  | 'viewed'
  | 'created_user'
  | 'zone_id'
>;

export function notificationOf(
  kind: NotificationKind,
  by: Person,
  context: Id,
  zone?: Zone,
  createdAt = new Date().toISOString(),
): Told {
  const [activity, context_type, message] = kinds[kind];
  return {
    _id: randomUUID(),
    activity,
    context_type,
    context_id: context,
    message,
    createdAt,
    viewed: false,
    created_user: by._id,
    zone_id: zone?._id,
  };
}

/** Somebody's request to follow a zone. */
export const requestId = (zone: Id, person: Id) => `${zone}+${person}`;

/**
 * What happened to maya lately, newest first: how many minutes ago, and to which post, comment, person
 * or zone. Nothing is liked or answered before it was written: `posts.ts` says when that was.
 */
export const happened: [minutes: number, kind: NotificationKind, by: string, what: Id][] = [
  [1, 'comment', 'dan', 'post-game-seven'],
  [2, 'commentMention', 'omar', 'comment-post-game-seven-8'],
  [3, 'like', 'theo', 'post-game-seven'],
  [7, 'zoneInvitation', 'amina', 'zone-lucky-socks'],
  [15, 'request', 'callum', 'user-callum'],
  [20, 'zoneRequest', 'rafa', 'zone-front-row'],
  [22, 'videoComment', 'hank', 'comment-reel-game-day-1'],
  [65, 'reply', 'theo', 'comment-post-icing-1'],
  [70, 'likedComment', 'milo', 'comment-post-icing-1'],
  [90, 'request', 'elena', 'user-elena'],
  [560, 'share', 'ruth', 'post-stubs'],
  [610, 'like', 'walt', 'post-stubs'],
  [800, 'follow', 'sideline', 'user-sideline'],
  [1080, 'mention', 'theo', 'post-skates'],
  [1300, 'letIn', 'theo', 'zone-frostmere-choir'],
  [1500, 'invitationAccepted', 'deshawn', 'zone-front-row'],
  [1600, 'share', 'benny', 'post-pretzel'],
  [2200, 'accepted', 'fiona', 'user-fiona'],
  [2900, 'zoneRequest', 'priya', 'zone-front-row'],
  [3300, 'invitationRejected', 'dan', 'zone-front-row'],
  [3400, 'like', 'lucia', 'post-hoop'],
  [3600, 'like', 'maximiliane', 'post-hoop'],
  [4700, 'keptOut', 'dan', 'zone-film-room'],
  [10_000, 'follow', 'arjun', 'user-arjun'],
];
