/*
 * Builds the calls that list notifications, count them and reset the count.
 */
import { apiEndpoints } from '../config/endpoints';
import { notification } from '../services/recordDefaults';
import { REQUIRED } from '../services/records';
import { get, post } from './call';

export const listNotificationApi = get(apiEndpoints.listNotifications, { result: [notification] });
/**
 * The count has no default: an invented 0 would pass for an answer.
 */
export const getNotificationCountApi = get(apiEndpoints.getNotificationCount, { result: REQUIRED });
export const resetCountApi = post(apiEndpoints.resetNotificationCount);
