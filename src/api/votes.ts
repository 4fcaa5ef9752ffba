import { apiEndpoints } from '../config/endpoints';
import { get, post } from './call';

export const barListForVoteLeaderBoard = get(apiEndpoints.barListForVoteLeaderBoard);
export const barSelectionVoteNow = post(apiEndpoints.barSelectionVoteNow);
export const listAndSearchBarListForVote = post(apiEndpoints.listAndSearchBarListForVote);
