import cors from '@fastify/cors';

import { server } from './http';
import './account';
import './comments';
import './customFeeds';
import './dev';
import './favourites';
import './news';
import './notifications';
import './people';
import './phone';
import './posts';
import './site';
import './uploads';
import './zones';

// The app in the browser comes from the bundler's own port.
server.register(cors, { origin: true, methods: ['GET', 'POST', 'PATCH', 'PUT', 'DELETE'] });

/** The server with all that it answers, ready to listen. */
export { server };
