/**
 * Records of the chat service, and what it tells. Fields that don't apply are absent: whether a
 * message was deleted or delivered shows in the field being there at all.
 */

export type ReceiverType = 'user' | 'group';
export type MemberScope = 'admin' | 'moderator' | 'participant';

export type ChatUser = {
  /** The person's user name. */
  uid: string;
  name: string;
  avatar?: string;
  /** The person's locker room on the web. */
  link?: string;
  status?: 'online' | 'offline' | 'available';
  /** In seconds. */
  lastActiveAt?: number;
  blockedByMe?: boolean;
  /** In a list of members. */
  scope?: MemberScope;
};

export type ChatGroup = {
  guid: string;
  name: string;
  /** A uid. */
  owner: string;
  type?: 'public' | 'private' | 'password';
  icon?: string;
  membersCount?: number;
  /** The signed-in person's own. */
  scope?: MemberScope;
  hasJoined?: boolean;
};

/** Whom one talks to. */
export type Partner = { type: 'user'; item: ChatUser } | { type: 'group'; item: ChatGroup };

/** The same, as the service wants to be told: a uid or a guid. */
export type Receiver = { receiverId: string; receiverType: ReceiverType };

export type ChatMessage = Partial<Receiver> & {
  /** Rising. Until the service has answered it equals `_id`. */
  id?: number | string;
  /** Given by the phone on which it was written. What is sent twice is kept once. */
  _id?: string;
  /** In milliseconds, by this phone's clock. */
  _composedAt?: number;
  category: 'message' | 'custom' | 'action' | 'call';
  /** "text", "image", "video", "audio", "file", or one of `chatEnums`. */
  type: string;
  text?: string;
  /** The words of an action: "Maya added Theo". */
  message?: string;
  /** What kind of action. */
  action?: string;
  sender?: ChatUser;
  receiver?: ChatUser | ChatGroup;
  conversationId?: string;
  parentMessageId?: number;
  replyCount?: number;
  /** These four in seconds. */
  sentAt?: number;
  deliveredAt?: number;
  readAt?: number;
  deletedAt?: number;
  /** A uid: a moderator deletes what others have written, too. */
  deletedBy?: string;
  data?: {
    url?: string;
    attachments?: Attachment[];
    customData?: Record<string, unknown>;
    /** Of a message that nobody keeps: a live reaction. */
    type?: string;
    reaction?: string;
  };
  metadata?: { '@injected'?: { extensions?: ChatExtensions } };
  /** Why it could not be sent. */
  error?: { message?: string; code?: number };
  /** The newest message when this one failed: it keeps its place behind that. */
  _after?: number;
};

/** One that the service has. */
export type ArrivedMessage = ChatMessage & { id: number };

/** What the service's extensions have to say about a message. */
export type ChatExtensions = {
  /** By the emoji's short code, then by uid. */
  reactions?: Record<string, Record<string, Pick<ChatUser, 'name' | 'avatar'>>>;
  polls?: Poll;
  'smart-reply'?: Partial<Record<'reply_positive' | 'reply_neutral' | 'reply_negative', string>>;
  'link-preview'?: {
    links: Partial<Record<'url' | 'title' | 'description' | 'image' | 'favicon', string>>[];
  };
};

export type Poll = {
  id: number;
  question: string;
  options: string[];
  results: {
    total: number;
    /** By the option's number, counted from 1. */
    options: Record<string, { text: string; count: number; voters?: Record<string, unknown> }>;
  };
};

export type Attachment = { url: string; name: string; extension?: string; size?: number };

export type ChatCall = ChatMessage & {
  category: 'call';
  type: 'audio' | 'video';
  sessionId: string;
  status: 'initiated' | 'ongoing' | 'unanswered' | 'rejected' | 'busy' | 'cancelled' | 'ended';
  callInitiator: ChatUser;
};

export type ChatConversation = {
  conversationId: string;
  conversationType: ReceiverType;
  conversationWith: ChatUser | ChatGroup;
  lastMessage?: ChatMessage;
  unreadMessageCount: number;
};

/**
 * That somebody got or read a message of the signed-in person's. One's own reading is told, too: it may
 * have happened on another phone.
 */
export type ChatReceipt = {
  messageId: number;
  conversationId?: string;
  sender: ChatUser;
  receiverType: ReceiverType;
  deliveredAt?: number;
  readAt?: number;
};

export type TypingIndicator = Receiver & {
  sender: ChatUser;
  /** The message on whose thread somebody writes, or a live reaction: some clients send it in this way. */
  metadata?: { parentMessageId?: number; type?: string; reaction?: string };
};

/** Somebody joined, left, was added or removed, or has new rights. */
export type MemberChange = {
  message: ChatMessage;
  group: ChatGroup;
  user: ChatUser;
  /** Who did it, unless it was the member. */
  by?: ChatUser;
  scope?: MemberScope;
};

/**
 * Signalling between the phones in a call, until they are connected directly. Without a description, one says
 * hello and waits for an offer.
 */
export type CallSignal = {
  sessionId: string;
  /** These two are phones, by names that they give themselves. Without `to`, it is for all. */
  from: string;
  to?: string;
  /** Which offer it is, or to which it is the answer. */
  offerId?: string;
  description?: RTCSessionDescriptionInit;
};

/** What the service tells, by the names that it gives its events. */
export type ChatEvents = {
  onTextMessageReceived: ChatMessage;
  onMediaMessageReceived: ChatMessage;
  onCustomMessageReceived: ChatMessage;
  onTransientMessageReceived: ChatMessage;
  /** Or somebody has reacted to it, voted or replied. */
  onMessageEdited: ChatMessage;
  onMessageDeleted: ChatMessage;
  onMessagesDelivered: ChatReceipt;
  onMessagesRead: ChatReceipt;
  onTypingStarted: TypingIndicator;
  onTypingEnded: TypingIndicator;
  onUserOnline: ChatUser;
  onUserOffline: ChatUser;
  onGroupMemberScopeChanged: MemberChange;
  onGroupMemberKicked: MemberChange;
  onGroupMemberBanned: MemberChange;
  onGroupMemberUnbanned: MemberChange;
  onMemberAddedToGroup: MemberChange;
  onGroupMemberLeft: MemberChange;
  onGroupMemberJoined: MemberChange;
  onIncomingCallReceived: ChatCall;
  onIncomingCallCancelled: ChatCall;
  onOutgoingCallAccepted: ChatCall;
  onOutgoingCallRejected: ChatCall;
  onCallEnded: ChatCall;
  /** A call or a meeting that one is in. Whoever is there already is told of in the same way. */
  onUserJoined: { sessionId: string; user: ChatUser };
  onUserLeft: { sessionId: string; user: ChatUser };
  onCallSignal: CallSignal & { uid: string };
};

/** Any of the events, and four about the connection itself. */
export type ChatListener = {
  [Event in keyof ChatEvents]?: (told: ChatEvents[Event]) => void;
} & {
  /** What happened before was told to nobody. */
  onConnected?: () => void;
  onDisconnected?: () => void;
  onLogin?: () => void;
  /** The last moment in which the service still answers the person who leaves. */
  onLogout?: () => void;
};

/** One page of a list, and what the next one begins after. Without that, none follows. */
export type ChatPage<Row> = { rows: Row[]; next?: number | string };
