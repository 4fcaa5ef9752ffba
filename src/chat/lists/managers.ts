import { chat } from '../../services/chatService';
import type {
  ChatConversation,
  ChatGroup,
  ChatListener,
  ChatMessage,
  ChatPage,
  ChatUser,
  MemberChange,
  Partner,
  ReceiverType,
} from '../../types/chat';
import type { BlockNews } from '../conversation/blocking';
import { modes } from '../features';
import { onGroupUpdated, type GroupFacts } from '../groupEvents';
import { newsOfGroup, onMemberChange } from '../memberEvents';
import { playSound } from '../parts/ChatSounds';

export const PER_PAGE = 30;

/** What makes a list of the chat: where its pages come from, and what an event does to its rows. */
export type ListManager<Row> = {
  /** The listener's. */
  name: string;
  keyOf: (row: Row) => string;
  partnerOf: (row: Row) => Partner;
  /** The page that follows a row, or the first one. */
  read: (query: {
    keyword: string;
    limit: number;
    after?: number | string;
  }) => Promise<ChatPage<Row>>;
  hears: (
    list: LiveRows<Row>,
    me: ChatUser,
  ) => ChatListener & {
    // What the person who reads the list has done.
    onMessageSent?: (message: ChatMessage) => void;
    onUserBlocked?: (user: BlockNews) => void;
    /** It has another name, picture or number of members. */
    onGroupChanged?: (group: GroupFacts) => void;
  };
};

export type LiveRows<Row> = {
  rows: Row[];
  /** What is searched for. */
  keyword: string;
  /** The change may be made once more, to a page that was on its way meanwhile. */
  change: (next: (rows: Row[]) => Row[]) => void;
  /** For what an event alone doesn't say. */
  renew: () => unknown;
};

/** The row keeps its place. */
const inPlace =
  <Row>(isIt: (row: Row) => boolean, news: (row: Row) => Partial<Row>) =>
  (rows: Row[]) =>
    rows.map((row) => (isIt(row) ? { ...row, ...news(row) } : row));

const onlyWith: Record<string, ReceiverType | undefined> = { users: 'user', groups: 'group' };

export const ConversationListManager: ListManager<ChatConversation> = {
  name: 'chatlist_',
  keyOf: ({ conversationId }) => conversationId,
  partnerOf: ({ conversationType: type, conversationWith: item }) => ({ type, item }) as Partner,
  read: ({ keyword: _keyword, ...query }) =>
    chat.conversations({ ...query, type: onlyWith[modes.chatListMode] }),
  hears({ rows, change, renew }, me) {
    const lead = (message: ChatMessage, group?: Partial<ChatGroup>) => {
      change((shown) => withNews(shown, message, me, group));
      // A conversation that isn't there yet comes with the first page.
      if (!rows.some((row) => row.conversationId === message.conversationId)) renew();
    };
    const receive = (message: ChatMessage) => {
      lead(message);
      if (message.sender?.uid !== me.uid) playNews();
    };
    const changeMember = (member: MemberChange) => {
      if (member.by?.uid === me.uid) return;
      lead(member.message, newsOfGroup(member, me));
      playNews();
    };
    const removeMember = (member: MemberChange) => {
      if (member.user.uid !== me.uid) return changeMember(member);
      const { conversationId } = member.message;
      change((shown) => shown.filter((row) => row.conversationId !== conversationId));
    };
    const changeUser = (uid: string, news: Partial<ChatUser>) =>
      change(
        inPlace(
          ({ conversationWith }) => 'uid' in conversationWith && conversationWith.uid === uid,
          ({ conversationWith }) => ({ conversationWith: { ...conversationWith, ...news } }),
        ),
      );
    const changePresence = ({ uid, status }: ChatUser) => changeUser(uid, { status });
    return {
      onTextMessageReceived: receive,
      onMediaMessageReceived: receive,
      onCustomMessageReceived: receive,
      onMessageSent: (message) => lead(message),
      onGroupChanged: (group) =>
        change(
          inPlace<ChatConversation>(
            ({ conversationWith: one }) => 'guid' in one && one.guid === group.guid,
            ({ conversationWith }) => ({ conversationWith: { ...conversationWith, ...group } }),
          ),
        ),
      onUserBlocked: (user) => changeUser(user.uid, user),
      onIncomingCallReceived: (call) => lead(call),
      onIncomingCallCancelled: (call) => lead(call),
      // Whoever has answered knows of the call: it is no news any more.
      onOutgoingCallAccepted: renew,
      onOutgoingCallRejected: renew,
      onCallEnded: renew,
      onMessageEdited: (message) =>
        change(
          inPlace(
            ({ lastMessage }) => lastMessage?.id === message.id,
            ({ lastMessage }) => ({ lastMessage: { ...lastMessage, ...message } }),
          ),
        ),
      // The message before it leads again.
      onMessageDeleted: renew,
      // On this page, on another one or on another phone.
      onMessagesRead({ sender, conversationId, messageId }) {
        // A page on its way may know of a newer message, which still waits.
        const isRead = ({ conversationId: id, lastMessage }: ChatConversation) =>
          id === conversationId &&
          (lastMessage?.sender?.uid === me.uid || Number(lastMessage?.id) <= Number(messageId));
        if (sender.uid !== me.uid) return;
        change(inPlace(isRead, () => ({ unreadMessageCount: 0 })));
        // How many are newer, only the service knows.
        if (!rows.some(isRead)) renew();
      },
      onUserOnline: changePresence,
      onUserOffline: changePresence,
      ...onMemberChange(changeMember),
      onGroupMemberKicked: removeMember,
      onGroupMemberBanned: removeMember,
      onGroupMemberLeft: removeMember,
      ...onGroupUpdated(renew),
    };
  },
};

