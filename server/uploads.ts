import { randomUUID } from 'node:crypto';

import { apiEndpoints } from '../src/config/endpoints';
import type { Id } from '../src/types/records';
import { memberRoutes, refuse, server } from './http';

/** Stands in for the blob storage that phones send their photos and clips to. */

type Upload = { token: string; type: string; bytes?: Buffer; by?: Id };
const uploads = new Map<string, Upload>();

/** For posts, and for the pictures of chat groups. */
const addresses = [apiEndpoints.getSAStokenForMediaUpload, apiEndpoints.getGroupImageSAStokenAPI];
for (const address of addresses) {
  memberRoutes.post(address, ({ fileName }, viewer) => {
    const name = `${randomUUID()}-${String(fileName).replace(/[^\w.-]/g, '')}`;
    const token = randomUUID();
    uploads.set(name, { token, type: 'application/octet-stream', by: viewer._id });
    return { result: { url: `/blob/${name}`, sasToken: `sig=${token}` } };
  });
}

memberRoutes.post(apiEndpoints.deleteAzureImage, ({ imageUrl }, viewer) => {
  const name = String(imageUrl).replace('/blob/', '');
  const upload = uploads.get(name);
  // Everybody who sees a picture knows its address.
  if (upload && upload.by !== viewer._id) refuse('This picture is not yours.', 403);
  uploads.delete(name);
  return {};
});

/** Keeps a file that came in a form, and gives its address. */
export async function keep(file: Blob) {
  const name = randomUUID();
  const bytes = Buffer.from(await file.arrayBuffer());
  uploads.set(name, { token: randomUUID(), type: typeOf(bytes), bytes });
  return `/blob/${name}`;
}

/** An address of ours must lead to a file that has arrived. */
export const isMissing = (path = '') =>
  path.startsWith('/blob/') && !uploads.get(path.replace('/blob/', ''))?.bytes;

server.register(async (storage) => {
  // A file is stored whatever type it claims to have.
  storage.removeAllContentTypeParsers();
  storage.addContentTypeParser(
    '*',
    { parseAs: 'buffer' },
    async (_request: unknown, bytes: Buffer) => bytes,
  );

  // The app lets videos of 400 MB pass.
  storage.put(
    '/blob/:name',
    { bodyLimit: 400 * 1024 * 1024 },
    ({ params, query, headers, body }, reply) => {
      const upload = uploads.get((params as { name: string }).name);
      if (!upload || (query as { sig?: string }).sig !== upload.token) {
        refuse('This upload token is not valid.', 403);
      }
      if (headers['x-ms-blob-type'] !== 'BlockBlob')
        refuse('The header x-ms-blob-type is missing.');
      if (!Buffer.isBuffer(body)) refuse('The file is missing.');
      Object.assign(upload, { bytes: body, type: typeOf(body) });
      return reply.code(201).send();
    },
  );
});

/** Phones don't say what they send, so the first bytes must. */
function typeOf(bytes: Buffer) {
  const start = bytes.toString('latin1', 0, 12);
  if (start.startsWith('\xff\xd8')) return 'image/jpeg';
  if (start.startsWith('\x89PNG')) return 'image/png';
  if (start.startsWith('GIF8')) return 'image/gif';
  if (start.endsWith('WEBP')) return 'image/webp';
  if (start.startsWith('\x1a\x45\xdf\xa3')) return 'video/webm';
  if (start.slice(4, 8) === 'ftyp') return 'video/mp4';
  return 'application/octet-stream';
}

server.get('/blob/:name', ({ params, headers }, reply) => {
  const { bytes, type } = uploads.get((params as { name: string }).name) ?? {};
  if (!bytes) refuse('There is no such file.', 404);
  reply.type(String(type)).header('accept-ranges', 'bytes');

  // Browsers play a clip only when they can ask for a part of it.
  const [, from, to] = headers.range?.match(/^bytes=(\d+)-(\d*)$/) ?? [];
  if (!from) return reply.send(bytes);
  const end = Math.min(Number(to || Infinity), bytes.length - 1);
  return reply
    .code(206)
    .header('content-range', `bytes ${from}-${end}/${bytes.length}`)
    .send(bytes.subarray(Number(from), end + 1));
});
