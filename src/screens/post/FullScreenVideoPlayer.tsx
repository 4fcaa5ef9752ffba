/*
 * Shows one video on a black page with controls laid over it. `useVideo` makes the one `video`
 * object that the picture, the notice, the buttons and the slider share, and `useHidingControls`
 * decides whether the overlay is drawn. A press on the page toggles that overlay, while the
 * picture and the notice are outside it and stay.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FocusAwareStatusBar } from '../../components/FocusAwareStatusBar';
import { getTimeFromSeconds } from '../../components/playTime';
import { Text } from '../../components/Text';
import { useTimeouts } from '../../components/useTimeouts';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Images } from '../../theme/images';
import type { ScreenProps } from '../../types/screens';
import { useVideo } from './useVideo';
import {
  PictureButton,
  PlayButtons,
  useHidingControls,
  VideoNotice,
  VideoPicture,
  VideoSlider,
} from './VideoControls';

/** Plays one video over the whole screen. Its controls hide after three seconds. */
export function FullScreenVideoPlayer({ route, navigation }: ScreenProps<'FullScreenVideo'>) {
  const { top, bottom } = useSafeAreaInsets();
  const controls = useHidingControls();
  const closing = useTimeouts();
  const video = useVideo(route.params.videoUrl);

  // Goes back 50 milliseconds after the press, not within it.
  const close = () => closing.after(50, () => navigation.goBack());

  // Later children are drawn over earlier ones, so the overlay comes last and tints the picture.
  // The picture may reach under the translucent status bar; the insets keep just the controls
  // clear of the edges, with a bottom inset of 34 giving a padding of 54.
  return (
    <Pressable isStill style={styles.page} onPress={controls.toggle} aria-label="Video">
      <FocusAwareStatusBar translucent backgroundColor="transparent" barStyle="light-content" />
      <VideoPicture video={video} />
      <VideoNotice video={video} />

      {controls.areShown && (
        <View style={[styles.controls, { paddingTop: top, paddingBottom: bottom + 20 }]}>
          <View style={styles.top}>
            <PictureButton
              label="Close"
              picture={Images.video.closeShaded}
              size={50}
              onPress={close}
            />
          </View>
          <View style={styles.block}>
            <PlayButtons video={video} size={60} />
            <View style={styles.times}>
              <Text style={styles.time}>{getTimeFromSeconds(video.elapsed)}</Text>
              <VideoSlider video={video} />
              <Text style={styles.time}>- {getTimeFromSeconds(video.remaining)}</Text>
            </View>
          </View>
        </View>
      )}
    </Pressable>
  );
}

/**
 * `space-between` counts on the overlay having two children: `top` goes to the upper edge and
 * `block` to the lower one. A third would land between them.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.black },
  controls: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'space-between',
    backgroundColor: 'rgba(0, 0, 0, 0.25)',
  },
  top: { flexDirection: 'row' },
  block: { gap: 50 },
  times: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 15 },
  time: { color: colors.white, fontFamily: font.regular, fontSize: fontSize.small },
});
