import { Image, type ImageSource, type ImageStyle } from 'expo-image';
import type { StyleProp } from 'react-native';

type PlaceholderFastImageProps = {
  source: ImageSource;
  /** One of the app's own pictures. */
  defaultSource: number;
  style?: StyleProp<ImageStyle>;
};

/** Shows a picture of the app's own until the real one has come, or for good. */
export const PlaceholderFastImage = ({
  source,
  defaultSource,
  style,
}: PlaceholderFastImageProps) => (
  <Image
    source={source}
    placeholder={defaultSource}
    contentFit="cover"
    placeholderContentFit="cover"
    recyclingKey={source.uri}
    style={style}
  />
);
