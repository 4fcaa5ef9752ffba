import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Loader } from '../../components/Loader';
import { PlusButton } from '../../components/PlusButton';
import { useAsyncAction } from '../../components/useAsyncAction';
import { useDelayedLoading } from '../../components/useDelayedLoading';
import { useIsKeyboardOpen } from '../../platform/keyboard';
import { chat } from '../../services/chatService';
import { showSnackbar } from '../../services/snackbar';
import { Strings } from '../../theme/strings';
import type { ChatGroup, Partner } from '../../types/chat';
import type { MainPages } from '../../types/routes';
import { useFeature } from '../features';
import { GroupListManager } from './managers';
import { FanChatGroupListItem } from './rows';
import { SearchableChatList } from './SearchableChatList';

/** The groups one is in, and the way to a new one. */
export function FanChatGroupList({ open }: { open: (partner: Partner) => void }) {
  const { bottom } = useSafeAreaInsets();
  const navigation = useNavigation<NavigationProp<MainPages>>();
  const mayJoin = useFeature('isJoinLeaveGroupsEnabled');
  const { run, isRunning } = useAsyncAction();
  const isLate = useDelayedLoading(isRunning);

  /** Who has left a group since the list was read may come back, if it is open to everybody. */
  const enter = (group: ChatGroup) => {
    if (group.hasJoined !== false) return open({ type: 'group', item: group });
    if (!mayJoin || (group.type ?? 'public') !== 'public')
      return showSnackbar('You are no longer in this group.');
    if (isRunning) return;
    run(async () => {
      const item = { ...group, ...(await chat.joinGroup({ guid: group.guid })) };
      return { here: () => open({ type: 'group', item }) };
    });
  };
  const create = () => navigation.navigate('AddMembersToCreateGroup');

  return (
    <>
      <SearchableChatList
        manager={GroupListManager}
        searchFor="Search for Group"
        feature="isGroupSearchEnabled"
        nobody={Strings.chatStrings.noGroups}
        roomBelow={100}
        renderRow={(group, endSearch) => (
          <FanChatGroupListItem
            {...group}
            onPress={() => {
              endSearch();
              enter(group);
            }}
          />
        )}
      />
      {/* In a browser it would rise with the keyboard, and lie over what one has just found. */}
      {!useIsKeyboardOpen() && (
        <View style={[styles.corner, { bottom: bottom + 15 }]}>
          <PlusButton label="New group" onPress={create} />
        </View>
      )}
      <Loader loading={isLate} />
    </>
  );
}

const styles = StyleSheet.create({ corner: { position: 'absolute', right: 15 } });
