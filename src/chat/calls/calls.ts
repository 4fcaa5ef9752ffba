import type { ChatCalls } from '../../config/chatEndpoints';
import type { TurnedOff } from '../../platform/callView';
import type { ChatUser } from '../../types/chat';
import { keyOf } from '../partner';
import type { CallSession } from './callSession';

/** What the person wants, and how things stand with the service: what shows follows from the two. */
export type Calls = {
  /** The call or meeting that this phone is in, or on its way into. */
  wanted?: Wanted;
  /** What one has declined or left. The service may not have heard of it yet. */
  refused: string[];
  /** A message invites to a meeting. The service doesn't know for whom that rings. */
  invitation?: CallSession;
  /** Missing until the service has told it. */
  now?: Now;
};

/** `isIn` counts all phones of a person's. */
type Now = { at: number; rings: CallSession[]; isIn: ReturnType<ChatCalls['activeCalls']>['isIn'] };

export type Wanted = {
  call: CallSession;
  /** The service knows that one wants it. */
  isHeard?: boolean;
  /** When the call began for this phone. */
  since?: number;
  /** It stays so when the phone has lost the call and goes in again. */
  isOff?: TurnedOff;
};

export type CallEvent =
  | [name: 'invited' | 'wanted' | 'heard' | 'left', call: CallSession]
  | [name: 'told', now: Now]
  | [name: 'turnedOff', isOff: TurnedOff];

export function changeCalls(before: Calls, [name, about]: CallEvent): Calls {
  const { wanted, invitation, refused, now } = before;
  switch (name) {
    case 'invited':
      return showCall(before).stage === 'idle' ? { ...before, invitation: about } : before;
    case 'wanted':
      return { ...before, wanted: { call: about }, invitation: undefined };
    case 'heard':
      return { ...before, wanted: { ...wanted, call: about, isHeard: true } };
    case 'left':
      return {
        wanted: wanted && isSame(wanted.call, about) ? undefined : wanted,
        invitation: invitation && isSame(invitation, about) ? undefined : invitation,
        refused: [...refused, about.sessionId],
        now,
      };
    case 'turnedOff':
      return { ...before, wanted: wanted && { ...wanted, isOff: about } };
    case 'told': {
      const next = { ...before, now: about, wanted: wanted && reconcile(wanted, about, !now) };
      // A call takes the place of an invitation: the meeting waits in its conversation.
      return ringing(next).length > 0 ? { ...next, invitation: undefined } : next;
    }
  }
}

type Session = { sessionId: string };
const isSame = (one: Session, other: Session) => one.sessionId === other.sessionId;

function reconcile(wanted: Wanted, now: Now, isStart: boolean): Wanted | undefined {
  const { call, isHeard, since, isOff } = wanted;
  const session = now.isIn.find((one) => isSame(one, call));
  // Whom a meeting has lost goes in again, but not when the app is opened hours later.
  if (!session && isHeard) return call.isMeeting && !isStart ? { call, isOff } : undefined;
  if (!session) return wanted;
  const hasBegun = session.call?.status !== 'initiated';
  return { ...wanted, isHeard: true, since: since ?? (hasBegun ? now.at : undefined) };
}

const ringing = ({ now, refused, wanted }: Calls) =>
  (now?.rings ?? []).filter(
    (ring) => !refused.includes(ring.sessionId) && !(wanted && isSame(ring, wanted.call)),
  );

/** Who calls while one is busy. Of two calls that cross, both sides take the same. */
export function callsBeside(calls: Calls): { inVain: CallSession[]; crossing?: CallSession } {
  const { call, isHeard, since } = calls.wanted ?? {};
  if (!call) return { inVain: [] };
  const isCalled = ({ partner }: CallSession) =>
    call.isOwn && !since && keyOf(call.partner) === keyOf(partner);
  const rings = ringing(calls);
  return {
    inVain: rings.filter((ring) => !isCalled(ring)),
    crossing: rings.find((ring) => isHeard && isCalled(ring) && ring.sessionId < call.sessionId),
  };
}

export type CallState =
  | { stage: 'idle' }
  | { stage: 'rings'; call: CallSession }
  /** One calls oneself, and nobody has answered yet. It rings there once the call is placed. */
  | { stage: 'calls'; call: CallSession; isPlaced: boolean }
  /** `since` is missing until the service has let one in. */
  | {
      stage: 'runs';
      call: CallSession;
      since?: number;
      others: ChatUser[];
      isOff: TurnedOff;
    };

/** The one call that concerns this phone. */
export function showCall(calls: Calls): CallState {
  const { wanted, invitation, now } = calls;
  // A call from before the app began anew may be over.
  if (wanted && (now || !wanted.isHeard)) {
    const { call, since, isHeard = false, isOff = {} } = wanted;
    if (call.isOwn && !since) return { stage: 'calls', call, isPlaced: isHeard };
    const session = now?.isIn.find((one) => isSame(one, call));
    return { stage: 'runs', call, since, others: session?.others ?? [], isOff };
  }
  const call = ringing(calls)[0] ?? invitation;
  return call ? { stage: 'rings', call } : { stage: 'idle' };
}
