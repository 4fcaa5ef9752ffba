import { useEffect, useEffectEvent } from 'react';

import { onReconnect } from '../platform/network';

/** Repeats a failed request as soon as the network is back. */
export function useOnReconnect(isLost: boolean, askAgain: () => void) {
  const ask = useEffectEvent(askAgain);
  useEffect(() => (isLost ? onReconnect(() => ask()) : undefined), [isLost]);
}
