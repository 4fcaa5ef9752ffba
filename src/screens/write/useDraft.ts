import { useCallback, useEffect, useRef, useState } from 'react';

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

/** The open pages. Each is told when a draft has come back. */
const pages = new Set<() => void>();

/** Of several that have come back, the newest. It is the next to be sent. */
function open(place: string, author: Id) {
  const found = drafts.find(
    (kept) => kept.place === place && (!kept.author || kept.author === author),
  );
  if (!found) return undefined;
  take(found);
  found.turn = ++turns;
  put(found);
  return found;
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
  // A guest who has logged in has made it theirs, even if they write no more.
  useEffect(() => {
    if (author && kept.current) kept.current.author = author;
  }, [author]);

  const stage = useRef<'writing' | 'sending' | 'sent'>('writing');
  const isClosed = useRef(false);
  useEffect(() => {
    isClosed.current = false;
    return () => void (isClosed.current = true);
  }, []);

  const keep = useCallback(
    (change: Draft | ((now: Draft) => Draft)) => {
      // A photo that comes too late must not make a draft again of what has been sent. Only who
      // comes back to the page goes on with it.
      if (stage.current === 'sending' || (stage.current === 'sent' && isClosed.current)) return;
      const next = change instanceof Function ? change(latest.current) : change;
      latest.current = next;
      setDraft(next);
      take(kept.current);
      // An empty one would hide those that came back before it.
      const isEmpty = JSON.stringify(next) === JSON.stringify(nothing);
      kept.current = isEmpty ? undefined : { place, author, draft: next, turn: ++turns };
      if (kept.current) put(kept.current);
    },
    [place, author, nothing],
  );

  // What comes back while the page is open and still empty shows at once.
  useEffect(() => {
    const takeBack = () => {
      const back = kept.current ? undefined : open(place, author);
      if (!back) return;
      kept.current = back;
      latest.current = back.draft as Draft;
      setDraft(latest.current);
    };
    pages.add(takeBack);
    return () => void pages.delete(takeBack);
  }, [place, author]);

  /**
   * Sends what was written. As long as that takes, nobody finds it at its place. If it fails, it
   * comes back, behind whatever has been written there since.
   */
  const send = async <Reply>(work: () => Promise<Reply>) => {
    take(kept.current);
    stage.current = 'sending';
    try {
      const reply = await work();
      stage.current = 'sent';
      return reply;
    } catch (failure) {
      stage.current = 'writing';
      if (kept.current) put(kept.current);
      pages.forEach((takeBack) => takeBack());
      throw failure;
    }
  };
  return { draft, keep, send };
}
