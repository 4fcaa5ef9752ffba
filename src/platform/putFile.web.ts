/** `fetch` wouldn't tell how far the file has got. */
export async function putFile(
  address: string,
  uri: string,
  headers: Record<string, string>,
  onProgress?: (part: number) => void,
) {
  const bytes = await (await fetch(uri)).blob();
  return new Promise<number>((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.open('PUT', address);
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
    request.upload.onprogress = ({ loaded, total }) => onProgress?.(loaded / total);
    request.onload = () => resolve(request.status);
    request.onerror = () => reject(new Error('The file could not be sent.'));
    request.send(bytes);
  });
}
