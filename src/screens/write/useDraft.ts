import { useCallback, useEffect, useRef, useState } from 'react';

import { useUserId } from '../../store/hooks';
import { askFor, comeBack, open, putFirst, remove } from './drafts';

/** An earlier version of the app may have kept it, with fewer fields. */
const complete = <Draft>(draft: unknown, empty: Draft) =>
  (typeof empty === 'object' ? { ...empty, ...(draft as Draft) } : draft) as Draft;

/**
 * Keeps what somebody writes until it has been sent. It outlives the page, the app, a log-in that has
 * run out and an upload that failed. What a guest wrote is theirs once they have logged in.
 */
export function useDraft<Draft>(place: string, empty: Draft) {
  const author = useUserId();
  const [found] = useState(() => open(place, author));
  const [nothing] = useState(empty);
  const [draft, setDraft] = useState(found ? complete(found.draft, empty) : empty);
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
      remove(kept.current);
      // An empty one would hide those that came back before it.
      const isEmpty = JSON.stringify(next) === JSON.stringify(nothing);
      kept.current = isEmpty ? undefined : { place, author, draft: next };
      if (kept.current) putFirst(kept.current);
    },
    [place, author, nothing],
  );

  // What comes back while the page is open shows at once if nothing else is written there, or if it
  // is asked for: what it displaces waits in turn.
  comeBack.useListener((askedAt) => {
    const canShow = !kept.current || (askedAt === place && stage.current === 'writing');
    const back = canShow ? open(place, author) : undefined;
    if (!back) return;
    kept.current = back;
    latest.current = complete(back.draft, nothing);
    setDraft(latest.current);
  });

  /**
   * Sends what was written. As long as that takes, nobody finds it at its place. If it fails, it
   * comes back, behind whatever has been written there since.
   */
  const send = async <Reply>(work: () => Promise<Reply>) => {
    const sent = kept.current;
    if (sent) putFirst(Object.assign(sent, { isOnItsWay: true }));
    stage.current = 'sending';
    try {
      const reply = await work();
      stage.current = 'sent';
      remove(sent);
      return reply;
    } catch (failure) {
      stage.current = 'writing';
      if (sent) sent.isOnItsWay = false;
      comeBack.emit();
      throw failure;
    }
  };
  /** Shows what was sent in vain again, whatever has been written there since. */
  const reopen = () => askFor(kept.current);
  return { draft, keep, send, reopen };
}
