import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Layer } from '../../components/Layer';
import { TabStrip } from '../../components/TabStrip';
import type { Partner } from '../../types/chat';
import type { MainPages } from '../../types/routes';
import { useCallsHere } from '../calls/callsHere';
import { FanChatConversationList } from './FanChatConversationList';
import { FanChatGroupList } from './FanChatGroupList';
import { FanChatUserList } from './FanChatUserList';

const lists = [
  { value: 'RECENT', title: 'Recent', List: FanChatConversationList },
  { value: 'USER', title: 'Teammates', List: FanChatUserList },
  { value: 'GROUP', title: 'Groups', List: FanChatGroupList },
] as const;

/** The first page of the chat: whom one has talked to, and whom one could. */
export function ChatListWithMessages() {
  const [tab, setTab] = useState<(typeof lists)[number]['value']>('RECENT');
  const navigation = useNavigation<NavigationProp<MainPages>>();
  const open = (partner: Partner) => navigation.navigate('FanChatMessages', partner);
  useCallsHere({ onCallEnded: open });

  return (
    <View style={styles.page}>
      <TabStrip tabs={lists} chosen={tab} onChoose={setTab} style={styles.tabs} />
      <View style={styles.page}>
        {lists.map(({ value, List }) => (
          <Layer key={value} isInFront={tab === value}>
            <List open={open} />
          </Layer>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  tabs: { marginHorizontal: 15, marginVertical: 10 },
});
