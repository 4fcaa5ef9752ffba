import { FanChatManager } from '../../api/chat';
import { log } from '../../platform/log';
import { grapevine } from '../../services/grapevine';

/** Whom the signed-in person has blocked on one page, or let write again, and others show. */
export const blockNews = grapevine<{ uid: string; blockedByMe: boolean }>();

export async function setBlocked(uid: string, blockedByMe: boolean) {
  const send = blockedByMe ? FanChatManager.blockUsers : FanChatManager.unblockUsers;
  try {
    const outcomes = await send([uid]);
    if (outcomes[uid] === 'success') blockNews.tell({ uid, blockedByMe });
  } catch (failure) {
    log('Blocked nobody, and let nobody write again:', failure);
  }
}
