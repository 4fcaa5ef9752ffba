import { Image as ExpoImage, type ImageProps } from 'expo-image';

/**
 * A picture with all that expo-image can do. In the browser that one forgets `alt`, and a picture
 * without one is read out by its address. Without words it is decoration.
 */
export const Image = ({ alt = '', ...props }: ImageProps) => (
  <ExpoImage accessibilityLabel={alt} {...props} />
);
