/*
 * Draws a raised round button with a plus sign, whose `label` is what screen readers say, since
 * the sign alone does not tell what is added.
 */
import { StyleSheet } from 'react-native';

import { Pressable } from '../platform/pressable';
import { colors } from '../theme/colors';
import { font, fontSize } from '../theme/fonts';
import { disc } from '../theme/styles';
import { Text } from './Text';

/** The round "+" that makes something new. Its page says where it floats. */
export const PlusButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable role="button" aria-label={label} onPress={onPress} style={styles.button}>
    <Text style={styles.plus}>+</Text>
  </Pressable>
);

/**
 * `disc(50)` is spread first, so the colour and shadow after it win over anything it sets.
 */
const styles = StyleSheet.create({
  button: {
    ...disc(50),
    backgroundColor: colors.primary,
    boxShadow: '0 3px 8px rgba(0, 0, 0, 0.3)',
  },
  plus: { color: colors.white, fontFamily: font.medium, fontSize: fontSize.largest },
});
