import type { Id, MentionTag } from '../src/types/records';
import { EVERYBODY, sendEvent } from './socket';
import { asNotification, mayHear, personWith } from './views';
import { people, reels, allComments, type Person, type Post, type Zone } from './world';
import { notificationOf, type NotificationKind, type Told } from './world/notifications';

/** Sends somebody a notification. Returns whether they wanted it. */
export function notify(
  person: Person,
  kind: NotificationKind,
  by: Person,
  context: Id,
  zone?: Zone,
): boolean {
  if (person === by || person.isLeftInPeace) return false;
  if (['comment', 'videoComment'].includes(kind) && !wantsCommentsOf(person, by)) return false;
  const notification = notificationOf(kind, by, context, zone);
  if (isUnderReel(context)) notification.context_type = 'comment varnotv';
  if (!mayHear(notification, person)) return false;
  person.notifications.unshift(notification);
  person.unseen += 1;
  sendEvent(person._id, 'updateNotificationAction', { data: asNotification(notification) });
  sendEvent(person._id, 'unseenNotificationsCount', { data: person.unseen });
  return true;
}

/**
 * Every phone raises the post's count by one for each event it gets. So the author, who is told by
 * a notification, gets no second one, nor does who liked: that tap has counted already.
 */
export function count(
  activity: 'like' | 'comment' | 'share',
  post: Pick<Post, '_id' | 'author'>,
  by: Person,
) {
  const author = personWith(post.author);
  const hasCounted = notify(author, activity, by, post._id);
  const news = notificationOf(activity, by, post._id);
  const isFor = (person?: Person) =>
    mayHear(news, person) &&
    !(person === author && hasCounted) &&
    !(person === by && activity === 'like');
  sendEvent(EVERYBODY, 'commonNotifications', { activity, context_id: post._id }, (rooms) =>
    isFor(people.find(({ _id }) => rooms.has(_id))),
  );
}

const wantsCommentsOf = ({ privacy, teammates }: Person, by: Person) =>
  privacy.commentsnofication === 'All' ||
  (privacy.commentsnofication === 'Teammates' && teammates.has(by._id));

function isUnderReel(comment: Id) {
  const place = allComments.find(({ _id }) => _id === comment)?.post;
  return reels.some(({ _id }) => _id === place);
}

export function notifyMentioned(
  tags: MentionTag[] = [],
  kind: 'mention' | 'commentMention',
  by: Person,
  context: Id,
) {
  for (const person of people) {
    if (tags.some(({ id }) => id === person._id)) notify(person, kind, by, context);
  }
}

const isAbout = (activity: string, context: Id) => (one: Told) =>
  one.activity === activity && one.context_id === context;

/** Removes the notification of a withdrawn request. */
export function putAway(viewer: Person, activity: string, context: Id) {
  const isOver = isAbout(activity, context);
  viewer.notifications = viewer.notifications.filter((one) => !isOver(one));
}

/** A request that has been answered stays in its place, and tells what became of it. */
export function settle(
  viewer: Person,
  activity: string,
  context: Id,
  outcome: NotificationKind,
  zone?: Zone,
) {
  const asked = viewer.notifications.find(isAbout(activity, context));
  if (!asked) return;
  const { _id, created_user, createdAt, viewed } = asked;
  const told = notificationOf(outcome, personWith(created_user), context, zone, createdAt);
  Object.assign(asked, told, { _id, viewed });
}
