import type {
  ArrivedMessage,
  CallSignal,
  ChatCall,
  ChatConversation,
  ChatGroup,
  ChatMessage,
  ChatPage,
  ChatUser,
  MemberScope,
  Receiver,
  ReceiverType,
  TypingIndicator,
} from '../types/chat';

/**
 * All that the app asks of the chat service: what is sent, and what comes back. The door
 * (`services/chatService.ts`) has a function for each row, the local server an answer.
 */
export type ChatCalls = {
  login(sent: { appId: string; uid: string; authKey: string }): { user: ChatUser; token: string };
  logout(): void;
  isFeatureEnabled(sent: { key: string }): boolean;
  isExtensionEnabled(sent: { name: string }): boolean;

  // Lists, page by page
  conversations(sent: More & { type?: ReceiverType }): ChatPage<ChatConversation>;
  /** Friends only. */
  users(sent: More & { keyword?: string }): ChatPage<ChatUser>;
  /** Those that one has joined. */
  groups(sent: More & { keyword?: string }): ChatPage<ChatGroup>;
  members(sent: More & { guid: string }): ChatPage<ChatUser>;
  /** The newest page comes first, and in each the oldest message. */
  messages(sent: More & MessageQuery): ChatPage<ArrivedMessage>;

  getConversation(sent: Receiver): ChatConversation;
  deleteConversation(sent: Receiver): true;
  /** By uid and by guid. */
  unreadCounts(): { users: Record<string, number>; groups: Record<string, number> };

  /** Custom messages, too. What a media message shows has been uploaded before. */
  sendMessage(sent: ChatMessage & Receiver): ArrivedMessage;
  /** Reaches whoever is there, and is forgotten. */
  sendTransientMessage(sent: Receiver & Pick<ChatMessage, 'data'>): void;
  editMessage(sent: { id: number; text: string }): ChatMessage;
  deleteMessage(sent: { id: number }): ChatMessage;
  /** These two mean all before it, too. */
  markAsDelivered(sent: { id: number }): void;
  markAsRead(sent: { id: number }): void;
  startTyping(sent: Omit<TypingIndicator, 'sender'>): void;
  endTyping(sent: Omit<TypingIndicator, 'sender'>): void;
  /** Reactions, polls and stickers. */
  callExtension(sent: { name: string; path: string; body?: object }): unknown;

  getGroup(sent: { guid: string }): ChatGroup;
  createGroup(sent: Omit<ChatGroup, 'owner'>): ChatGroup;
  updateGroup(sent: Partial<ChatGroup> & { guid: string }): ChatGroup;
  deleteGroup(sent: { guid: string }): true;
  joinGroup(sent: { guid: string }): ChatGroup;
  leaveGroup(sent: { guid: string }): true;
  addMembersToGroup(sent: { guid: string; uids: string[]; scope: MemberScope }): Outcomes;
  kickGroupMember(sent: { guid: string; uid: string }): true;
  blockUsers(sent: { uids: string[] }): Outcomes;
  unblockUsers(sent: { uids: string[] }): Outcomes;

  initiateCall(sent: Receiver & { type: ChatCall['type'] }): ChatCall;
  acceptCall(sent: { sessionId: string }): ChatCall;
  rejectCall(sent: { sessionId: string; status: ChatCall['status'] }): ChatCall;
  /** Whoever leaves a group's call or a meeting leaves the others in it. */
  endCall(sent: { sessionId: string }): void;
  /** No call belongs to a meeting: it lasts as long as somebody is in. */
  joinMeeting(sent: { sessionId: string }): void;
  /** The calls that ring for one, and where one is, on any phone. No call belongs to a meeting. */
  activeCalls(): {
    rings: ChatCall[];
    isIn: { sessionId: string; call?: ChatCall; others: ChatUser[] }[];
  };
  /** Reaches the others in the call. The service's own calling library does without. */
  sendCallSignal(sent: CallSignal): void;
};

type More = { limit: number; after?: number | string };
type MessageQuery = Receiver & {
  /** The replies to this message. Without it, none. */
  parentMessageId?: number;
  categories: ChatMessage['category'][];
  /** Without them, all. */
  types?: string[];
  hideDeleted: boolean;
  /** Only what was written, edited, deleted, answered or reacted to since, in seconds. */
  changedSince?: number;
};
type Outcomes = Record<string, 'success' | 'failed'>;
