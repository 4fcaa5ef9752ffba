/*
 * Draws the time under a message and, for one's own, an icon for how far it has got. `tickOf`
 * turns the message's fields into one of five words, which serve both as the key to icon and
 * colour and as the label read aloud.
 */
import { StyleSheet } from 'react-native';

import { SvgImage, type IconName } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { Box } from '../../platform/box';
import { font } from '../../theme/fonts';
import type { ChatMessage } from '../../types/chat';
import { useFeature } from '../features';
import { chatTheme } from '../theme';
import { timeOfDay } from '../timeOfDay';

/** How far an own message has got. In a group only that it was sent. */
export function tickOf({ error, sentAt, receiverType, deliveredAt, readAt }: ChatMessage) {
  // The order matters: an error wins over any time that is set.
  if (error) return 'Not sent';
  if (!sentAt) return 'Sending';
  // In a group this returns before `readAt` is looked at. Between two people, a message with
  // `sentAt` and `deliveredAt` but no `readAt` is 'Delivered'.
  if (receiverType === 'group' || !deliveredAt) return 'Sent';
  return readAt ? 'Read' : 'Delivered';
}

const { timeText: grey, blue, red } = chatTheme.color;
/**
 * Keyed by what `tickOf` can return, so a new word there won't compile without an entry here.
 * Delivered and Read differ in colour alone.
 */
const ticks: Record<ReturnType<typeof tickOf>, { icon: IconName; color: string }> = {
  Sending: { icon: 'chatSending', color: grey },
  Sent: { icon: 'chatTick', color: grey },
  Delivered: { icon: 'chatReadTick', color: grey },
  Read: { icon: 'chatReadTick', color: blue },
  'Not sent': { icon: 'chatNotSent', color: red },
};

/** When a message was written; of an own one also how far it has got. */
export function FanChatReadReceipt({ message, isOwn }: { message: ChatMessage; isOwn: boolean }) {
  const isTicked = useFeature('isDeliveryReceiptsEnabled');
  // `sentAt` is in seconds and is multiplied by 1000 for `timeOfDay`; until it is set,
  // `_composedAt` is passed on unchanged.
  const { sentAt, _composedAt, deletedAt } = message;
  const tick = tickOf(message);
  return (
    <Box style={styles.receipt}>
      <Text style={styles.time}>{timeOfDay(sentAt ? sentAt * 1000 : _composedAt)}</Text>
      {isOwn && isTicked && !deletedAt && (
        <Box role="img" aria-label={tick}>
          <SvgImage width={14} height={10} {...ticks[tick]} />
        </Box>
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  receipt: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  time: { fontFamily: font.medium, fontSize: 11, color: chatTheme.color.helpText },
});
