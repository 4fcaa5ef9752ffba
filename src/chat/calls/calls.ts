import type { ChatCall, ChatMessage, ChatUser, Partner } from '../../types/chat';

/** A call, or a meeting to which a message invites. */
export type Talk = {
  /** Whoever joins the same session talks to each other. */
  sessionId: string;
  partner: Partner;
  starter: ChatUser;
  isMeeting: boolean;
  hasPicture: boolean;
};

export type CallState =
  | { stage: 'idle' }
  | { stage: 'rings'; talk: Talk }
  /** One calls oneself, and nobody has answered yet. */
  | { stage: 'calls'; talk: Talk }
  /** `since` is missing until the service has let one in. */
  | { stage: 'runs'; talk: Talk; since?: number; others: ChatUser[] };

export type CallEvent =
  | [name: 'comes' | 'joins', talk: Talk]
  /** After an interruption: what rings by now, and the sessions that one is still in. */
  | [name: 'connected', now: Now]
  | EventOfOne;

type Now = { asked: CallState; rings: Talk[]; isIn: string[] };

/** Concerns the call with that session only, whatever else rings or runs. */
type EventOfOne =
  /** The ring ends when its person has answered on another phone, or when the caller gives up. */
  | [name: 'ringEnds' | 'over', about: { sessionId: string }]
  /** The service has given one's own call a session. */
  | [name: 'calls', about: { sessionId: string; call: Talk }]
  | [name: 'letIn', about: { sessionId: string; since: number }]
  | [name: 'enters' | 'leaves', about: { sessionId: string; user: ChatUser }];

export const idle: CallState = { stage: 'idle' };

/** The one call that concerns this phone. */
export function changeCall(before: CallState, event: CallEvent): CallState {
  switch (event[0]) {
    case 'comes':
      return isFree(before, event[1]) ? { stage: 'rings', talk: event[1] } : before;
    case 'joins':
      return { stage: 'runs', talk: event[1], others: [] };
    case 'connected':
      return catchUp(before, event[1]);
    default:
      return before.stage !== 'idle' && before.talk.sessionId === event[1].sessionId
        ? changeThis(before, event)
        : before;
  }
}

/** A call takes the place of an invitation: the meeting waits in its conversation. */
const isFree = (state: CallState, { isMeeting }: Talk) =>
  state.stage === 'idle' || (state.stage === 'rings' && state.talk.isMeeting && !isMeeting);

function changeThis(before: Exclude<CallState, { stage: 'idle' }>, event: EventOfOne): CallState {
  if (event[0] === 'over') return idle;
  if (event[0] === 'ringEnds') return before.stage === 'runs' ? before : idle;
  if (before.stage === 'rings') return before;
  if (event[0] === 'calls') return { stage: 'calls', talk: event[1].call };
  if (event[0] === 'letIn') {
    const { since } = event[1];
    return { others: [], since, ...before, stage: 'runs' };
  }
  const about = event[1];
  if (before.stage !== 'runs' || !('user' in about)) return before;
  const others = before.others.filter(({ uid }) => uid !== about.user.uid);
  return { ...before, others: event[0] === 'enters' ? [...others, about.user] : others };
}

function catchUp(before: CallState, { asked, rings, isIn }: Now): CallState {
  // What has happened while the answer was on its way is newer.
  if (asked !== before) return before;
  if (before.stage !== 'idle') {
    const { sessionId, isMeeting } = before.talk;
    const stillRings = isMeeting || rings.some((talk) => talk.sessionId === sessionId);
    const isEntering = before.stage === 'runs' && !before.since;
    if (before.stage === 'rings' ? stillRings : isEntering || isIn.includes(sessionId))
      return before;
  }
  return rings.length > 0 ? { stage: 'rings', talk: rings[0] } : idle;
}

/** A group's meeting takes place under the group's own id. Without a session, nobody can join it. */
function sessionOf({ receiverType, receiverId, data }: ChatMessage) {
  const id = receiverType === 'group' ? receiverId : data?.customData?.sessionID;
  return typeof id === 'string' ? id : '';
}

/** What a call or an invitation leads to, for the person with this uid. */
export function talkOf(message: ChatMessage | ChatCall, me: string): Talk {
  const { receiverType, receiver, sender } = message;
  const isMeeting = message.category !== 'call';
  const starter = ('callInitiator' in message ? message.callInitiator : sender) as ChatUser;
  const item = receiverType === 'group' || starter.uid === me ? receiver : starter;
  return {
    sessionId: 'sessionId' in message ? message.sessionId : sessionOf(message),
    partner: { type: receiverType, item } as Partner,
    starter,
    isMeeting,
    hasPicture: isMeeting || message.type === 'video',
  };
}
