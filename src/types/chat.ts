import type { Id } from './records';

/** Records of the chat service. Fields that don't apply are absent. */

export type ChatUser = {
  /** The person's user name. */
  uid: string;
  name: string;
  avatar?: string;
};

export type ChatMessage = {
  /** Rising: a later message has a higher one. */
  id: number;
  category: 'message';
  type: 'text' | 'image';
  text?: string;
  sender: ChatUser;
  /** The uid of a person or the guid of a group. */
  receiverId: Id;
  receiverType: 'user' | 'group';
  /** In seconds. */
  sentAt: number;
};

/** What the service tells a message listener. */
export type ChatMessageListener = {
  onTextMessageReceived?: (message: ChatMessage) => void;
  onMediaMessageReceived?: (message: ChatMessage) => void;
};
