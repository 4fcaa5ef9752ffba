import { apiEndpoints } from '../config/endpoints';
import { post } from './call';

export const addFavouritesApi = post(apiEndpoints.addFavourites);
export const addFavTeamsApi = post(apiEndpoints.addFavTeams);
export const addFavPlayersApi = post(apiEndpoints.addFavPlayers);
export const removeFavourites = post(apiEndpoints.removeFavourites);
export const removeFavouriteTeam = post(apiEndpoints.removeTeam);
export const removeFavouritePlayer = post(apiEndpoints.removePlayer);
export const listUserFavoritesAPI = post(apiEndpoints.listUserFavorites);
export const getUserDataAPI = post(apiEndpoints.getUserLatestData);
export const getAllFavourites = post(apiEndpoints.getAllFavourites);
export const getFavouriteTeams = post(apiEndpoints.getFavouriteTeams);
export const getFavouriteCelebrities = post(apiEndpoints.getFavouritePlayers);
export const getFavouriteSports = post(apiEndpoints.getFavouriteSports);
export const getFavouriteChannels = post(apiEndpoints.getFavouriteChannels);
