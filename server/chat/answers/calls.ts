import type { ChatCall, ChatEvents } from '../../../src/types/chat';
import { refuse } from '../../http';
import { tell } from '../live';
import { chatUser, chats, keep, reach, readersOf, type Stored } from '../world';
import type { Answers } from './types';

type Call = Stored & ChatCall;
type CallEvent = Extract<keyof ChatEvents, `on${string}Call${string}`>;

const isCall = (message: Stored): message is Call => message.category === 'call';

/** Tells the other side, or both. */
function change(
  sessionId: string,
  status: ChatCall['status'],
  event: CallEvent,
  by: string,
  concernsBoth = false,
) {
  const call = chats.messages.filter(isCall).find((one) => one.sessionId === sessionId);
  if (!call) refuse('There is no such call.', 404);
  const caller = call.callInitiator.uid;
  const both = [caller, ...readersOf(call, caller)];
  if (!both.includes(by)) refuse('This is somebody else’s call.', 403);
  Object.assign(call, { status, action: status });
  tell(
    both.filter((uid) => concernsBoth || uid !== by),
    event,
    call,
  );
  return call;
}

export const calls: Answers<'initiateCall' | 'acceptCall' | 'rejectCall' | 'endCall'> = {
  initiateCall({ type, receiverId, receiverType }, viewer) {
    const to = { receiverId, receiverType };
    const others = reach(to, viewer);
    const call = Object.assign(keep(viewer, { ...to, category: 'call', type }), {
      sessionId: `call-${chats.messages.length}`,
      status: 'initiated',
      action: 'initiated',
      callInitiator: chatUser(viewer),
    }) as Call;
    tell(others, 'onIncomingCallReceived', call);
    return call;
  },
  acceptCall: ({ sessionId }, viewer) =>
    change(sessionId, 'ongoing', 'onOutgoingCallAccepted', viewer),
  rejectCall({ sessionId, status }, viewer) {
    const event = status === 'cancelled' ? 'onIncomingCallCancelled' : 'onOutgoingCallRejected';
    return change(sessionId, status, event, viewer);
  },
  endCall: ({ sessionId }, viewer) => change(sessionId, 'ended', 'onCallEnded', viewer, true),
};
