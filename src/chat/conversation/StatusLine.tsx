import { StyleSheet, View } from 'react-native';

import { Text } from '../../components/Text';
import { font, fontSize } from '../../theme/fonts';
import { useOpenConversation } from '../openConversation';
import { chatTheme } from '../theme';
import { useTypist } from './useTyping';

/** Below the title of a conversation or a thread: who writes there just now, or else these words. */
export function StatusLine({ words }: { words: string }) {
  const { partner, parentId } = useOpenConversation();
  const typist = useTypist(partner, parentId);
  if (!typist && !words) return null;
  const isNamed = typist && partner.type === 'group';
  // A browser leaves out a plain blank at the beginning.
  const typing = isNamed ? '\u00a0is Typing...' : 'Typing...';
  return (
    <View style={styles.line}>
      {isNamed && (
        <Text numberOfLines={1} style={[styles.words, styles.name]}>
          {typist.name}
        </Text>
      )}
      <Text numberOfLines={1} style={[styles.words, !typist && styles.name]}>
        {typist ? typing : words}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row' },
  words: {
    flexShrink: 0,
    fontFamily: font.regular,
    fontSize: fontSize.small,
    color: chatTheme.color.helpText,
  },
  // A long name leaves room for what its owner does.
  name: { flexShrink: 1 },
});
