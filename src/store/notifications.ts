type NotificationsState = { badgeCount: number };
type NotificationsAction = { type: 'ON_NOTIFICATION_COUNT'; count: number };

export const notificationReducer = (
  notifications: NotificationsState = { badgeCount: 0 },
  action: NotificationsAction,
) =>
  action.type === 'ON_NOTIFICATION_COUNT'
    ? { ...notifications, badgeCount: action.count }
    : notifications;
