/*
 * Puts the state of a call into one sentence, or returns undefined when there is nothing to tell.
 */
import type { ChatCall } from '../../types/chat';

/**
 * A status found neither here nor in the switch yields undefined, and no line is drawn.
 */
const endings: Partial<Record<ChatCall['status'], string>> = {
  rejected: 'Call rejected',
  ended: 'Call ended',
  cancelled: 'Call cancelled',
  busy: 'Call busy',
};

/** What has become of a call, as the signed-in person sees it. */
export function callText(call: ChatCall, me: string) {
  const { status, type, receiverType, action, callInitiator, sender } = call;
  const isGroup = receiverType === 'group';
  const isCaller = callInitiator.uid === me;
  /** In a group everybody hears what one of them did. */
  const who = (own: string, others: string) =>
    sender?.uid === me ? own : `${sender?.name} ${others}`;

  // Has to come before the switch: a group call with the status "initiated" that Theo rejects
  // would otherwise read "Call initiated" instead of "Theo rejected call".
  if (isGroup && action === 'rejected' && (status === 'initiated' || status === 'ongoing'))
    return who('Call rejected', 'rejected call');
  switch (status) {
    case 'initiated':
      if (isGroup && action !== 'initiated') return 'Call initiated';
      return `${isCaller ? 'Outgoing' : 'Incoming'} ${type} call`;
    case 'ongoing':
      if (!isGroup) return 'Call accepted';
      if (action === 'ongoing') return who('Call accepted', 'joined');
      // Other actions during a group call, such as "busy", are passed over, because the call
      // itself goes on.
      return action === 'left' ? who('You left the call', 'left the call') : undefined;
    case 'unanswered':
      return `${isCaller ? 'Unanswered' : 'Missed'} ${type} call`;
    default:
      return endings[status];
  }
}
