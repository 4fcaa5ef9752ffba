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
    latest.current?.wanted?.talk.sessionId === sessionId;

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
  const leave = (talk: CallSession, why?: Parameters<typeof leaveCall>[1]) => {
    const wasOnTheWay = talk.isOwn || wants(talk);
    change(['left', talk]);
    retryWhile(
      () => leaveCall(talk, why, wasOnTheWay),
      () => latest.current !== undefined && !wants(talk),
    ).catch((failure) => log('The call was not left:', failure));
  };

  const enter = useEffectEvent(async (talk: CallSession) => {
    try {
      const entered = await retryWhile(
        () => joinCall(talk, me.uid),
        () => wants(talk),
      );
      if (wants(talk) || wants(entered)) change(['heard', entered]);
      // Whoever has hung up meanwhile was not in yet.
      else leave(entered, entered.isOwn ? 'cancelled' : undefined);
    } catch (failure) {
      log('Not in the call:', failure);
      if (!wants(talk)) return;
      change(['left', talk]);
      if (talk.isMeeting) showSnackbar(NO_MEETING);
      else showSnackbar(talk.isOwn ? 'The call could not be placed.' : 'This call is over.');
    }
    look();
  });
  const unheard = wanted && !wanted.isHeard ? wanted.talk : undefined;
  useEffect(() => {
    if (unheard) enter(unheard);
  }, [unheard]);

  const end = () => {
    if (!wanted) return;
    const { talk, since } = wanted;
    if (since || talk.isMeeting) leave(talk);
    else leave(talk, talk.isOwn ? 'cancelled' : 'rejected');
  };

  // Nobody waits for one who talks to somebody else.
  const answerOthers = useEffectEvent(() => {
    const { inVain, crossing } = callsBeside(calls);
    for (const talk of inVain) leave(talk, 'busy');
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
  const decline = (talk: CallSession) =>
    talk.isMeeting ? change(['left', talk]) : leave(talk, 'rejected');

  /** A group meets; a person is called. */
  const accept = (talk: CallSession) => {
    const { type, item } = talk.partner;
    if (talk.isMeeting && places.some((place) => place().joinsNoMeetings)) {
      change(['left', talk]);
      showSnackbar(`“Join” in the chat “${item.name}” opens the meeting.`);
    } else if (talk.isMeeting && type === 'user') {
      const sessionId = receiverOf(talk.partner).receiverId;
      change(['wanted', { ...talk, sessionId, isMeeting: false, isOwn: true }]);
    } else change(['wanted', talk]);
  };

  meetings.useListener((message) => {
    const talk = callSessionOf(message, me.uid);
    if (talk.sessionId) change(['wanted', talk]);
    else showSnackbar(NO_MEETING);
  });

  const hearEnd = (call: ChatCall) => {
    const outcome = outcomes[call.status];
    if (outcome && state.stage === 'calls' && call.callInitiator.uid === me.uid)
      showSnackbar(`${state.talk.partner.item.name} ${outcome}`);
    look();
  };
  useChatEvents('incoming_call_', {
    onConnected: look,
    onLogout() {
      end();
      saveLastCall('');
    },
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
