import { File } from 'expo-file-system';

/** Whether a file of an earlier run exists. Phones may delete it; browsers forget it with the page. */
export function isStillThere(uri: string) {
  try {
    return new File(uri).exists;
  } catch {
    return false;
  }
}

export type PutOptions = {
  headers: Record<string, string>;
  onProgress: (part: number) => void;
  /** Stops it on its way. */
  signal: AbortSignal;
};

/** Sends a file as it lies on the phone, which never holds it whole in memory. Gives the answer's status. */
export async function uploadFile(
  address: string,
  uri: string,
  { headers, onProgress, signal }: PutOptions,
) {
  const { status } = await new File(uri).upload(address, {
    httpMethod: 'PUT',
    headers,
    signal,
    onProgress: ({ bytesSent, totalBytes }) => onProgress(bytesSent / totalBytes),
  });
  return status;
}
