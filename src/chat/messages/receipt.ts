import type { ChatMessage } from '../../types/chat';

const time = new Intl.DateTimeFormat('en-US', { hour: 'numeric', minute: '2-digit' });
export const chatTime = ({ sentAt, _composedAt }: ChatMessage) =>
  time.format(sentAt ? sentAt * 1000 : _composedAt);

/** How far an own message has got. In a group only that it was sent. */
export function tickOf(message: ChatMessage) {
  if ('error' in message) return 'error';
  if (!('sentAt' in message)) return 'sending';
  if (message.receiverType === 'group' || !message.deliveredAt) return 'sent';
  return message.readAt ? 'read' : 'delivered';
}
