import { SESSION_ENDED } from './failures';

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

export function closeSession() {
  session.abort();
  session = new AbortController();
}
