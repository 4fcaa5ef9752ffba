/*
 * Draws the card that announces a meeting, with a button to join it. The button knows nothing of
 * how a meeting is opened: it emits the message through meetings and leaves the rest to whoever
 * listens there. The person who started the meeting gets the same button as everybody else.
 */
import { useContext } from 'react';
import { StyleSheet } from 'react-native';

import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { Box } from '../../platform/box';
import { Pressable } from '../../platform/pressable';
import { font } from '../../theme/fonts';
import { meetings } from '../calls/meetings';
import { MessagesContext } from '../openConversation';
import { chatTheme } from '../theme';
import { bubblesWith } from './bubbles';

/** Somebody has started a meeting. It can be joined from here, however long ago that was. */
export const [FanChatSenderDirectCallBubble, FanChatReceiverDirectCallBubble] = bubblesWith(
  ({ message, isOwn }) => {
    // Comes from the context around the messages, so it holds for all cards in the conversation
    // alike. When it is false, the button stays visible but is dimmed and does not react.
    const { canTakePart } = useContext(MessagesContext);
    // Icon and sentence share this colour, which has to stand out from the card: white on one's
    // own blue, the primary colour on the light grey.
    const color = isOwn ? chatTheme.color.white : chatTheme.color.primary;
    return (
      <Box style={[styles.card, isOwn && styles.own]}>
        <Box style={styles.line}>
          <SvgImage icon="chatVideoCall" width={28} height={28} color={color} />
          <Text style={[styles.text, { color }]}>
            {isOwn ? 'You have initiated a call' : `${message.sender?.name} have initiated a call`}
          </Text>
        </Box>
        <Pressable
          role="button"
          disabled={!canTakePart}
          onPress={() => meetings.emit(message)}
          style={styles.join}
        >
          <Text style={[styles.joinTitle, !canTakePart && styles.off]}>Join</Text>
        </Pressable>
      </Box>
    );
  },
);

/**
 * The button is white on both cards, so its title needs no second colour. The sentence takes the
 * room left beside the icon, and a long name wraps there instead of widening the card.
 */
const styles = StyleSheet.create({
  card: { width: 250, gap: 12, padding: 12, borderRadius: 8, backgroundColor: '#F8F8F8' },
  own: { backgroundColor: chatTheme.color.blue },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { flex: 1, fontFamily: font.regular, fontSize: 15, lineHeight: 20 },
  join: {
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: chatTheme.color.white,
  },
  joinTitle: { fontFamily: font.semiBold, fontSize: 15, color: chatTheme.color.primary },
  off: { opacity: 0.3 },
});
