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

export function notificationOf(
  kind: NotificationKind,
  by: Person,
  context: Id,
  zone?: Zone,
  createdAt = new Date().toISOString(),
): NotificationItem {
  const [activity, context_type, words] = kinds[kind];
  return {
    _id: randomUUID(),
    activity,
    context_type,
    context_id: context,
    message: zone ? `${words} ${zone.name}` : words,
    createdAt,
    viewed: false,
    created_user: by._id,
    created_user_name: by.username,
    created_username: by.username,
    created_display_name: by.display_name,
    created_user_image: by.picture,
    zone_id: zone?._id,
    zone_name: zone?.name,
    zone_image: zone?.cover_picture,
  };
}

/** Somebody's request to follow a zone. */
export const requestId = (zone: Id, person: Id) => `${zone}+${person}`;

/** What happened to maya lately, newest first, and to which post, comment, person or zone. */
export const happened: [kind: NotificationKind, by: string, what: Id][] = [
  ['like', 'theo', 'post-game-seven'],
  ['request', 'callum', 'user-callum'],
  ['comment', 'dan', 'post-game-seven'],
  ['zoneInvitation', 'amina', 'zone-lucky-socks'],
  ['reply', 'theo', 'comment-post-icing-1'],
  ['zoneRequest', 'rafa', 'zone-front-row'],
  ['videoComment', 'hank', 'comment-reel-game-day-1'],
  ['like', 'walt', 'post-game-seven'],
  ['request', 'elena', 'user-elena'],
  ['commentMention', 'omar', 'comment-post-game-seven-8'],
  ['likedComment', 'milo', 'comment-post-icing-1'],
  ['mention', 'theo', 'post-skates'],
  ['letIn', 'theo', 'zone-frostmere-choir'],
  ['share', 'ruth', 'post-stubs'],
  ['invitationAccepted', 'deshawn', 'zone-front-row'],
  ['follow', 'sideline', 'user-sideline'],
  ['like', 'lucia', 'post-stubs'],
  ['accepted', 'fiona', 'user-fiona'],
  ['comment', 'benny', 'post-pretzel'],
  ['zoneRequest', 'priya', 'zone-front-row'],
  ['invitationRejected', 'dan', 'zone-front-row'],
  ['keptOut', 'dan', 'zone-film-room'],
  ['like', 'maximiliane', 'post-hoop'],
  ['follow', 'arjun', 'user-arjun'],
];
