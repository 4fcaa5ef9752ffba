import { apiEndpoints } from '../config/endpoints';
import { chat, getLoggedinUser, isInitialized } from '../services/chatService';
import { REQUIRED } from '../services/records';
import { withTimeout } from '../services/withTimeout';
import { post } from './call';

export const createFanzoneGroupChat = post(apiEndpoints.createFanzoneGroupChat, {
  guid: REQUIRED,
  name: '',
  owner: '',
});
const blockfromchat = post(apiEndpoints.blockfromchat);
const unblockfromchat = post(apiEndpoints.unblockfromchat);

/** So long the chat service may take to say who is logged in, in milliseconds. */
export const CHAT_TIMEOUT = 10_000;

/** Our own server hears of each block, too, whatever the chat service says to it. */
const tellServer = (send: typeof blockfromchat, [user]: string[]) =>
  void send({ user }).catch(() => {});

/** What takes more than a single question to the chat service. All else is asked of `chat` itself. */
export const FanChatManager = {
  async getLoggedInUser() {
    if (!(await isInitialized())) throw new Error('FanChat not initialized');
    return withTimeout(CHAT_TIMEOUT, getLoggedinUser());
  },

  blockUsers(uids: string[]) {
    tellServer(blockfromchat, uids);
    return chat.blockUsers({ uids });
  },
  unblockUsers(uids: string[]) {
    tellServer(unblockfromchat, uids);
    return chat.unblockUsers({ uids });
  },
};
