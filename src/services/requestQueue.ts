import { inThisSession, sessionEnds } from './endOfSession';

const turns = new Map<string, Promise<unknown>>();
// The next person has no need of old requests.
sessionEnds.subscribe(() => turns.clear());

/**
 * Sends requests about one thing one after the other. The server keeps them in the order in which they
 * reach it, and on a slow line that isn't the order of the taps. Whatever still waits at the end of the
 * session is never sent.
 */
export function enqueue<Answer>(about: string, send: () => Promise<Answer>) {
  const turn = Promise.resolve(turns.get(about)).then(inThisSession(send));
  turns.set(
    about,
    turn.catch(() => {}),
  );
  return turn;
}
