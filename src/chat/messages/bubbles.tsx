/*
 * Wraps the content of a message in what surrounds it on either side: avatar and name, reply
 * count, read receipt and reactions. A kind of message supplies one content component, and
 * bubblesWith returns two finished components that pass it the message and whose it is. It has to
 * be called once, while a module loads: called during a render, it would make new component types
 * each time, and React would mount the bubbles afresh and lose their state.
 */
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';

import { Text } from '../../components/Text';
import { Box } from '../../platform/box';
import { font } from '../../theme/fonts';
import type { ChatMessage } from '../../types/chat';
import { FanChatAvatar } from '../parts/FanChatAvatar';
import { chatTheme } from '../theme';
import { FanChatMessageReactions } from './FanChatMessageReactions';
import { FanChatReadReceipt } from './FanChatReadReceipt';
import { FanChatThreadedMessageReplyCount } from './FanChatThreadedMessageReplyCount';

/** What a kind of message shows between its sender's name and its time. */
export type Content = ComponentType<{ message: ChatMessage; isOwn: boolean }>;
/**
 * Unlike a Content, a Bubble is not told whose message it draws. The side is fixed by which of the
 * two is taken, so the caller has to compare the sender beforehand.
 */
export type Bubble = ComponentType<{ message: ChatMessage }>;

/** The two bubbles of a kind: one's own at the right, everybody else's at the left. */
export const bubblesWith = (Content: Content): [own: Bubble, others: Bubble] => [
  ({ message }) => (
    <Box role="article" aria-label="You" style={styles.own}>
      <Content message={message} isOwn />
      <Box style={styles.foot}>
        <FanChatThreadedMessageReplyCount message={message} />
        <FanChatReadReceipt message={message} isOwn />
      </Box>
      <FanChatMessageReactions message={message} isOwn />
    </Box>
  ),
  ({ message }) => {
    // The sender may be missing, so each use of it allows for undefined.
    const { sender, receiverType } = message;
    // Only a group needs to show who is speaking. Between two people the avatar and the visible
    // name are left out, but the label of the article still carries the name for screen readers.
    const isInGroup = receiverType === 'group';
    return (
      <Box role="article" aria-label={sender?.name} style={styles.others}>
        {isInGroup && (
          <FanChatAvatar size={36} name={sender?.name} image={{ uri: sender?.avatar }} />
        )}
        <Box style={styles.column}>
          {isInGroup && (
            <Text numberOfLines={1} style={styles.name}>
              {sender?.name}
            </Text>
          )}
          <Content message={message} isOwn={false} />
          <Box style={styles.foot}>
            <FanChatReadReceipt message={message} isOwn={false} />
            <FanChatThreadedMessageReplyCount message={message} />
            <FanChatMessageReactions message={message} isOwn={false} />
          </Box>
        </Box>
      </Box>
    );
  },
];

const styles = StyleSheet.create({
  own: { alignItems: 'flex-end', marginBottom: 16, marginRight: 12 },
  others: { flexDirection: 'row', gap: 8, marginBottom: 16, marginLeft: 12 },
  column: { width: '81%', alignItems: 'flex-start' },
  name: {
    marginBottom: 4,
    fontFamily: font.regular,
    fontSize: 13,
    color: chatTheme.color.helpText,
  },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 8, maxWidth: '100%', paddingTop: 4 },
});
