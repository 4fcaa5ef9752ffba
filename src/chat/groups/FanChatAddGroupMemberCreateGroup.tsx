import { ChatPage } from '../parts/ChatPage';

/** Picks the members of a new group. The list of friends is still to come. */
export const FanChatAddGroupMemberCreateGroup = () => <ChatPage title="Add Members" />;
