import type { ChatEvents, ChatGroup, ChatUser, MemberChange } from '../types/chat';

type MemberEvent = {
  [Event in keyof ChatEvents]: ChatEvents[Event] extends MemberChange ? Event : never;
}[keyof ChatEvents];

/** For whom it's all the same what has happened to a member: one listener for the seven events. */
export const onMemberChange = (hear: (change: MemberChange) => void) =>
  ({
    onGroupMemberScopeChanged: hear,
    onGroupMemberKicked: hear,
    onGroupMemberBanned: hear,
    onGroupMemberUnbanned: hear,
    onMemberAddedToGroup: hear,
    onGroupMemberLeft: hear,
    onGroupMemberJoined: hear,
  }) satisfies Record<MemberEvent, unknown>;

/** What is new about the group for whoever hears of it. How a member stands to it concerns that member only. */
export const newsOfGroup = (
  { group, user, scope }: MemberChange,
  me: ChatUser,
): Partial<ChatGroup> =>
  user.uid === me.uid
    ? { ...group, ...(scope && { scope }) }
    : { membersCount: group.membersCount };
