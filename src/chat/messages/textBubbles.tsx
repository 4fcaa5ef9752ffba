import { StyleSheet, View } from 'react-native';

import { Text } from '../../components/Text';
import { colors } from '../../theme/colors';
import { font } from '../../theme/fonts';
import { chatTheme } from '../theme';
import { bubblesWith } from './bubbles';

export const [FanChatSenderTextMessageBubble, FanChatReceiverTextMessageBubble] = bubblesWith(
  ({ message, isOwn }) => (
    <View style={[styles.bubble, isOwn && styles.own]}>
      <Text style={[styles.text, isOwn && styles.ownText]}>{message.text}</Text>
    </View>
  ),
);

const styles = StyleSheet.create({
  bubble: {
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 16,
    backgroundColor: '#EEF4FF',
  },
  own: { backgroundColor: colors.chatSecodary },
  text: { fontFamily: font.regular, fontSize: 15, color: chatTheme.color.primary },
  ownText: { color: chatTheme.color.white },
});