/** So long the sound lasts, in milliseconds. */
const SOUND = 400;
let playedAt = -Infinity;

/** Once, when several write at the same time. */
function playNews() {
  if (performance.now() - playedAt < SOUND) return;
  playedAt = performance.now();
  playSound('incomingOtherMessageAlert');
}

/** The conversation moves to the top, with what has happened in it. */
function withNews(
  rows: ChatConversation[],
  lastMessage: ChatMessage,
  me: ChatUser,
  group?: Partial<ChatGroup>,
) {
  const row = rows.find(({ conversationId }) => conversationId === lastMessage.conversationId);
  const { id, category, sender } = lastMessage;
  // A call that is given up has been counted when it came.
  const isKnown = Number(row?.lastMessage?.id) >= Number(id);
  if (!row || isKnown) return rows;
  // A line about a member isn't written to anybody.
  const isWaiting = category !== 'action' && sender?.uid !== me.uid;
  const conversation = {
    ...row,
    conversationWith: { ...row.conversationWith, ...group },
    lastMessage,
    unreadMessageCount: row.unreadMessageCount + Number(isWaiting),
  };
  return [conversation, ...rows.filter((one) => one !== row)];
}

export const UserListManager: ListManager<ChatUser> = {
  name: 'userlist_',
  keyOf: ({ uid }) => uid,
  partnerOf: (item) => ({ type: 'user', item }),
  read: chat.users,
  hears({ change }) {
    const update = (user: ChatUser | BlockNews) =>
      change(
        inPlace<ChatUser>(
          ({ uid }) => uid === user.uid,
          () => user,
        ),
      );
    return { onUserOnline: update, onUserOffline: update, onUserBlocked: update };
  },
};

export const GroupListManager: ListManager<ChatGroup> = {
  name: 'grouplist_',
  keyOf: ({ guid }) => guid,
  partnerOf: (item) => ({ type: 'group', item }),
  read: chat.groups,
  hears({ keyword, change, renew }, me) {
    const changeMember = (member: MemberChange) => {
      const { group, user } = member;
      const isNew = user.uid === me.uid && group.hasJoined && keyword === '';
      const isIt = ({ guid }: ChatGroup) => guid === group.guid;
      change((rows) =>
        isNew && !rows.some(isIt)
          ? [group, ...rows]
          : inPlace(isIt, () => newsOfGroup(member, me))(rows),
      );
    };
    // Whoever leaves may come back by a tap on the row, but not who was put out.
    const removeMember = (member: MemberChange) => {
      if (member.user.uid !== me.uid) return changeMember(member);
      change((rows) => rows.filter(({ guid }) => guid !== member.group.guid));
    };
    return {
      onGroupChanged: (group) =>
        change(
          inPlace<ChatGroup>(
            ({ guid }) => guid === group.guid,
            () => group,
          ),
        ),
      ...onMemberChange(changeMember),
      onGroupMemberKicked: removeMember,
      onGroupMemberBanned: removeMember,
      ...onGroupUpdated(renew),
    };
  },
};
