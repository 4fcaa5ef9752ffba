import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useSyncExternalStore } from 'react';

import { eventEmitter } from '../../services/eventEmitter';
import type { Partner } from '../../types/chat';

/** What is particular to a page when a call rings or ends over it. */
type Place = {
  /** Whoever talks to one person stays there: a meeting waits in its own conversation. */
  joinsNoMeetings?: boolean;
  onCallEnded?: (partner: Partner) => void;
};

/** The chat, and the page of it that shows. */
let inFront: (() => Place)[] = [];
const changes = eventEmitter();

function setInFront(places: typeof inFront) {
  inFront = places;
  changes.emit();
}

/**
 * Calls and invitations ring while this is in front. The chat's log-in says so for all its pages; a page
 * says it again only to add what is particular.
 */
export function useCallsHere(place: Place = {}) {
  const latest = useRef(place);
  useEffect(() => void (latest.current = place));
  useFocusEffect(
    useCallback(() => {
      const here = () => latest.current;
      setInFront([...inFront, here]);
      return () => setInFront(inFront.filter((other) => other !== here));
    }, []),
  );
}

/** None, while no page of the chat is in front. */
export const usePlacesForCalls = () => useSyncExternalStore(changes.subscribe, () => inFront);
