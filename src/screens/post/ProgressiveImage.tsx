/*
 * Stacks two pictures that both start invisible and fades each in when it has loaded. The full
 * picture's arrival also fades the thumbnail out, so the two cross over.
 */
import type { ImageLoadEventData, ImageStyle } from 'expo-image';
import { memo, useState } from 'react';
import { Animated, StyleSheet, View, type StyleProp } from 'react-native';

import { hasNativeDriver } from '../../platform/motion';
import { Picture, type PictureProps } from '../../platform/picture';
import { colors } from '../../theme/colors';

type Source = { uri?: string };

type ProgressiveImageProps = {
  thumbnailSource?: Source;
  imageSource?: Source;
  style?: StyleProp<ImageStyle>;
  resizeMode?: PictureProps['contentFit'];
  thumbnailFadeDuration?: number;
  imageFadeDuration?: number;
  thumbnailBlurRadius?: number;
  onLoadThumbnail?: () => void;
  onLoadImage?: (report: ImageLoadEventData) => void;
};

/** A blurred preview first, over which the full picture fades in. */
export const ProgressiveImage = memo(function ProgressiveImage({
  thumbnailSource,
  imageSource,
  style,
  resizeMode = 'contain',
  thumbnailFadeDuration = 250,
  imageFadeDuration = 250,
  thumbnailBlurRadius = 5,
  onLoadThumbnail,
  onLoadImage,
}: ProgressiveImageProps) {
  // The initialiser runs once, so both opacities live as long as the component and a new drawing
  // doesn't set a running fade back to 0.
  const [thumbnail] = useState(() => new Animated.Value(0));
  const [image] = useState(() => new Animated.Value(0));

  // Opacity is one of the properties the native driver can animate, which keeps the fade off the
  // JavaScript thread where that driver exists.
  const fade = (layer: Animated.Value, toValue: number, duration: number) =>
    Animated.timing(layer, { toValue, duration, useNativeDriver: hasNativeDriver }).start();

  return (
    <View style={style}>
      <Animated.View style={[styles.layer, { opacity: thumbnail }]}>
        <Picture
          source={typeof thumbnailSource?.uri === 'string' ? thumbnailSource : undefined}
          blurRadius={thumbnailBlurRadius}
          style={StyleSheet.absoluteFill}
          onLoad={() => {
            fade(thumbnail, 1, thumbnailFadeDuration);
            onLoadThumbnail?.();
          }}
        />
      </Animated.View>
      {imageSource && (
        <Animated.View style={[styles.layer, styles.image, { opacity: image }]}>
          <Picture
            source={imageSource}
            contentFit={resizeMode}
            style={StyleSheet.absoluteFill}
            onLoad={(report) => {
              // The order of arrival doesn't matter: a thumbnail that loads after the picture
              // fades in unseen, beneath a layer that has become opaque.
              fade(image, 1, imageFadeDuration);
              fade(thumbnail, 0, thumbnailFadeDuration);
              onLoadImage?.(report);
            }}
          />
        </Animated.View>
      )}
    </View>
  );
});

/**
 * With "contain" the picture may leave bars at its sides. The black ground fills them, so that the
 * blurred thumbnail doesn't show through there.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  image: { backgroundColor: colors.black },
});
