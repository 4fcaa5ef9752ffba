import { useEffect, useEffectEvent } from 'react';

import { onReconnect } from '../platform/network';

/** Asks again for what was lost, as soon as the network is back. */
export function useOnReconnect(isLost: boolean, askAgain: () => void) {
  const ask = useEffectEvent(askAgain);
  useEffect(() => (isLost ? onReconnect(() => ask()) : undefined), [isLost]);
}
