import type { ImageStyle } from 'expo-image';
import { StyleSheet, type StyleProp } from 'react-native';

import { Picture } from '../../platform/picture';
import { colors } from '../../theme/colors';
import { Images } from '../../theme/images';
import type { PostMedia } from '../../types/records';
import { PlayIcon } from './PlayIcon';

type MediaStillProps = { medium: PostMedia; style?: StyleProp<ImageStyle> };

/** A photo, or the first frame of a video: nothing plays before it is tapped. */
export function MediaStill({ medium, style }: MediaStillProps) {
  const isVideo = medium.type.includes('video');
  return (
    <>
      <Picture
        source={isVideo ? medium.thumbnail : pictureOf(medium)}
        placeholder={isVideo ? Images.main.videoPlaceHolder : Images.main.placeholderNews}
        contentFit="contain"
        style={[styles.still, style]}
      />
      {isVideo && <PlayIcon />}
    </>
  );
}

/** A cropped photo takes the place of the whole one. */
export const pictureOf = ({ url, croppedUrl }: PostMedia) => croppedUrl ?? url;

const styles = StyleSheet.create({ still: { backgroundColor: colors.lightGray } });
