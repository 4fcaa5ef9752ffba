import { StyleSheet, View } from 'react-native';

import { Text } from '../../components/Text';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { chatTheme } from '../theme';
import type { LiveConversation } from './useConversation';

/** Above the field for as long as something has failed: it can be sent again. */
export const NotSent = ({ notSent, sendAgain }: Pick<LiveConversation, 'notSent' | 'sendAgain'>) =>
  notSent > 0 && (
    <View style={styles.line}>
      <Text numberOfLines={1} style={styles.words}>
        {notSent === 1 ? 'A message was not sent.' : `${notSent} messages were not sent.`}
      </Text>
      <Pressable role="button" onPress={sendAgain}>
        <Text style={styles.again}>Send again</Text>
      </Pressable>
    </View>
  );

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  words: { fontFamily: font.regular, fontSize: fontSize.small, color: chatTheme.color.helpText },
  again: { fontFamily: font.semiBold, fontSize: fontSize.small, color: colors.primary },
});
