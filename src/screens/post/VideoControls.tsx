import { VideoView } from 'expo-video';
import { memo, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Text } from '../../components/Text';
import { TimeSlider } from '../../components/TimeSlider';
import { useTimeouts } from '../../components/useTimeouts';
import { Image } from '../../platform/image';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { Dimension } from '../../theme/designFrame';
import { font, fontSize } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { Strings } from '../../theme/strings';
import type { Video } from './useVideo';

/** What the players of videos are made of. */

const SEEK_STEP = 10;

/** The video itself, as large as whatever it lies in. */
export const VideoPicture = ({ video }: { video: Video }) => (
  <VideoView
    player={video.player}
    contentFit="contain"
    nativeControls={false}
    style={styles.picture}
  />
);

/** Controls hide 3 seconds after they were shown; a tap shows or hides them. */
export function useHidingControls() {
  const [areShown, setAreShown] = useState(true);
  const { after, cancel } = useTimeouts();
  useEffect(() => {
    if (areShown) after(3000, () => setAreShown(false));
    return cancel;
  }, [areShown, after, cancel]);
  return { areShown, toggle: () => setAreShown((shown) => !shown) };
}

/** Back, play, forward. A tap between them doesn't hide the controls. */
export function PlayButtons({ video, size }: { video: Video; size: number }) {
  const picture = video.hasEnded ? 'replay' : video.isPaused ? 'playShaded' : 'pauseShaded';
  return (
    <Pressable isStill style={styles.buttons}>
      <PictureButton
        label="10 seconds back"
        picture={Images.video.back10Shaded}
        size={size}
        onPress={() => video.seekTo(video.elapsed - SEEK_STEP)}
      />
      <PictureButton
        label={video.hasEnded ? 'Replay' : video.isPaused ? 'Play' : 'Pause'}
        picture={Images.video[picture]}
        tint={colors.white}
        size={video.hasEnded ? (size * 2) / 3 : size}
        onPress={video.toggle}
      />
      <PictureButton
        label="10 seconds forward"
        picture={Images.video.front10Shaded}
        size={size}
        onPress={() => video.seekTo(video.elapsed + SEEK_STEP)}
      />
    </Pressable>
  );
}

type PictureButtonProps = {
  label: string;
  picture: number;
  tint?: string;
  size: number;
  onPress: () => void;
};

export const PictureButton = ({ label, onPress, ...face }: PictureButtonProps) => (
  <Pressable role="button" aria-label={label} onPress={onPress}>
    <Face {...face} />
  </Pressable>
);

type FaceProps = Pick<PictureButtonProps, 'picture' | 'tint' | 'size'>;

/** Not drawn anew as the time of a video goes on. */
const Face = memo(function Face({ picture, tint, size }: FaceProps) {
  return <Image source={picture} tintColor={tint} style={{ width: size, height: size }} alt="" />;
});

type VideoSliderProps = {
  video: Pick<Video, 'elapsed' | 'duration' | 'pause' | 'showTime' | 'playFrom'>;
  /** Of the part that has been played. */
  color?: string;
};

export const VideoSlider = ({ video, color = colors.white }: VideoSliderProps) => (
  <TimeSlider
    elapsed={video.elapsed}
    duration={video.duration}
    thumbTintColor={colors.white}
    minimumTrackTintColor={color}
    maximumTrackTintColor="#A4A4A4"
    onSlidingStart={video.pause}
    onValueChange={video.showTime}
    onSlidingComplete={video.playFrom}
  />
);

/** A spinner until the video plays, or the news that it won't. */
export function VideoNotice({ video }: { video: Video }) {
  if (!video.hasFailed && !video.isLoading) return null;
  return (
    <View style={styles.notice}>
      {video.hasFailed ? (
        <Text style={styles.failure}>{Strings.fanzone.videoNotPlayError}</Text>
      ) : (
        <ActivityIndicator size="large" color={colors.white} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // In a browser a video takes its own size unless it is told one.
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    alignSelf: 'center',
    width: Dimension.width / 1.6,
    maxWidth: '100%',
  },
  notice: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 30,
    pointerEvents: 'none',
  },
  failure: {
    textAlign: 'center',
    color: colors.white,
    fontFamily: font.regular,
    fontSize: fontSize.average,
  },
});
