/*
 * Lays two small labels along the top of the cover, one at each end. They are placed absolutely,
 * with `inset` as the distance from the top, left and right, so the parent has to be the cover
 * itself. Presses go through them to what lies beneath.
 */
import { StyleSheet, View, type TextStyle, type ViewStyle } from 'react-native';

import { getAcronym } from '../../components/letters';
import { Text } from '../../components/Text';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import type { FanZone } from '../../types/records';

type ZoneTagsProps = {
  zone: FanZone;
  /** How far they stand from the edges of the cover. */
  inset: number;
};

/** Over the cover of a fan zone: its acronym, and whether it is private. */
export const ZoneTags = ({ zone: { name, privacy }, inset }: ZoneTagsProps) => (
  <View style={[styles.tags, { top: inset, left: inset, right: inset }]}>
    <Tag style={styles.acronym} textStyle={styles.acronymText}>
      {getAcronym(name).toUpperCase()}
    </Tag>
    <Tag style={styles.privacy}>{privacy}</Tag>
  </View>
);

type TagProps = { style: ViewStyle; textStyle?: TextStyle; children: string };

/**
 * A tag is at most 60 wide, padding included: that leaves 40 for the privacy word (60 - 2 × 10)
 * and 50 for the acronym (60 - 2 × 5). Longer text shrinks to no less than three quarters of its
 * size and is then cut off. `textStyle` comes last so that it can override the shared font.
 */
const Tag = ({ style, textStyle, children }: TagProps) => (
  <View style={[styles.tag, style]}>
    <Text
      numberOfLines={1}
      adjustsFontSizeToFit
      minimumFontScale={0.75}
      style={[styles.text, textStyle]}
    >
      {children}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  tags: {
    position: 'absolute',
    flexDirection: 'row',
    justifyContent: 'space-between',
    pointerEvents: 'none',
  },
  tag: { maxWidth: 60, paddingVertical: 5, borderRadius: 5, justifyContent: 'center' },
  acronym: { paddingHorizontal: 5, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  acronymText: { fontFamily: font.medium },
  privacy: { paddingHorizontal: 10, backgroundColor: colors.secondary },
  text: { color: colors.white, fontFamily: font.regular, fontSize: fontSize.small },
});
