import type { ChatMessage } from '../../types/chat';

const short = new Intl.DateTimeFormat();

/** Until the service has answered, this phone's clock counts. */
const writtenAt = ({ sentAt, _composedAt = Date.now() }: ChatMessage) =>
  new Date(sentAt ? sentAt * 1000 : _composedAt);

const isOneDay = (one: Date, other: Date) => one.toDateString() === other.toDateString();

/** The day that begins with a message, in words; nothing while it is still that of the message before. */
export function newDay(message: ChatMessage, before?: ChatMessage) {
  const day = writtenAt(message);
  if (before && isOneDay(day, writtenAt(before))) return undefined;
  const now = new Date();
  if (isOneDay(day, now)) return 'Today';
  // Not every day has 24 hours.
  now.setDate(now.getDate() - 1);
  return isOneDay(day, now) ? 'Yesterday' : short.format(day);
}
