import { useLayoutEffect, useSyncExternalStore } from 'react';

import { chat } from '../../services/chatService';
import { sessionEnds } from '../../services/endOfSession';
import { eventEmitter } from '../../services/eventEmitter';
import { enqueue } from '../../services/requestQueue';
import { showErrorMessage } from '../../services/snackbar';
import type { ChatMessage } from '../../types/chat';

type Pending<What = unknown> = { what: What; hasArrived: boolean };
const NONE: Pending<never>[] = [];

/** By extension and message, which a conversation shows, and its thread, too. */
const allPending = new Map<string, Pending[]>();
const bubbles = eventEmitter();
// What hangs must not pass for a tap of whoever signs in next.
sessionEnds.subscribe(() => allPending.clear());

function keep(place: string, pending: Pending[]) {
  if (pending.length > 0) allPending.set(place, pending);
  else allPending.delete(place);
  bubbles.emit();
}

function drop(place: string, isOver: (change: Pending) => boolean) {
  const pending = allPending.get(place);
  if (pending?.some(isOver))
    keep(
      place,
      pending.filter((change) => !isOver(change)),
    );
}

/**
 * What one has asked of one of the service's extensions about a message, in the order of the taps. Each
 * change holds until the service tells of it: what somebody else does meanwhile changes nothing about it.
 */
export function useOptimisticExtension<What>(
  name: 'reactions' | 'polls',
  { id, metadata: told }: ChatMessage,
  isToldOf: (what: What) => boolean,
) {
  const place = `${name} ${id}`;
  const getPending = () => (allPending.get(place) ?? NONE) as Pending<What>[];
  const pending = useSyncExternalStore(bubbles.subscribe, getPending);

  // Whatever is told after the answer is newer: one may have changed one's mind on another phone.
  useLayoutEffect(() => drop(place, ({ hasArrived }) => hasArrived), [place, told]);
  useLayoutEffect(() => {
    const [first] = pending;
    if (first && isToldOf(first.what)) drop(place, (change) => change === first);
  });

  const ask = async (what: What, request: { path: string; body: object }, regret: string) => {
    const asked = { what, hasArrived: false };
    keep(place, [...getPending(), asked]);
    try {
      await enqueue(place, () => chat.callExtension({ name, ...request }));
      const arrived = { what, hasArrived: true };
      keep(
        place,
        getPending().map((change) => (change === asked ? arrived : change)),
      );
    } catch (failure) {
      drop(place, (change) => change === asked);
      showErrorMessage(failure, regret);
    }
  };
  return { pending, ask };
}
