import { StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { Window } from '../../components/sheets/Window';
import type { Picked } from '../../platform/pickMedia';
import type { ChatMessage } from '../../types/chat';
import { FanChatMessageList } from '../messages/FanChatMessageList';
import { useOpenConversation } from '../openConversation';
import { ChatPage } from '../parts/ChatPage';
import { FanChatMessageComposer } from './FanChatMessageComposer';
import { NotSent } from './NotSent';
import { useConversation, type Written } from './useConversation';

type ThreadProps = {
  parentMessage: ChatMessage & { id: number };
  /** The conversation below counts it. */
  onReply: (reply: ChatMessage) => void;
};

/** The replies to a message: a conversation of their own, over the one that they belong to. */
export function FanChatMessageThread({ parentMessage, onReply }: ThreadProps) {
  const { partner, showOver } = useOpenConversation();
  const { send, ...thread } = useConversation(partner, parentMessage.id);
  const close = () => showOver();
  const reply = (written: Written, photo?: Picked) => {
    onReply({ ...written, parentMessageId: parentMessage.id });
    return send(written, photo);
  };
  return (
    <Window isShown comesBy="slide" onRequestClose={close}>
      <SafeAreaProvider style={styles.page}>
        <ChatPage title="Thread" goBack={close}>
          <FanChatMessageList {...thread} />
          <NotSent {...thread} />
          <FanChatMessageComposer send={reply} parentId={parentMessage.id} />
        </ChatPage>
      </SafeAreaProvider>
    </Window>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
