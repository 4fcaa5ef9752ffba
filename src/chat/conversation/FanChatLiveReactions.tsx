import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { chatEnums } from '../../config/chatNames';
import type { ChatMessage, Receiver } from '../../types/chat';
import { useOpenConversation } from '../openConversation';
import { isIn } from '../partner';
import { useChatEvents } from '../useChatEvents';
import { useIsLookedAt } from '../useIsLookedAt';
import { AnimatedHeart } from './AnimatedHeart';
import { FLIGHT } from './flight';

const { METADATA_TYPE_LIVEREACTION, LIVE_REACTIONS } = chatEnums;

/** What a live reaction brings with it. */
export const heart = { type: METADATA_TYPE_LIVEREACTION, reaction: 'heart' };

/** However many hearts are sent, one swarm rises in so many milliseconds. */
export const SWARM_PAUSE = 1000;

/** Hearts rise over the conversation when somebody sends one. */
export function FanChatLiveReactions() {
  const { partner } = useOpenConversation();
  const isLookedAt = useIsLookedAt();
  /** When each began. */
  const [swarms, setSwarms] = useState<number[]>([]);

  const hear = (from: Receiver | ChatMessage, sent?: { type?: unknown; reaction?: unknown }) => {
    const isReaction = sent?.type === heart.type && String(sent.reaction) in LIVE_REACTIONS;
    if (!isReaction || !isLookedAt || !isIn(partner, from)) return;
    const now = Date.now();
    setSwarms((before) => (now - (before.at(-1) ?? 0) < SWARM_PAUSE ? before : [...before, now]));
  };
  useChatEvents('reaction_', {
    onTransientMessageReceived: (message) => hear(message, message.data),
    // Some clients of the service send it in this way.
    onTypingStarted: (indicator) => hear(indicator, indicator.metadata),
  });

  return swarms.map((start) => (
    <Swarm
      key={start}
      onGone={() => setSwarms((before) => before.filter((one) => one !== start))}
    />
  ));
}

const between = (least: number, most: number) => least + Math.random() * (most - least);

/** Six of them, each a little higher than the one before, left and right by turns. */
const scatter = () =>
  Array.from({ length: 6 }, (_, index) => ({
    right: index % 2 === 0 ? between(0, 20) : between(-10, 0),
    bottom: between(20 * index, 20 * index + 10),
  }));

function Swarm({ onGone }: { onGone: () => void }) {
  const [places] = useState(scatter);
  useEffect(() => {
    const end = setTimeout(onGone, FLIGHT);
    return () => clearTimeout(end);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- each flies once
  }, []);
  return (
    <View role="img" aria-label="Hearts" style={styles.sky}>
      {places.map((place) => (
        <AnimatedHeart key={place.bottom} {...place} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // They begin where the button is.
  sky: { ...StyleSheet.absoluteFill, right: 14, bottom: 14, pointerEvents: 'none' },
});
