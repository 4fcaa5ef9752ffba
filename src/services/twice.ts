import { SESSION_ENDED } from './failures';

/** In milliseconds. */
const PAUSE = 3000;

/**
 * For what the app asks the chat service by itself, so that nobody would press again: what got lost is
 * asked once more after a pause. A refusal stands.
 */
export async function twice<Answer>(ask: () => Promise<Answer>) {
  try {
    return await ask();
  } catch (failure) {
    const { code = 500 } = failure as { code?: number };
    if (failure === SESSION_ENDED || code < 500) throw failure;
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
    return ask();
  }
}
