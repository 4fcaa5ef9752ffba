import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '../../components/Text';
import { Pressable } from '../../platform/pressable';
import { font } from '../../theme/fonts';
import type { ChatMessage } from '../../types/chat';
import { useOpenConversation } from '../openConversation';
import { chatTheme } from '../theme';
import { chatTime, tickOf } from './receipt';

/** What a kind of message shows between its sender's name and its time. */
type Content = ComponentType<{ message: ChatMessage; isOwn: boolean }>;
export type Bubble = ComponentType<{ message: ChatMessage }>;

/** The two bubbles of a kind: one's own at the right, everybody else's at the left. */
export function bubblesWith(Content: Content): [own: Bubble, others: Bubble] {
  const bubble = (isOwn: boolean) =>
    function Bubble({ message }: { message: ChatMessage }) {
      const isNamed = !isOwn && message.receiverType === 'group';
      return (
        <View role="article" style={isOwn ? styles.own : styles.others}>
          {isNamed && <Text style={styles.name}>{message.sender?.name}</Text>}
          <Content message={message} isOwn={isOwn} />
          <View style={styles.foot}>
            <Text style={styles.time}>{chatTime(message)}</Text>
            {isOwn && <Text style={styles.time}>{tickOf(message)}</Text>}
          </View>
          <FanChatThreadedMessageReplyCount message={message} />
        </View>
      );
    };
  return [bubble(true), bubble(false)];
}

/** Leads to the replies. A message that never had any shows nothing. */
export function FanChatThreadedMessageReplyCount({ message }: { message: ChatMessage }) {
  const { showOver } = useOpenConversation();
  const { id, replyCount } = message;
  if (!replyCount || typeof id !== 'number') return null;
  const openThread = () => showOver({ shows: 'viewMessageThread', message: { ...message, id } });
  return (
    <Pressable role="button" onPress={openThread}>
      <Text style={styles.replies}>
        {replyCount} {replyCount === 1 ? 'reply' : 'replies'}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  own: {
    alignSelf: 'flex-end',
    alignItems: 'flex-end',
    maxWidth: '70%',
    marginBottom: 16,
    marginRight: 8,
  },
  others: {
    alignSelf: 'flex-start',
    alignItems: 'flex-start',
    maxWidth: '81%',
    marginBottom: 16,
    marginLeft: 8,
  },
  name: { fontSize: 13, color: chatTheme.color.helpText },
  foot: { flexDirection: 'row', gap: 4, paddingTop: 4 },
  time: { fontSize: 11, color: chatTheme.color.helpText },
  replies: { fontFamily: font.medium, fontSize: 13, color: chatTheme.color.blue },
});
