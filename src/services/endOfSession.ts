import { eventEmitter } from './eventEmitter';
import { SESSION_ENDED } from './failures';

/** Unsent texts outlast a log-in that has run out. A log-out deletes them. */
export type SessionEnd = 'log-out' | 'run out';

/** Cancels the requests of a session when it ends: none is answered or sent again in the next one. */
let session = new AbortController();

/** For actions of several steps: they end with the session. */
export const endOfSession = () => session.signal;

/** For a step that runs later: after the end of this session it fails. */
export function inThisSession<Answer>(step: () => Answer) {
  const end = endOfSession();
  return () => {
    if (end.aborted) throw SESSION_ENDED;
    return step();
  };
}

/** Modules with data of a person in memory clear it here. */
export const sessionEnds = eventEmitter<SessionEnd>();

export function closeSession(how: SessionEnd = 'log-out') {
  session.abort();
  session = new AbortController();
  sessionEnds.emit(how);
}
