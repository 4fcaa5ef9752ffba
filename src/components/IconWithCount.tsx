import { StyleSheet, View } from 'react-native';

import { Pressable } from '../platform/pressable';
import { colors } from '../theme/colors';
import { font, fontSize } from '../theme/fonts';
import { SvgImage, type IconName } from './SvgImage';
import { Text } from './Text';

export type IconWithCountProps = {
  label: string;
  icon: IconName;
  size: number;
  color: string;
  /** How many are new. */
  count?: number;
  /** Stands on the badge in place of the count. */
  text?: string;
  onPress: () => void;
};

/** Screen readers read the badge, too. */
export const IconWithCount = ({
  label,
  icon,
  size,
  color,
  count = 0,
  text = String(count),
  onPress,
}: IconWithCountProps) => (
  <Pressable
    role="button"
    aria-label={count > 0 ? `${label}, ${count} new` : label}
    onPress={onPress}
  >
    <SvgImage icon={icon} width={size} height={size} color={color} />
    {count > 0 && (
      <View style={styles.badge}>
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.badgeText}>
          {text}
        </Text>
      </View>
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: -5,
    // A long number grows over the icon, not off the screen.
    right: -9,
    minWidth: 25,
    paddingHorizontal: 5,
    paddingVertical: 1,
    borderRadius: 20,
    backgroundColor: colors.primary,
  },
  badgeText: {
    textAlign: 'center',
    color: colors.white,
    fontFamily: font.semiBold,
    fontSize: fontSize.verySmall,
  },
});
