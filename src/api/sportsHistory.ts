/*
 * Builds the calls for a user's athletics, fandom and bucket list. One call fetches the three
 * together, and each also has calls of its own to add and list entries.
 */
import { apiEndpoints } from '../config/endpoints';
import { athletics, fandom, permission, task } from '../services/recordDefaults';
import { post, postForm } from './call';

const album = { fandom: [fandom] } as const;
/**
 * The keys 1 to 4 become strings in the object, so `result[1]` and `result['1']` are the same
 * album.
 */
export const fetchSportsHistory = post(apiEndpoints.sportsHistory, {
  result: {
    athletics: [athletics],
    fandom: [fandom],
    bucketlist: [task],
    1: album,
    2: album,
    3: album,
    4: album,
  },
  permission,
});

/**
 * `_id` comes after the spread, so that it replaces one that `athletics` may bring. The new
 * bucket-list task below depends on the same order.
 */
export const addNewAthleticsAPI = post(apiEndpoints.athleticsCreate, {
  result: { ...athletics, _id: '' },
});
export const listAllAthleticsAPI = post(apiEndpoints.listAthletics, { result: [athletics] });

export const addNewFandomAPI = postForm(apiEndpoints.fandomCreate);
export const listAllFandomAPI = post(apiEndpoints.listFandom, { result: [fandom] });
export const deleteFandomApi = post(apiEndpoints.deleteFandom);

export const addNewBucketListAPI = post(apiEndpoints.bucketListCreate, {
  result: { ...task, _id: '' },
});
export const listAllBucketListAPI = post(apiEndpoints.listBucketList, { result: [task] });
export const performBucketListTask = post(apiEndpoints.performBucketListTask);
