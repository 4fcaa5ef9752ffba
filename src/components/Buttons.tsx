/*
 * Builds a family of buttons from two bases. Four of them hand their look and their icons to one
 * shared pressable row, which places the title between an optional leading and trailing element.
 * The wide one goes through `WideButton` instead, which takes the loading and disabled states. No
 * state is kept here: a press goes straight to the caller's handler.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Pressable } from '../platform/pressable';
import { colors } from '../theme/colors';
import { font, fontSize } from '../theme/fonts';
import { ButtonMetrics } from './AnimatedButton';
import { SvgImage, type IconName } from './SvgImage';
import { Text } from './Text';
import { WideButton } from './WideButton';

/** The light buttons: a title with an icon before or after it. */

type TextButtonProps = {
  /**
   * Also the name that a screen reader speaks for the whole row.
   */
  title: string;
  onPress: () => void;
  /**
   * Comes after the button's base style. Where a button sets its title colour after this one, as
   * the pill does, a colour in here has no effect.
   */
  textStyle?: StyleProp<TextStyle>;
  /**
   * On by default, except in `ButtonOutlined`.
   */
  hasIcon?: boolean;
  icon?: IconName;
  iconSize?: number;
};

/**
 * The shared row. `before` and `after` may be `false`, which React draws as nothing, so callers
 * can write `hasIcon && ...`. The title is held to one line and may shrink, so a long one is cut
 * short instead of pushing the icons out.
 */
const TextButton = ({
  title,
  titleStyle,
  onPress,
  style,
  before,
  after,
}: {
  title: string;
  titleStyle: StyleProp<TextStyle>;
  onPress: () => void;
  style: StyleProp<ViewStyle>;
  before?: ReactNode;
  after?: ReactNode;
}) => (
  <Pressable role="button" aria-label={title} onPress={onPress} style={[styles.row, style]}>
    {before}
    <Text numberOfLines={1} style={[styles.title, titleStyle]}>
      {title}
    </Text>
    {after}
  </Pressable>
);

const Icon = ({ icon, size, color }: { icon: IconName; size: number; color?: string }) => (
  <SvgImage icon={icon} width={size} height={size} color={color} />
);

/** Kept because it is part of the set of buttons: no page shows it. */
export const IconButton = ({
  hasIcon = true,
  icon = 'settings',
  iconSize = 20,
  color,
  textStyle,
  ...button
}: TextButtonProps & { color?: string }) => (
  <TextButton
    {...button}
    style={styles.plain}
    titleStyle={[styles.plainTitle, textStyle]}
    after={hasIcon && <Icon icon={icon} size={iconSize} color={color} />}
  />
);

/** Kept because it is part of the set of buttons: no page shows it. */
export const IconButtonSvg = ({
  hasIcon = true,
  icon = 'settings',
  iconSize = 20,
  color = colors.primary,
  textStyle,
  ...button
}: TextButtonProps & { color?: string }) => (
  <TextButton
    {...button}
    style={styles.plain}
    titleStyle={[styles.plainTitle, textStyle, { color: colors.black }]}
    before={hasIcon && <Icon icon={icon} size={iconSize} color={color} />}
  />
);

/** A pill that opens a choice. */
export const DropDownIconButton = ({
  hasIcon = true,
  icon = 'settings',
  iconSize = 16,
  backgroundColor = '#F6F6F6',
  iconColor,
  textColor = colors.dropDownButtonText,
  arrowColor = iconColor ?? colors.dropDownArrowColor,
  containerStyle,
  textStyle,
  ...button
}: TextButtonProps & {
  backgroundColor?: string;
  /**
   * Colours the arrow too, unless `arrowColor` is given: 'red' alone makes both red, and adding an
   * `arrowColor` of 'blue' turns just the arrow blue. That default reads `iconColor`, so
   * `iconColor` must stay before `arrowColor` in the parameter list.
   */
  iconColor?: string;
  /**
   * Wins over a colour in `textStyle`.
   */
  textColor?: string;
  arrowColor?: string;
  /**
   * Comes last in the row's style, so a background in here beats `backgroundColor`.
   */
  containerStyle?: StyleProp<ViewStyle>;
}) => (
  <TextButton
    {...button}
    style={[styles.pill, { backgroundColor }, containerStyle]}
    titleStyle={[styles.pillTitle, textStyle, { color: textColor }]}
    before={
      hasIcon && <Icon icon={icon} size={iconSize} color={iconColor ?? colors.dropDownButtonText} />
    }
    after={<SvgImage icon="dropdownArrow" width={10} height={6} color={arrowColor} />}
  />
);

