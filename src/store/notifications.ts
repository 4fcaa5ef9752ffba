import { fetchFeedDetailsForComment } from '../api/comments';
import * as rest from '../api/notifications';
import type { NotificationItem } from '../types/records';
import { withPage } from './pages';
import { envelope, requestsOf, result, watchRequests } from './request';

/** The count on the bell, and the list behind it. New notifications arrive in both by socket. */
type NotificationsState = {
  badgeCount: number;
  notificationData: NotificationItem[];
  /** The number of the last page in the list. */
  page: number;
  /** The last page was not full. */
  endOfPost: boolean;
  isLoading: boolean;
};

type NotificationsAction =
  | { type: 'ON_NOTIFICATION_COUNT'; count: number }
  | { type: 'ON_NEW_NOTIFICATION'; data: NotificationItem }
  | { type: 'CLEAR_NOTIFICATION_COUNT' }
  | { type: 'CLEAR_NOTIFICATIONS' }
  | { type: 'SEND_REQUEST_FETCH_NOTIFICATION_LIST'; sending: boolean }
  | {
      type: 'NOTIFICATION_LIST_SUCCESS';
      data: NotificationItem[];
      pageEnd: boolean;
      page: number;
    };

const action = <Action extends NotificationsAction>(made: Action) => made;

export const onNewNotificationCount = (count: number) =>
  action({ type: 'ON_NOTIFICATION_COUNT', count });
export const onNewNotificationAction = (data: NotificationItem) =>
  action({ type: 'ON_NEW_NOTIFICATION', data });
export const clearNotificationBadge = () => action({ type: 'CLEAR_NOTIFICATION_COUNT' });
export const clearAllNotifications = () => action({ type: 'CLEAR_NOTIFICATIONS' });

const atStart: NotificationsState = {
  badgeCount: 0,
  notificationData: [],
  page: 0,
  endOfPost: false,
  isLoading: false,
};

export function notificationReducer(
  notifications = atStart,
  action: NotificationsAction,
): NotificationsState {
  const { notificationData: shown } = notifications;
  switch (action.type) {
    case 'ON_NOTIFICATION_COUNT':
      return { ...notifications, badgeCount: action.count };
    case 'CLEAR_NOTIFICATION_COUNT':
      return { ...notifications, badgeCount: 0 };
    case 'ON_NEW_NOTIFICATION':
      return shown.some(({ _id }) => _id === action.data._id)
        ? notifications
        : { ...notifications, notificationData: [action.data, ...shown] };
    case 'NOTIFICATION_LIST_SUCCESS':
      return {
        ...notifications,
        notificationData: withPage(shown, action.data, action.page),
        page: action.page,
        endOfPost: action.pageEnd,
      };
    case 'CLEAR_NOTIFICATIONS':
      return { ...notifications, notificationData: [], page: 0 };
    case 'SEND_REQUEST_FETCH_NOTIFICATION_LIST':
      return { ...notifications, isLoading: action.sending };
    default:
      return notifications;
  }
}

const request = requestsOf<NotificationsAction>();
const FULL_PAGE = 10;

export const notificationActions = {
  postNotificationBadge: request('RESET_NOTIFICATION_COUNT', rest.resetCountApi),
  listAllNotifications: request('LIST_NOTIFICATION_API', rest.listNotificationApi, {
    busy: 'SEND_REQUEST_FETCH_NOTIFICATION_LIST',
    stores: (reply, { page }) => {
      const data = result(reply);
      return { type: 'NOTIFICATION_LIST_SUCCESS', data, page, pageEnd: data.length < FULL_PAGE };
    },
  }),
  getNotificationCount: request('GET_NOTIFICATION_COUNT_API', rest.getNotificationCountApi, {
    stores: (reply) => onNewNotificationCount(result(reply)),
  }),
  fetchPostDetailsFromComment: request(
    'FETCH_POST_DETAILS_FROM_COMMENT',
    fetchFeedDetailsForComment,
    { gives: envelope },
  ),
};
export const watchNotificationSaga = watchRequests(notificationActions);
