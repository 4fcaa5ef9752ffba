import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

/**
 * For steps that come a moment later: open, close, hide, go back. They are cancelled when their page closes,
 * or they would hit another one.
 */
export function useTimeouts() {
  const timers = useRef(new Set<ReturnType<typeof setTimeout>>());

  const cancel = useCallback(() => {
    timers.current.forEach(clearTimeout);
    timers.current.clear();
  }, []);
  useFocusEffect(useCallback(() => cancel, [cancel]));

  const after = useCallback((milliseconds: number, step: () => void) => {
    const timer = setTimeout(() => {
      timers.current.delete(timer);
      step();
    }, milliseconds);
    timers.current.add(timer);
  }, []);

  return { after, cancel };
}
