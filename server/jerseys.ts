/*
 * Draws the back of a person's jersey as an SVG picture. The name in the address leads to a
 * person, the person's facts lead to a team, and the team's colours, the jersey name and the
 * number are set into one fixed drawing.
 */
import { escaped, refuse, server } from './http';
import { people } from './world';
import { teams } from './world/teams';

/** Athletes without a photo show their back: name and number, in the colours of their team. */
server.get('/media/jerseys/:username.svg', ({ params }, reply) => {
  const { username } = params as { username: string };
  // The empty object stands in for an unknown name: facts is undefined then, and the check below
  // answers with the same 404 as for a person without facts or team.
  const { facts, jersey_name = '' } = people.find((one) => one.username === username) ?? {};
  const team = teams.find(({ fullName }) => fullName === facts?.sportsdata_team_name);
  if (!facts || !team) refuse('There is no such jersey.', 404);

  // The first colour fills the shirt, the second the background, the collar and the hems of the
  // sleeves.
  const [cloth, trim] = team.colors;
  // Who has no number yet is listed with this one.
  const number = facts.jersey_number === '00' ? '' : facts.jersey_number;
  // The name shrinks so that it fits between the shoulders: 7 letters still get the full size of
  // 24, 10 letters get 19. An empty name divides by zero, which gives Infinity, and so 24 again.
  reply.type('image/svg+xml').send(`
<svg xmlns="http://www.w3.org/2000/svg" width="240" height="240" viewBox="0 0 240 240">
  <radialGradient id="light" cy=".25" r=".8">
    <stop stop-color="#fff" stop-opacity=".65"/><stop offset="1" stop-color="#fff" stop-opacity="0"/>
  </radialGradient>
  <linearGradient id="folds">
    <stop stop-opacity=".35"/><stop offset=".2" stop-opacity="0"/>
    <stop offset=".8" stop-opacity="0"/><stop offset="1" stop-opacity=".35"/>
  </linearGradient>
  <path fill="#b9c8e8" d="M0 0h240v240H0z"/>
  <path fill="${trim}" fill-opacity=".85" d="M0 0h240v240H0z"/>
  <path fill="url(#light)" d="M0 0h240v240H0z"/>
  <path fill="${cloth}" d="M88 34 50 48Q24 58 14 92L-6 150l42 18 10-24v96h148v-96l10 24 42-18-20-58q-10-34-36-44l-38-14q-32 12-64 0z"/>
  <path fill="url(#folds)" d="M46 49.5 88 34q32 12 64 0l42 15.5V240H46z"/>
  <path fill="none" stroke="${trim}" stroke-width="7" d="M88 34q32 14 64 0M0 134l42 18M240 134l-42 18"/>
  <g fill="#fff" stroke="#0004" stroke-width="3" paint-order="stroke" text-anchor="middle" font-family="Inter, Roboto, Helvetica, Arial, sans-serif" font-weight="800">
    <text x="120" y="84" font-size="${Math.min(24, 190 / jersey_name.length)}">${escaped(jersey_name)}</text>
    <text x="120" y="184" font-size="104">${number}</text>
  </g>
</svg>`);
});
