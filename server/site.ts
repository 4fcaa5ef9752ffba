import staticFiles from '@fastify/static';
import { existsSync, readFileSync, readdirSync } from 'node:fs';
import { join } from 'node:path';

import { markupAt } from '../src/platform/markupAt';
import { escaped, origin, refuse, server } from './http';
import { personOf } from './tokens';

/** Pictures, clips, the pages of the maker's web site, and the built app. */

server.register(staticFiles, { root: join(__dirname, 'media'), prefix: '/media/' });

const site = join(__dirname, 'site');
server.register(staticFiles, {
  root: join(site, 'assets'),
  prefix: '/site/assets/',
  decorateReply: false,
});

// The app puts the viewer's token at the end of a page's address, and the page greets its owner.
const pages = readdirSync(site).filter((file) => file.endsWith('.html'));
for (const path of ['/site/:page', '/site/:page/:token']) {
  server.get(path, ({ params, query }, reply) => {
    const { page, token } = {
      ...(query as object),
      ...(params as { page: string; token?: string }),
    };
    const file =
      pages.find((one) => one === `${page}.html`) ?? refuse('There is no such page.', 404);
    const viewer = personOf(token);
    const codes = [...(viewer?.favourites ?? [])].map((id) =>
      id.replace('team-', '').toUpperCase(),
    );
    const markup = readFileSync(join(site, file), 'utf8');
    reply
      .type('text/html')
      .send(
        markup.replace(
          '<html',
          (tag) =>
            `${tag} data-viewer="${escaped(viewer?.display_name ?? '')}" data-teams="${codes.join(' ')}"`,
        ),
      );
  });
}

/**
 * A browser can't read the pages to which people link. Only our own page may ask for them, and only
 * on this machine: others in the network would get at whatever runs here. Their links have no card.
 */
server.get('/dev/page', async ({ query, headers, socket }, reply) => {
  if (headers['sec-fetch-site'] === 'cross-site') refuse('Not for other sites.', 403);
  const { address } = query as { address: string };
  if (!/^https?:/i.test(address)) refuse('This is no web address.');
  reply.type('text/plain');
  if (socket.remoteAddress !== socket.localAddress) return '';
  return markupAt(address, fetch).catch(() => refuse('This page doesn’t answer.', 404));
});

/** Who follows an invitation gets the app. */
server.get('/site/invite', (_request, reply) => reply.redirect('/'));

/** … and who follows a shared post gets it there. */
server.get('/site/post/:id', (request, reply) => {
  const link = new URLSearchParams({ '+non_branch_link': origin(request) + request.url });
  reply.redirect(`/?${link}`);
});

const builtApp = join(__dirname, '../dist/web');
if (existsSync(builtApp)) {
  server.register(staticFiles, { root: builtApp, prefix: '/', decorateReply: false });
}
