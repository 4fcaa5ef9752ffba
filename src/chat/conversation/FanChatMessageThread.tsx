import { StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { Window } from '../../components/sheets/Window';
import { FanChatMessageList } from '../messages/FanChatMessageList';
import { useOpenConversation } from '../openConversation';
import { ChatPage } from '../parts/ChatPage';
import { FanChatMessageComposer } from './FanChatMessageComposer';
import { useConversation } from './useConversation';

/** The replies to a message: a conversation of their own, over the one that they belong to. */
export function FanChatMessageThread({ parentId }: { parentId: number }) {
  const { partner, showOver } = useOpenConversation();
  const thread = useConversation(partner, parentId);
  const close = () => showOver();
  return (
    <Window isShown comesBy="slide" onRequestClose={close}>
      <SafeAreaProvider style={styles.page}>
        <ChatPage title="Thread" goBack={close}>
          <FanChatMessageList {...thread} />
          <FanChatMessageComposer {...thread} parentId={parentId} />
        </ChatPage>
      </SafeAreaProvider>
    </Window>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
