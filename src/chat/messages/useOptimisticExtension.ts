import { useLayoutEffect, useSyncExternalStore } from 'react';

import { chat } from '../../services/chatService';
import { eventEmitter } from '../../services/eventEmitter';
import { enqueue } from '../../services/requestQueue';
import { showErrorMessage } from '../../services/snackbar';
import type { ChatMessage } from '../../types/chat';

type Wish<What = unknown> = { what: What; hasArrived: boolean };
const NONE: Wish<never>[] = [];

/** By extension and message, which a conversation shows, and its thread, too. */
const wished = new Map<string, Wish[]>();
const bubbles = eventEmitter();

function keep(place: string, wishes: Wish[]) {
  if (wishes.length > 0) wished.set(place, wishes);
  else wished.delete(place);
  bubbles.emit();
}

function drop(place: string, isOver: (wish: Wish) => boolean) {
  const wishes = wished.get(place);
  if (wishes?.some(isOver))
    keep(
      place,
      wishes.filter((wish) => !isOver(wish)),
    );
}

/**
 * What one has asked of one of the service's extensions about a message, in the order of the taps. Each
 * wish holds until the service tells of it: what somebody else does meanwhile changes nothing about it.
 */
export function useOptimisticExtension<What>(
  name: 'reactions' | 'polls',
  { id, metadata: told }: ChatMessage,
  isToldOf: (what: What) => boolean,
) {
  const place = `${name} ${id}`;
  const getWishes = () => (wished.get(place) ?? NONE) as Wish<What>[];
  const wishes = useSyncExternalStore(bubbles.subscribe, getWishes);

  // Whatever is told after the answer is newer: one may have changed one's mind on another phone.
  useLayoutEffect(() => drop(place, ({ hasArrived }) => hasArrived), [place, told]);
  useLayoutEffect(() => {
    const [first] = wishes;
    if (first && isToldOf(first.what)) drop(place, (wish) => wish === first);
  });

  const ask = async (what: What, request: { path: string; body: object }, regret: string) => {
    const asked = { what, hasArrived: false };
    keep(place, [...getWishes(), asked]);
    try {
      await enqueue(place, () => chat.callExtension({ name, ...request }));
      const arrived = { what, hasArrived: true };
      keep(
        place,
        getWishes().map((wish) => (wish === asked ? arrived : wish)),
      );
    } catch (failure) {
      drop(place, (wish) => wish === asked);
      showErrorMessage(failure, regret);
    }
  };
  return { wishes, ask };
}
