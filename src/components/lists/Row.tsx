import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { Box } from '../../platform/box';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { NameText } from '../NameText';
import { Text } from '../Text';

type RowProps = {
  /** Usually an `Avatar`. Screen readers read the name instead. */
  picture: ReactNode;
  name: string;
  nameStyle?: StyleProp<TextStyle>;
  isVerified?: number;
  secondLine?: string;
  secondLineStyle?: StyleProp<TextStyle>;
  /** A text at the end of the row: it is pressed together with the name. */
  note?: ReactNode;
  /** Buttons for the person, zone or team of the row. */
  end?: ReactNode;
  /** A long name isn't cut: the buttons stand below it. */
  isNameWhole?: boolean;
  onPress?: () => void;
};

/** A person, a zone or a team in a list. */
export function Row({
  picture,
  name,
  nameStyle,
  isVerified,
  secondLine,
  secondLineStyle,
  note,
  end,
  isNameWhole,
  onPress,
}: RowProps) {
  const who = (
    <>
      <Box aria-hidden>{picture}</Box>
      <Box style={styles.words}>
        <NameText
          numberOfLines={isNameWhole ? 3 : 1}
          name={name}
          isVerified={isVerified}
          textStyle={[styles.name, nameStyle]}
        />
        {secondLine ? (
          <Text numberOfLines={1} style={[styles.secondLine, secondLineStyle]}>
            {secondLine}
          </Text>
        ) : null}
      </Box>
      {note && <Box style={styles.note}>{note}</Box>}
    </>
  );
  const whoStyle = [styles.who, isNameWhole && styles.wide];
  return (
    <Box role="group" aria-label={name} style={[styles.row, isNameWhole && styles.wrapping]}>
      {onPress ? (
        <Pressable role="link" onPress={onPress} style={whoStyle}>
          {who}
        </Pressable>
      ) : (
        <Box style={whoStyle}>{who}</Box>
      )}
      {end && <Box style={styles.end}>{end}</Box>}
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
  words: { flexShrink: 1, gap: 2 },
  note: { marginLeft: 'auto', alignSelf: 'stretch' },
  end: { flexDirection: 'row', gap: 12 },
  wrapping: { flexWrap: 'wrap', justifyContent: 'flex-end' },
  // The name takes the width that it needs.
  wide: { flexBasis: 'auto' },
  name: { fontSize: fontSize.average },
  secondLine: { fontFamily: font.regular, fontSize: fontSize.small, color: colors.pickerLabel },
});
