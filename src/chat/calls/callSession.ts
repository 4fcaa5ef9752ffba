import type { ChatCall, ChatMessage, ChatUser, Partner } from '../../types/chat';

/** A call, or a meeting to which a message invites. */
export type CallSession = {
  /** Whoever joins the same session talks to each other. Until one's own call is placed, it is the receiver. */
  sessionId: string;
  partner: Partner;
  starter: ChatUser;
  isMeeting: boolean;
  /** One calls oneself. */
  isOwn: boolean;
  hasPicture: boolean;
};

/** A group's meeting takes place under the group's own id. Without a session, nobody can join it. */
function sessionOf({ receiverType, receiverId, data }: ChatMessage) {
  const id = receiverType === 'group' ? receiverId : data?.customData?.sessionID;
  return typeof id === 'string' ? id : '';
}

/** What a call or an invitation leads to, for the person with this uid. */
export function callSessionOf(message: ChatMessage | ChatCall, me: string): CallSession {
  const { receiverType, receiver, sender } = message;
  const isMeeting = message.category !== 'call';
  const starter = ('callInitiator' in message ? message.callInitiator : sender) as ChatUser;
  const item = receiverType === 'group' || starter.uid === me ? receiver : starter;
  return {
    sessionId: 'sessionId' in message ? message.sessionId : sessionOf(message),
    partner: { type: receiverType, item } as Partner,
    starter,
    isMeeting,
    isOwn: !isMeeting && starter.uid === me,
    hasPicture: isMeeting || message.type === 'video',
  };
}
