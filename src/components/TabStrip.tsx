import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';

import { Pressable } from '../platform/pressable';
import { colors } from '../theme/colors';
import { Dimension } from '../theme/designFrame';
import { font, fontSize } from '../theme/fonts';
import { Text } from './Text';

type Tab<Value> = { value: Value; title: string; count?: number };

type TabStripProps<Value> = {
  tabs: readonly Tab<Value>[];
  chosen: Value;
  onChoose: (value: Value) => void;
  /** Lines under the titles instead of a filled pill. */
  isUnderlined?: boolean;
  /** The tabs take the room they need, and what doesn't fit is scrolled to. Otherwise they share it. */
  scrolls?: boolean;
  /** Of the chosen one. */
  colour?: string;
  style?: ViewStyle;
};

/** "Teams (3)"; "Teams" while nobody knows how many. */
export const withCount = (title: string, count?: number) =>
  count === undefined ? title : `${title} (${count})`;

/** Tabs within a page. The page shows what belongs to the chosen one. */
export function TabStrip<Value extends string>({
  tabs,
  chosen,
  onChoose,
  isUnderlined = false,
  scrolls = false,
  colour = colors.primary,
  style,
}: TabStripProps<Value>) {
  const look = isUnderlined ? lines : pills;
  const chosenTab = isUnderlined ? { borderBottomColor: colour } : { backgroundColor: colour };
  const chosenTitle = { color: isUnderlined ? colour : colors.white };

  const drawn = tabs.map(({ value, title, count }) => (
    <Pressable
      key={value}
      role="tab"
      aria-selected={value === chosen}
      onPress={() => onChoose(value)}
      style={[styles.tab, look.tab, !scrolls && styles.shared, value === chosen && chosenTab]}
    >
      <Text
        numberOfLines={1}
        adjustsFontSizeToFit={!scrolls}
        style={[styles.title, look.title, value === chosen && chosenTitle]}
      >
        {withCount(title, count)}
      </Text>
    </Pressable>
  ));

  return (
    <View role="tablist" style={[styles.strip, look.strip, style]}>
      {scrolls ? (
        <ScrollView horizontal showsHorizontalScrollIndicator={false}>
          {drawn}
        </ScrollView>
      ) : (
        drawn
      )}
    </View>
  );
}

/** On a small phone a long title would shrink beside larger ones. */
const TITLE_SIZE = Dimension.width < 360 ? fontSize.normal : fontSize.average;

const styles = StyleSheet.create({
  strip: { flexDirection: 'row' },
  tab: { alignItems: 'center', justifyContent: 'center' },
  shared: { flexGrow: 1, flexShrink: 1, paddingHorizontal: 2 },
  title: { fontFamily: font.semiBold, fontSize: TITLE_SIZE },
});

const pills = StyleSheet.create({
  strip: { minHeight: 46, padding: 5, borderRadius: 23, backgroundColor: colors.textInputBg },
  tab: { minWidth: 70, height: 36, paddingHorizontal: 18, borderRadius: 18 },
  title: { color: colors.grayBlack },
});

const lines = StyleSheet.create({
  strip: {},
  tab: { flexBasis: 0, height: 40, borderBottomWidth: 2, borderBottomColor: colors.borderColor },
  title: { color: colors.black },
});
