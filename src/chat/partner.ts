import type { Partner, Receiver } from '../types/chat';

export const receiverOf = ({ type, item }: Partner): Receiver => ({
  receiverId: 'guid' in item ? item.guid : item.uid,
  receiverType: type,
});

/** Whoever shows a conversation takes this as `key`: another one starts afresh, draft included. */
export const keyOf = (partner: Partner) => Object.values(receiverOf(partner)).join(' ');

/** Whoever is out of a group, or finds it gone, can do nothing there. */
export const isOutside = ({ type, item }: Partner) => type === 'group' && item.hasJoined === false;
