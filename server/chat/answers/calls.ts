import { chatEnums } from '../../../src/config/chatNames';
import type { ChatCall, ChatEvents } from '../../../src/types/chat';
import { refuse } from '../../http';
import { tell, whenGone } from '../live';
import { chatUser, chats, keep, reach, readersOf, update, type Stored } from '../world';
import type { Answers } from './types';

type Call = Stored & ChatCall;
type CallEvent = Extract<keyof ChatEvents, `on${string}Call${string}`>;

/** So long a call rings, in milliseconds. */
const PATIENCE = 45_000;
/** So long somebody without a line stays in a call. */
const GRACE = 15_000;

const isCall = (message: Stored): message is Call => message.category === 'call';
const callWith = (sessionId: string) =>
  chats.messages.filter(isCall).find((call) => call.sessionId === sessionId);

function sessionWith(sessionId: string) {
  const session = chats.sessions.get(sessionId) ?? { isIn: new Set(), rings: new Set() };
  chats.sessions.set(sessionId, session);
  return session;
}

/** Everybody hears of it on all their phones, whoever has done it, too: the others stop ringing. */
function change(call: Call, event: CallEvent, by: string, news: Pick<Call, 'status' | 'action'>) {
  const caller = call.callInitiator.uid;
  const everybody = [caller, ...readersOf(call, caller)];
  // In a group each one answers for themselves.
  update(call, { ...news, ...(call.receiverType === 'group' && { sender: chatUser(by) }) });
  tell(everybody, event, call);
  return call;
}

/** Takes somebody out of those for whom a call rings. What has ended or was given up rings for nobody. */
function answer(sessionId: string, viewer: string) {
  const call = callWith(sessionId) ?? refuse('There is no such call.', 404);
  const session = sessionWith(sessionId);
  if (!session.rings.delete(viewer)) refuse('This call is over.', 409);
  // It is no news any more.
  chats.readers.get(call.id)?.add(viewer);
  return { call, session };
}

/** A group's calls are for its members, those of two people for the two, unless one has blocked the other. */
function mayBeIn(sessionId: string, uid: string) {
  // A group's meeting takes place under the group's own id, whatever a message says.
  const group = chats.groups.get(sessionId);
  if (group) return group.members.has(uid);
  const isAbout = ({ type, data }: Stored) =>
    type === chatEnums.CUSTOM_TYPE_MEETING && data?.customData?.sessionID === sessionId;
  const message = callWith(sessionId) ?? chats.messages.find(isAbout);
  if (!message) return false;
  const { receiverType, receiverId, sender } = message;
  if (receiverType === 'group') return chats.groups.get(receiverId)?.members.has(uid) === true;
  const two = [sender.uid, receiverId];
  const hasBlocked = (one: string) => two.some((other) => chats.blocked.get(one)?.has(other));
  return two.includes(uid) && !two.some(hasBlocked);
}

function enter(sessionId: string, viewer: string) {
  const { isIn } = sessionWith(sessionId);
  for (const uid of isIn) {
    if (uid === viewer) continue;
    tell([uid], 'onUserJoined', { sessionId, user: chatUser(viewer) });
    tell([viewer], 'onUserJoined', { sessionId, user: chatUser(uid) });
  }
  isIn.add(viewer);
}

/** Nobody talks alone, but a caller waits for those whom the call still reaches. */
const isOver = ({ isIn, rings }: ReturnType<typeof sessionWith>) =>
  isIn.size === 0 || isIn.size + rings.size < 2;

/** They hear of it, too: whoever ends it on one phone may be in with another. */
function putOut(sessionId: string, uids: string[]) {
  const { isIn, rings } = sessionWith(sessionId);
  const concerned = [...isIn, ...uids];
  for (const uid of uids) {
    isIn.delete(uid);
    rings.delete(uid);
    tell(concerned, 'onUserLeft', { sessionId, user: chatUser(uid) });
  }
  const call = callWith(sessionId);
  if (call) endIfOver(call);
}

/** After each change of who may talk to whom: it ends at once for those who may not any more. */
export function checkCalls() {
  for (const [sessionId, { isIn, rings }] of chats.sessions) {
    const out = [...isIn, ...rings].filter((uid) => !mayBeIn(sessionId, uid));
    if (out.length > 0) putOut(sessionId, out);
  }
}

export function leaveAllCalls(uid: string) {
  for (const [sessionId, { isIn }] of chats.sessions) if (isIn.has(uid)) putOut(sessionId, [uid]);
}

