import { apiEndpoints } from '../config/endpoints';
import { log } from '../platform/log';
import type { HttpReply } from '../types/api';
import { post } from './call';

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

export const getGroupImageSAStokenAPI = post(apiEndpoints.getGroupImageSAStokenAPI);
export const getAccessTokenAndUrl = resultOf(getGroupImageSAStokenAPI, NO_PLACE);

export const deleteAzureImageAPI = post(apiEndpoints.deleteAzureImage);
export const deleteAzureImage = resultOf(deleteAzureImageAPI, 'Error deleting');
