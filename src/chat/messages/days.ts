import type { ChatMessage } from '../../types/chat';

const DAY = 24 * 60 * 60 * 1000;
const short = new Intl.DateTimeFormat();

/** Until the service has answered, this phone's clock counts. */
const writtenAt = ({ sentAt, _composedAt = 0 }: ChatMessage) =>
  new Date(sentAt ? sentAt * 1000 : _composedAt);

/** The day that begins with a message, in words; nothing while it is still that of the message before. */
export function newDay(message: ChatMessage, before?: ChatMessage, now = Date.now()) {
  const date = writtenAt(message);
  const day = date.toDateString();
  if (before && writtenAt(before).toDateString() === day) return undefined;
  if (new Date(now).toDateString() === day) return 'Today';
  if (new Date(now - DAY).toDateString() === day) return 'Yesterday';
  return short.format(date);
}
