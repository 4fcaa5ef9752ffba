import { FanChatManager } from '../../api/chat';
import { log } from '../../platform/log';
import { eventEmitter } from '../../services/eventEmitter';

/** Whom the signed-in person has blocked on one page, or let write again, and others show. */
export const blockEvents = eventEmitter<{ uid: string; blockedByMe: boolean }>();

export async function setBlocked(uid: string, blockedByMe: boolean) {
  const send = blockedByMe ? FanChatManager.blockUsers : FanChatManager.unblockUsers;
  try {
    const outcomes = await send([uid]);
    if (outcomes[uid] === 'success') blockEvents.emit({ uid, blockedByMe });
  } catch (failure) {
    log('Blocked nobody, and let nobody write again:', failure);
  }
}
