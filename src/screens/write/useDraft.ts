import { useCallback, useState } from 'react';

import { useUserId } from '../../store/hooks';
import type { Id } from '../../types/records';

/** What was written and not sent yet, by the place for which it is meant. */
const drafts = new Map<string, { author: Id; draft: unknown }>();

/**
 * Keeps what somebody writes until it has been sent. It outlives the page, a log-in that has run out
 * and an upload that failed, but not the app. What a guest wrote is theirs once they have logged in.
 */
export function useDraft<Draft>(place: string, empty: Draft) {
  const author = useUserId();
  const [draft, setDraft] = useState(() => {
    const kept = drafts.get(place);
    return kept && (!kept.author || kept.author === author) ? (kept.draft as Draft) : empty;
  });

  const keep = useCallback(
    (next: Draft) => {
      setDraft(next);
      drafts.set(place, { author, draft: next });
    },
    [place, author],
  );
  return [draft, keep] as const;
}

/** It has been sent. */
export const dropDraft = (place: string) => void drafts.delete(place);
