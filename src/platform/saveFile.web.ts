/** The browser puts it where its downloads go. Its own link would follow a foreign address instead. */
export async function saveFile(address: string, name: string) {
  const answer = await fetch(address, { credentials: 'omit' });
  if (!answer.ok) throw Object.assign(new Error('No file'), { code: answer.status });
  const link = document.createElement('a');
  link.href = URL.createObjectURL(await answer.blob());
  link.download = name;
  link.click();
  // The browser reads it a moment later.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
  return true;
}

/** A browser has no cache that a person could use. */
export const cacheFile = saveFile;
