import * as rest from '../../api/people';
import type { HttpReply } from '../../types/api';
import type { List } from '../../types/requests';
import { asItCame, envelope, mustAccept, payload, requestsOf, result } from '../request';
import type { LockerRoomAction } from './slice';

const request = requestsOf<LockerRoomAction>();

const pageWithCount = <Row>({ data: { data } }: HttpReply<List<Row> & { count?: number }>) => ({
  data: data.result,
  count: data.count,
});

/** Two steps in quick succession concern two people: both are heard to their end. */
const beside = { gives: envelope, together: true };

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
  /** Leaves alone whoever's page is on its way. */
  fetchRelation: request('FETCH_RELATION', rest.fetchUserProfileInfo, {
    gives: (reply) => result(reply).user,
    together: true,
  }),
  searchUserTeammates: request('SEARCH_USER_TEAMMATES', rest.searchTeammateAPI, {
    gives: result,
  }),
  searchUserTeammatesAndOtherUsers: request(
    'SEARCH_USER_TEAMMATES_AND_OTHER_USERS',
    rest.searchUsersFromLockerRoom,
    { gives: payload },
  ),
  searchGlobalTeammates: request('SEARCH_GLOBAL_TEAMMATES', rest.searchGlobalTeammates, {
    gives: payload,
  }),
  fetchUserIncomingTeammatesRequests: request(
    'FETCH_USER_INCOMING_TEAMMATES_REQUESTS',
    rest.fetchUserIncomingTeammatesRequests,
    { gives: payload },
  ),
  fetchUserSentTeammatesRequests: request(
    'FETCH_USER_SENT_TEAMMATES_REQUESTS',
    rest.fetchUserSentTeammatesRequests,
    { gives: payload },
  ),
  getTeammateSuggestionList: request('TEAMMATE_SUGGESTION_LIST', rest.listTeammatesSuggestionAPI, {
    stores: (reply, { page }) => ({
      type: 'TEAMMATE_SUGGESTION_LIST_SUCCESS',
      data: payload(reply),
      page,
    }),
    gives: payload,
    blames: asItCame,
  }),

  // Followers
  followersList: request('FETCH_FOLLOWERS_LIST', rest.fetchFollowersListApi, {
    gives: pageWithCount,
    blames: asItCame,
  }),
  searchFollowersList: request('SEARCH_FOLLOWERS_LIST', rest.searchFollowersListApi, {
    gives: result,
  }),
  followingList: request('FETCH_FOLLOWING_LIST', rest.fetchFollowingListApi, {
    gives: pageWithCount,
    blames: asItCame,
  }),
  searchFollowingList: request('SEARCH_FOLLOWING_LIST', rest.searchFollowingListApi, {
    gives: result,
  }),

  // Kept because the backend has them: no page sends these.
  listUserTeammates: request('LIST_USER_TEAMMATES', rest.listUserTeammatesAPI, {
    gives: payload,
  }),
  followUser: request('SEND_FOLLOW_REQUEST', rest.followUserApi, { gives: envelope }),
  unFollowUser: request('UN_FOLLOW_USER', rest.unfollowUserAPI, { gives: envelope }),
};
