import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

/** Opens, closes or goes back. */
export type Step = () => void;

/**
 * For what a press sends away for. An errand does its work wherever the person is by then, and may
 * come back with a step on the screen: that is taken only by somebody who has stayed on the page.
 */
export function useErrand() {
  const visit = useRef<object>(undefined);
  useFocusEffect(
    useCallback(() => {
      visit.current = {};
      return () => void (visit.current = undefined);
    }, []),
  );

  return useCallback(async (errand: () => Promise<Step | void>) => {
    const during = visit.current;
    const step = await errand();
    if (during && during === visit.current) step?.();
  }, []);
}
