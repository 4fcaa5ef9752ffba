import { apiEndpoints } from '../../src/config/endpoints';
import { memberRoutes, pageOf } from '../http';
import { sendEvent } from '../socket';
import { asNotification, mayHear } from '../views';
import type { Told } from '../world/notifications';

/** What somebody has been told, and how much of it is new. */

/** New at the first look only. */
function looked(row: Told) {
  const shown = asNotification(row);
  row.viewed = true;
  return shown;
}

memberRoutes.get(apiEndpoints.listNotifications, (query, viewer) => ({
  result: pageOf(
    // Some things were meant for them when it happened, and no longer are.
    viewer.notifications.filter((one) => mayHear(one, viewer)),
    query,
    looked,
  ),
}));

memberRoutes.get(apiEndpoints.getNotificationCount, (_query, viewer) => ({
  result: viewer.unseen,
}));
memberRoutes.post(apiEndpoints.resetNotificationCount, (_sent, viewer) => {
  viewer.unseen = 0;
  // The same person's other phone hears of it, too.
  sendEvent(viewer._id, 'unseenNotificationsCount', { data: 0 });
});
