/*
 * Draws a round or square picture with a letter on a coloured ground beneath it. The ground and
 * the letter both come from the title and are laid out first; the picture then covers them, so
 * they show wherever it has nothing to draw. The container becomes pressable when a press handler
 * is given, and a close button and a caption are added around it on request.
 */
import type { ImageStyle } from 'expo-image';
import type { ComponentType } from 'react';
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Box } from '../platform/box';
import { Picture, type PictureProps } from '../platform/picture';
import { Pressable } from '../platform/pressable';
import { colors } from '../theme/colors';
import { font, fontSize } from '../theme/fonts';
import { disc } from '../theme/styles';
import { SvgImage } from './SvgImage';
import { Text } from './Text';

/**
 * Sides by name. A number passed as `size` skips this table.
 */
const sizes = {
  smallest: 26,
  small: 34,
  medium: 50,
  average: 60,
  large: 75,
  xlarge: 120,
  fevorite: 40,
};

/**
 * The title's length picks the colour, so the same name keeps the same one: "Maya" gives 4 % 8 =
 * 4, '#e67e22'. The length is taken untrimmed, while a missing or blank title takes the first
 * entry. Adding, removing or moving entries recolours existing names.
 */
const COLOURS = [
  '#A1A1A1',
  '#2ecc71',
  '#3498db',
  '#8e44ad',
  '#e67e22',
  '#e74c3c',
  '#1abc9c',
  '#2c3e50',
];

/** The colour behind a name's first letter. */
export const computeBackgroundColor = (title: string | undefined, bgColors = COLOURS) => ({
  backgroundColor: bgColors[title?.trim() ? title.length % bgColors.length : 0],
});

type AvatarProps = {
  source?: PictureProps['source'];
  /** The name: its first letter stands in for the picture. */
  title?: string;
  size?: number | keyof typeof sizes;
  rounded?: boolean;
  hasShadow?: boolean;
  /**
   * Needs at least one colour: with an empty list the index finds nothing and the ground stays
   * unpainted.
   */
  bgColors?: string[];
  onPress?: () => void;
  onLongPress?: () => void;
  /** The container, in place of a plain or a pressable view. */
  Component?: ComponentType<any>;
  /**
   * Can change size and corners, but not the background: the computed colour comes after it.
   */
  containerStyle?: StyleProp<ViewStyle>;
  avatarStyle?: StyleProp<ImageStyle>;
  titleStyle?: StyleProp<TextStyle>;
  /**
   * Spread after `source`, so a source in here wins. Its style is merged last instead of replacing
   * the others.
   */
  imageProps?: PictureProps;
  /** A label below. */
  fullName?: string;
  /** Shows a cross at the corner. */
  onClose?: () => void;
};

/** A person's or a zone's picture. While there is none, its first letter on a colour. */
export function Avatar({
  source,
  title,
  size = 'medium',
  rounded = true,
  hasShadow = false,
  bgColors,
  onPress,
  onLongPress,
  Component = onPress || onLongPress ? Pressable : Box,
  containerStyle,
  avatarStyle,
  titleStyle,
  imageProps,
  fullName,
  onClose,
}: AvatarProps) {
  // A name that isn't in the table, which untyped data could bring, falls back to `small`.
  const side = typeof size === 'number' ? size : (sizes[size] ?? sizes.small);
  // Half the side is enough for a circle, and the extra 20 leaves it round: 'medium' gives 50 / 2
  // + 20 = 45. When `rounded` is false this is `false`, which a style list skips.
  const corners = rounded && { borderRadius: side / 2 + 20 };
  // Spreading a text splits it by characters: an emoji stays whole.
  const letter = [...(title?.trim() ?? '')][0];

  // The close button is a sibling of the container, not its child, so pressing it doesn't press
  // the avatar as well. The outer box is what its corner position refers to.
  const avatar = (
    <Box>
      <Component
        // A picture without a name is decoration.
        role={onPress ? 'button' : title ? 'img' : undefined}
        aria-label={title}
        onPress={onPress}
        onLongPress={onLongPress}
        style={[
          { width: side, height: side },
          corners,
          hasShadow && styles.shadow,
          containerStyle,
          computeBackgroundColor(title, bgColors),
        ]}
      >
        {letter && (
          <Box style={styles.placeholder}>
            <Text style={[styles.letter, { fontSize: side / 3 }, titleStyle]}>{letter}</Text>
          </Box>
        )}
        <Picture
          source={source}
          {...imageProps}
          style={[StyleSheet.absoluteFill, corners, avatarStyle, imageProps?.style]}
        />
      </Component>
      {onClose && (
        <Pressable
          role="button"
          aria-label={`Remove ${title ?? ''}`.trim()}
          onPress={onClose}
          style={styles.close}
        >
          <SvgImage icon="closeCross" width={8} height={8} color={colors.white} />
        </Pressable>
      )}
    </Box>
  );

  if (!fullName) return avatar;
  return (
    <Box style={styles.withName}>
      {avatar}
      <Text numberOfLines={1} style={styles.fullName}>
        {fullName}
      </Text>
    </Box>
  );
}

const styles = StyleSheet.create({
  shadow: { boxShadow: '0 4px 4.65px rgba(0, 0, 0, 0.3)' },
  placeholder: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  letter: { color: '#ffffff', textTransform: 'uppercase', fontFamily: font.medium },
  close: {
    ...disc(18),
    position: 'absolute',
    top: -2,
    right: -2,
    borderWidth: 1,
    borderColor: colors.white,
    backgroundColor: colors.lightText,
  },
  withName: { alignItems: 'center' },
  fullName: {
    marginTop: 10,
    color: colors.black,
    fontFamily: font.regular,
    fontSize: fontSize.small,
  },
});
