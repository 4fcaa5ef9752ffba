import { Image, type ImageLoadEventData, type ImageStyle } from 'expo-image';
import { useReducer } from 'react';
import type { StyleProp } from 'react-native';

import { onNextReconnect } from './network';

export type PictureProps = {
  /** An address, or a picture of the app's own. */
  source?: string | number | { uri?: string };
  /** One of the app's own, until the other has come or for good. */
  placeholder?: number;
  contentFit?: 'cover' | 'contain';
  /** Which part of it stays where not all fits. */
  contentPosition?: 'center' | 'right';
  style?: StyleProp<ImageStyle>;
  alt?: string;
  /** In points. */
  blurRadius?: number;
  onLoad?: (report: ImageLoadEventData) => void;
};

/** A picture as light as can be, for rows of a list and for the first screen. One that was lost comes when the network does. */
export function Picture({ contentFit = 'cover', ...picture }: PictureProps) {
  const [attempt, tryAgain] = useReducer((count: number) => count + 1, 0);
  return (
    <Image
      key={attempt}
      {...picture}
      contentFit={contentFit}
      placeholderContentFit={contentFit}
      // A row that is used again must not show the former picture.
      recyclingKey={JSON.stringify(picture.source)}
      onError={() => onNextReconnect(tryAgain)}
    />
  );
}
