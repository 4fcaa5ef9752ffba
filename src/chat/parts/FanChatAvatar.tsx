import { StyleSheet } from 'react-native';

import { Text } from '../../components/Text';
import { Box } from '../../platform/box';
import { Picture } from '../../platform/picture';
import { font } from '../../theme/fonts';

type AvatarProps = {
  /** In points. Without one, it fills the box that holds it. */
  size?: number;
  image?: { uri?: string };
  name?: string;
  cornerRadius?: number;
  borderWidth?: number;
  borderColor?: string;
  textFontSize?: number;
  textColor?: string;
};

/**
 * The picture of a person or a group, or the first letter of the name until it has come. Whoever hears
 * the app hears the name beside it.
 */
export function FanChatAvatar({
  size,
  image,
  name,
  cornerRadius = 1000,
  borderWidth = 1,
  borderColor = '#AAA',
  textFontSize = 18,
  textColor = 'black',
}: AvatarProps) {
  // Spread, a text falls into whole characters: an emoji isn't split.
  const [letter] = name?.trim() ?? '';
  return (
    <Box
      aria-hidden
      style={[
        styles.frame,
        size !== undefined && { width: size, height: size },
        { borderRadius: cornerRadius, borderWidth, borderColor },
      ]}
    >
      {letter && (
        <Text style={[styles.letter, { fontSize: textFontSize, color: textColor }]}>
          {letter.toUpperCase()}
        </Text>
      )}
      {image?.uri && <Picture source={image} style={StyleSheet.absoluteFill} />}
    </Box>
  );
}

const styles = StyleSheet.create({
  frame: {
    width: '100%',
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  letter: { fontFamily: font.medium },
});
