import { useCallback, useRef, useState } from 'react';

import { useUserId } from '../../store/hooks';
import type { Id } from '../../types/records';

type Kept = {
  /** For which it is meant. */
  place: string;
  author: Id;
  draft: unknown;
  /** The higher, the later it was written or seen again. */
  turn: number;
};

/** What was written and not sent yet, the newest first. */
let drafts: Kept[] = [];
let turns = 0;

const take = (kept?: Kept) => void (drafts = drafts.filter((one) => one !== kept));
const put = (kept: Kept) =>
  void (drafts = [...drafts, kept].sort((one, other) => other.turn - one.turn));

/** Of several that have come back, the newest. It is the next to be sent. */
function open(place: string, author: Id) {
  const found = drafts.find(
    (kept) => kept.place === place && (!kept.author || kept.author === author),
  );
  if (!found) return undefined;
  take(found);
  const seen = { ...found, turn: ++turns };
  put(seen);
  return seen;
}

/**
 * Keeps what somebody writes until it has been sent. It outlives the page, a log-in that has run out
 * and an upload that failed, but not the app. What a guest wrote is theirs once they have logged in.
 */
export function useDraft<Draft>(place: string, empty: Draft) {
  const author = useUserId();
  const [found] = useState(() => open(place, author));
  const [nothing] = useState(empty);
  const [draft, setDraft] = useState(found ? (found.draft as Draft) : empty);
  const kept = useRef(found);
  const latest = useRef(draft);

  const keep = useCallback(
    (change: Draft | ((now: Draft) => Draft)) => {
      const next = change instanceof Function ? change(latest.current) : change;
      latest.current = next;
      setDraft(next);
      take(kept.current);
      kept.current = { place, author, draft: next, turn: ++turns };
      // An empty one would hide those that came back before it.
      if (JSON.stringify(next) !== JSON.stringify(nothing)) put(kept.current);
    },
    [place, author, nothing],
  );
  return [draft, keep] as const;
}

/**
 * Sends what was written at a place. As long as that takes, nobody finds it there. If it fails, it
 * comes back, behind whatever has been written there since.
 */
export async function sendDraft<Reply>(place: string, send: () => Promise<Reply>) {
  const sent = drafts.find((kept) => kept.place === place);
  take(sent);
  try {
    return await send();
  } catch (failure) {
    if (sent) put(sent);
    throw failure;
  }
}
