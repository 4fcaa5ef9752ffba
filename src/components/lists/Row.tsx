import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { Box } from '../../platform/box';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { NameText } from '../NameText';
import { Text } from '../Text';

type RowProps = {
  /** An `Avatar`, as a rule. Who hears the app hears the name instead. */
  picture: ReactNode;
  name: string;
  nameStyle?: StyleProp<TextStyle>;
  isVerified?: number;
  secondLine?: string;
  /** What can be done with the one whom the row shows. */
  end?: ReactNode;
  onPress?: () => void;
};

/** A person, a zone or a team in a list. */
export function Row({ picture, name, nameStyle, isVerified, secondLine, end, onPress }: RowProps) {
  const who = (
    <>
      <Box aria-hidden>{picture}</Box>
      <Box style={styles.words}>
        <NameText name={name} isVerified={isVerified} textStyle={[styles.name, nameStyle]} />
        {secondLine ? (
          <Text numberOfLines={1} style={styles.secondLine}>
            {secondLine}
          </Text>
        ) : null}
      </Box>
    </>
  );
  return (
    <Box role="group" aria-label={name} style={styles.row}>
      {onPress ? (
        <Pressable role="link" onPress={onPress} style={styles.who}>
          {who}
        </Pressable>
      ) : (
        <Box style={styles.who}>{who}</Box>
      )}
      {end}
    </Box>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 20,
    paddingVertical: 9,
  },
  who: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 2 },
  name: { fontSize: fontSize.average },
  secondLine: { fontFamily: font.regular, fontSize: fontSize.small, color: colors.pickerLabel },
});
