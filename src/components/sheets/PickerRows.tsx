/*
 * Gives a sheet its list and the rows in it: an icon, a label and, where something waits, a
 * number. The rows keep no state, so the caller says which one is chosen and how it is coloured.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { DraggableList } from '../../platform/drag';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font } from '../../theme/fonts';
import { SvgImage, type IconName } from '../SvgImage';
import { Text } from '../Text';

/** The list of a sheet that asks for one choice. */
export const PickerRows = ({ children }: { children: ReactNode }) => (
  <DraggableList showsVerticalScrollIndicator={false} contentContainerStyle={styles.rows}>
    {children}
  </DraggableList>
);

type PickerRowProps = {
  label: string;
  /**
   * Sets only `aria-pressed`. For a visible mark, `colour` has to change too.
   */
  isChosen?: boolean;
  colour?: string;
  icon: IconName;
  iconColour?: string;
  /** So many wait behind it. */
  count?: number;
  onPress: () => void;
};

/**
 * Defaults resolve in order, so `iconColour` can fall back on the `colour` before it. An unchosen
 * row passes undefined, not false, as `aria-pressed`. The badge tests `count > 0`, because a bare
 * `count &&` would hand React Native a 0 outside a text.
 */
export const PickerRow = ({
  label,
  isChosen = false,
  colour = colors.drawerText,
  icon,
  iconColour = colour,
  count = 0,
  onPress,
}: PickerRowProps) => (
  <Pressable
    role="button"
    aria-pressed={isChosen || undefined}
    onPress={onPress}
    style={styles.row}
  >
    <SvgImage icon={icon} width={20} height={20} color={iconColour} />
    <Text style={[styles.label, { color: colour }]}>{label}</Text>
    {count > 0 && (
      <View style={styles.badge}>
        <Text style={styles.count}>{count}</Text>
      </View>
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  rows: { backgroundColor: colors.white, paddingBottom: 20 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 15,
    paddingVertical: 15,
    borderBottomWidth: 1,
    borderColor: colors.lightBlue,
  },
  label: { flex: 1, paddingHorizontal: 10, fontFamily: font.semiBold, fontSize: 14 },
  badge: {
    minWidth: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 5,
    borderRadius: 10,
    backgroundColor: colors.primary,
  },
  count: { color: colors.white, fontFamily: font.semiBold, fontSize: 12 },
});
