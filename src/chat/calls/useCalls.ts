import { useEffect, useEffectEvent, useReducer, useRef } from 'react';

import { chatEnums } from '../../config/chatNames';
import type { TurnedOff } from '../../platform/callView';
import { saveLastCall } from '../../platform/lastCall';
import { log } from '../../platform/log';
import { chat } from '../../services/chatService';
import { showSnackbar } from '../../services/snackbar';
import { retryWhile } from '../../services/retry';
import type { ChatCall } from '../../types/chat';
import { useMe } from '../FanChatContext';
import { receiverOf } from '../partner';
import { useChatEvents } from '../useChatEvents';
import { callsBeside, changeCalls, showCall, type Wanted } from './calls';
import { usePlacesForCalls } from './callsHere';
import { joinCall, leaveCall } from './joinAndLeave';
import { meetings } from './meetings';
import { callSessionOf, type CallSession } from './callSession';

const NO_MEETING = 'You can’t take part in this meeting.';
/** What callers hear of those who don't answer. */
const outcomes: Partial<Record<ChatCall['status'], string>> = {
  busy: 'is on another call.',
  rejected: 'can’t talk now.',
  unanswered: 'doesn’t answer.',
};

/** The `uid` says whose it was: somebody else may have logged in since. */
export type LastCall = Wanted & { uid: string };

/**
 * The one call or meeting that concerns this phone, and what can be done about it. Whatever happens, the
 * service is asked how things stand: so nothing that gets lost leaves anybody alone in a call.
 */
export function useCalls(last?: LastCall) {
  const me = useMe();
  const [calls, change] = useReducer(changeCalls, {
    wanted: last?.uid === me.uid ? { ...last, isHeard: true } : undefined,
    refused: [],
  });
  const { wanted, invitation } = calls;
  const state = showCall(calls);
  const places = usePlacesForCalls();
  const isInChat = places.length > 0;

  const latest = useRef<typeof calls>(undefined);
  useEffect(() => {
    latest.current = calls;
    // Nobody goes on in the name of whoever comes next.
    return () => void (latest.current = undefined);
  });
  const wants = ({ sessionId }: CallSession) =>
    latest.current?.wanted?.call.sessionId === sessionId;

  // An app that begins anew goes back into its call.
  useEffect(
    () => void saveLastCall(wanted ? JSON.stringify({ ...wanted, uid: me.uid }) : ''),
    [wanted, me.uid],
  );

  const questions = useRef(0);
  const look = async () => {
    const question = (questions.current += 1);
    // An answer from before the last event is an old one.
    const isLast = () => latest.current !== undefined && question === questions.current;
    try {
      const { rings, isIn } = await retryWhile(chat.activeCalls, isLast);
      const ringing = rings.map((call) => callSessionOf(call, me.uid));
      if (isLast()) change(['told', { at: Date.now(), rings: ringing, isIn }]);
    } catch (failure) {
      log('Calls may be missed:', failure);
    }
  };
  const start = useEffectEvent(look);
  useEffect(() => void start(), []);

  /** Without a reason, one hangs up. The service hears of it, unless one wants back in before. */
  const leave = (call: CallSession, why?: Parameters<typeof leaveCall>[1]) => {
    const wasOnTheWay = call.isOwn || wants(call);
    change(['left', call]);
    retryWhile(
      () => leaveCall(call, why, wasOnTheWay),
      () => latest.current !== undefined && !wants(call),
    ).catch((failure) => log('The call was not left:', failure));
  };

  const enter = useEffectEvent(async (call: CallSession) => {
    try {
      const entered = await retryWhile(
        () => joinCall(call, me.uid),
        () => wants(call),
      );
      if (wants(call) || wants(entered)) change(['heard', entered]);
      // Whoever has hung up meanwhile was not in yet.
      else leave(entered, entered.isOwn ? 'cancelled' : undefined);
    } catch (failure) {
      log('Not in the call:', failure);
      if (!wants(call)) return;
      change(['left', call]);
      if (call.isMeeting) showSnackbar(NO_MEETING);
      else showSnackbar(call.isOwn ? 'The call could not be placed.' : 'This call is over.');
    }
    look();
  });
  const unheard = wanted && !wanted.isHeard ? wanted.call : undefined;
  useEffect(() => {
    if (unheard) enter(unheard);
  }, [unheard]);

  const end = () => {
    if (!wanted) return;
    const { call, since } = wanted;
    if (since || call.isMeeting) leave(call);
    else leave(call, call.isOwn ? 'cancelled' : 'rejected');
  };

  // Nobody waits for one who talks to somebody else.
  const answerOthers = useEffectEvent(() => {
    const { inVain, crossing } = callsBeside(calls);
    for (const call of inVain) leave(call, 'busy');
    if (!crossing) return;
    end();
    change(['wanted', crossing]);
  });
  useEffect(() => answerOthers(), [calls]);

  // An invitation that nobody sees any more must not ring hours later.
  const unseen = isInChat ? undefined : invitation;
  useEffect(() => {
    if (unseen) change(['left', unseen]);
  }, [unseen]);

  /** Whoever invites to a meeting doesn't wait for an answer. */
  const decline = (call: CallSession) =>
    call.isMeeting ? change(['left', call]) : leave(call, 'rejected');

  /** A group meets; a person is called. */
  const accept = (call: CallSession) => {
    const { type, item } = call.partner;
    if (call.isMeeting && places.some((place) => place().joinsNoMeetings)) {
      change(['left', call]);
      showSnackbar(`“Join” in the chat “${item.name}” opens the meeting.`);
    } else if (call.isMeeting && type === 'user') {
      const sessionId = receiverOf(call.partner).receiverId;
      change(['wanted', { ...call, sessionId, isMeeting: false, isOwn: true }]);
    } else change(['wanted', call]);
  };

  meetings.useListener((message) => {
    const call = callSessionOf(message, me.uid);
    if (call.sessionId) change(['wanted', call]);
    else showSnackbar(NO_MEETING);
  });

  const hearEnd = (call: ChatCall) => {
    const outcome = outcomes[call.status];
    if (outcome && state.stage === 'calls' && call.callInitiator.uid === me.uid)
      showSnackbar(`${state.call.partner.item.name} ${outcome}`);
    look();
  };
  useChatEvents('incoming_call_', {
    onConnected: look,
    onLogout: end,
    onCustomMessageReceived(message) {
      if (isInChat && message.type === chatEnums.CUSTOM_TYPE_MEETING)
        change(['invited', callSessionOf(message, me.uid)]);
    },
    onIncomingCallReceived: look,
    onIncomingCallCancelled: hearEnd,
    onOutgoingCallAccepted: look,
    onOutgoingCallRejected: hearEnd,
    onCallEnded: look,
    onUserJoined: look,
    onUserLeft: look,
  });

  const setIsOff = (isOff: TurnedOff) => change(['turnedOff', isOff]);

  return { state, places, accept, decline, end, setIsOff };
}
