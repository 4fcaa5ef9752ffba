import type { Middleware } from 'redux';

import { fetchFeedDetailsForComment } from '../api/comments';
import * as rest from '../api/notifications';
import { optimisticUpdates } from '../services/optimisticUpdates';
import { uniqueTime } from '../services/uniqueTime';
import type { NotificationItem } from '../types/records';
import type { ZoneRequestAnswered } from './fanzone';
import type { relationChanged } from './relations';
import { restBelow, withPage } from './pages';
import { envelope, requestsOf, result, watchRequests } from './request';

/** The count on the bell, and the list behind it. New notifications arrive in both by socket. */
type NotificationsState = {
  badgeCount: number;
  /** When it was asked for, if an answer has told it. */
  countedAt: number;
  notificationData: NotificationItem[];
  /** Notifications that came after the list was last asked for: the answer may lack them. */
  arrived: NotificationItem[];
  /** How many pages are shown. Removed rows leave a part of one. */
  page: number;
  /** Whether notifications are off, and whether that is still being saved. */
  blocked?: { isBlocked: boolean; isSaving: boolean };
};

type NotificationsAction =
  /** A live event was never asked for. */
  | { type: 'ON_NOTIFICATION_COUNT'; count: number; askedAt?: number }
  | { type: 'ON_NEW_NOTIFICATION'; data: NotificationItem }
  | { type: 'CLEAR_NOTIFICATION_COUNT' }
  | { type: 'CLEAR_NOTIFICATIONS' }
  | { type: 'NOTIFICATIONS_BLOCKED'; isBlocked: boolean; isSaving: boolean }
  | { type: 'SEND_REQUEST_FETCH_NOTIFICATION_LIST'; sending: boolean }
  | { type: 'NOTIFICATION_LIST_SUCCESS'; data: NotificationItem[]; page: number };

const action = <Action extends NotificationsAction>(made: Action) => made;

export const onNewNotificationCount = (count: number, askedAt?: number) =>
  action({ type: 'ON_NOTIFICATION_COUNT', count, askedAt });
export const onNewNotificationAction = (data: NotificationItem) =>
  action({ type: 'ON_NEW_NOTIFICATION', data });
export const clearNotificationBadge = () => action({ type: 'CLEAR_NOTIFICATION_COUNT' });
export const clearAllNotifications = () => action({ type: 'CLEAR_NOTIFICATIONS' });
export const notificationsBlocked = (isBlocked: boolean, isSaving = false) =>
  action({ type: 'NOTIFICATIONS_BLOCKED', isBlocked, isSaving });

const atStart: NotificationsState = {
  badgeCount: 0,
  countedAt: 0,
  notificationData: [],
  arrived: [],
  page: 0,
};

export function notificationReducer(
  notifications = atStart,
  action: NotificationsAction | ReturnType<typeof relationChanged> | ZoneRequestAnswered,
): NotificationsState {
  const { notificationData: shown, arrived } = notifications;
  switch (action.type) {
    case 'ON_NOTIFICATION_COUNT': {
      const { count: badgeCount, askedAt: countedAt = notifications.countedAt } = action;
      // Answers may overtake each other.
      if (countedAt < notifications.countedAt) return notifications;
      return { ...notifications, badgeCount, countedAt };
    }
    case 'CLEAR_NOTIFICATION_COUNT':
      return { ...notifications, badgeCount: 0 };
    case 'ON_NEW_NOTIFICATION':
      return shown.some(({ _id }) => _id === action.data._id)
        ? notifications
        : {
            ...notifications,
            notificationData: onTop([action.data], shown),
            arrived: onTop([action.data], arrived),
          };
    case 'SEND_REQUEST_FETCH_NOTIFICATION_LIST':
      return action.sending ? { ...notifications, arrived: [] } : notifications;
    case 'NOTIFICATION_LIST_SUCCESS': {
      const { page } = action;
      const came = asShown(action.data, shown);
      const below = isEnd(came) ? [] : restBelow(came, shown);
      const rows = page > 1 ? withPage(shown, came, page) : onTop(arrived, [...came, ...below]);
      const wholePages = Math.floor(rows.length / NOTIFICATIONS_PER_PAGE);
      return { ...notifications, notificationData: rows, page: Math.max(page, wholePages) };
    }
    case 'CLEAR_NOTIFICATIONS':
      return { ...notifications, notificationData: [], page: 0 };
    case 'NOTIFICATIONS_BLOCKED': {
      const { isBlocked, isSaving } = action;
      return { ...notifications, blocked: { isBlocked, isSaving } };
    }

    // An answer counts wherever in the app it was given.
    case 'RELATION_CHANGED':
      return action.flags.is_teammate_request_received === false
        ? answered(notifications, ['request'], ({ created_user }) => created_user === action.user)
        : notifications;
    case 'ZONE_REQUEST_ANSWERED':
      return answered(
        notifications,
        ['zone invitation', 'zone request'],
        ({ context_id }) => context_id === action.request,
      );
    default:
      return notifications;
  }
}

