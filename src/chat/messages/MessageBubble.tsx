import { StyleSheet } from 'react-native';

import { Text } from '../../components/Text';
import type { ChatMessage } from '../../types/chat';
import { useMe } from '../FanChatContext';
import { chatTheme } from '../theme';
import type { Bubble } from './bubbles';
import { FanChatReceiverImageMessageBubble, FanChatSenderImageMessageBubble } from './mediaBubbles';
import { FanChatReceiverTextMessageBubble, FanChatSenderTextMessageBubble } from './textBubbles';

type Kind = { needs: (message: ChatMessage) => unknown; bubbles: [own: Bubble, others: Bubble] };

/** What a message of each type must hold to be drawn, and by which bubbles. */
const kinds: Record<string, Kind> = {
  text: {
    needs: ({ text }) => text,
    bubbles: [FanChatSenderTextMessageBubble, FanChatReceiverTextMessageBubble],
  },
  image: {
    needs: ({ data }) => data?.url,
    bubbles: [FanChatSenderImageMessageBubble, FanChatReceiverImageMessageBubble],
  },
};

/** A message in a conversation, whatever kind it is of. One that can't be drawn shows nothing. */
export function MessageBubble({ message }: { message: ChatMessage }) {
  const me = useMe();
  if (message.category === 'action') return <Text style={styles.line}>{message.message}</Text>;
  const kind = kinds[message.type];
  if (!kind?.needs(message)) return null;
  const [Own, Others] = kind.bubbles;
  return message.sender?.uid === me.uid ? <Own message={message} /> : <Others message={message} />;
}

const styles = StyleSheet.create({
  line: { alignSelf: 'center', marginBottom: 16, fontSize: 13, color: chatTheme.color.helpText },
});
