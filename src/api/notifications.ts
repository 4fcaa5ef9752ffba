import { apiEndpoints } from '../config/endpoints';
import { get, post } from './call';

export const listNotificationApi = get(apiEndpoints.listNotifications);
export const getNotificationCountApi = get(apiEndpoints.getNotificationCount);
export const resetCountApi = post(apiEndpoints.resetNotificationCount);
