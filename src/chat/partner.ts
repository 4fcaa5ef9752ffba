import type { Partner, Receiver } from '../types/chat';

export const receiverOf = ({ type, item }: Partner): Receiver => ({
  receiverId: 'guid' in item ? item.guid : item.uid,
  receiverType: type,
});

/** Whoever shows a conversation takes this as `key`: another one starts afresh, draft included. */
export const keyOf = (partner: Partner) => Object.values(receiverOf(partner)).join(' ');
