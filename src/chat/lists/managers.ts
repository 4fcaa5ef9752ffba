import { chat } from '../../services/chatService';
import type {
  ChatConversation,
  ChatGroup,
  ChatListener,
  ChatMessage,
  ChatPage,
  ChatUser,
} from '../../types/chat';
import { onMemberChange } from '../memberEvents';

/** What makes a list of the chat: where its pages come from, and what an event does to its rows. */
export type ListManager<Row> = {
  /** The listener's. */
  name: string;
  keyOf: (row: Row) => string;
  /** The page that follows a row, or the first one. */
  read: (query: {
    keyword: string;
    limit: number;
    after?: number | string;
  }) => Promise<ChatPage<Row>>;
  hears: (change: (next: (rows: Row[]) => Row[]) => void, me: ChatUser) => ChatListener;
};

export const ConversationListManager: ListManager<ChatConversation> = {
  name: 'chatlist_',
  keyOf: ({ conversationId }) => conversationId,
  read: ({ keyword: _keyword, ...query }) => chat.conversations(query),
  hears(change) {
    const receive = (message: ChatMessage) => {
      if (!message.parentMessageId) change((rows) => withNews(rows, message));
    };
    return {
      onTextMessageReceived: receive,
      onMediaMessageReceived: receive,
      onCustomMessageReceived: receive,
      onIncomingCallReceived: receive,
      onIncomingCallCancelled: receive,
    };
  },
};

/** The conversation moves to the top, with the message and one more to read. */
function withNews(rows: ChatConversation[], lastMessage: ChatMessage): ChatConversation[] {
  const { conversationId = '', receiverType = 'user', sender, receiver } = lastMessage;
  const row = rows.find((one) => one.conversationId === conversationId);
  const conversation = row ?? {
    conversationId,
    conversationType: receiverType,
    conversationWith: (receiverType === 'group' ? receiver : sender) as ChatUser | ChatGroup,
    unreadMessageCount: 0,
  };
  const unreadMessageCount = conversation.unreadMessageCount + 1;
  return [
    { ...conversation, lastMessage, unreadMessageCount },
    ...rows.filter((one) => one !== row),
  ];
}

export const UserListManager: ListManager<ChatUser> = {
  name: 'userlist_',
  keyOf: ({ uid }) => uid,
  read: chat.users,
  hears(change) {
    const update = (user: ChatUser) =>
      change((rows) => rows.map((row) => (row.uid === user.uid ? { ...row, ...user } : row)));
    return { onUserOnline: update, onUserOffline: update };
  },
};

export const GroupListManager: ListManager<ChatGroup> = {
  name: 'grouplist_',
  keyOf: ({ guid }) => guid,
  read: chat.groups,
  hears: (change) =>
    onMemberChange(({ group: { guid, membersCount } }) =>
      change((rows) => rows.map((row) => (row.guid === guid ? { ...row, membersCount } : row))),
    ),
};
