/*
 * Ties the calls about teammates and followers to action types and says what the asker gets of
 * each reply. The five steps between two people go through `mustAccept` and share the options in
 * `beside`. Only the suggestions name a `stores` action, which the reducer in `./slice` turns into
 * state; the other requests here name none.
 */
import * as rest from '../../api/people';
import type { HttpReply } from '../../types/api';
import type { List } from '../../types/requests';
import { asItCame, envelope, mustAccept, payload, requestsOf, result } from '../request';
import type { LockerRoomAction } from './slice';

/**
 * Bound to `LockerRoomAction`, because `stores` below makes one of these for the reducer.
 */
const request = requestsOf<LockerRoomAction>();

/**
 * Unwraps two levels of `data`: `{ data: { data: { result: [a, b], count: 25 } } }` becomes `{
 * data: [a, b], count: 25 }`. The count may be undefined, but a reply without the inner `data`
 * throws.
 */
const pageWithCount = <Row>({ data: { data } }: HttpReply<List<Row> & { count?: number }>) => ({
  data: data.result,
  count: data.count,
});

/** Two steps in quick succession concern two people: neither replaces the other. */
const beside = { mapResult: envelope, concurrent: true };

export const teammates = {
  addTeammateReq: request('SEND_TEAMMATES_REQ', mustAccept(rest.sendTeammatesReqAPI), beside),
  acceptTeammateReq: request(
    'ACCEPT_TEAMMATES_REQ',
    mustAccept(rest.acceptTeammatesReqAPI),
    beside,
  ),
  rejectTeammateReq: request(
    'REJECT_TEAMMATES_REQ',
    mustAccept(rest.rejectTeammatesReqAPI),
    beside,
  ),
  cancelTeammateReq: request(
    'CANCEL_TEAMMATES_REQ',
    mustAccept(rest.cancelTeammatesReqAPI),
    beside,
  ),
  removeTeammate: request('REMOVE_TEAMMATE', mustAccept(rest.removeTeammateAPI), beside),
  /** Doesn't replace the request of a page. */
  fetchRelation: request('FETCH_RELATION', rest.fetchUserProfileInfo, {
    // The asker gets the user alone. `fetchProfileInfo` calls the same API function, but also
    // stores the profile with its permissions.
    mapResult: (reply) => result(reply).user,
    concurrent: true,
  }),
  searchUserTeammates: request('SEARCH_USER_TEAMMATES', rest.searchTeammateAPI, {
    mapResult: result,
  }),
  searchUserTeammatesAndOtherUsers: request(
    'SEARCH_USER_TEAMMATES_AND_OTHER_USERS',
    rest.searchUsersFromLockerRoom,
    { mapResult: payload },
  ),
  searchGlobalTeammates: request('SEARCH_GLOBAL_TEAMMATES', rest.searchGlobalTeammates, {
    mapResult: payload,
  }),
  fetchUserIncomingTeammatesRequests: request(
    'FETCH_USER_INCOMING_TEAMMATES_REQUESTS',
    rest.fetchUserIncomingTeammatesRequests,
    { mapResult: payload },
  ),
  fetchUserSentTeammatesRequests: request(
    'FETCH_USER_SENT_TEAMMATES_REQUESTS',
    rest.fetchUserSentTeammatesRequests,
    { mapResult: payload },
  ),
  getTeammateSuggestionList: request('TEAMMATE_SUGGESTION_LIST', rest.listTeammatesSuggestionAPI, {
    // The page is taken from the request's parameters, since the reducer needs it to choose
    // between starting the list anew and appending. The asker gets the same `payload` through
    // `mapResult`.
    stores: (reply, { page }) => ({
      type: 'TEAMMATE_SUGGESTION_LIST_SUCCESS',
      data: payload(reply),
      page,
    }),
    mapResult: payload,
    mapError: asItCame,
  }),

  // Followers
  followersList: request('FETCH_FOLLOWERS_LIST', rest.fetchFollowersListApi, {
    mapResult: pageWithCount,
    mapError: asItCame,
  }),
  searchFollowersList: request('SEARCH_FOLLOWERS_LIST', rest.searchFollowersListApi, {
    mapResult: result,
  }),
  followingList: request('FETCH_FOLLOWING_LIST', rest.fetchFollowingListApi, {
    mapResult: pageWithCount,
    mapError: asItCame,
  }),
  searchFollowingList: request('SEARCH_FOLLOWING_LIST', rest.searchFollowingListApi, {
    mapResult: result,
  }),

  // Kept because the backend has them: no page sends these.
  listUserTeammates: request('LIST_USER_TEAMMATES', rest.listUserTeammatesAPI, {
    mapResult: payload,
  }),
  followUser: request('SEND_FOLLOW_REQUEST', rest.followUserApi, { mapResult: envelope }),
  unFollowUser: request('UN_FOLLOW_USER', rest.unfollowUserAPI, { mapResult: envelope }),
};
