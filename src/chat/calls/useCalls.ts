import { useEffect, useEffectEvent, useReducer } from 'react';

import { chatEnums } from '../../config/chatNames';
import { log } from '../../platform/log';
import { onNextReconnect } from '../../platform/network';
import { chat } from '../../services/chatService';
import { sayWhy, showSnackbar } from '../../services/snackbar';
import { twice } from '../../services/twice';
import type { ChatCall } from '../../types/chat';
import { useMe } from '../FanChatContext';
import { receiverOf } from '../partner';
import { useChatEvents } from '../useChatEvents';
import { changeCall, idle, talkOf, type CallState, type Talk } from './calls';
import { usePlacesForCalls } from './callsHere';
import { meetings } from './meetings';

/** The one call or meeting that concerns this phone, and what can be done about it. */
export function useCalls() {
  const me = useMe();
  const [state, change] = useReducer(changeCall, idle);
  const isBusy = state.stage === 'runs' || state.stage === 'calls';
  const places = usePlacesForCalls();
  const isInChat = places.length > 0;

  // What was told while the line was down was told to nobody.
  const catchUp = (asked: CallState = state) =>
    twice(chat.activeCalls).then(
      ({ rings, isIn }) => {
        const ringing = rings.map((one) => talkOf(one, me.uid));
        change(['connected', { asked, rings: ringing, isIn }]);
      },
      (failure) => log('Calls may be missed:', failure),
    );

  const reject = ({ sessionId }: { sessionId: string }, status: ChatCall['status']) => {
    change(['over', { sessionId }]);
    twice(() => chat.rejectCall({ sessionId, status })).catch((failure) =>
      log('The call was not rejected:', failure),
    );
  };

  /** Whoever invites to a meeting doesn't wait for an answer. */
  const decline = (talk: Talk) =>
    talk.isMeeting ? change(['over', talk]) : reject(talk, 'rejected');

  /** The call shows at once; the service may take a moment to let one in. */
  const join = async (talk: Talk) => {
    const { sessionId, isMeeting } = talk;
    const enter = (): Promise<unknown> =>
      isMeeting ? chat.joinMeeting({ sessionId }) : chat.acceptCall({ sessionId });
    left.delete(sessionId);
    change(['joins', talk]);
    try {
      await twice(enter);
      change(['letIn', { sessionId, since: Date.now() }]);
      // Whoever has hung up meanwhile was not in yet.
      if (left.has(sessionId)) hangUp(sessionId);
    } catch (failure) {
      if (left.has(sessionId)) return decline(talk);
      change(['over', talk]);
      sayWhy(failure);
      // It may still ring.
      catchUp(idle);
    }
  };

  const end = (talk: Talk) => {
    if (state.stage === 'calls') return reject(talk, 'cancelled');
    left.add(talk.sessionId);
    change(['over', talk]);
    hangUp(talk.sessionId);
  };

  /** A group meets; a person is called. */
  const acceptInvitation = (talk: Talk) => {
    const { type, item } = talk.partner;
    if (places.some((place) => place().joinsNoMeetings)) {
      change(['over', talk]);
      showSnackbar(`The meeting waits in the chat “${item.name}”.`);
    } else if (type === 'group') join(talk);
    else callBack(talk);
  };

  /** The call shows at once. Until the service gives it a session, it goes by whom one calls. */
  const callBack = async (talk: Talk) => {
    const receiver = receiverOf(talk.partner);
    const sessionId = receiver.receiverId;
    left.delete(sessionId);
    change(['joins', { ...talk, sessionId, isMeeting: false }]);
    try {
      const call = await chat.initiateCall({ ...receiver, type: 'video' });
      if (left.has(sessionId)) reject(call, 'cancelled');
      else showOwn(call);
    } catch (failure) {
      change(['over', { sessionId }]);
      sayWhy(failure);
    }
  };
  const showOwn = (own: ChatCall) => {
    const call = talkOf(own, me.uid);
    change(['calls', { sessionId: receiverOf(call.partner).receiverId, call }]);
  };

  const accept = (talk: Talk) => (talk.isMeeting ? acceptInvitation(talk) : join(talk));

  meetings.useNews((invitation) => {
    const talk = talkOf(invitation, me.uid);
    if (talk.sessionId) join(talk);
    else showSnackbar('Nobody can join this meeting.');
  });

  // An invitation that nobody sees any more must not ring hours later.
  const unseen =
    state.stage === 'rings' && state.talk.isMeeting && !isInChat ? state.talk : undefined;
  useEffect(() => {
    if (unseen) change(['over', unseen]);
  }, [unseen]);

  const start = useEffectEvent(() => void catchUp());
  useEffect(() => {
    start();
    // Nobody hangs up in the name of whoever comes next.
    return () => left.clear();
  }, []);

  /** In a group each member answers; otherwise only the one who was called. */
  const isMyAnswer = ({ receiverType, sender, callInitiator }: ChatCall) =>
    receiverType === 'group' ? sender?.uid === me.uid : callInitiator.uid !== me.uid;

  useChatEvents('incoming_call_', {
    onConnected: () => catchUp(),
    onLogout: () => isBusy && end(state.talk),
    onIncomingCallReceived(call) {
      // The other side's answer may come before the service's own.
      if (call.callInitiator.uid === me.uid) return showOwn(call);
      if (isBusy) reject(call, 'busy');
      else change(['comes', talkOf(call, me.uid)]);
    },
    onCustomMessageReceived(message) {
      if (isInChat && message.type === chatEnums.CUSTOM_TYPE_MEETING)
        change(['comes', talkOf(message, me.uid)]);
    },
    onIncomingCallCancelled: (call) => change(['ringEnds', call]),
    onOutgoingCallAccepted(call) {
      const { sessionId, callInitiator } = call;
      if (isMyAnswer(call)) change(['ringEnds', call]);
      else if (callInitiator.uid === me.uid) change(['letIn', { sessionId, since: Date.now() }]);
    },
    onOutgoingCallRejected(call) {
      const { status } = call;
      if (isMyAnswer(call)) return change(['ringEnds', call]);
      // One member's no leaves the others to be waited for.
      if (status === 'initiated' || status === 'ongoing') return;
      if (state.stage === 'calls' && status === 'busy')
        showSnackbar(`${state.talk.partner.item.name} is on another call.`);
      change(['over', call]);
    },
    onCallEnded: (call) => change(['over', call]),
    onUserJoined: (joined) => change(['enters', joined]),
    onUserLeft: (gone) => change(['leaves', gone]),
  });

  return { state, places, accept, decline, end };
}

/** The sessions in which one has hung up, and which one has not joined again. */
const left = new Set<string>();

/** Whoever hangs up without a network is out as soon as there is one. */
function hangUp(sessionId: string) {
  const leave = async () => {
    if (left.has(sessionId)) await chat.endCall({ sessionId });
  };
  twice(leave).catch(({ code }) => {
    if (!code) onNextReconnect(() => hangUp(sessionId));
  });
}
