import * as rest from '../api/posts';
import { envelope, request, watchRequests } from './request';

export const postCardActions = {
  addNewLike: request('LIKE_PLUS', rest.addNewLike, { gives: envelope }),
  removeLike: request('LIKE_MINUS', rest.removeLike, { gives: envelope }),
};
export const watchPostCardSaga = watchRequests(postCardActions);
