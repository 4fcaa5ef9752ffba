import { eventEmitter } from './eventEmitter';
import { SESSION_ENDED } from './failures';

/** A log-in that has run out is nobody's wish: what its owner has written waits for their next one. */
export type SessionEnd = 'log-out' | 'run out';

/** Whatever was asked in a session ends with it: nothing is answered or sent again in the next one. */
let session = new AbortController();

/** For work of several steps: whoever signs in next must not go on with it. */
export const endOfSession = () => session.signal;

/** For a step that has to wait: after the end of this session it fails. */
export function inThisSession<Answer>(step: () => Answer) {
  const end = endOfSession();
  return () => {
    if (end.aborted) throw SESSION_ENDED;
    return step();
  };
}

/** Whoever keeps in memory what is a person's own forgets it here. */
export const sessionEnds = eventEmitter<SessionEnd>();

export function closeSession(how: SessionEnd = 'log-out') {
  session.abort();
  session = new AbortController();
  sessionEnds.emit(how);
}
