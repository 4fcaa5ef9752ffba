import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { BetaAlertView, type BetaAlertHandle } from '../../components/sheets/BetaAlertView';
import { redCancel } from '../../components/sheets/cancelButtons';
import { Text } from '../../components/Text';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { chatTheme } from '../theme';
import type { LiveConversation } from './useConversation';

/** Above the field for as long as something has failed: it can be sent again, or given up. */
export function NotSent({ messages, sendAgain, giveUp }: LiveConversation['failed']) {
  const count = messages.length;
  const areReplies = messages.every(({ parentMessageId }) => parentMessageId);
  const [one, many] = areReplies ? ['reply', 'replies'] : ['message', 'messages'];
  const dialog = useRef<BetaAlertHandle>(null);
  const askFirst = () =>
    dialog.current?.setValues(
      'danger',
      'Alert',
      `Are you sure you want to delete ${count === 1 ? `this ${one}` : `these ${count} ${many}`}?`,
      [{ title: 'OK', onPress: giveUp }, redCancel],
    );
  return (
    <>
      {count > 0 && (
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.words}>
            {count === 1 ? `A ${one} was not sent.` : `${count} ${many} were not sent.`}
          </Text>
          <Pressable role="button" onPress={askFirst}>
            <Text style={[styles.button, styles.delete]}>Delete</Text>
          </Pressable>
          <Pressable role="button" onPress={sendAgain}>
            <Text style={styles.button}>Send again</Text>
          </Pressable>
        </View>
      )}
      <BetaAlertView ref={dialog} />
    </>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: 16,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  words: {
    flexShrink: 1,
    fontFamily: font.regular,
    fontSize: fontSize.small,
    color: chatTheme.color.helpText,
  },
  button: { fontFamily: font.semiBold, fontSize: fontSize.small, color: colors.primary },
  delete: { color: chatTheme.color.helpText },
});
