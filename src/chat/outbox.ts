import { grapevine } from '../services/grapevine';
import { within } from '../services/within';
import type { ChatMessage } from '../types/chat';
import type { ConversationEvent } from './conversation/conversation';

/** What is on its way or has failed, by its `_id`. It outlives the page that it was written on. */
const waiting = new Map<ChatMessage['_id'], { place: string; message: ChatMessage }>();

/** Whoever comes back to a conversation meanwhile hears what becomes of it. */
export const sending = grapevine<{ place: string; event: ConversationEvent }>();

export const waitingFor = (place: string) =>
  [...waiting.values()].filter((one) => one.place === place).map(({ message }) => message);

export function compose(place: string, message: ChatMessage) {
  waiting.set(message._id, { place, message });
  sending.tell({ place, event: ['messageComposed', message] });
}

/** The service has it. Its answer says so, and so does whatever else brings it: an answer may get lost. */
export function arrive(message: ChatMessage) {
  const composed = waiting.get(message._id);
  if (!composed) return;
  waiting.delete(message._id);
  // The photo that is shown stays the one on this phone.
  const { data = message.data } = composed.message;
  const sent = { ...message, ...(data && { data }) };
  sending.tell({ place: composed.place, event: ['messageSent', sent] });
}

export function fail(place: string, message: ChatMessage) {
  if (!waiting.has(message._id)) return;
  waiting.set(message._id, { place, message });
  sending.tell({ place, event: ['errorInSentMessage', message] });
}

export function discard(place: string, message: ChatMessage) {
  waiting.delete(message._id);
  sending.tell({ place, event: ['messageDiscarded', message] });
}

/** So long a message waits at most for those before it, in milliseconds. */
const PATIENCE = 10_000;
const turns = new Map<string, Promise<unknown>>();

/** One after the other: the service puts messages in the order in which they reach it. */
export function inTurn<Answer>(place: string, send: () => Promise<Answer>) {
  const turn = Promise.resolve(turns.get(place)).then(send);
  turns.set(
    place,
    within(PATIENCE, turn).catch(() => {}),
  );
  return turn;
}
