import { LOCAL_SERVER } from '../src/config/settings';
import { server } from './routes';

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
