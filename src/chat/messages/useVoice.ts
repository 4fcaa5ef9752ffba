import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { log } from '../../platform/log';
import { openPlayer, type Player, type PlayerNews } from '../../platform/player';
import { showSystemAlert } from '../../platform/systemAlert';

/** In milliseconds. */
const TICK = 100;

/** A voice message that can be played. Until then it is nothing but its address: a list holds many. */
export function useVoice(source: string) {
  const player = useRef<Player>(undefined);
  const [playState, setPlayState] = useState<'idle' | 'loading' | 'playing'>('idle');
  const [playSeconds, setPlaySeconds] = useState(0);
  const [duration, setDuration] = useState(0);
  const [isMuted, setIsMuted] = useState(false);
  /** A thumb is under the finger, and must not jump. */
  const [isSliding, setIsSliding] = useState(false);

  const release = () => {
    try {
      player.current?.release();
    } catch (failure) {
      log('A player was not released:', failure);
    }
    player.current = undefined;
  };

  const hear = (news: PlayerNews) => {
    setPlayState(news === 'playing' ? 'playing' : 'idle');
    if (news === 'playing') setDuration(player.current?.length() ?? 0);
    if (news === 'ended') {
      // Some players would go on from there by themselves.
      player.current?.pause();
      player.current?.seekTo(0);
      setPlaySeconds(0);
    }
    if (news === 'failed') {
      const hasPlayed = Boolean(player.current?.length());
      // The next press tries with a new one.
      release();
      setPlaySeconds(0);
      setDuration(0);
      showSystemAlert('Notice', `audio file error. (Error code : ${hasPlayed ? 2 : 1})`);
    }
  };

  const play = () => {
    try {
      if (!player.current) {
        player.current = openPlayer(source, hear);
        player.current.mute(isMuted);
      }
      setPlayState(duration ? 'playing' : 'loading');
      player.current.play();
    } catch (failure) {
      log('No voice message:', failure);
    }
  };
  const pause = () => player.current?.pause();

  const isOn = playState !== 'idle';
  const navigation = useNavigation();
  const leave = useEffectEvent(pause);
  useEffect(() => (isOn ? navigation.addListener('blur', leave) : undefined), [isOn, navigation]);

  const isMoving = playState === 'playing' && !isSliding;
  useEffect(() => {
    if (!isMoving) return;
    // Whole seconds are all that shows: nothing is drawn between them.
    const tick = () => setPlaySeconds(Math.floor(player.current?.place() ?? 0));
    const timer = setInterval(tick, TICK);
    return () => clearInterval(timer);
  }, [isMoving]);

  const leaveForGood = useEffectEvent(release);
  useEffect(() => () => leaveForGood(), []);

  return {
    playState,
    playSeconds,
    duration,
    isMuted,
    play,
    pause,
    mute(isMuted: boolean) {
      player.current?.mute(isMuted);
      setIsMuted(isMuted);
    },
    slide(seconds: number) {
      setIsSliding(true);
      setPlaySeconds(seconds);
    },
    async playFrom(seconds: number) {
      setPlaySeconds(seconds);
      // A phone takes a moment, and tells the old place meanwhile.
      await player.current?.seekTo(seconds);
      setIsSliding(false);
    },
  };
}
