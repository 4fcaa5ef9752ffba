import { apiEndpoints } from '../config/endpoints';
import { notification } from '../services/blanks';
import { NEEDED } from '../services/records';
import { get, post } from './call';

export const listNotificationApi = get(apiEndpoints.listNotifications, { result: [notification] });
export const getNotificationCountApi = get(apiEndpoints.getNotificationCount, { result: NEEDED });
export const resetCountApi = post(apiEndpoints.resetNotificationCount);
