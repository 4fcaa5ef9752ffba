/*
 * Sends a heart to the conversation as a transient message and shows it here at the same time. The
 * local event is told first, without waiting for the service, so one's own heart rises even if the
 * sending fails.
 */
import { StyleSheet } from 'react-native';

import { SvgImage } from '../../components/SvgImage';
import { useThrottledPress } from '../../components/useThrottledPress';
import { log } from '../../platform/log';
import { Pressable } from '../../platform/pressable';
import { chat, tell } from '../../services/chatService';
import { colors } from '../../theme/colors';
import { disc } from '../../theme/styles';
import { useMe } from '../FanChatContext';
import { useOpenConversation } from '../openConversation';
import { receiverOf } from '../partner';
import { heart, SWARM_PAUSE } from './FanChatLiveReactions';
import { keepingKeyboard } from './SendButton';

/** Lets hearts rise on all phones that show the conversation just now. */
export function HeartButton() {
  const { partner } = useOpenConversation();
  const me = useMe();
  // Presses are throttled by the pause that the live reactions export, so quick tapping doesn't
  // send a heart for each tap.
  const sendHeart = useThrottledPress(() => {
    const message = { ...receiverOf(partner), data: heart };
    // The event is given the fields of an arrived message, with oneself as the sender, so it can
    // go the same way as a heart from others.
    tell('onTransientMessageReceived', {
      ...message,
      category: 'custom',
      type: 'transient',
      sender: me,
    });
    chat.sendTransientMessage(message).catch((failure) => log('Nobody saw the heart:', failure));
  }, SWARM_PAUSE);
  return (
    <Pressable
      role="button"
      aria-label="Send a heart"
      onPress={sendHeart}
      style={styles.button}
      {...keepingKeyboard}
    >
      <SvgImage icon="chatHeart" width={24} height={24} color={colors.primary} />
    </Pressable>
  );
}

const styles = StyleSheet.create({ button: disc(44) });
