import * as rest from '../../api/sportsHistory';
import {
  asItCame,
  envelope,
  mustAccept,
  payload,
  payloadOnly,
  request,
  result,
  resultOnly,
  wholeReply,
} from '../request';

/** Whoever adds, deletes or does two things in a row hears of both. */
const together = true;

export const history = {
  fetchUserSportsHistory: request('FETCH_USER_SPORTS_HISTORY', rest.fetchSportsHistory, {
    gives: envelope,
  }),
  fetchUserSportsHistorySpecific: request(
    'FETCH_USER_SPORTS_HISTORY_SPECIFIC',
    rest.fetchSportsHistory,
    { gives: payload },
  ),
  addNewAthletics: request('ADD_NEW_ATHLETICS', mustAccept(rest.addNewAthleticsAPI), {
    ...resultOnly,
    together,
  }),
  addNewFandom: request('ADD_NEW_FANDOM', mustAccept(rest.addNewFandomAPI), {
    ...payloadOnly,
    together,
  }),
  addNewBucketList: request('ADD_NEW_BUCKET_LIST', mustAccept(rest.addNewBucketListAPI), {
    ...resultOnly,
    together,
  }),
  listAllAthletics: request('LIST_ALL_ATHLETICS', rest.listAllAthleticsAPI, {
    gives: result,
    blames: asItCame,
  }),
  listAllFandom: request('LIST_ALL_FANDOM', rest.listAllFandomAPI, {
    gives: result,
    blames: asItCame,
  }),
  listAllBucketList: request('LIST_ALL_BUCKET_LIST', rest.listAllBucketListAPI, {
    gives: result,
    blames: asItCame,
  }),
  deleteFandom: request('DELETE_FANDOM', mustAccept(rest.deleteFandomApi), {
    ...payloadOnly,
    together,
  }),
  performBucketListTask: request('PERFORM_BUCKET_LIST', mustAccept(rest.performBucketListTask), {
    ...wholeReply,
    together,
  }),
};
