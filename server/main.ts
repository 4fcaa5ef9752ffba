import cors from '@fastify/cors';

import { LOCAL_SERVER } from '../src/config/settings';
import { server } from './http';
import './account';
import './dev';
import './phone';
import './posts';
import './site';

// The app in the browser comes from the bundler's own port.
server.register(cors, { origin: true, methods: ['GET', 'POST', 'PATCH', 'PUT', 'DELETE'] });

const port = Number(process.env.SERVER_PORT || new URL(LOCAL_SERVER).port);
// Only this machine is let in, unless a setting opens the door to phones on the same network.
const host = process.env.SERVER_HOST || '127.0.0.1';

server.listen({ port, host }).then(
  (address) => console.log(`The local server listens on ${address}`),
  (failure) => {
    console.error(
      failure.code === 'EADDRINUSE'
        ? `Port ${port} is in use. End what runs there, or choose another with SERVER_PORT in .env.`
        : failure.message,
    );
    process.exit(1);
  },
);