/**
 * The earlier notification that each of these replaces: a request that was repeated shows once, and whoever
 * is in a fan zone has no open request or invitation to it.
 */
const replaced: { [activity in string]?: string } = {
  request: 'request',
  'zone invitation': 'zone invitation',
  'zone request': 'zone request',
  'request accept': 'zone invitation',
  'invite accept': 'zone request',
};

const replaces = (news: NotificationItem, row: NotificationItem) =>
  news._id === row._id ||
  (news.activity in replaced &&
    replaced[news.activity] === row.activity &&
    news.created_user === row.created_user &&
    news.zone_id === row.zone_id);

const onTop = (arrived: NotificationItem[], rows: NotificationItem[]) => [
  ...arrived,
  ...rows.filter((row) => !arrived.some((news) => replaces(news, row))),
];

const questions = ['request', 'zone invitation', 'zone request'];

/** New notifications stay marked until the page closes, and answered ones keep their answer. */
function asShown(rows: NotificationItem[], shown: NotificationItem[]) {
  const known = new Map(shown.map((row) => [row._id, row]));
  return rows.map((row) => {
    const { viewed = true, activity } = known.get(row._id) ?? {};
    const isAnswered = activity === 'answered' && questions.includes(row.activity);
    return {
      ...row,
      viewed: viewed && row.viewed,
      activity: isAnswered ? activity : row.activity,
    };
  });
}

/** The row loses its buttons and keeps its place, or the next tap would meet another one. */
const answered = (
  notifications: NotificationsState,
  activities: string[],
  isMeant: (row: NotificationItem) => boolean,
): NotificationsState => ({
  ...notifications,
  notificationData: notifications.notificationData.map((row) =>
    activities.includes(row.activity) && isMeant(row) ? { ...row, activity: 'answered' } : row,
  ),
});

/** Changes of the count by live events, or by opening the list: an answer on its way lacks them. */
const countUpdates = optimisticUpdates<number>();

export const keepNotificationCount: Middleware = () => (next) => (action) => {
  const told = action as NotificationsAction;
  if (told.type === 'ON_NOTIFICATION_COUNT' && !told.askedAt) countUpdates.add(() => [told.count]);
  return next(action);
};

const resetCount = (_nothing: void) => {
  const request = rest.resetCountApi();
  countUpdates.add(() => [0], request);
  return request;
};

const fetchCount = async (_nothing: void) => {
  const askedAt = uniqueTime();
  const applyUpdates = countUpdates.beginFetch();
  const [count] = applyUpdates([result(await rest.getNotificationCountApi())]);
  return { count, askedAt };
};

const request = requestsOf<NotificationsAction>();

export const NOTIFICATIONS_PER_PAGE = 10;

/** The last page isn't full. Of many pages that were asked for at once the server may send fewer. */
export const isEnd = ({ length }: NotificationItem[]) =>
  length === 0 || length % NOTIFICATIONS_PER_PAGE > 0;

export const notificationActions = {
  postNotificationBadge: request('RESET_NOTIFICATION_COUNT', resetCount),
  listAllNotifications: request('LIST_NOTIFICATION_API', rest.listNotificationApi, {
    loadingFlag: 'SEND_REQUEST_FETCH_NOTIFICATION_LIST',
    stores: (reply, { page }) => ({
      type: 'NOTIFICATION_LIST_SUCCESS',
      data: result(reply),
      page,
    }),
    mapResult: result,
  }),
  getNotificationCount: request('GET_NOTIFICATION_COUNT_API', fetchCount, {
    stores: ({ count, askedAt }) => onNewNotificationCount(count, askedAt),
    // Pages of the maker's site wait for it, too.
    concurrent: true,
  }),
  fetchPostDetailsFromComment: request(
    'FETCH_POST_DETAILS_FROM_COMMENT',
    fetchFeedDetailsForComment,
    { mapResult: envelope },
  ),
};
export const watchNotificationSaga = watchRequests(notificationActions);
