/*
 * Runs a vote in which each person picks one bar for good. The picks live in one map from person
 * to bar id, and no totals are stored: the leaderboard counts them afresh from that map whenever
 * it is asked for.
 */
import { apiEndpoints } from '../../src/config/endpoints';
import type { Id } from '../../src/types/records';
import { memberRoutes, publicRoutes, pageOf, refuse } from '../http';
import { people, type Person } from '../world';

/** The vote for the bar that hosts the cup. */

const bars = [
  'The Long Bench',
  'Overtime on High',
  'Fourth & Thirsty',
  'The Loud Corner',
  'Two-Minute Grill',
  'Nine Innings',
].map((title, index) => ({ _id: `bar-${index + 1}`, title }));

/** A reset brings new people, who have yet to vote. */
const votes = new WeakMap<Person, Id>();

/**
 * Bars with equally many votes keep their order from `bars`, since the sort is stable.
 */
const ranked = () =>
  bars
    .map((bar) => ({
      ...bar,
      voted_users: people.filter((one) => votes.get(one) === bar._id).map(({ _id }) => _id),
    }))
    .sort((one, other) => other.voted_users.length - one.voted_users.length);

publicRoutes.get(apiEndpoints.barListForVoteLeaderBoard, () => ({ result: ranked() }));

publicRoutes.post(apiEndpoints.listAndSearchBarListForVote, ({ term, ...query }) => {
  // A blank term is contained in every title, so it finds all the bars.
  const found = bars.filter(({ title }) => title.toLowerCase().includes(term.trim().toLowerCase()));
  return { result: pageOf(found, query, (bar) => bar), coming_soon: false };
});

memberRoutes.post(apiEndpoints.barSelectionVoteNow, ({ votes_id }, viewer) => {
  if (!bars.some(({ _id }) => _id === votes_id)) refuse('This bar is not in the race.', 404);
  // Without this check a second vote would silently replace the first.
  if (votes.has(viewer)) refuse('You have voted already.');
  votes.set(viewer, votes_id);
});

memberRoutes.post(apiEndpoints.getUserDetails, (_sent, viewer) => ({
  user: { has_voted: Number(votes.has(viewer)) },
}));
