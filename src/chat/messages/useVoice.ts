import { useEffect, useState, useSyncExternalStore } from 'react';

import { log } from '../../platform/log';
import { openPlayer, type Player, type PlayerNews } from '../../platform/player';
import { showSystemAlert } from '../../platform/systemAlert';
import { eventEmitter } from '../../services/eventEmitter';
import { navigationRef } from '../../services/navigation';
import type { ChatMessage } from '../../types/chat';

const AT_REST = {
  playState: 'idle' as 'idle' | 'loading' | 'playing',
  playSeconds: 0,
  /** 0 until it is known. */
  duration: 0,
  isMuted: false,
};

/** In milliseconds. */
const TICK = 100;

/**
 * The voice messages that somebody has touched, by their ids. They outlive their bubbles, which a list
 * drops as one reads on. All others are nothing but an address: a list holds many.
 */
const voices = new Map<ChatMessage['id'], ReturnType<typeof createVoice>>();
const bubbles = eventEmitter();

function createVoice({ data, parentMessageId }: ChatMessage) {
  let state = AT_REST;
  let player: Player | undefined;
  let timer: ReturnType<typeof setInterval> | undefined;

  const show = (news: Partial<typeof AT_REST>) => {
    state = { ...state, ...news };
    bubbles.emit();
  };

  const tick = () => {
    // Whole seconds are all that shows: nothing is drawn between them.
    const playSeconds = Math.floor(player?.place() ?? 0);
    if (playSeconds !== state.playSeconds) show({ playSeconds });
  };

  const release = () => {
    clearInterval(timer);
    try {
      player?.release();
    } catch (failure) {
      log('A player was not released:', failure);
    }
    player = undefined;
  };

  const hear = (news: PlayerNews) => {
    if (!player) return;
    clearInterval(timer);
    if (news === 'playing') timer = setInterval(tick, TICK);
    const length = player.length();
    show({
      playState: news === 'playing' ? 'playing' : 'idle',
      duration: length || state.duration,
    });
    if (news === 'ended') {
      // Where no length was stated, the end tells it.
      show({ playSeconds: 0, duration: state.duration || player.place() });
      // Some players would go on from there by themselves.
      player.pause();
      player.seekTo(0);
    }
    if (news === 'failed') {
      // The next press tries with a new one.
      release();
      show({ playSeconds: 0, duration: 0 });
      showSystemAlert('Notice', `audio file error. (Error code : ${length ? 2 : 1})`);
    }
  };

  return {
    now: () => state,
    parentMessageId,
    release,
    play() {
      try {
        if (!player) {
          player = openPlayer(data?.url ?? '', hear);
          player.mute(state.isMuted);
        }
        show({ playState: state.duration ? 'playing' : 'loading' });
        player.play();
      } catch (failure) {
        log('No voice message:', failure);
      }
    },
    pause: () => player?.pause(),
    mute(isMuted: boolean) {
      player?.mute(isMuted);
      show({ isMuted });
    },
    async seekTo(playSeconds: number) {
      // A phone takes a moment, and tells the old place meanwhile.
      await player?.seekTo(playSeconds);
      show({ playSeconds });
    },
  };
}

/** A voice message as it plays, the same in a conversation and above its thread. */
export function useVoice(message: ChatMessage) {
  const { id } = message;
  const state = useSyncExternalStore(bubbles.subscribe, () => voices.get(id)?.now() ?? AT_REST);
  /** Where a finger holds the thumb, which must not jump. */
  const [held, setHeld] = useState<number>();

  const touch = () => {
    const voice = voices.get(id) ?? createVoice(message);
    voices.set(id, voice);
    return voice;
  };

  return {
    ...state,
    playSeconds: held ?? state.playSeconds,
    play: () => touch().play(),
    pause: () => touch().pause(),
    mute: (isMuted: boolean) => touch().mute(isMuted),
    slide: setHeld,
    async playFrom(seconds: number) {
      setHeld(seconds);
      await touch().seekTo(seconds);
      setHeld(undefined);
    },
  };
}

function end(id: ChatMessage['id']) {
  voices.get(id)?.release();
  voices.delete(id);
}

/** Nobody hears what they can't stop: a reply only in its thread, the others in the whole conversation. */
function silenceTheHidden() {
  const page = navigationRef.getCurrentRoute()?.name;
  for (const voice of voices.values()) {
    const isHere = page === 'FanChatMessages' && !voice.parentMessageId;
    if (!isHere && page !== 'FanChatMessageThread') voice.pause();
  }
}

/** For a conversation: its voice messages play on while one reads, and end with it. */
export function useVoicesHere() {
  useEffect(() => {
    const stop = navigationRef.addListener('state', silenceTheHidden);
    return () => {
      stop();
      [...voices.keys()].forEach(end);
    };
  }, []);
}

/**
 * For a conversation or a thread: a voice message ends with its bubble. After an interruption nobody is
 * told of what was deleted, but it isn't among the messages any more.
 */
export function useVoicesEndWith(messages: ChatMessage[], isLoaded: boolean, parentId?: number) {
  useEffect(() => {
    if (!isLoaded) return;
    const shown = new Set(messages.filter(({ deletedAt }) => !deletedAt).map(({ id }) => id));
    for (const [id, { parentMessageId }] of voices)
      if (parentMessageId === parentId && !shown.has(id)) end(id);
  }, [messages, isLoaded, parentId]);
}
