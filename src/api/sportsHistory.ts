import { apiEndpoints } from '../config/endpoints';
import { post, postForm } from './call';

export const fetchSportsHistory = post(apiEndpoints.sportsHistory);

export const addNewAthleticsAPI = post(apiEndpoints.athleticsCreate);
export const listAllAthleticsAPI = post(apiEndpoints.listAthletics);

export const addNewFandomAPI = postForm(apiEndpoints.fandomCreate);
export const listAllFandomAPI = post(apiEndpoints.listFandom);
export const deleteFandomApi = post(apiEndpoints.deleteFandom);

export const addNewBucketListAPI = post(apiEndpoints.bucketListCreate);
export const listAllBucketListAPI = post(apiEndpoints.listBucketList);
export const performBucketListTask = post(apiEndpoints.performBucketListTask);
