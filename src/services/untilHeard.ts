import { isOffline, onNextReconnect } from '../platform/network';
import { SESSION_ENDED } from './failures';

/** In milliseconds. */
const PAUSE = 3000;

/** Tells the service until it has heard it, for as long as that is wanted. A refusal stands. */
export async function untilHeard<Answer>(
  say: () => Promise<Answer>,
  isWanted: () => boolean,
): Promise<Answer> {
  for (;;) {
    try {
      return await say();
    } catch (failure) {
      const { code = 500 } = failure as { code?: number };
      if (failure === SESSION_ENDED || code < 500) throw failure;
      await new Promise((resolve) => setTimeout(resolve, PAUSE));
      if (await isOffline()) await new Promise<void>((resolve) => onNextReconnect(resolve));
      if (!isWanted()) throw failure;
    }
  }
}
