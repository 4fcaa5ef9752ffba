import { useIsFocused } from '@react-navigation/native';

import { useIsAppInFront } from '../platform/appState';

/** Whether a page is in front, and the person there: only then have they read what it shows. */
export function useIsLookedAt() {
  const isInFront = useIsFocused();
  return useIsAppInFront() && isInFront;
}
