import { LinearGradient } from 'expo-linear-gradient';
import { memo, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { Box } from '../../platform/box';
import { Inert } from '../../platform/inert';
import { Picture } from '../../platform/picture';
import { Pressable } from '../../platform/pressable';
import { useAudioFocus } from '../../platform/audioFocus';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import type { TvVideo } from '../../types/records';
import { ReelButtons } from './ReelButtons';
import { ReelTimes, useProgress } from './ReelTimes';
import { ReelVideo, type VideoHandle } from './ReelVideo';
import { SHADE } from './shade';

/** How long a finger rests until it holds, in milliseconds. Half a second feels like a delay. */
const HOLD = 200;
/** How long the sign for the sound shows, in milliseconds. */
const SIGN = 1500;
/** Who taps twice to open a video doesn't mean the sound, in milliseconds. */
const DOUBLE_TAP = 500;

type SingleReelProps = {
  item: TvVideo;
  index: number;
  height: number;
  /** It is in front, and nothing lies over it. */
  isCurrent: boolean;
  holdsPlayer: boolean;
  onSettled: (index: number) => void;
};

/** A short video with all that can be done to it. A tap switches the sound, a finger that rests stops it. */
export const SingleReel = memo(function SingleReel(props: SingleReelProps) {
  const { item, index, height, isCurrent, holdsPlayer, onSettled } = props;
  const { bottom } = useSafeAreaInsets();
  const film = useRef<VideoHandle>(null);
  const [attempt, setAttempt] = useState(0);
  const [isPaused, setIsPaused] = useState(false);
  const progress = useProgress();
  const [isTitleOpen, setIsTitleOpen] = useState(false);
  const sound = useSound();
  useAudioFocus(isCurrent && !isPaused && !sound.isMuted, () => setIsPaused(true));

  // Who comes back to a reel sees it play, even if it was paused.
  const [wasCurrent, setWasCurrent] = useState(isCurrent);
  if (wasCurrent !== isCurrent) {
    setWasCurrent(isCurrent);
    setIsPaused(false);
  }

  const playFrom = (seconds: number) => {
    film.current?.seekTo(seconds);
    progress.show({ elapsed: seconds });
    setIsPaused(false);
  };
  const toggleTitle = () => setIsTitleOpen(!isTitleOpen);

  return (
    <Box role="group" aria-label={item.title} style={{ height }}>
      <Inert isInert={!isCurrent}>
        <Pressable
          isStill
          role="button"
          aria-label={sound.isMuted ? 'Sound on' : 'Sound off'}
          delayLongPress={HOLD}
          onPress={sound.toggle}
          onLongPress={() => setIsPaused(true)}
          onPressOut={() => setIsPaused(false)}
          style={StyleSheet.absoluteFill}
        >
          <Picture source={item.video_thumbnail} contentFit="contain" style={styles.still} />
        </Pressable>
        {holdsPlayer && (
          <ReelVideo
            key={attempt}
            ref={film}
            address={item.output_video}
            startAt={progress.now().elapsed}
            isPlaying={isCurrent && !isPaused}
            isMuted={sound.isMuted}
            onInterrupted={() => setIsPaused(true)}
            onProgress={progress.show}
            onSettled={() => onSettled(index)}
            tryAgain={() => setAttempt(attempt + 1)}
          />
        )}

        {sound.hasChanged && (
          <View style={styles.middle}>
            <View
              role="status"
              aria-label={sound.isMuted ? 'Muted' : 'Unmuted'}
              style={styles.sign}
            >
              <SvgImage
                icon={sound.isMuted ? 'videoMute' : 'videoUnmute'}
                width={20}
                height={20}
                color={colors.white}
              />
            </View>
          </View>
        )}
        {isTitleOpen && (
          <Pressable isStill aria-hidden tabIndex={-1} onPress={toggleTitle} style={styles.layer} />
        )}
        {shades}
        <Box style={[styles.words, { bottom: bottom + 50 }]}>
          <Text
            role="button"
            numberOfLines={isTitleOpen ? undefined : 1}
            onPress={toggleTitle}
            style={styles.title}
          >
            {item.title}
          </Text>
          <ReelButtons item={item} />
        </Box>
        <ReelTimes {...{ progress, isPaused, setIsPaused, playFrom, bottom }} />
      </Inert>
    </Box>
  );
});

/** The sound, and whether it has just been switched. */
function useSound() {
  const [isMuted, setIsMuted] = useState(false);
  const [hasChanged, setHasChanged] = useState(false);
  useEffect(() => {
    if (!hasChanged) return;
    const timer = setTimeout(() => setHasChanged(false), SIGN);
    return () => clearTimeout(timer);
  }, [hasChanged, isMuted]);

  const [openedAt] = useState(Date.now);
  const toggle = () => {
    if (Date.now() - openedAt < DOUBLE_TAP) return;
    setIsMuted(!isMuted);
    setHasChanged(true);
  };
  return { isMuted, hasChanged, toggle };
}

const styles = StyleSheet.create({
  still: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  sign: { padding: 20, borderRadius: 30, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  layer: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  ground: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    height: 100,
    pointerEvents: 'none',
  },
  sky: { position: 'absolute', top: 0, left: 0, right: 0, height: 100, pointerEvents: 'none' },
  words: {
    position: 'absolute',
    left: 15,
    right: 10,
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 15,
    pointerEvents: 'box-none',
  },
  title: {
    flex: 1,
    color: colors.white,
    fontFamily: font.medium,
    fontSize: fontSize.average,
    lineHeight: 20,
    textShadowColor: 'rgba(0, 0, 0, 0.6)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 3,
  },
});

/** White words show on a white film, too. */
const shades = (
  <>
    <LinearGradient colors={SHADE} style={styles.ground} />
    <LinearGradient colors={['rgba(0, 0, 0, 0.5)', 'transparent']} style={styles.sky} />
  </>
);
