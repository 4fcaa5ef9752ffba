import { LIVE_TICKS, TICK, roundOf, tickOf, tonight } from './draw.js';

/**
 * Tonight's games. Their scores follow from the clock alone, so every page shows the same ones,
 * also after a reload.
 */

/** How often in a tick somebody scores, and how much. */
const sports = {
  nfl: { name: 'NFL', parts: 4, minutes: 15, part: 'Q', chance: 0.023, points: [7, 3, 7] },
  nba: { name: 'NBA', parts: 4, minutes: 12, part: 'Q', chance: 0.27, points: [2, 2, 3] },
  nhl: { name: 'NHL', parts: 3, minutes: 20, part: 'P', chance: 0.017, points: [1] },
  mlb: { name: 'MLB', parts: 9, part: 'Inning ', chance: 0.025, points: [1, 1, 2] },
  ncaafb: { name: 'College', parts: 4, minutes: 15, part: 'Q', chance: 0.023, points: [7, 3, 7] },
  ncaamb: { name: 'College', parts: 2, minutes: 20, part: 'H', chance: 0.2, points: [2, 2, 3] },
};

/** A number from 0 to 1 that looks like chance and is always the same. */
function chance(...seeds) {
  let mix = 17;
  for (const seed of seeds) mix = Math.imul(mix ^ seed, 0x9e3779b1) ^ (mix >>> 15);
  mix = Math.imul(mix ^ (mix >>> 13), 0x85ebca6b);
  return ((mix ^ (mix >>> 16)) >>> 0) / 2 ** 32;
}

function clockOf({ parts, minutes, part }, tick) {
  if (tick >= LIVE_TICKS) return 'Final';
  const inParts = (tick / LIVE_TICKS) * parts;
  const now = Math.floor(inParts);
  if (!minutes) return `${part}${now + 1}`;
  const seconds = Math.round((1 - (inParts - now)) * minutes * 60);
  return `${part}${now + 1} ${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;
}

function gameAt(time, pair, index) {
  const { round, tick } = tickOf(index, time);
  return play(pair, index, round, tick);
}

/** A game up to one of its ticks. */
function play([home, away], index, round, tick) {
  const sport = sports[home.league];
  const isLive = tick < LIVE_TICKS;
  const scores = [0, 0];
  const events = [];
  const score = (past, clock) => {
    const side = chance(past, index, round) < 0.5 ? 0 : 1;
    const points = sport.points[past % sport.points.length];
    scores[side] += points;
    events.push({ clock, side, points, scores: [...scores] });
  };
  for (let past = 0; past < Math.min(tick, LIVE_TICKS); past++) {
    if (chance(index, round, past) <= sport.chance) score(past, clockOf(sport, past));
  }
  // Nobody goes home with a draw.
  if (!isLive && scores[0] === scores[1]) score(LIVE_TICKS, 'Extra time');
  return {
    id: index,
    sport: sport.name,
    clock: clockOf(sport, tick),
    isLive,
    events,
    teams: [home, away].map((team, side) => ({
      ...team,
      score: scores[side],
      isBehind: scores[side] < scores[1 - side],
    })),
  };
}

// Without a network there are no games. The app loads the page anew once there is one.
const teams = await fetch('/media/teams/teams.json').then(
  (reply) => reply.json(),
  () => [],
);
const inTurn = tonight(teams);

/** Who looks at the page, when the app's address for it named somebody, and whom they cheer for. */
export const { viewer, teams: favourites = '' } = document.documentElement.dataset;
const isTheirs = (pair) => pair.some(({ code }) => favourites.split(' ').includes(code));

/** Shows the games now and at every change, those of the viewer's teams first. */
export function watchGames(show) {
  const draw = () => {
    const now = inTurn.map((pair, index) => ({
      ...gameAt(Date.now(), pair, index),
      isTheirs: isTheirs(pair),
    }));
    show(now.sort((one, other) => other.isTheirs - one.isTheirs));
  };
  draw();
  setInterval(draw, TICK);
}

// What the news tell of games that are over: who was at home, the round, the scores …
const told = { 'NBM -1': [101, 102], 'NBM -4': [131, 130] };
// … and who keeps winning. The first of them beats the others, too.
const winning = ['JHK', 'GRG', 'MWA', 'MBM', 'SCO', 'LMF', 'SMC', 'WPS', 'EMA'];

function resultOf([home, away], round) {
  const game = play([home, away], teams.indexOf(home), round, LIVE_TICKS);
  const scores = game.teams.map(({ score }) => score);
  const winner = winning.find((code) => code === home.code || code === away.code);
  const hasWon = !winner || scores[winner === home.code ? 0 : 1] === Math.max(...scores);
  return told[`${home.code} ${round}`] ?? (hasWon ? scores : scores.reverse());
}

const DAYS_BETWEEN = { nfl: 7, ncaafb: 7, nba: 2, ncaamb: 3, nhl: 2, mlb: 1 };

/** A team's games from one round to another, the first one first. `id` is the number that the app knows it by. */
export function scheduleOf(id, from, to) {
  const team = teams[id - 4100];
  if (!team) return [];
  const rounds = Array.from({ length: to - from + 1 }, (_, index) => from + index);
  return rounds.flatMap((round) => {
    const pairs = roundOf(teams, team.league, round);
    const place = pairs.findIndex((pair) => pair.includes(team));
    if (place < 0) return [];
    const pair = pairs[place];
    const side = pair.indexOf(team);
    const day = new Date();
    day.setDate(day.getDate() + round * DAYS_BETWEEN[team.league]);
    day.setHours(18 + ((place + round + 100) % 3), 30 * (place % 2), 0, 0);
    const scores = resultOf(pair, round);
    return {
      day,
      isAtHome: side === 0,
      other: pair[1 - side],
      scores: [scores[side], scores[1 - side]],
    };
  });
}

export const crest = ({ file }, loading = 'eager') =>
  `<img src="/media/teams/${file}" alt="" decoding="sync" loading="${loading}" />`;

export const when = ({ sport, clock, isLive }) =>
  `<div class="when"><span class="${isLive ? 'live' : ''}">${clock}</span><span>${sport}</span></div>`;

/** Sends a text to the app, which shows this page in a web view or, in a browser, in a frame. */
export const tellApp = (text) =>
  window.ReactNativeWebView
    ? window.ReactNativeWebView.postMessage(text)
    : window.parent.postMessage(text, '*');
