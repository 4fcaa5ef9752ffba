import { log } from '../platform/log';
import { isStillThere } from '../platform/uploadFile';
import { getLoggedinUser } from '../services/chatService';
import { sessionEnds } from '../services/endOfSession';
import { eventEmitter } from '../services/eventEmitter';
import { getUserId } from '../services/session';
import { unsentStorage } from '../services/unsentStorage';
import type { ChatMessage, ChatUser, Partner } from '../types/chat';
import type { ConversationEvent } from './conversation/conversation';
import { isBy, keyOf } from './partner';

type Waiting = { place: string; message: ChatMessage };

/** Where somebody writes: in a conversation, or in a thread of it. */
export const placeOf = (me: ChatUser, partner: Partner, parentId?: number) =>
  [me.uid, keyOf(partner), parentId].join(' ');

/** What is on its way or has failed, by its `_id`. It outlives the page that it was written on. */
const waiting = new Map<ChatMessage['_id'], Waiting>();

/** Whoever comes back to a conversation meanwhile hears what becomes of it. */
export const outboxEvents = eventEmitter<{ place: string; event: ConversationEvent }>();

export const waitingFor = (place: string) =>
  [...waiting.values()].filter((one) => one.place === place).map(({ message }) => message);

/** What has failed in a conversation. The places of its threads begin with its own. */
export const failedIn = (place: string) =>
  [...waiting.values()]
    .filter((one) => one.place.startsWith(place) && one.message.error)
    .map(({ message }) => message);

function tell(place: string, event: ConversationEvent) {
  outboxEvents.emit({ place, event });
  save();
}

const storage = unsentStorage<Waiting>('MESSAGE', 'UNSENT_MESSAGES');

/** The phone keeps what waits when the app ends, until a log-out. */
async function save() {
  await restored;
  const [owner, me] = await Promise.all([getUserId(), getLoggedinUser()]);
  if (me)
    storage.save(
      owner,
      [...waiting.values()].filter(({ message }) => isBy(message, me)),
    );
}

const GONE = 404;

/** Can't be sent any more: the message that it answers is gone, or the photo in it. */
export const isLost = ({ error }: ChatMessage) => error?.code === GONE;

/** As it is after a restart, which nothing on its way outlives. */
function afterRestart({ message }: Waiting) {
  const photo = message.data?.attachments?.[0];
  const isGone = photo && !isStillThere(photo.url);
  return { ...message, error: isGone ? { code: GONE } : { ...message.error } };
}

/** From the last run, and from people whose log-in had run out. */
async function restore() {
  const left = await storage.read();
  const writtenAt = ({ message }: Waiting) => message._composedAt ?? 0;
  for (const kept of left.sort((one, other) => writtenAt(one) - writtenAt(other))) {
    const message = afterRestart(kept);
    waiting.set(message._id, Object.assign(kept, { message }));
    tell(kept.place, ['messageComposed', message]);
  }
}
const restoreSafely = () => restore().catch((failure) => log('Unsent messages are lost:', failure));
let restored = restoreSafely();

storage.onRemovedElsewhere(({ place, message }) => {
  if (waiting.delete(message._id)) tell(place, ['messageDiscarded', message]);
});

sessionEnds.subscribe((how) => {
  if (how === 'run out') return;
  waiting.clear();
  // Those of others are still on the phone.
  restored = restoreSafely();
});

export function compose(place: string, message: ChatMessage) {
  // What is sent again stands behind what was sent before.
  waiting.delete(message._id);
  waiting.set(message._id, { place, message });
  tell(place, ['messageComposed', message]);
}

/** The service has it. Its answer says so, and so does whatever else brings it: an answer may get lost. */
export function arrive(message: ChatMessage) {
  const composed = waiting.get(message._id);
  if (!composed) return;
  waiting.delete(message._id);
  // The photo that is shown stays the one on this phone.
  const { data = message.data } = composed.message;
  const sent = { ...message, ...(data && { data }) };
  tell(composed.place, ['messageSent', sent]);
}

export function fail(place: string, message: ChatMessage) {
  if (!waiting.has(message._id)) return;
  waiting.set(message._id, { place, message });
  tell(place, ['errorInSentMessage', message]);
}

export function discard(place: string, message: ChatMessage) {
  waiting.delete(message._id);
  tell(place, ['messageDiscarded', message]);
}
