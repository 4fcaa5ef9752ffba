import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

import { eventEmitter } from '../services/eventEmitter';

/** Each ended action, by the time it began. */
export const actionEnds = eventEmitter<number>();

/**
 * For a page that asks for something at each visit. An action of another page may have been on its way then,
 * and the answer doesn't know of it: once the action has ended, the page asks again.
 */
export function useRefetchAfterActions(refetch: () => void) {
  const visitedAt = useRef(0);
  useFocusEffect(useCallback(() => void (visitedAt.current = performance.now()), []));
  actionEnds.useListener((begunAt) => void (begunAt < visitedAt.current && refetch()));
}
