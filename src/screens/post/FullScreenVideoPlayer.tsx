import Slider from '@react-native-community/slider';
import { useEventListener } from 'expo';
import { Image } from 'expo-image';
import { VideoView, useVideoPlayer } from 'expo-video';
import { useEffect, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FocusAwareStatusBar } from '../../components/FocusAwareStatusBar';
import { Text } from '../../components/Text';
import { useDelayedStep } from '../../components/useDelayedStep';
import { useHiddenTicker } from '../../components/useHiddenTicker';
import { onNetworkState } from '../../platform/network';
import { colors } from '../../theme/colors';
import { Dimension } from '../../theme/designFrame';
import { font, fontSize } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { Strings } from '../../theme/strings';
import type { ScreenProps } from '../../types/screens';
import { getTimeFromSeconds } from './videoTime';

const SEEK_STEP = 10;

/** Plays one video over the whole screen. Its controls hide after three seconds. */
export function FullScreenVideoPlayer({ route, navigation }: ScreenProps<'FullScreenVideo'>) {
  const { top, bottom } = useSafeAreaInsets();
  const controls = useHidingControls();
  const closing = useDelayedStep();
  const video = useVideo(route.params.videoUrl);
  useHiddenTicker();

  const close = () => closing.after(50, () => navigation.goBack());

  return (
    <Pressable style={styles.page} onPress={controls.toggle} aria-label="Video">
      <FocusAwareStatusBar translucent backgroundColor="transparent" barStyle="light-content" />
      <VideoView
        player={video.player}
        contentFit="contain"
        nativeControls={false}
        style={StyleSheet.absoluteFill}
      />

      {controls.areShown && (
        <View style={[styles.controls, { paddingTop: top, paddingBottom: bottom + 20 }]}>
          <Control label="Close" picture={Images.video.closeShaded} size={50} onPress={close} />
          <View>
            <Pressable style={styles.buttons}>
              <Control
                label="10 seconds back"
                picture={Images.video.back10Shaded}
                onPress={() => video.seekTo(video.elapsed - SEEK_STEP)}
              />
              <Pressable
                role="button"
                aria-label={video.hasEnded ? 'Replay' : video.isPaused ? 'Play' : 'Pause'}
                onPress={video.toggle}
                style={styles.play}
              >
                <Image
                  source={
                    video.hasEnded
                      ? Images.video.replay
                      : video.isPaused
                        ? Images.video.playShaded
                        : Images.video.pauseShaded
                  }
                  tintColor={colors.white}
                  style={video.hasEnded ? styles.replay : styles.play}
                  alt=""
                />
              </Pressable>
              <Control
                label="10 seconds forward"
                picture={Images.video.front10Shaded}
                onPress={() => video.seekTo(video.elapsed + SEEK_STEP)}
              />
            </Pressable>
            <View style={styles.times}>
              <Text style={styles.time}>{getTimeFromSeconds(video.elapsed)}</Text>
              <Slider
                style={styles.slider}
                minimumValue={0}
                maximumValue={video.duration}
                value={video.elapsed}
                thumbTintColor={colors.white}
                minimumTrackTintColor={colors.white}
                onSlidingStart={video.pause}
                onSlidingComplete={video.playFrom}
              />
              <Text style={styles.time}>- {getTimeFromSeconds(video.remaining)}</Text>
            </View>
          </View>
        </View>
      )}

      {video.hasFailed ? (
        <Text style={styles.notice}>{Strings.fanzone.videoNotPlayError}</Text>
      ) : (
        video.isLoading && (
          <ActivityIndicator size="large" color={colors.white} style={styles.notice} />
        )
      )}
    </Pressable>
  );
}

function Control({
  label,
  picture,
  size = 60,
  onPress,
}: {
  label: string;
  picture: number;
  size?: number;
  onPress: () => void;
}) {
  return (
    <Pressable role="button" aria-label={label} onPress={onPress} style={styles.control}>
      <Image source={picture} style={{ width: size, height: size }} alt="" />
    </Pressable>
  );
}

/** Controls hide 3 seconds after they were shown; a tap shows or hides them. */
function useHidingControls() {
  const [areShown, setAreShown] = useState(true);
  const { after, cancel } = useDelayedStep();
  useEffect(() => {
    if (areShown) after(3000, () => setAreShown(false));
    return cancel;
  }, [areShown, after, cancel]);
  return { areShown, toggle: () => setAreShown((shown) => !shown) };
}

function useVideo(address: string) {
  const [isPaused, setIsPaused] = useState(false);
  const [hasEnded, setHasEnded] = useState(false);
  const [isLoading, setIsLoading] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);
  const [elapsed, setElapsed] = useState(0);
  const [duration, setDuration] = useState(1);
  const { after } = useDelayedStep();

  const player = useVideoPlayer(address, (created) => {
    created.timeUpdateEventInterval = 0.25;
    created.audioMixingMode = 'auto';
  });

  useEffect(() => {
    if (isPaused) player.pause();
    else player.play();
  }, [player, isPaused]);

  const seekTo = (seconds: number) => {
    // eslint-disable-next-line react-hooks/immutability -- this is how the player seeks
    player.currentTime = Math.min(Math.max(0, seconds), duration);
  };

  useEventListener(player, 'sourceLoad', (loaded) => {
    setIsLoading(false);
    setDuration(loaded.duration || 1);
  });
  useEventListener(player, 'timeUpdate', ({ currentTime }) => {
    setIsLoading(false);
    setElapsed(currentTime);
  });
  useEventListener(player, 'playToEnd', () => {
    setIsPaused(true);
    setHasEnded(true);
    after(500, () => seekTo(0));
  });
  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'error') setHasFailed(true);
  });

  // The video goes on whenever the connection has changed.
  useEffect(
    () =>
      onNetworkState(() => {
        setIsPaused(false);
        setHasEnded(false);
      }),
    [],
  );

  return {
    player,
    isPaused,
    hasEnded,
    isLoading,
    hasFailed,
    elapsed,
    duration,
    remaining: isLoading ? 0 : Math.max(0, duration - elapsed),
    seekTo,
    pause: () => setIsPaused(true),
    playFrom: (seconds: number) => {
      seekTo(seconds);
      setIsPaused(false);
    },
    toggle: () => {
      setIsPaused((paused) => !paused);
      setHasEnded(false);
    },
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.black },
  controls: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'space-between',
    backgroundColor: 'rgba(0, 0, 0, 0.25)',
  },
  control: { alignSelf: 'flex-start' },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignSelf: 'center',
    width: Dimension.width / 1.6,
    marginBottom: 50,
  },
  play: { width: 60, height: 60, alignItems: 'center', justifyContent: 'center' },
  replay: { width: 40, height: 40 },
  times: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 15 },
  slider: { flex: 1, height: 40, marginHorizontal: 10 },
  time: { color: colors.white, fontFamily: font.regular, fontSize: fontSize.small },
  notice: {
    position: 'absolute',
    top: '50%',
    alignSelf: 'center',
    paddingHorizontal: 30,
    textAlign: 'center',
    color: colors.white,
    fontFamily: font.regular,
    fontSize: fontSize.average,
  },
});
