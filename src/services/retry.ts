import { isOffline, onceOnline } from '../platform/network';
import { inThisSession } from './endOfSession';
import { SESSION_ENDED } from './failures';

/** In milliseconds. */
const PAUSE = 3000;

/**
 * For requests that the app sends by itself, so that nobody would press again: a lost one is repeated after a
 * pause, for as long as it is wanted and the session lasts. A refusal stands.
 */
export async function retryWhile<Answer>(
  say: () => Promise<Answer>,
  isWanted: () => boolean,
): Promise<Answer> {
  const sayNow = inThisSession(say);
  for (;;) {
    try {
      return await sayNow();
    } catch (failure) {
      const { code = 500 } = failure as { code?: number };
      const isRefusal = code < 500 && code !== 429;
      if (failure === SESSION_ENDED || isRefusal) throw failure;
      await new Promise((resolve) => setTimeout(resolve, PAUSE));
      if (await isOffline()) await new Promise<void>((resolve) => onceOnline(resolve));
      if (!isWanted()) throw failure;
    }
  }
}

/** For what the next visit asks again. */
export function retryOnce<Answer>(say: () => Promise<Answer>) {
  let tries = 1;
  return retryWhile(say, () => (tries += 1) === 2);
}
