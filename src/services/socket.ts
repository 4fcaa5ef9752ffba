import { WSS_URL } from '../config/endpoints';
import { log } from '../platform/log';
import type { Id, NotificationItem, RelationFlags, SocketEvents } from '../types/records';
import { eventEmitter } from './eventEmitter';
import { notification } from './recordDefaults';
import { reconnectWithBackoff } from './reconnectWithBackoff';
import { firstScreenReady } from './firstScreen';
import { withDefaults } from './records';
import { getUserId } from './session';
import { retryWhile } from './retry';

/**
 * Live events of the server. The connection lasts as long as the app, joins the rooms of whoever is
 * signed in, and tells the store what has happened.
 */

type Counter = 'ON_SOCKET_NEW_LIKE' | 'ON_SOCKET_NEW_COMMENT' | 'ON_SOCKET_NEW_SHARE';
type Action =
  | { type: Counter; params: { context_id: Id } }
  | { type: 'ON_NEW_NOTIFICATION'; data: NotificationItem }
  | { type: 'RELATION_CHANGED'; user: Id; flags: RelationFlags; at: number }
  | { type: 'ON_NOTIFICATION_COUNT'; count: number }
  | { type: 'ON_NOTIFY_NEW_POSTCARD'; params: SocketEvents['snackBarNotification'] }
  | { type: 'FANZONE_REQUEST_ARRIVED'; params: Id };

/** An event may lack any of its fields, or all. */
type Arrived<Payload> = Payload extends object
  ? { [Field in keyof Payload]?: Arrived<Payload[Field]> } | null | undefined
  : Payload | null | undefined;

const counterOf = new Map<string | null | undefined, Counter>([
  ['like', 'ON_SOCKET_NEW_LIKE'],
  ['comment', 'ON_SOCKET_NEW_COMMENT'],
  ['share', 'ON_SOCKET_NEW_SHARE'],
]);

const counted = (params: Arrived<SocketEvents['commonNotifications']>): Action[] => {
  const type = counterOf.get(params?.activity);
  const context_id = params?.context_id;
  return type && context_id ? [{ type, params: { context_id } }] : [];
};

/** The relation after somebody else's activity. */
const relationAfter: { [activity in string]?: RelationFlags } = {
  request: {
    is_teammate: false,
    is_teammate_request_sent: false,
    is_teammate_request_received: true,
  },
  accept: { is_teammate: true, is_teammate_request_sent: false },
};

const related = ({ activity, created_user: user }: NotificationItem): Action[] => {
  const flags = relationAfter[activity];
  return flags && user ? [{ type: 'RELATION_CHANGED', user, flags, at: Date.now() }] : [];
};

/** The store's actions for each event: none, when the field that matters is missing. */
export const actionsOf: {
  [Event in keyof SocketEvents]: (payload: Arrived<SocketEvents[Event]>) => Action[];
} = {
  updateNotificationAction: (payload) => {
    const data = withDefaults<NotificationItem>(payload?.data, notification);
    if (!data) return [];
    return [{ type: 'ON_NEW_NOTIFICATION', data }, ...counted(data), ...related(data)];
  },
  commonNotifications: counted,
  unseenNotificationsCount: (payload) =>
    Number.isFinite(payload?.data)
      ? [{ type: 'ON_NOTIFICATION_COUNT', count: Number(payload?.data) }]
      : [],
  snackBarNotification: (params) =>
    typeof params?.message === 'string' && params.message
      ? [{ type: 'ON_NOTIFY_NEW_POSTCARD', params: { message: params.message } }]
      : [],
  notificationAction: (payload) => {
    const zone = payload?.activity === 'zone request' && payload.details?.zone_id;
    return zone ? [{ type: 'FANZONE_REQUEST_ARRIVED', params: zone }] : [];
  },
};

let socket: SocketIOClient.Socket | undefined;
let open = () => {};

/** Version 2 of the library: newer ones don't speak the server's version of the protocol. */
const importLibrary = () => import('socket.io-client');

/** Needed even after the end of the session. */
const loadLibrary = (): ReturnType<typeof importLibrary> =>
  retryWhile(importLibrary, () => true).catch(loadLibrary);

/** Called once, by the root module. The first screen doesn't wait for it. */
export async function initSocketIO(dispatch: (action: Action) => void, address = WSS_URL) {
  await firstScreenReady;
  const { default: connect } = await loadLibrary();

  open = () => {
    socket = connect(address, { transports: ['websocket'], jsonp: false, forceNew: true });
    reconnectWithBackoff(socket);
    socket.on('connect', joinSocket);
    socket.on('disconnect', () => log('Live events are interrupted.'));
    for (const [event, toActions] of Object.entries(actionsOf)) {
      socket.on(event, (payload: never) => toActions(payload).forEach(dispatch));
    }
  };
  open();
}

/** Whether live events arrive. */
export const isLive = () => Boolean(socket?.connected);

/** Live events arrive from now on. Nobody sends the earlier ones again. */
export const liveStarts = eventEmitter();

/** Joins the rooms of whoever is signed in: at each connection, and right after a log-in. */
export async function joinSocket() {
  const connection = socket?.id;
  const user = await getUserId();
  // A connection that was renewed meanwhile belongs to somebody else.
  if (!socket || !connection || socket.id !== connection) return;
  socket.emit('room', user);
  socket.emit('room', 'commonSocketRoom');
  liveStarts.emit();
}

/** Leaves all rooms: after a log-out nothing more arrives for the person who has left. */
export function renewSocket() {
  // Until it is connected it is in no room, and then it joins those of whoever is there.
  if (!socket?.connected) return;
  // Opening this one again would leave a dead connection behind.
  socket.disconnect();
  open();
}
