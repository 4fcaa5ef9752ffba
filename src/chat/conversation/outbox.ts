import { grapevine } from '../../services/grapevine';
import type { ChatMessage } from '../../types/chat';
import type { ConversationEvent } from './conversation';

/** What is on its way or has failed, by its `_id`. It outlives the page that it was written on. */
const waiting = new Map<string, { place: string; message: ChatMessage }>();

/** Whoever comes back to a conversation meanwhile hears what becomes of it. */
export const sending = grapevine<{ place: string; event: ConversationEvent }>();

export const waitingFor = (place: string) =>
  [...waiting.values()].filter((one) => one.place === place).map(({ message }) => message);

export function tellOfSending(
  place: string,
  name: 'messageComposed' | 'messageSent' | 'errorInSentMessage',
  message: ChatMessage & { _id: string },
) {
  if (name === 'messageSent') waiting.delete(message._id);
  else waiting.set(message._id, { place, message });
  sending.tell({ place, event: [name, message] });
}
