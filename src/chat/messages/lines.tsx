/*
 * Draws the quiet lines of a conversation: the day above its first message, what happened in a
 * group, what became of a call, and the mark left by a deleted message. Day and group lines share
 * one pill style. The mark for deleted messages is a Content, so it still needs bubblesWith around
 * it, whereas the others stand by themselves and bring their own margins.
 */
import { StyleSheet } from 'react-native';

import { Text } from '../../components/Text';
import { Box } from '../../platform/box';
import { font } from '../../theme/fonts';
import type { ChatCall } from '../../types/chat';
import { useMe } from '../FanChatContext';
import { chatTheme } from '../theme';
import type { Content } from './bubbles';
import { callText } from './callText';

/** What is told between the messages. */

/** Stands above the first message of a day. Hidden, it keeps its room: nothing moves. */
export const DayLine = ({ day, isHidden }: { day: string; isHidden: boolean }) => (
  <Box style={[styles.day, isHidden && styles.hidden]}>
    <Box style={styles.line} />
    <Text style={styles.pill}>{day}</Text>
    <Box style={styles.line} />
  </Box>
);

/** What has happened in a group. */
export const ActionLine = ({ children }: { children: string }) => (
  <Text style={[styles.pill, styles.action]}>{children}</Text>
);

/**
 * callText has no words for some states, for example when somebody is busy while a group call goes
 * on. Then nothing is drawn, not even an empty line with its margin.
 */
export function FanChatActionMessageBubble({ call }: { call: ChatCall }) {
  const text = callText(call, useMe().uid);
  return text ? <Text style={styles.call}>{text}</Text> : null;
}

/** Stands where a message was. */
export const FanChatDeleteMessageBubble: Content = ({ isOwn }) => (
  <Box style={styles.deleted}>
    <Text style={styles.deletedText}>
      {isOwn ? 'You deleted this message.' : 'This message was deleted.'}
    </Text>
  </Box>
);

/**
 * The pill hides its overflow because iOS otherwise paints a text's background beyond the round
 * corners. An action stands alone and has to centre itself and limit its width, while the day's
 * pill is centred by the row between its two lines. Hiding a day uses opacity, as that leaves the
 * layout alone.
 */
const styles = StyleSheet.create({
  day: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    marginBottom: 10,
  },
  hidden: { opacity: 0 },
  line: { width: '30%', height: 0.5, backgroundColor: '#CED0CE' },
  pill: {
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 14,
    overflow: 'hidden',
    textAlign: 'center',
    fontFamily: font.medium,
    fontSize: 13.5,
    color: '#6986B8',
    backgroundColor: '#EEF4FF',
  },
  action: { alignSelf: 'center', maxWidth: '80%', marginBottom: 16 },
  call: {
    marginBottom: 16,
    textAlign: 'center',
    fontFamily: font.medium,
    fontSize: 13,
    color: chatTheme.color.helpText,
  },
  deleted: {
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 12,
    backgroundColor: '#f2f3f4',
  },
  deletedText: { fontFamily: font.italic, fontSize: 14, lineHeight: 20 },
});
