import { Server, type Socket } from 'socket.io';

import type { Id, SocketEvents } from '../src/types/records';
import { fullAddresses } from './addresses';
import { server } from './http';

/** Live events. The app's client speaks the older protocol, which is let in here. */
const socket = new Server(server.server, { allowEIO3: true, cors: { origin: true } });

socket.on('connection', (client) => {
  client.on('room', (room: string) => client.join(String(room)));
});

/** Sends a client an event with addresses that it can reach. */
export function tell(client: Socket, event: string, payload: unknown) {
  const address = fullAddresses(`http://${client.handshake.headers.host}`);
  client.emit(event, JSON.parse(JSON.stringify(payload, address)));
}

/** Every client joins it. A room of one's own is named by the person's id. */
export const EVERYBODY = 'commonSocketRoom';

/** Sends an event to each client of a room once. `isFor` may pass some by, whose rooms tell who they are. Gives their number. */
export function sendEvent<Name extends keyof SocketEvents>(
  room: Id,
  event: Name,
  payload: SocketEvents[Name],
  isFor: (rooms: Set<Id>) => boolean = () => true,
) {
  const hearers = Array.from(socket.sockets.sockets.values()).filter(
    ({ rooms }) => rooms.has(room) && isFor(rooms),
  );
  hearers.forEach((client) => tell(client, event, payload));
  return hearers.length;
}

/** As at a restart: every client is sent away. */
export const disconnectApps = () => socket.disconnectSockets();
