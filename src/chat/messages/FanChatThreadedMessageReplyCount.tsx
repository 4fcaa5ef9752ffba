/*
 * Shows how many replies a message has and, unless the partner is outside, makes that count a
 * button that opens the thread. The exported component settles the case without a count first, so
 * the conversation is read only for messages that have one. The inner component then chooses
 * between nothing, plain text and the button.
 */
import { StyleSheet } from 'react-native';

import { Text } from '../../components/Text';
import { Pressable } from '../../platform/pressable';
import { openPage } from '../../services/navigation';
import { font } from '../../theme/fonts';
import type { ChatMessage } from '../../types/chat';
import { useOpenConversation } from '../openConversation';
import { isOutside } from '../partner';
import { chatTheme } from '../theme';

/** Leads to the replies. A message that never had any shows nothing. */
export const FanChatThreadedMessageReplyCount = ({ message }: { message: ChatMessage }) =>
  message.replyCount === undefined ? null : <Replies message={message} />;

/**
 * Only 1 takes the singular. A count of 0 is still a count, so it reads "0 replies".
 */
export const countReplies = (count: number) => `${count} ${count === 1 ? 'reply' : 'replies'}`;

function Replies({ message }: { message: ChatMessage }) {
  const { partner, parentId } = useOpenConversation();
  const { id, replyCount = 0 } = message;
  // In its thread the replies are there already.
  if (typeof id !== 'number' || parentId !== undefined) return null;
  // The check above has narrowed id to a number, but not the type of message, so the id is put in
  // once more.
  const openThread = () =>
    openPage('FanChatMessageThread', { partner, message: { ...message, id } });
  const count = countReplies(replyCount);
  // The service gives the replies to members only.
  if (isOutside(partner)) return <Text style={[styles.replies, styles.closed]}>{count}</Text>;
  return (
    <Pressable role="button" onPress={openThread}>
      <Text style={styles.replies}>{count}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  replies: { fontFamily: font.medium, fontSize: 14, color: chatTheme.color.blue },
  closed: { color: chatTheme.color.helpText },
});
