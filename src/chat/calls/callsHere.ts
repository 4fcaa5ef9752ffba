import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useSyncExternalStore } from 'react';

import type { Partner } from '../../types/chat';

/** What a page has to say about the calls that ring over it. */
type Place = {
  /** Whoever talks to one person stays there: a meeting waits in its own conversation. */
  joinsNoMeetings?: boolean;
  onCallEnded?: (partner: Partner) => void;
};

let inFront: (() => Place) | undefined;
const watchers = new Set<() => void>();

function setInFront(place?: () => Place) {
  inFront = place;
  watchers.forEach((watch) => watch());
}

/** Calls and invitations ring while a page that says this is in front. */
export function useCallsHere(place: Place) {
  const latest = useRef(place);
  useEffect(() => void (latest.current = place));
  useFocusEffect(
    useCallback(() => {
      const here = () => latest.current;
      setInFront(here);
      // The next page may come before this one goes.
      return () => void (inFront === here && setInFront());
    }, []),
  );
}

/** The page in front, if calls ring over it. */
export const usePlaceForCalls = () =>
  useSyncExternalStore(
    (watch) => {
      watchers.add(watch);
      return () => void watchers.delete(watch);
    },
    () => inFront,
  );
