import type { Partner } from '../../types/chat';
import { UserListManager } from './managers';
import { FanChatUserListItem } from './rows';
import { SearchableChatList } from './SearchableChatList';

/** Teammates, with whom one can begin a chat. */
export const FanChatUserList = ({ open }: { open: (partner: Partner) => void }) => (
  <SearchableChatList
    manager={UserListManager}
    searchFor="Search for a Teammate"
    feature="isUserSearchEnabled"
    renderRow={(user, endSearch) => (
      <FanChatUserListItem
        {...user}
        onPress={() => {
          endSearch();
          open({ type: 'user', item: user });
        }}
      />
    )}
  />
);
