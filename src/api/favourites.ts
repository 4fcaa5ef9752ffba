/*
 * Builds the calls that add, remove and list favourite teams, players, sports and channels. The
 * answers differ in form: some hold one list straight under `result`, others several lists under
 * names of their own, so a reader of one can't be pointed at another unchanged.
 */
import { apiEndpoints } from '../config/endpoints';
import { permission, player, team } from '../services/recordDefaults';
import { post } from './call';

export const addFavouritesApi = post(apiEndpoints.addFavourites);
export const addFavTeamsApi = post(apiEndpoints.addFavTeams);
export const addFavPlayersApi = post(apiEndpoints.addFavPlayers);
export const removeFavourites = post(apiEndpoints.removeFavourites);
export const removeFavouriteTeam = post(apiEndpoints.removeTeam);
export const removeFavouritePlayer = post(apiEndpoints.removePlayer);
/**
 * Players come under `celebrity`, not `player`, and `permission` stands beside `result`.
 */
export const listUserFavoritesAPI = post(apiEndpoints.listUserFavorites, {
  result: { team: [team], celebrity: [player] },
  permission,
});
/**
 * The lists lie under `userData` here, where the calls around it use `result`.
 */
export const getUserDataAPI = post(apiEndpoints.getUserLatestData, {
  userData: { favourite_teams: [], favourites: [] },
});
export const getAllFavourites = post(apiEndpoints.getAllFavourites, {
  result: { celebrity: [], sport: [], team: [] },
});
export const getFavouriteTeams = post(apiEndpoints.getFavouriteTeams, { result: [] });
export const getFavouriteCelebrities = post(apiEndpoints.getFavouritePlayers, { result: [] });
export const getFavouriteSports = post(apiEndpoints.getFavouriteSports, { result: [] });
export const getFavouriteChannels = post(apiEndpoints.getFavouriteChannels, { result: [] });
