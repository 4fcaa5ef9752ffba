import { useEffect, useState } from 'react';

/** No spinner for a short wait. `patience` is in milliseconds. */
export function useDelayedLoading(isWaiting: boolean, patience = 400) {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setIsLate(true), patience);
    return () => {
      clearTimeout(timer);
      setIsLate(false);
    };
  }, [isWaiting, patience]);
  return isLate;
}
