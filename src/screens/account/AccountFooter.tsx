import { StyleSheet } from 'react-native';

import { Text } from '../../components/Text';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';

type AccountFooterProps = {
  question: string;
  answer: string;
  answerColor?: string;
  onPress: () => void;
};

/** "No account? Sign up": leads from one account page to the other. */
export const AccountFooter = ({
  question,
  answer,
  answerColor = colors.white,
  onPress,
}: AccountFooterProps) => (
  <Pressable role="button" onPress={onPress} style={styles.footer}>
    <Text style={styles.question}>
      {question}
      <Text style={[styles.answer, { color: answerColor }]}>{answer}</Text>
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  footer: { alignSelf: 'center', padding: 12 },
  question: { color: colors.white, fontFamily: font.regular, fontSize: fontSize.average },
  answer: { fontFamily: font.bold },
});
