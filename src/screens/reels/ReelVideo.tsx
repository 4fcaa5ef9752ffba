/* eslint-disable react-hooks/immutability -- this is how a player is told what to do */
import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView, type VideoPlayerStatus } from 'expo-video';
import { useEffect, useImperativeHandle, useState, type Ref } from 'react';
import { ActivityIndicator, Animated, StyleSheet, View } from 'react-native';

import { useDelayedLoading } from '../../components/useDelayedLoading';
import { useOnReconnect } from '../../components/useOnReconnect';
import { useIsAppInFront } from '../../platform/appState';
import { hasNativeDriver } from '../../platform/motion';
import { colors } from '../../theme/colors';
import { useInterruption } from '../post/useInterruption';
import { NetworkFailureComponent } from './NetworkFailureComponent';
import { useFreedPlayer } from './useFreedPlayer';

/** In seconds. The duration is nothing until it is known. */
export type Progress = { elapsed: number; duration: number };
export type VideoHandle = { seekTo: (seconds: number) => void };

type ReelVideoProps = {
  ref?: Ref<VideoHandle>;
  address: string;
  /** Where a returning reel goes on, in seconds. */
  startAt: number;
  isPlaying: boolean;
  isMuted: boolean;
  /** The phone has stopped it, such as for a call. */
  onInterrupted: () => void;
  onProgress: (news: Partial<Progress>) => void;
  /** It moves, or stands ready to, or never will. */
  onSettled: () => void;
  /** Makes a new one in its place. */
  tryAgain: () => void;
};

/**
 * Lies over the still and lets touches through to it. It holds one of the phone's few decoders for as
 * long as it is drawn.
 */
export function ReelVideo(props: ReelVideoProps) {
  const { ref, address, isMuted, onProgress, onSettled, tryAgain } = props;
  const [state, setState] = useState<VideoPlayerStatus>('loading');
  const [startAt] = useState(props.startAt);
  const player = useVideoPlayer({ uri: address, contentType: 'hls' }, (created) => {
    created.loop = true;
    // A muted one leaves other apps' music alone.
    created.audioMixingMode = 'auto';
  });
  useFreedPlayer(player);

  const seekTo = (seconds: number) => void (player.currentTime = seconds);
  useImperativeHandle(ref, () => ({ seekTo }));
  useEffect(() => {
    if (startAt > 0) player.currentTime = startAt;
  }, [player, startAt]);

  useEffect(() => {
    player.muted = isMuted;
  }, [player, isMuted]);

  const isPlaying = useIsAppInFront() && props.isPlaying;
  useEffect(() => {
    if (isPlaying) player.play();
    else player.pause();
    // The browser's player goes on reporting for ever unless it is told to stop.
    player.timeUpdateEventInterval = isPlaying ? 0.25 : 0;
  }, [player, isPlaying]);
  useInterruption(player, isPlaying, props.onInterrupted);

  useEventListener(player, 'timeUpdate', ({ currentTime }) => {
    if (!isPlaying) return;
    onProgress({ elapsed: currentTime, duration: player.duration || 0 });
    if (currentTime > 0) onSettled();
  });
  useEventListener(player, 'statusChange', ({ status }) => {
    setState(status);
    if (status === 'readyToPlay') onProgress({ duration: player.duration || 0 });
    // One that plays is ready before it moves, and needs all that comes until then.
    if (status === 'error' || (status === 'readyToPlay' && !isPlaying)) onSettled();
  });

  const hasFailed = state === 'error';
  useOnReconnect(hasFailed, tryAgain);
  const isLate = useDelayedLoading(isPlaying && state !== 'readyToPlay' && !hasFailed);

  // The still is a telling moment, seldom the first one.
  const [opacity] = useState(() => new Animated.Value(0));
  const fadeIn = () =>
    Animated.timing(opacity, {
      toValue: 1,
      duration: 150,
      useNativeDriver: hasNativeDriver,
    }).start();

  return (
    <>
      <Animated.View style={[styles.picture, styles.untouched, { opacity }]}>
        <VideoView
          player={player}
          contentFit="contain"
          nativeControls={false}
          playsInline
          surfaceType="textureView"
          onFirstFrameRender={fadeIn}
          style={styles.picture}
        />
      </Animated.View>
      {isLate && (
        <ActivityIndicator
          aria-label="Loading"
          size="large"
          color={colors.white}
          style={[styles.picture, styles.untouched]}
        />
      )}
      {hasFailed && (
        <View style={[styles.picture, styles.failure]}>
          <NetworkFailureComponent refreshPress={tryAgain} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  untouched: { pointerEvents: 'none' },
  failure: { justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
});
