/*
 * Plays the video of one pager page under controls that come and go with a press. The `video`
 * object from `useVideo` feeds the picture, the buttons, the slider and the notice. Whether the
 * controls show is passed up to the parent, whereas the orientation comes down from it: the button
 * here locks the screen and stores the value, and `isLandscape` is a prop.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getTimeFromSeconds } from '../../components/playTime';
import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { Pressable } from '../../platform/pressable';
import { lockScreen } from '../../platform/screen';
import { useDispatch } from '../../store/hooks';
import { setOrientationValue } from '../../store/orientation';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { useVideo } from './useVideo';
import {
  PlayButtons,
  useHidingControls,
  VideoNotice,
  VideoPicture,
  VideoSlider,
} from './VideoControls';

type MediaPagerVideoPlayerProps = {
  videoUrl: string;
  /** Only the page in front plays. */
  isCurrent: boolean;
  isLandscape: boolean;
  /** The page's own buttons come and go with the player's. */
  setControlsHided: (areHidden: boolean) => void;
};

/** The video on a page of the full-screen pager. */
export function MediaPagerVideoPlayer({
  videoUrl,
  isCurrent,
  isLandscape,
  setControlsHided,
}: MediaPagerVideoPlayerProps) {
  const { bottom } = useSafeAreaInsets();
  const isFocused = useIsFocused();
  // Both are needed: a page can be the current one of its pager while another screen has the
  // focus, and its neighbours are not current even when the screen has it.
  const video = useVideo(videoUrl, { isInFront: isCurrent && isFocused });
  const controls = useHidingControls();
  const dispatch = useDispatch();

  // An effect, because a parent's state must not be set while a child renders. It also runs after
  // the first drawing, so the parent starts with the right value.
  useEffect(() => setControlsHided(!controls.areShown), [controls.areShown, setControlsHided]);

  // Who comes back to a page sees its video play, even if it was paused.
  const [wasCurrent, setWasCurrent] = useState(isCurrent);
  // Compared while rendering, without an effect. `setWasCurrent` makes the two equal for the next
  // pass, or this would render without end. The test holds on leaving as well as on coming back.
  if (wasCurrent !== isCurrent) {
    setWasCurrent(isCurrent);
    video.resume();
  }

  // The store hears of the new orientation after the lock has succeeded; if locking fails, the
  // stored value stays.
  const toggleLandscape = async () => {
    const orientation = isLandscape ? 'PORTRAIT' : 'LANDSCAPE';
    await lockScreen(orientation);
    dispatch(setOrientationValue(orientation));
  };

  // The block clears the parent's footer: with a bottom inset of 34 it stands at 159 in portrait,
  // where the footer ends at 84 + 70 = 154, and at 110 in landscape, where it ends at 100.
  return (
    <Pressable isStill aria-label="Video" onPress={controls.toggle} style={StyleSheet.absoluteFill}>
      {isFocused && <VideoPicture video={video} />}
      {controls.areShown && (
        <View style={styles.controls}>
          {/* That it can't be played stands at the same place. */}
          {!video.hasFailed && <PlayButtons video={video} size={50} />}
          <View style={[styles.block, { bottom: isLandscape ? 110 : bottom + 125 }]}>
            <View style={styles.line}>
              <Text style={styles.time}>
                {`${getTimeFromSeconds(video.elapsed)}/- ${getTimeFromSeconds(video.remaining)}`}
              </Text>
              <Pressable
                role="button"
                aria-label={isLandscape ? 'Back to portrait' : 'Full screen'}
                onPress={toggleLandscape}
              >
                <SvgImage
                  icon={isLandscape ? 'fullScreenClose' : 'fullScreenOpen'}
                  width={20}
                  height={20}
                  color={colors.white}
                />
              </Pressable>
            </View>
            <VideoSlider video={video} />
          </View>
        </View>
      )}
      <VideoNotice video={video} />
    </Pressable>
  );
}

/**
 * The absolute `block` takes no part in the layout, so the play buttons alone are centered.
 */
const styles = StyleSheet.create({
  controls: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  block: { position: 'absolute', left: 15, right: 15 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  time: { color: colors.white, fontFamily: font.regular, fontSize: fontSize.small },
});
