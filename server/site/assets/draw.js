/** Who plays whom, and when: for the pages with scores, and for the server. */

export const TICK = 5000;
export const LIVE_TICKS = 360;
const PAUSE_TICKS = 40;

/**
 * A game takes half an hour, and a new one follows.
 *
 * @param {number} game
 * @param {number} time
 */
export function tickOf(game, time) {
  const ticks = Math.floor(time / TICK) + game * 67;
  const length = LIVE_TICKS + PAUSE_TICKS;
  return { round: Math.floor(ticks / length), tick: ticks % length };
}

/**
 * Every team of a league meets all others in turn, at home and away. Round 0 is tonight's. Whose turn
 * it is to meet a team that plays nobody has a day off.
 *
 * @template {{ league: string, playsNobody?: boolean }} Team
 * @param {Team[]} teams
 * @param {string} league
 * @param {number} round
 * @returns {Team[][]}
 */
export function roundOf(teams, league, round) {
  const [first, ...others] = teams.filter((team) => team.league === league);
  if (!first) return [];
  const turn = (((Math.ceil(round / 2) - 1) % others.length) + others.length) % others.length;
  const row = [first, ...others.slice(turn), ...others.slice(0, turn)];
  const pairs = row
    .slice(0, row.length / 2)
    .map((team, place) => [team, row[row.length - 1 - place]])
    .filter((pair) => !pair.some(({ playsNobody }) => playsNobody));
  return round % 2 ? pairs.map(([home, away]) => [away, home]) : pairs;
}

/**
 * One game of each league after the other.
 *
 * @template {{ league: string, playsNobody?: boolean }} Team
 * @param {Team[]} teams
 * @returns {Team[][]}
 */
export function tonight(teams) {
  const leagues = ['nfl', 'nba', 'nhl', 'mlb', 'ncaafb', 'ncaamb'];
  return [0, 1, 2]
    .flatMap((place) => leagues.map((league) => roundOf(teams, league, 0)[place]))
    .filter(Boolean);
}
