/*
 * The two counter addresses come complete from `v2`, while the paged list comes from `v1` as the
 * bare path `/notifications`.
 */
import type { NotificationItem } from '../../types/records';
import type { List, PageOf } from '../../types/requests';
import { v1, v2 } from './address';

const { get, post } = v2;

export const notifications = {
  resetNotificationCount: post<void>('/notifications/resetcount'),
  getNotificationCount: get<{ result: number }>('/notifications/count'),
  listNotifications: v1.get<List<NotificationItem>, PageOf>('/notifications'),
};
