/** So long a server may take to answer, in milliseconds: nobody waits for good. */
export const PATIENCE = 20_000;

/** An answer, unless it takes too long. */
export async function within<Answer>(milliseconds: number, answer: Promise<Answer>) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<never>((_, reject) => {
    const giveUp = () => reject(new Error(`timer reached ${milliseconds}`));
    timer = setTimeout(giveUp, milliseconds);
  });
  return Promise.race([answer, end]).finally(() => clearTimeout(timer));
}
