import { startTimeout } from './timeout';

/** In milliseconds. */
const LONGEST_WAIT = 10_000;
/** A page's title and picture stand at its start. In characters. */
const ENOUGH = 500_000;

type Fetch = (
  address: string,
  options: { signal: AbortSignal },
) => Promise<{ ok: boolean; body: ReadableStream<Uint8Array> | null }>;

/** The markup of somebody's web page, or the start of it. A page that refuses has none. */
export async function markupAt(address: string, fetch: Fetch): Promise<string> {
  const end = new AbortController();
  const stopTimeout = startTimeout(LONGEST_WAIT, () => end.abort());
  try {
    const { ok, body } = await fetch(address, { signal: end.signal });
    if (!ok || !body) return '';
    const reader = body.getReader();
    const decoder = new TextDecoder();
    let markup = '';
    while (markup.length < ENOUGH) {
      const { done, value } = await reader.read();
      if (done) return markup;
      markup += decoder.decode(value, { stream: true });
    }
    return markup;
  } finally {
    stopTimeout();
    end.abort();
  }
}
