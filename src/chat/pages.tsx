import type { ComponentType } from 'react';

import { FanChatMessages } from './conversation/FanChatMessages';
import { FanChatMessageThread } from './conversation/FanChatMessageThread';
import { FanChatContextProvider } from './FanChatContext';
import { AddMembersToGroupView } from './groups/AddMembersToGroupView';
import { FanChatAddGroupMemberCreateGroup } from './groups/FanChatAddGroupMemberCreateGroup';
import { FanChatCreateGroup } from './groups/FanChatCreateGroup';
import { FanChatEditGroup } from './groups/FanChatEditGroup';
import { FanChatViewGroupMemberList } from './groups/FanChatViewGroupMemberList';
import { RemoveMembersToGroupView } from './groups/RemoveMembersToGroupView';

/** Pages of the main stack, which may be opened from anywhere: each sees to the log-in itself. */
const inChat = <Props extends object>(Page: ComponentType<Props>) =>
  function ChatPage(props: Props) {
    return (
      <FanChatContextProvider>
        <Page {...props} />
      </FanChatContextProvider>
    );
  };

export const chatPages = {
  FanChatMessages: inChat(FanChatMessages),
  FanChatMessageThread: inChat(FanChatMessageThread),
  AddMembersToCreateGroup: inChat(FanChatAddGroupMemberCreateGroup),
  CreateGroup: inChat(FanChatCreateGroup),
  EditGroup: inChat(FanChatEditGroup),
  ViewGroupMembers: inChat(FanChatViewGroupMemberList),
  AddMembersToGroup: inChat(AddMembersToGroupView),
  RemoveMembersFromGroup: inChat(RemoveMembersToGroupView),
};
