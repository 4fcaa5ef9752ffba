/*
 * Loads what new people can choose from and sends the favourites they add. All requests name the
 * same loading flag, so `isLoading` is one boolean that holds the last value sent, not a count of
 * requests. Sports and channels go into the state by `stores`, whereas teams, leagues and search
 * results reach the asker by `mapResult`.
 */
import * as favourites from '../api/favourites';
import { fetchTopChannels } from '../api/feeds';
import * as sports from '../api/sports';
import type { Sport } from '../types/records';
import { asItCame, envelope, requestsOf, result, watchRequests } from './request';

/** The choices for new people. */
type OnboardingState = {
  favSports: Sport[];
  favTeams: unknown[];
  leagues: unknown[];
  favChannels: unknown[];
  isLoading: boolean;
  /**
   * False as long as nothing has failed, then whatever the latest failure brought.
   */
  error: unknown;
};

type OnboardingAction =
  | { type: 'FAV_SPORTS'; data: Sport[] }
  | { type: 'FAV_TEAM' | 'FAV_CHANNELS'; data: unknown[] }
  /** The home plate follows this flag, too: its news and zones give way while it is up. */
  | { type: 'SENDING_REQUEST'; sending: boolean }
  | { type: 'FETCHING_DATA_FAILURE'; error: unknown };

const atStart: OnboardingState = {
  favSports: [],
  favTeams: [],
  leagues: [],
  favChannels: [],
  isLoading: false,
  error: false,
};

export function onboardingReducer(onboarding = atStart, action: OnboardingAction): OnboardingState {
  switch (action.type) {
    case 'FAV_SPORTS':
      // Rows and flag change in one update, so no screen sees the new rows while they still count
      // as loading.
      return { ...onboarding, favSports: action.data, isLoading: false };
    case 'FAV_TEAM':
      return { ...onboarding, favTeams: action.data, isLoading: false };
    case 'FAV_CHANNELS':
      return { ...onboarding, favChannels: action.data, isLoading: false };
    case 'SENDING_REQUEST':
      // For the requests that add favourites this is the only case that clears the flag, as they
      // name neither `stores` nor `storesFailure`.
      return { ...onboarding, isLoading: action.sending };
    case 'FETCHING_DATA_FAILURE':
      return { ...onboarding, isLoading: false, error: action.error };
    default:
      return onboarding;
  }
}

const request = requestsOf<OnboardingAction>();
const loadingFlag = 'SENDING_REQUEST';
/**
 * Without `as const` the type would widen to `string` and no longer fit `OnboardingAction`.
 */
const storesFailure = (error: unknown) => ({ type: 'FETCHING_DATA_FAILURE' as const, error });
/** Several favourites may be added at once. */
const change = { loadingFlag, mapResult: envelope, concurrent: true } as const;

/**
 * The loads of sports, teams, leagues and channels report a failure to the state. Adding
 * favourites and searching teams don't, so `error` stays as it was after them.
 */
export const onboardingActions = {
  fetchSports: request('FETCH_FAV_SPORTS', sports.fetchGamesList, {
    loadingFlag,
    stores: (reply) => ({ type: 'FAV_SPORTS', data: result(reply) }),
    storesFailure,
  }),
  fetchTeam: request('FETCH_FAV_TEAM', sports.fetchTopTeamList, {
    loadingFlag,
    mapResult: result,
    storesFailure,
  }),
  fetchLeagues: request('FETCH_LEAGUES', sports.fetchTopLeagues, {
    loadingFlag,
    mapResult: result,
    storesFailure,
  }),
  addFavourites: request('ADD_FAVOURITES', favourites.addFavouritesApi, change),
  addFavouriteTeams: request('ADD_FAVOURITES_TEAMS', favourites.addFavTeamsApi, change),
  addFavouritePlayers: request('ADD_FAVOURITES_PLAYERS', favourites.addFavPlayersApi, change),

  // Kept because the backend has them: no page sends these.
  fetchChannels: request('FETCH_FAV_CHANNELS', fetchTopChannels, {
    loadingFlag,
    stores: (reply) => ({ type: 'FAV_CHANNELS', data: result(reply) }),
    storesFailure,
  }),
  searchFavTeams: request('SEARCH_FAV_TEAM', sports.searchFavTeamsApi, {
    loadingFlag,
    mapResult: result,
    mapError: asItCame,
  }),
};
export const watchOnboardingInfo = watchRequests(onboardingActions);
