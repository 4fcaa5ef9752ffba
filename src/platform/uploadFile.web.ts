import type { PutOptions } from './uploadFile';

export const isStillThere = (_uri: string) => false;

/** `fetch` wouldn't tell how far the file has got. */
export async function uploadFile(
  address: string,
  uri: string,
  { headers, onProgress, signal }: PutOptions,
) {
  const bytes = await (await fetch(uri, { signal })).blob();
  return new Promise<number>((resolve, reject) => {
    const request = new XMLHttpRequest();
    const stop = () => request.abort();
    request.open('PUT', address);
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
    request.upload.onprogress = ({ loaded, total }) => onProgress(loaded / total);
    request.onload = () => resolve(request.status);
    request.onerror = request.onabort = () => reject(new Error('The file could not be sent.'));
    request.onloadend = () => signal.removeEventListener('abort', stop);
    signal.addEventListener('abort', stop);
    request.send(bytes);
  });
}
