import { log } from '../platform/log';
import { chat, getLoggedinUser, listen } from '../services/chatService';
import type { ChatMessage } from '../types/chat';

/**
 * Whoever writes sees that the message has reached this phone, whichever page is open here. Called once;
 * what came before is confirmed then, and whenever the line stands again.
 */
export function confirmDeliveries() {
  const confirmMissed = () => confirmNewest().catch((failure) => log('Not confirmed:', failure));
  listen('delivery_', () => ({
    onTextMessageReceived: confirm,
    onMediaMessageReceived: confirm,
    onCustomMessageReceived: confirm,
    onConnected: confirmMissed,
  }));
  confirmMissed();
}

async function confirm({ id, sender, receiverType, deliveredAt }: ChatMessage) {
  // A group tells nobody.
  if (typeof id !== 'number' || receiverType === 'group' || deliveredAt) return;
  if (sender?.uid === (await getLoggedinUser())?.uid) return;
  chat.markAsDelivered({ id }).catch((failure) => log('Not confirmed:', failure));
}

/** The newest message of a conversation stands for all before it. */
async function confirmNewest() {
  if (!(await getLoggedinUser())) return;
  const { rows } = await chat.conversations({ type: 'user', limit: 30 });
  for (const { unreadMessageCount, lastMessage } of rows) {
    if (unreadMessageCount > 0 && lastMessage) confirm(lastMessage);
  }
}
