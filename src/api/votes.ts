/*
 * Builds the calls that list bars, search them and vote for one.
 */
import { apiEndpoints } from '../config/endpoints';
import { votedFor } from '../services/recordDefaults';
import { get, post } from './call';

export const barListForVoteLeaderBoard = get(apiEndpoints.barListForVoteLeaderBoard, {
  result: [votedFor],
});
export const barSelectionVoteNow = post(apiEndpoints.barSelectionVoteNow);
/**
 * `coming_soon` stands beside `result`, so it can be read even when the list is empty.
 */
export const listAndSearchBarListForVote = post(apiEndpoints.listAndSearchBarListForVote, {
  result: [votedFor],
  coming_soon: false,
});
