import { WSS_URL } from '../config/endpoints';
import { log } from '../platform/log';
import type { SocketEvents } from '../types/records';
import { firstScreenStands } from './firstScreen';
import { getUserId } from './session';

/**
 * Live events of the server. The connection lasts as long as the app, joins the rooms of whoever is
 * signed in, and tells the store what has happened.
 */

type Action = { type: string; [field: string]: unknown };

const counterOf: Record<string, string | undefined> = {
  like: 'ON_SOCKET_NEW_LIKE',
  comment: 'ON_SOCKET_NEW_COMMENT',
  share: 'ON_SOCKET_NEW_SHARE',
};

const counted = (params: { activity: string }): Action[] => {
  const type = counterOf[params.activity];
  return type ? [{ type, params }] : [];
};

/** What each event tells the store. */
export const actionsOf: {
  [Event in keyof SocketEvents]: (payload: SocketEvents[Event]) => Action[];
} = {
  updateNotificationAction: ({ data }) => [{ type: 'ON_NEW_NOTIFICATION', data }, ...counted(data)],
  commonNotifications: counted,
  unseenNotificationsCount: ({ data }) => [{ type: 'ON_NOTIFICATION_COUNT', count: data }],
  snackBarNotification: (params) => [{ type: 'ON_NOTIFY_NEW_POSTCARD', params }],
  notificationAction: ({ activity, details }) =>
    activity === 'zone request'
      ? [{ type: 'FANZONE_REQUEST_ARRIVED', params: details.zone_id }]
      : [],
};

let socket: SocketIOClient.Socket | undefined;
let open = () => {};

/** Called once, by the root module. The first screen doesn't wait for it. */
export async function initSocketIO(dispatch: (action: Action) => void, address = WSS_URL) {
  await firstScreenStands;
  // Version 2 of the library: newer ones don't speak the server's version of the protocol.
  const { default: connect } = await import('socket.io-client');

  open = () => {
    socket = connect(address, { transports: ['websocket'], jsonp: false, forceNew: true });
    socket.on('connect', joinSocket);
    socket.on('disconnect', () => log('Live events are interrupted.'));
    for (const [event, toActions] of Object.entries(actionsOf)) {
      socket.on(event, (payload: never) => toActions(payload).forEach(dispatch));
    }
  };
  open();
}

/** Joins the rooms of whoever is signed in: at each connection, and right after a log-in. */
export async function joinSocket() {
  const connection = socket?.id;
  const user = await getUserId();
  // A connection that was renewed meanwhile belongs to somebody else.
  if (!socket || !connection || socket.id !== connection) return;
  socket.emit('room', user);
  socket.emit('room', 'commonSocketRoom');
}

/** Leaves all rooms: after a log-out nothing more arrives for the person who has left. */
export function renewSocket() {
  // Opening this one again would leave a dead connection behind.
  socket?.disconnect();
  open();
}
