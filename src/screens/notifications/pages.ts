import { Notifications } from './Notifications';

export const notificationsPages = {
  Notifications,
};
