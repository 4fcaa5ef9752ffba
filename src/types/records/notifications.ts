import type { Id } from './id';

export type NotificationItem = {
  _id: Id;
  /** Chooses the row's buttons. */
  activity: string;
  /** Chooses where a tap leads. */
  context_type: string;
  context_id: Id;
  message?: string;
  createdAt: string;
  viewed: boolean;
  created_user: Id;
  created_user_name?: string;
  created_username?: string;
  created_display_name?: string;
  /** Stands in for a missing `created_display_name`. */
  created_user_display_name?: string;
  created_user_image?: string;
  /** Stands in for a missing `created_user_image`. */
  picture?: string;
  zone_id?: Id;
  zone_name?: string;
  zone_image?: string;
};

/** A push message as the push service delivers it. */
export type PushMessage = {
  notification?: { title?: string; body?: string };
  data?: {
    context_type?: string;
    activity?: string;
    context_id?: Id;
    _id?: Id;
    created_user_name?: string;
  };
};

/** What the server tells the app by socket. */
export type SocketEvents = {
  /** To the person whose things are concerned. */
  updateNotificationAction: { data: NotificationItem };
  /** To everybody: a post's like, comment or share. */
  commonNotifications: { activity: string; context_id: Id };
  unseenNotificationsCount: { data: number };
  /** The person's new post is ready. */
  snackBarNotification: { message: string };
  notificationAction: { activity: string; details: { zone_id: Id } };
};
