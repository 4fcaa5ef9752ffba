import type { ChatGroup } from '../../types/chat';
import type { FanZone } from '../../types/records';
import type { Result, UploadPlace } from '../../types/requests';
import { CHAT_API_FAMILY, FANCHAT_API_KEY_STAGING, FANCHAT_APP_ID_STAGING } from '../settings';
import type { ChatCalls } from '../chatEndpoints';
import { v2 } from './address';

const { post } = v2;

export const FANCHAT_APP_ID = FANCHAT_APP_ID_STAGING;
export const FANCHAT_API_KEY = FANCHAT_API_KEY_STAGING;

/** Where the local server stands in for the chat service. */
export const chatAddress = (name: keyof ChatCalls) => post<unknown>(`/${CHAT_API_FAMILY}/${name}`);
/** Live events come over a connection of their own. */
export const chatEvents = `/${CHAT_API_FAMILY}/live`;

export const chat = {
  getGroupImageSAStokenAPI: post<{ fileName: string }, Result<UploadPlace>>(
    `/${CHAT_API_FAMILY}/getSAStoken`,
  ),
  deleteAzureImage: post<{ imageUrl: string }, Partial<Result<unknown>>>(
    `/${CHAT_API_FAMILY}/deleteAzureImage`,
  ),
  createFanzoneGroupChat: post<FanZone, ChatGroup>(`/${CHAT_API_FAMILY}/create-group`),

  // Kept because the backend has them: nothing is sent there.
  callGroupImageUploadAPI: post('/varnotv/groupImageUpload'),
  callGroupImageEditAPI: post('/varnotv/groupImageEdit'),
};
