import type { ChatUser, Partner } from '../../types/chat';
import { timeOfDay } from '../timeOfDay';

/** What stands below the name: whether somebody is there or when they were, or how many are in a group. */
export function statusOf({ type, item }: Partner, now = new Date()) {
  if (type === 'user') return presenceOf(item, now);
  const { membersCount: count } = item;
  return count === undefined ? '' : `${count} ${count < 2 ? 'Member' : 'Members'}`;
}

function presenceOf({ status, lastActiveAt }: ChatUser, now: Date) {
  if (status !== 'offline' || !lastActiveAt) return status ?? '';
  const seen = new Date(lastActiveAt * 1000);
  const isThisMonth =
    seen.getMonth() === now.getMonth() && seen.getFullYear() === now.getFullYear();
  const daysAgo = isThisMonth ? now.getDate() - seen.getDate() : Infinity;
  if (daysAgo === 0) return timeOfDay(seen);
  return daysAgo === 1 ? `Yesterday, ${timeOfDay(seen)}` : day.format(seen);
}

const day = new Intl.DateTimeFormat('en-GB', { day: '2-digit', month: '2-digit', year: 'numeric' });
