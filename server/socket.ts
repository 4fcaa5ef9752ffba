import { Server } from 'socket.io';

import { server } from './http';

/** Live events. The app's client speaks the older protocol, which is let in here. */
const socket = new Server(server.server, { allowEIO3: true, cors: { origin: true } });

socket.on('connection', (client) => {
  client.on('room', (room: string) => client.join(String(room)));
});

export const sendEvent = (room: string, event: string, payload: unknown) =>
  socket.to(room).emit(event, payload);
