import { Image, type ImageLoadEventData, type ImageStyle } from 'expo-image';
import type { StyleProp } from 'react-native';

import { useImageRetry } from './useImageRetry';

export type PictureProps = {
  /** An address, or a picture of the app's own. */
  source?: string | number | { uri?: string };
  /** One of the app's own, until the other is there. */
  placeholder?: number;
  contentFit?: 'cover' | 'contain';
  /** The part that is kept when it is cropped. */
  contentPosition?: 'center' | 'right';
  style?: StyleProp<ImageStyle>;
  alt?: string;
  /** In points. */
  blurRadius?: number;
  onLoad?: (report: ImageLoadEventData) => void;
};

/** A picture as light as can be, for rows of a list and for the first screen. One that was lost is asked for again. */
export function Picture({ contentFit = 'cover', ...picture }: PictureProps) {
  const address = JSON.stringify(picture.source);
  const [tries, onLost] = useImageRetry(address);
  return (
    <Image
      key={tries}
      {...picture}
      contentFit={contentFit}
      placeholderContentFit={contentFit}
      // A row that is used again must not show the former picture.
      recyclingKey={address}
      onError={onLost}
    />
  );
}
