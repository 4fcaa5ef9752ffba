import { useEvent } from 'expo';
import { useEffect, useState } from 'react';
import { ActivityIndicator, StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getMinutesFromSeconds } from '../../components/playTime';
import { Window } from '../../components/sheets/Window';
import { SvgImage, type IconName } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { TimeSlider } from '../../components/TimeSlider';
import { useTimeouts } from '../../components/useTimeouts';
import { GestureHandlerRootView } from '../../platform/gestures';
import { Pressable } from '../../platform/pressable';
import { lockScreen } from '../../platform/screen';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { useVideo, type Video } from './useVideo';
import { VideoPicture } from './VideoControls';

/** In points. */
const PULLED_AWAY = 100;
/** In seconds. */
const SKIP = 15;

type VideoModalProps = { isVisible: boolean; onClose: () => void; source: string };

/** One video over the page, such as one from the chat. A swipe up or down closes it, too. */
export function VideoModal({ isVisible, onClose, source }: VideoModalProps) {
  const { top } = useSafeAreaInsets();
  const swipe = Gesture.Pan()
    .withTestId('swipe')
    .activeOffsetY([-15, 15])
    .failOffsetX([-15, 15])
    .runOnJS(true)
    .onEnd(({ translationY }) => Math.abs(translationY) > PULLED_AWAY && onClose());

  return (
    <Window isShown={isVisible} comesBy="slide" aria-label="Video player" onRequestClose={onClose}>
      <GestureHandlerRootView style={styles.window}>
        <GestureDetector gesture={swipe}>
          <View collapsable={false} style={styles.window}>
            <VideoPlayer source={source} />
          </View>
        </GestureDetector>
        <Pressable
          role="button"
          aria-label="Close"
          onPress={onClose}
          style={[styles.close, { top: Math.max(0, top - 15) }]}
        >
          <SvgImage icon="closeIcon" width={20} height={20} color={colors.white} />
        </Pressable>
      </GestureHandlerRootView>
    </Window>
  );
}

/** It waits at its start until the viewer plays it. On a phone that lies on its side it fills the screen. */
function VideoPlayer({ source }: { source: string }) {
  const video = useVideo(source, { waitsForViewer: true });
  const { status } = useEvent(video.player, 'statusChange', { status: video.player.status });
  const [areControlsShown, setAreControlsShown] = useState(true);
  const { after } = useTimeouts();
  const { width, height } = useWindowDimensions();
  const isFullScreen = width > height;
  // Everywhere else the app stands upright.
  useEffect(() => {
    lockScreen('ANY');
    return () => void lockScreen('PORTRAIT');
  }, []);

  const playPause = () => {
    if (video.isPaused) after(2000, () => setAreControlsShown(false));
    else setAreControlsShown(true);
    video.toggle();
  };

  return (
    <Pressable
      isStill
      aria-label="Video"
      onPress={() => setAreControlsShown(!areControlsShown)}
      style={{ width, height: isFullScreen ? height : 0.8 * height }}
    >
      <StatusBar hidden={isFullScreen} />
      <VideoPicture video={video} />
      {areControlsShown && (
        <View style={styles.controls}>
          <PlayerControls
            isPlaying={!video.isPaused}
            isBuffering={status === 'loading'}
            playPause={playPause}
            skip={(seconds) => video.seekTo(video.elapsed + seconds)}
          />
          <ProgressBar video={video} onSlide={playPause} />
        </View>
      )}
    </Pressable>
  );
}

type PlayerControlsProps = {
  isPlaying: boolean;
  isBuffering: boolean;
  playPause: () => void;
  skip: (seconds: number) => void;
};

const PlayerControls = ({ isPlaying, isBuffering, playPause, skip }: PlayerControlsProps) => (
  <View style={styles.buttons}>
    <Control icon="videoBackward" label="15 seconds back" onPress={() => skip(-SKIP)} />
    <Control
      icon={isPlaying ? 'videoPause' : 'videoPlay'}
      label={isPlaying ? 'Pause' : 'Play'}
      isBusy={isBuffering}
      onPress={playPause}
    />
    <Control icon="videoForward" label="15 seconds forward" onPress={() => skip(SKIP)} />
  </View>
);

type ControlProps = { icon: IconName; label: string; isBusy?: boolean; onPress: () => void };

const Control = ({ icon, label, isBusy, onPress }: ControlProps) => (
  <Pressable role="button" aria-label={label} onPress={onPress} style={styles.button}>
    {isBusy ? (
      <ActivityIndicator aria-label="Loading" size={40} color={colors.white} />
    ) : (
      <SvgImage icon={icon} width={20} height={20} color={colors.white} />
    )}
  </Pressable>
);

/** A playing video waits while somebody looks for a place in it, a paused one plays meanwhile. */
function ProgressBar({ video, onSlide }: { video: Video; onSlide: () => void }) {
  const { elapsed, duration } = video;
  return (
    <View>
      <View style={styles.track}>
        <TimeSlider
          elapsed={elapsed}
          duration={duration}
          disabled={video.isLoading}
          step={1}
          minimumTrackTintColor="#F44336"
          maximumTrackTintColor={colors.white}
          thumbTintColor="#F44336"
          onValueChange={video.seekTo}
          onSlidingStart={onSlide}
          onSlidingComplete={onSlide}
        />
      </View>
      <View style={styles.times}>
        <Text style={styles.time}>{getMinutesFromSeconds(elapsed)}</Text>
        <Text style={styles.time}>{getMinutesFromSeconds(duration)}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.black,
  },
  close: { position: 'absolute', right: 0, padding: 15 },
  controls: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'flex-end',
    gap: 20,
    paddingBottom: 20,
    paddingHorizontal: 10,
    backgroundColor: '#000000c4',
  },
  buttons: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
  button: { minWidth: 40, minHeight: 40, alignItems: 'center', justifyContent: 'center' },
  track: { flexDirection: 'row' },
  times: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 10 },
  time: { color: colors.white, fontFamily: font.regular, fontSize: fontSize.medium },
});
