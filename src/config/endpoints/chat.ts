import type { ChatUser } from '../../types/chat';
import type { ChatGroup, FanZone } from '../../types/records';
import type { Result, UploadPlace } from '../../types/requests';
import { CHAT_API_FAMILY, FANCHAT_API_KEY_STAGING, FANCHAT_APP_ID_STAGING } from '../settings';
import { v2 } from './address';

const { post } = v2;

export const FANCHAT_APP_ID = FANCHAT_APP_ID_STAGING;
export const FANCHAT_API_KEY = FANCHAT_API_KEY_STAGING;

/** What the chat service answers, where the local server stands in for it. */
export const chatEndpoints = {
  login: post<{ appId: string; uid: string; authKey: string }, { user: ChatUser; token: string }>(
    `/${CHAT_API_FAMILY}/login`,
  ),
  logout: post<void>(`/${CHAT_API_FAMILY}/logout`),
  blockUsers: post<{ uids: string[] }, Record<string, 'success'>>(`/${CHAT_API_FAMILY}/block`),
  unblockUsers: post<{ uids: string[] }, Record<string, 'success'>>(`/${CHAT_API_FAMILY}/unblock`),
  /** By uid and by guid. */
  unreadCounts: post<void, { users: Record<string, number>; groups: Record<string, number> }>(
    `/${CHAT_API_FAMILY}/unread`,
  ),
};
/** Live messages come over a connection of their own. */
export const chatEvents = `/${CHAT_API_FAMILY}/live`;

export const chat = {
  callGroupImageUploadAPI: post('/varnotv/groupImageUpload'),
  callGroupImageEditAPI: post('/varnotv/groupImageEdit'),
  getGroupImageSAStokenAPI: post<{ fileName: string }, Result<UploadPlace>>(
    `/${CHAT_API_FAMILY}/getSAStoken`,
  ),
  deleteAzureImage: post<{ imageUrl: string }, Partial<Result<unknown>>>(
    `/${CHAT_API_FAMILY}/deleteAzureImage`,
  ),
  createFanzoneGroupChat: post<FanZone, ChatGroup>(`/${CHAT_API_FAMILY}/create-group`),
};
