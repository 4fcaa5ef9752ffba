import { apiEndpoints } from '../config/endpoints';
import { log } from '../platform/log';
import { putFile } from '../platform/putFile';
import type { HttpReply } from '../types/api';
import { post } from './call';
import { endOfSession } from './client';

/** Files go straight to the blob store. The backend hands out the places and deletes old files. */

const resultOf =
  <Sent, Result>(
    send: (params: Sent) => Promise<HttpReply<{ result?: Result }>>,
    trouble: string,
  ) =>
  async (params: Sent): Promise<Result | undefined> => {
    try {
      return (await send(params)).data?.data?.result;
    } catch (failure) {
      log(trouble, failure);
      throw failure;
    }
  };

const NO_PLACE = 'Error fetching access token and URL:';

export const getSAStokenForMediaUpload = post(apiEndpoints.getSAStokenForMediaUpload);
export const getAccessTokenAndUrlForMediaUpload = resultOf(getSAStokenForMediaUpload, NO_PLACE);

/** Not an error: it is a sign that nobody waits any more. */
const SESSION_ENDED = Symbol('the session has ended');

/**
 * Sends a photo or video and gives the address under which it stays. Whatever goes wrong on the way
 * is a failure, so that nothing gets published with an address that leads nowhere.
 */
export async function upload(uri: string, name: string, onProgress?: (part: number) => void) {
  const session = endOfSession();
  const place = await getAccessTokenAndUrlForMediaUpload({ fileName: name });
  if (!place?.url || !place.sasToken) throw new Error('There is no place for the file.');
  const address = `${place.url}?${place.sasToken}`;
  // The store is not our server: it must not see the headers of our requests.
  const status = await putFile(address, uri, { 'x-ms-blob-type': 'BlockBlob' }, onProgress);
  if (session.aborted) throw SESSION_ENDED;
  if (status < 200 || status >= 300) throw new Error(`The store answered ${status}.`);
  return place.url;
}

export const getGroupImageSAStokenAPI = post(apiEndpoints.getGroupImageSAStokenAPI);
export const getAccessTokenAndUrl = resultOf(getGroupImageSAStokenAPI, NO_PLACE);

export const deleteAzureImageAPI = post(apiEndpoints.deleteAzureImage);
export const deleteAzureImage = resultOf(deleteAzureImageAPI, 'Error deleting');
