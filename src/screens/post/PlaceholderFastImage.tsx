import type { ImageStyle } from 'expo-image';
import type { StyleProp } from 'react-native';

import { Picture } from '../../platform/picture';

type PlaceholderFastImageProps = {
  source: { uri?: string };
  /** One of the app's own pictures. */
  defaultSource: number;
  contentFit?: 'cover' | 'contain';
  style?: StyleProp<ImageStyle>;
};

/** Shows a picture of the app's own until the real one has come, or for good. */
export const PlaceholderFastImage = ({ defaultSource, ...picture }: PlaceholderFastImageProps) => (
  <Picture placeholder={defaultSource} {...picture} />
);
