/*
 * Shows a photo in a square crop view and hands the media item back through the callback in the
 * route params, then leaves the page. A toggle lays the uncropped picture over the crop view,
 * which stays mounted below it. The state of that toggle decides at "Done" whether a crop is made
 * at all.
 */
import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AnimatedButton } from '../../components/AnimatedButton';
import { SvgImage } from '../../components/SvgImage';
import { useAsyncAction } from '../../components/useAsyncAction';
import { CropView, type Cropper } from '../../platform/cropView';
import { Picture } from '../../platform/picture';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { disc } from '../../theme/styles';
import type { ScreenProps } from '../../types/screens';

/** Crops a photo of a new post to a square, or leaves it whole. It always begins with the whole one. */
export function CropPostImageScreen({ route, navigation }: ScreenProps<'CropPostImageScreen'>) {
  const { mediaItem, onImageCropCallBack } = route.params;
  const { bottom } = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  // The square is as wide as the window unless that takes more than 70% of its height: 400 by 800
  // gives 400, while 800 by 600 gives 420.
  const side = Math.min(width, 0.7 * height);
  const cropper = useRef<Cropper>(null);
  const [isWhole, setIsWhole] = useState(false);
  const { run, isRunning } = useAsyncAction();

  const finish = () =>
    run(async () => {
      // With the whole photo chosen nothing is cropped, and undefined stands for "no crop".
      const croppedUrl = isWhole ? undefined : await cropper.current?.crop();
      // Handed to run as the last step, so a crop that fails neither calls back nor leaves the
      // page.
      return () => {
        // croppedUrl has to follow the spread: even as undefined it must replace the crop that the
        // item may have brought along.
        onImageCropCallBack({ ...mediaItem, croppedUrl });
        navigation.goBack();
      };
    });

  return (
    <View style={styles.page}>
      <View style={[styles.photo, { width: side, height: side }]}>
        <CropView ref={cropper} uri={mediaItem.url} width={side} height={side} />
        {isWhole && (
          <Picture
            source={mediaItem.url}
            contentFit="contain"
            style={[StyleSheet.absoluteFill, styles.whole]}
          />
        )}
        <Pressable
          role="button"
          aria-label="Whole photo"
          aria-pressed={isWhole}
          onPress={() => setIsWhole(!isWhole)}
          style={styles.resize}
        >
          <SvgImage icon="resize" width={18} height={18} />
        </Pressable>
      </View>
      <View style={[styles.done, { paddingBottom: bottom + 15 }]}>
        <AnimatedButton title="Done" borderRadius={30} isLoading={isRunning} onPress={finish} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'space-between' },
  photo: { backgroundColor: colors.black },
  whole: { backgroundColor: colors.black },
  resize: {
    ...disc(36),
    position: 'absolute',
    left: 12,
    bottom: 12,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  done: { width: '100%', paddingHorizontal: 20 },
});
