import * as rest from '../../api/favourites';
import { mustBeGone, payload, request, wholeReply } from '../request';

/** Several favourites may be removed at once. */
const change = { ...wholeReply, concurrent: true };

export const favourites = {
  listUserFavorites: request('FETCH_USER_FAVORITES', rest.listUserFavoritesAPI, {
    mapResult: payload,
  }),
  removeFavourites: request('REMOVE_FAVOURITES', mustBeGone(rest.removeFavourites), change),
  removeFavouriteTeam: request(
    'REMOVE_FAVOURITE_TEAM',
    mustBeGone(rest.removeFavouriteTeam),
    change,
  ),
  getUserData: request('GET_USER_DATA', rest.getUserDataAPI, { mapResult: payload }),

  // Kept because the backend has them: no page sends these.
  removeFavouritePlayer: request('REMOVE_FAVOURITE_PLAYER', rest.removeFavouritePlayer, change),
  getFavouriteSports: request('GET_FAVOURITE_SPORTS', rest.getFavouriteSports, wholeReply),
  getFavouriteTeams: request('GET_FAVOURITE_TEAMS', rest.getFavouriteTeams, wholeReply),
  getFavouriteChannels: request('GET_FAVOURITE_CHANNELS', rest.getFavouriteChannels, wholeReply),
  getFavouritePlayers: request('GET_FAVOURITE_PLAYERS', rest.getFavouriteCelebrities, wholeReply),
};
