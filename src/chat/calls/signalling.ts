import type { Signalling } from '../../platform/callView';
import { log } from '../../platform/log';
import { chat, listen } from '../../services/chatService';

/** Takes the way of the chat: only those in the call get its signals. */
export const signalling: Signalling = {
  send: (signal) =>
    void chat.sendCallSignal(signal).catch((failure) => log('A signal got lost:', failure)),
  listen: (hear) =>
    listen('signalling_', () => ({ onCallSignal: hear, onConnected: () => hear() })),
};
