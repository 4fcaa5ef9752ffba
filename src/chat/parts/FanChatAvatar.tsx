import { StyleSheet } from 'react-native';

import { Text } from '../../components/Text';
import { Box } from '../../platform/box';
import { Picture } from '../../platform/picture';
import { font } from '../../theme/fonts';

type AvatarProps = {
  image?: { uri?: string };
  name?: string;
  cornerRadius?: number;
  borderWidth?: number;
  borderColor?: string;
  textFontSize?: number;
  textColor?: string;
};

/** The picture of a person or a group, or the first letter of the name until it has come. It fills the box that holds it. */
export function FanChatAvatar({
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
    <Box style={[styles.frame, { borderRadius: cornerRadius, borderWidth, borderColor }]}>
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
