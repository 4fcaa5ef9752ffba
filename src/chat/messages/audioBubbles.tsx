/*
 * Draws a voice message as a rounded grey box around the audio controls, alike for both sides, and
 * leaves the name, reply count, receipt and reactions around it to bubblesWith.
 */
import { StyleSheet } from 'react-native';

import { Box } from '../../platform/box';
import { chatTheme } from '../theme';
import { AudioControls } from './AudioControls';
import { bubblesWith } from './bubbles';

/** A voice message. */
export const [FanChatSenderAudioMessageBubble, FanChatReceiverAudioMessageBubble] = bubblesWith(
  ({ message }) => (
    <Box style={styles.bubble}>
      <AudioControls message={message} />
    </Box>
  ),
);

const styles = StyleSheet.create({
  bubble: {
    width: 270,
    maxWidth: '100%',
    paddingHorizontal: 4,
    borderRadius: 30,
    backgroundColor: chatTheme.backgroundColor.grey,
  },
});
