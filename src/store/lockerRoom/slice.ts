/*
 * Reduces three kinds of action to a new state object and returns the same object for the rest.
 * The person and the countries are replaced as a whole, while suggestions arrive in pages and are
 * joined by `withPage`. `FETCH_USER_PROFILE_SUCCESS` belongs to the union because a request of
 * this folder stores it, yet this reducer lets it pass.
 */
import type { ProfilePermissions, SignedInUser, UserProfile, UserRow } from '../../types/records';
import { withPage } from '../pages';

/** The state of people that screens share. */
type LockerRoomState = {
  /** The signed-in person, as of the last log-in or visit of the own page. */
  loginedUserInfo: Partial<SignedInUser & UserProfile>;
  teammateSuggestionList: UserRow[];
  countryList: unknown[];
};

export type LockerRoomAction =
  /** `src/store/profiles.ts` keeps it. */
  | {
      type: 'FETCH_USER_PROFILE_SUCCESS';
      userInfo: UserProfile;
      permission?: ProfilePermissions;
    }
  | { type: 'UPDATE_LOGINED_USER_INFO'; params: LockerRoomState['loginedUserInfo'] }
  | {
      type: 'TEAMMATE_SUGGESTION_LIST_SUCCESS';
      data?: { suggestions?: UserRow[] };
      page: number;
    }
  | { type: 'GET_COUNTRY_LIST_SUCCESS'; data: unknown[] };

export const updateLoginnedUserInfo = (params: LockerRoomState['loginedUserInfo']) =>
  ({ type: 'UPDATE_LOGINED_USER_INFO', params }) satisfies LockerRoomAction;

const atStart: LockerRoomState = {
  loginedUserInfo: {},
  teammateSuggestionList: [],
  countryList: [],
};

export function lockerRoomReducer(room = atStart, action: LockerRoomAction): LockerRoomState {
  switch (action.type) {
    case 'UPDATE_LOGINED_USER_INFO':
      // Nothing is merged here: whoever changes one field has to pass the others along, as
      // `useChangeOwnProfile` does.
      return { ...room, loginedUserInfo: action.params };
    case 'TEAMMATE_SUGGESTION_LIST_SUCCESS': {
      const { page, data } = action;
      // Page 1 starts the list anew, page 2 is appended, and a row with a known `_id` replaces the
      // earlier one. Without suggestions, page 1 empties the list and a later page keeps its rows.
      const suggestions = withPage(room.teammateSuggestionList, data?.suggestions, page);
      return { ...room, teammateSuggestionList: suggestions };
    }
    case 'GET_COUNTRY_LIST_SUCCESS':
      return { ...room, countryList: action.data };
    default:
      return room;
  }
}
