import { File } from 'expo-file-system';

/** Sends a file as it lies on the phone, which never holds it whole in memory. Gives the answer's status. */
export async function putFile(
  address: string,
  uri: string,
  headers: Record<string, string>,
  onProgress?: (part: number) => void,
) {
  const { status } = await new File(uri).upload(address, {
    httpMethod: 'PUT',
    headers,
    onProgress: onProgress && (({ bytesSent, totalBytes }) => onProgress(bytesSent / totalBytes)),
  });
  return status;
}
