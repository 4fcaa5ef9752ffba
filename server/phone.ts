import { escaped, server } from './http';
import { people } from './world';

/**
 * The page that `npm start` opens: the app in a phone's frame, beside it the people one can sign in
 * as. The app measures its window once, so it can't run at a desktop's size.
 */

const app = process.env.APP_URL ?? '/';

const whoItIs = ({ status, role, first_time_login, verified }: (typeof people)[number]) =>
  [
    status === 0 && 'deactivated',
    role === 'zazarazoveriz' && 'official account',
    first_time_login === 1 && 'first log-in',
    verified === 1 && 'verified',
  ]
    .filter(Boolean)
    .join(', ');

server.get('/phone', (_request, reply) => {
  reply.type('text/html').send(`<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Varno on a phone</title>
<style>
  body { margin: 0; min-height: 100vh; display: flex; flex-wrap: wrap; gap: 48px; align-items: center;
    justify-content: center; background: #00080a; color: #fff; font: 15px/1.5 system-ui, sans-serif }
  iframe { width: 390px; height: 812px; border: 10px solid #2a2a2a; border-radius: 40px; background: #fff }
  h1 { font-size: 20px } p { color: #bfbfbf; max-width: 340px }
  td { padding: 4px 16px 4px 0 } td:last-child { color: #949494 }
  code { user-select: all }
</style>
<script>if (innerWidth < 500) location.replace(${JSON.stringify(app)})</script>
<iframe src="${escaped(app)}" title="Varno" allow="autoplay; clipboard-write; fullscreen"></iframe>
<main>
  <h1>Sign in as …</h1>
  <table>
    ${people
      .slice(0, 14)
      .map(
        (person) =>
          `<tr><td><code>${escaped(person.email)}</code><td>${escaped(whoItIs(person) || person.display_name)}`,
      )
      .join('\n    ')}
  </table>
  <p>Everybody's password is <code>${escaped(people[0].password)}</code>. The world starts anew with the server.</p>
</main>
</html>`);
});
