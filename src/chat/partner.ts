import type { ChatMessage, Partner, Receiver } from '../types/chat';

export const receiverOf = ({ type, item }: Partner): Receiver => ({
  receiverId: 'guid' in item ? item.guid : item.uid,
  receiverType: type,
});

/** Whoever shows a conversation takes this as `key`: another one starts afresh, draft included. */
export const keyOf = (partner: Partner) => Object.values(receiverOf(partner)).join(' ');

/** Whether others have written this to the partner's conversation. */
export function isFrom(partner: Partner, { receiverType, receiverId, sender }: ChatMessage) {
  const { receiverId: id } = receiverOf(partner);
  return (
    receiverType === partner.type && id === (receiverType === 'group' ? receiverId : sender?.uid)
  );
}
