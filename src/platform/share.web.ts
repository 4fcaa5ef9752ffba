import type { Outcome, Shared } from './share';

/** Browsers without a sheet of their own get the text into the clipboard. */
export async function share({ message, subject }: Shared): Promise<Outcome> {
  if (!navigator.share) {
    await navigator.clipboard.writeText(message);
    return 'clipboard';
  }
  await navigator.share({ text: message, title: subject }).catch((failure: DOMException) => {
    // The sheet was closed.
    if (failure.name !== 'AbortError') throw failure;
  });
  return 'sheet';
}
