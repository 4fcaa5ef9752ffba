import cors from '@fastify/cors';

import { server } from './http';
import './areas/account';
import './areas/albums';
import './areas/comments';
import './areas/feed';
import './areas/home';
import './areas/lockerRoom';
import './areas/news';
import './areas/notifications';
import './areas/people';
import './areas/reels';
import './areas/report';
import './areas/sports';
import './areas/vote';
import './areas/write';
import './areas/zonePeople';
import './areas/zones';
import './chat';
import './dev';
import './jerseys';
import './phone';
import './site';
import './uploads';

// The app in the browser comes from the bundler's own port.
server.register(cors, { origin: true, methods: ['GET', 'POST', 'PATCH', 'PUT', 'DELETE'] });

/** The server with all that it answers, ready to listen. */
export { server };
