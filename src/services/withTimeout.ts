import { startTimeout } from '../platform/timeout';

/** So long a server may take to answer, in milliseconds: nobody waits for good. */
export const REQUEST_TIMEOUT = 20_000;

/** An answer, unless it takes too long. */
export async function withTimeout<Answer>(milliseconds: number, answer: Promise<Answer>) {
  let stop = () => {};
  const end = new Promise<never>((_, reject) => {
    const giveUp = () => reject(new Error(`timer reached ${milliseconds}`));
    stop = startTimeout(milliseconds, giveUp);
  });
  return Promise.race([answer, end]).finally(stop);
}
