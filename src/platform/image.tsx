import { Image as ExpoImage, type ImageProps } from 'expo-image';

import { useImageRetry } from './useImageRetry';

/**
 * A picture with all that expo-image can do. In the browser that one forgets `alt`, and a picture
 * without one is read out by its address. Without words it is decoration.
 * One that was lost is asked for again.
 */
export function Image({ alt = '', onError, ...props }: ImageProps) {
  const [tries, onLost] = useImageRetry(JSON.stringify(props.source));
  return (
    <ExpoImage
      key={tries}
      accessibilityLabel={alt}
      onError={(failure) => {
        onLost();
        onError?.(failure);
      }}
      {...props}
    />
  );
}
