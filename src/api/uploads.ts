import { apiEndpoints } from '../config/endpoints';
import { log } from '../platform/log';
import { uploadFile } from '../platform/uploadFile';
import { endOfSession } from '../services/endOfSession';
import { SESSION_ENDED } from '../services/failures';
import type { HttpReply } from '../types/api';
import { post } from './call';
import { withStallTimeout } from './client';

/** Files go straight to the blob store. The backend hands out the places and deletes old files. */

const resultOf =
  <Sent, Data extends { result?: unknown }>(
    send: (params: Sent) => Promise<HttpReply<Data>>,
    trouble: string,
  ) =>
  async (params: Sent): Promise<Data['result']> => {
    try {
      return (await send(params)).data.data.result;
    } catch (failure) {
      log(trouble, failure);
      throw failure;
    }
  };

const NO_PLACE = 'Error fetching access token and URL:';
const place = { result: { url: '', sasToken: '' } };

export const getSAStokenForMediaUpload = post(apiEndpoints.getSAStokenForMediaUpload, place);
export const getAccessTokenAndUrlForMediaUpload = resultOf(getSAStokenForMediaUpload, NO_PLACE);

/** The store is not our server: it must not see the headers of our requests. */
const AS_FILE = { 'x-ms-blob-type': 'BlockBlob' };
const AS_PICTURE = {
  ...AS_FILE,
  'content-type': 'application/octet-stream',
  'x-ms-blob-content-type': 'image/jpg',
};

/**
 * Sends a photo or video and gives the address under which it stays. Whatever goes wrong on the way
 * is a failure, so that nothing gets published with an address that leads nowhere.
 */
export const upload = (uri: string, name: string, onProgress?: (part: number) => void) =>
  send(uri, name, AS_FILE, onProgress);

/** For pictures that the app has made itself. */
export const uploadPicture = (uri: string, name: string) => send(uri, name, AS_PICTURE);

/** For the picture of a chat group. `type` is what the phone calls its kind. */
export const uploadGroupIcon = (uri: string, name: string, type = 'image/jpeg') =>
  send(
    uri,
    name,
    { ...AS_PICTURE, 'x-ms-blob-content-type': type },
    undefined,
    getAccessTokenAndUrl,
  );

async function send(
  uri: string,
  name: string,
  headers: Record<string, string>,
  onProgress: (part: number) => void = () => {},
  getPlace = getAccessTokenAndUrlForMediaUpload,
) {
  // However large the file is, it goes no further than the session.
  const signal = endOfSession();
  try {
    const place = await getPlace({ fileName: name });
    if (!place.url || !place.sasToken) throw new Error('There is no place for the file.');
    const address = `${place.url}?${place.sasToken}`;
    const status = await withStallTimeout((end, onMove) => {
      const report = (part: number) => {
        onMove();
        onProgress(part);
      };
      return uploadFile(address, uri, { headers, onProgress: report, signal: end });
    });
    if (status < 200 || status >= 300) throw new Error(`The store answered ${status}.`);
    if (signal.aborted) throw SESSION_ENDED;
    return place.url;
  } catch (failure) {
    throw signal.aborted ? SESSION_ENDED : failure;
  }
}

export const getGroupImageSAStokenAPI = post(apiEndpoints.getGroupImageSAStokenAPI, place);
export const getAccessTokenAndUrl = resultOf(getGroupImageSAStokenAPI, NO_PLACE);

export const deleteAzureImageAPI = post(apiEndpoints.deleteAzureImage, {});
export const deleteAzureImage = resultOf(deleteAzureImageAPI, 'Error deleting');
