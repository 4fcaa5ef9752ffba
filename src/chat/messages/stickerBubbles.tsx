/*
 * Draws a sticker as a picture of fixed size; on one's own, a long press opens the message's
 * actions.
 */
import { StyleSheet } from 'react-native';

import { Picture } from '../../platform/picture';
import { Pressable } from '../../platform/pressable';
import { useMessageActions } from '../openConversation';
import { bubblesWith, type Content } from './bubbles';

type Sticker = { sticker_url?: string; sticker_name?: string };

/** A bare picture. Its room is there before it is. */
const StickerContent: Content = ({ message, isOwn }) => {
  const openActions = useMessageActions(message, isOwn);
  // A message without custom data gives an empty object, so the address is undefined and nothing
  // is drawn. The hook above has to run before that early return.
  const { sticker_url: source, sticker_name: alt }: Sticker = message.data?.customData ?? {};
  if (!source) return null;
  const picture = <Picture source={source} alt={alt} contentFit="contain" style={styles.sticker} />;
  if (!isOwn) return picture;
  return (
    <Pressable isStill tabIndex={-1} onLongPress={openActions}>
      {picture}
    </Pressable>
  );
};

export const [FanChatSenderStickerMessageBubble, FanChatReceiverStickerMessageBubble] =
  bubblesWith(StickerContent);

const styles = StyleSheet.create({ sticker: { width: 128, height: 128 } });
