/*
 * Merges the requests of five modules into one object, from which the watcher is made, too: of two
 * equal keys the later spread wins.
 */
import { watchRequests } from '../request';
import { favourites } from './favourites';
import { history } from './history';
import { profile } from './profile';
import { sports } from './sports';
import { teammates } from './teammates';

export { lockerRoomReducer, updateLoginnedUserInfo } from './slice';

export const lockerRoomActions = {
  ...profile,
  ...teammates,
  ...history,
  ...favourites,
  ...sports,
};
export const watchLockerRoomSaga = watchRequests(lockerRoomActions);
