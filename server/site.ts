import staticFiles from '@fastify/static';
import { existsSync } from 'node:fs';
import { join } from 'node:path';

import { server } from './http';

/** Pictures, clips and the built app. */

server.register(staticFiles, { root: join(__dirname, 'media'), prefix: '/media/' });

const builtApp = join(__dirname, '../dist/web');
if (existsSync(builtApp)) {
  server.register(staticFiles, { root: builtApp, prefix: '/', decorateReply: false });
}
