import crests from './media/teams/teams.json';
import { LIVE_TICKS, tickOf, tonight } from './site/assets/draw.js';

const games = tonight(crests);

/** The number of the game that a team plays just now, as the page of a live match knows it. */
export function liveMatchOf(team: string, now = Date.now()) {
  const game = games.findIndex((pair) => pair.some(({ fullName }) => fullName === team));
  const isLive = game >= 0 && tickOf(game, now).tick < LIVE_TICKS;
  // Counted from 1: 0 means none.
  return isLive ? games.length + game : undefined;
}