/**
 * The arrow is there whether or not a leading icon is asked for. Unlike in the pill, `textStyle`
 * has the last word on the title, its colour included.
 */
export const ButtonOutlined = ({
  hasIcon = false,
  icon = 'settings',
  iconSize = 16,
  iconColor = colors.dropDownArrowColor,
  containerStyle,
  textStyle,
  ...button
}: TextButtonProps & { iconColor?: string; containerStyle?: StyleProp<ViewStyle> }) => (
  <TextButton
    {...button}
    style={[styles.outlined, containerStyle]}
    titleStyle={[styles.outlinedTitle, textStyle]}
    before={hasIcon && <Icon icon={icon} size={iconSize} />}
    after={<SvgImage icon="dropdownArrow" width={8} height={4} color={iconColor} />}
  />
);

type SecondaryButtonProps = {
  title?: string;
  /**
   * Of the face alone: the view around the button adds a margin of 10 above and below.
   */
  height?: number;
  isLoading?: boolean;
  textStyle?: StyleProp<TextStyle>;
  disabled?: boolean;
  /**
   * Passed on without the throttle that `AnimatedButton` puts around its handler, so a caller that
   * must not act twice has to see to that.
   */
  onPress: () => void;
};

/**
 * A wide button that stands back beside an `AnimatedButton`. Kept because it is part of the set of buttons: no
 * page shows it.
 */
export const SecondaryButton = ({
  title = '',
  height = 40,
  isLoading = false,
  textStyle,
  disabled = false,
  onPress,
}: SecondaryButtonProps) => (
  <View style={styles.secondary}>
    <WideButton
      title={title}
      isLoading={isLoading}
      loadingColor={colors.primary}
      disabled={disabled}
      onPress={onPress}
      faceStyle={[styles.secondaryFace, { height }]}
      titleStyle={[styles.secondaryTitle, textStyle]}
    />
  </View>
);

/**
 * The pill spreads its parts, which sends the arrow to the far edge when the row is wider than its
 * content. The outlined button keeps icon, title and arrow together in the middle. In both, the
 * title's side margins of 5 make the gap to the icons.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1, marginHorizontal: 5, fontFamily: font.medium },
  plain: {
    paddingVertical: 10,
    paddingRight: 5,
    borderRadius: ButtonMetrics.buttonRadius,
    backgroundColor: colors.white,
  },
  plainTitle: { color: colors.primary, fontSize: fontSize.normal },
  pill: {
    justifyContent: 'space-between',
    padding: 10,
    borderRadius: 30,
    boxShadow: `0 3px 4.65px ${colors.addPostShadow}`,
  },
  pillTitle: { fontSize: fontSize.small },
  outlined: {
    justifyContent: 'center',
    paddingVertical: 5,
    paddingHorizontal: 5,
    borderWidth: 1,
    borderColor: 'grey',
    borderRadius: ButtonMetrics.buttonRadius,
    backgroundColor: colors.white,
  },
  outlinedTitle: { color: colors.dropDownButtonText, fontSize: fontSize.mediumSmall },
  secondary: { width: '100%', marginVertical: 10 },
  secondaryFace: {
    borderRadius: 20,
    borderWidth: 1,
    borderColor: colors.secondary,
    backgroundColor: 'white',
  },
  secondaryTitle: {
    color: colors.primary,
    fontFamily: font.semiBold,
    fontSize: fontSize.normal,
  },
});
