import { StyleSheet } from 'react-native';

import { Text } from '../../components/Text';
import { Pressable } from '../../platform/pressable';
import { font } from '../../theme/fonts';
import type { ChatMessage } from '../../types/chat';
import { useOpenConversation } from '../openConversation';
import { chatTheme } from '../theme';

/** Leads to the replies. A message that never had any shows nothing. */
export const FanChatThreadedMessageReplyCount = ({ message }: { message: ChatMessage }) =>
  message.replyCount === undefined ? null : <Replies message={message} />;

function Replies({ message }: { message: ChatMessage }) {
  const { showOver } = useOpenConversation();
  const { id, replyCount } = message;
  const openThread = () => {
    if (typeof id === 'number')
      showOver({ shows: 'viewMessageThread', message: { ...message, id } });
  };
  return (
    <Pressable role="button" onPress={openThread}>
      <Text style={styles.replies}>
        {replyCount} {replyCount === 1 ? 'reply' : 'replies'}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  replies: { fontFamily: font.medium, fontSize: 14, color: chatTheme.color.blue },
});
