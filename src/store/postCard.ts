import * as rest from '../api/posts';
import { envelope, request, watchRequests } from './request';

export const postCardActions = {
  addNewLike: request('LIKE_PLUS', rest.addNewLike, { gives: envelope }),
  removeLike: request('LIKE_MINUS', rest.removeLike, { gives: envelope }),
  addDislike: request('DISLIKE_PLUS', rest.addDislike, { gives: envelope }),
  removeDisLike: request('DISLIKE_MINUS', rest.removeDisLike, { gives: envelope }),
  addNewHotTake: request('HOTTAKE_PLUS', rest.addNewHotTake, { gives: envelope }),
  removeHotTake: request('HOTTAKE_MINUS', rest.removeHotTake, { gives: envelope }),
};
export const watchPostCardSaga = watchRequests(postCardActions);
