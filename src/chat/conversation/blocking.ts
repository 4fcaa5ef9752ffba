import { FanChatManager } from '../../api/chat';
import { log } from '../../platform/log';
import { chat } from '../../services/chatService';
import { eventEmitter } from '../../services/eventEmitter';
import type { ChatUser } from '../../types/chat';
import { unlessDone } from '../unlessDone';

export type BlockNews = { uid: string; blockedByMe: boolean };

/** Whom the signed-in person has blocked on one page, or let write again, and others show. */
export const blockEvents = eventEmitter<BlockNews>();

export async function setBlocked(uid: string, blockedByMe: boolean) {
  const send = blockedByMe ? FanChatManager.blockUsers : FanChatManager.unblockUsers;
  const isDone = async () => {
    const partner = await chat.getConversation({ receiverId: uid, receiverType: 'user' });
    const { blockedByMe: isBlocked = false } = partner.conversationWith as ChatUser;
    return isBlocked === blockedByMe;
  };
  try {
    const outcomes = await unlessDone(send([uid]), isDone);
    // It says "failed" where nothing was left to do, too.
    if (!outcomes || outcomes[uid] === 'success' || (await isDone()))
      blockEvents.emit({ uid, blockedByMe });
  } catch (failure) {
    log('Blocked nobody, and let nobody write again:', failure);
  }
}
