import type { ChatMessage, ChatUser, Partner, Receiver } from '../types/chat';

export const receiverOf = ({ type, item }: Partner): Receiver => ({
  receiverId: 'guid' in item ? item.guid : item.uid,
  receiverType: type,
});

/** Whoever shows a conversation takes this as `key`: another one starts afresh, draft included. */
export const keyOf = (partner: Partner) => Object.values(receiverOf(partner)).join(' ');

/** Whoever is out of a group, or finds it gone, can do nothing there. */
export const isOutside = ({ type, item }: Partner) => type === 'group' && item.hasJoined === false;

export const isBlocked = ({ type, item }: Partner) => type === 'user' && item.blockedByMe === true;

/** Whether one can write, react, vote and join there. */
export const canTakePart = (partner: Partner) => !isOutside(partner) && !isBlocked(partner);

export const isBy = ({ sender }: ChatMessage, { uid }: ChatUser) => sender?.uid === uid;

/** Whether a message belongs to the conversation with the partner, whoever of the two has written it. */
export function isIn(partner: Partner, { receiverType, receiverId, sender }: Partial<ChatMessage>) {
  const { receiverId: id } = receiverOf(partner);
  const isFromPartner = receiverType === 'user' && sender?.uid === id;
  return receiverType === partner.type && (receiverId === id || isFromPartner);
}