function endIfOver(call: Call) {
  if (!isOver(sessionWith(call.sessionId))) return;
  chats.sessions.delete(call.sessionId);
  change(call, 'onCallEnded', call.callInitiator.uid, { status: 'ended', action: 'ended' });
}

// Whoever has lost the line may come back, but the others don't wait for ever.
whenGone((uid, hasLoggedOut) => {
  if (hasLoggedOut) return leaveAllCalls(uid);
  const goneAt = chats.seenAt.get(uid);
  setTimeout(() => {
    // Who has been back meanwhile and is gone again has as much time again.
    if (!chats.online.has(uid) && chats.seenAt.get(uid) === goneAt) leaveAllCalls(uid);
  }, GRACE).unref();
});

/** By the caller, or because nobody has come. */
function giveUp(call: Call, status: 'cancelled' | 'unanswered') {
  chats.sessions.delete(call.sessionId);
  return change(call, 'onIncomingCallCancelled', call.callInitiator.uid, {
    status,
    action: status,
  });
}

export const calls: Answers<
  | 'initiateCall'
  | 'acceptCall'
  | 'rejectCall'
  | 'endCall'
  | 'joinMeeting'
  | 'activeCalls'
  | 'sendCallSignal'
> = {
  initiateCall({ type, receiverId, receiverType }, viewer) {
    const to = { receiverId, receiverType };
    const others = reach(to, viewer);
    const call = Object.assign(keep(viewer, { ...to, category: 'call', type }), {
      sessionId: `call-${chats.messages.length}`,
      status: 'initiated',
      action: 'initiated',
      callInitiator: chatUser(viewer),
    }) as Call;
    const session = { isIn: new Set([viewer]), rings: new Set(others) };
    chats.sessions.set(call.sessionId, session);
    tell([viewer, ...others], 'onIncomingCallReceived', call);
    setTimeout(() => {
      // The world may have begun anew.
      if (chats.sessions.get(call.sessionId) !== session) return;
      if (call.status === 'initiated') return giveUp(call, 'unanswered');
      tell(session.rings, 'onIncomingCallCancelled', call);
      session.rings.clear();
      endIfOver(call);
    }, PATIENCE).unref();
    return call;
  },
  /** Who asks once more, because the answer got lost, is in already. */
  acceptCall({ sessionId }, viewer) {
    const taken = sessionWith(sessionId).isIn.has(viewer) && callWith(sessionId);
    if (taken) return taken;
    const { call } = answer(sessionId, viewer);
    const news = { status: 'ongoing', action: 'ongoing' } as const;
    change(call, 'onOutgoingCallAccepted', viewer, news);
    enter(sessionId, viewer);
    return call;
  },
  rejectCall({ sessionId, status }, viewer) {
    const asked = callWith(sessionId);
    if (status === 'cancelled' && asked?.callInitiator.uid === viewer) {
      if (asked.status !== 'initiated') refuse('This call has begun, or is over.', 409);
      return giveUp(asked, status);
    }
    const { call, session } = answer(sessionId, viewer);
    const isLast = isOver(session);
    if (isLast) chats.sessions.delete(sessionId);
    // Where some have talked, the last no is but the end.
    const end = call.status === 'ongoing' ? 'ended' : status;
    const news = { status: isLast ? end : call.status, action: status };
    return change(call, 'onOutgoingCallRejected', viewer, news);
  },
  endCall({ sessionId }, viewer) {
    if (sessionWith(sessionId).isIn.has(viewer)) putOut(sessionId, [viewer]);
  },
  joinMeeting({ sessionId }, viewer) {
    if (callWith(sessionId) || !mayBeIn(sessionId, viewer))
      refuse('There is no such meeting.', 404);
    enter(sessionId, viewer);
  },
  activeCalls(_sent, viewer) {
    const sessions = [...chats.sessions];
    const rings = sessions.filter(([, session]) => session.rings.has(viewer));
    const isIn = sessions.filter(([, session]) => session.isIn.has(viewer));
    return {
      rings: rings.flatMap(([sessionId]) => callWith(sessionId) ?? []),
      isIn: isIn.map(([sessionId, session]) => {
        const others = [...session.isIn].filter((uid) => uid !== viewer);
        return { sessionId, call: callWith(sessionId), others: others.map((uid) => chatUser(uid)) };
      }),
    };
  },
  sendCallSignal(signal, viewer) {
    const isIn = [...(chats.sessions.get(signal.sessionId)?.isIn ?? [])];
    if (!isIn.includes(viewer)) refuse('You are not in this call.', 403);
    const others = isIn.filter((uid) => uid !== viewer);
    tell(others, 'onCallSignal', { ...signal, uid: viewer });
  },
};
