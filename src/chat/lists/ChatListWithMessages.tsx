import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Layer } from '../../components/Layer';
import { TabStrip } from '../../components/TabStrip';
import type { Partner } from '../../types/chat';
import type { MainPages } from '../../types/routes';
import { ChatList } from './ChatList';
import { ConversationListManager, GroupListManager, UserListManager } from './managers';
import { FanChatConversationListItem, FanChatGroupListItem, FanChatUserListItem } from './rows';

const tabs = [
  { value: 'RECENT', title: 'Recent' },
  { value: 'USER', title: 'Teammates' },
  { value: 'GROUP', title: 'Groups' },
] as const;

/** The first page of the chat: whom one has talked to, and whom one could. */
export function ChatListWithMessages() {
  const [tab, setTab] = useState<(typeof tabs)[number]['value']>('RECENT');
  const navigation = useNavigation<NavigationProp<MainPages>>();
  const open = (partner: Partner) => navigation.navigate('FanChatMessages', partner);

  return (
    <View style={styles.page}>
      <TabStrip tabs={tabs} chosen={tab} onChoose={setTab} style={styles.tabs} />
      <View style={styles.page}>
        <Layer isInFront={tab === 'RECENT'}>
          <ChatList
            manager={ConversationListManager}
            renderRow={(row) => {
              const partner = { type: row.conversationType, item: row.conversationWith } as Partner;
              return <FanChatConversationListItem {...row} onPress={() => open(partner)} />;
            }}
          />
        </Layer>
        <Layer isInFront={tab === 'USER'}>
          <ChatList
            manager={UserListManager}
            renderRow={(user) => (
              <FanChatUserListItem {...user} onPress={() => open({ type: 'user', item: user })} />
            )}
          />
        </Layer>
        <Layer isInFront={tab === 'GROUP'}>
          <ChatList
            manager={GroupListManager}
            renderRow={(group) => (
              <FanChatGroupListItem
                {...group}
                onPress={() => open({ type: 'group', item: group })}
              />
            )}
          />
        </Layer>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  tabs: { margin: 15 },
});
