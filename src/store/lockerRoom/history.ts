import * as rest from '../../api/sportsHistory';
import {
  asItCame,
  envelope,
  mustAccept,
  mustBeGone,
  payload,
  payloadOnly,
  request,
  result,
  resultOnly,
  wholeReply,
} from '../request';

/** Two changes in a row both get their answer. */
const concurrent = true;

export const history = {
  fetchUserSportsHistory: request('FETCH_USER_SPORTS_HISTORY', rest.fetchSportsHistory, {
    mapResult: envelope,
  }),
  fetchUserSportsHistorySpecific: request(
    'FETCH_USER_SPORTS_HISTORY_SPECIFIC',
    rest.fetchSportsHistory,
    { mapResult: payload },
  ),
  addNewAthletics: request('ADD_NEW_ATHLETICS', mustAccept(rest.addNewAthleticsAPI), {
    ...resultOnly,
    concurrent,
  }),
  addNewFandom: request('ADD_NEW_FANDOM', mustAccept(rest.addNewFandomAPI), {
    ...payloadOnly,
    concurrent,
  }),
  addNewBucketList: request('ADD_NEW_BUCKET_LIST', mustAccept(rest.addNewBucketListAPI), {
    ...resultOnly,
    concurrent,
  }),
  listAllAthletics: request('LIST_ALL_ATHLETICS', rest.listAllAthleticsAPI, {
    mapResult: result,
    mapError: asItCame,
  }),
  listAllFandom: request('LIST_ALL_FANDOM', rest.listAllFandomAPI, {
    mapResult: result,
    mapError: asItCame,
  }),
  listAllBucketList: request('LIST_ALL_BUCKET_LIST', rest.listAllBucketListAPI, {
    mapResult: result,
    mapError: asItCame,
  }),
  deleteFandom: request('DELETE_FANDOM', mustBeGone(rest.deleteFandomApi), {
    ...payloadOnly,
    concurrent,
  }),
  performBucketListTask: request('PERFORM_BUCKET_LIST', mustAccept(rest.performBucketListTask), {
    ...wholeReply,
    concurrent,
  }),
};
