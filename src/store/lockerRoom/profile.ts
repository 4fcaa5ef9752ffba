import { countryListApi } from '../../api/account';
import { fetchUserTimeline } from '../../api/feeds';
import * as people from '../../api/people';
import {
  asItCame,
  mustAccept,
  mustBeGone,
  payload,
  requestsOf,
  result,
  wholeReply,
} from '../request';
import type { LockerRoomAction } from './slice';

const request = requestsOf<LockerRoomAction>();

export const profile = {
  fetchProfileInfo: request('FETCH_USER_PROFILE', people.fetchUserProfileInfo, {
    key: (name) => name,
    mapResult: payload,
    thenStores: (reply) => ({
      type: 'FETCH_USER_PROFILE_SUCCESS',
      userInfo: result(reply).user,
      permission: payload(reply).permission,
    }),
    mapError: asItCame,
  }),
  fetchUserTimeline: request('FETCH_USER_TIMELINE', fetchUserTimeline, {
    key: ({ user }) => user,
    mapResult: payload,
  }),
  editUser: request('EDIT_USER', mustAccept(people.editUser), {
    ...wholeReply,
    // A photo may be deleted while the texts are on their way.
    concurrent: true,
  }),

  // Gallery
  // Whoever scrolls on asks for the next page while the gallery is looked through after a deletion.
  fetchUserPhotos: request('FETCH_USER_PHOTOS', people.fetchUserPhotos, {
    mapResult: result,
    concurrent: true,
  }),
  fetchUserVideos: request('FETCH_USER_VIDEO', people.fetchUserVideo, {
    mapResult: result,
    concurrent: true,
  }),
  deleteGalleryPhoto: request('DELETE_GALLERY_PHOTO', mustBeGone(people.deleteGalleryPhoto), {
    ...wholeReply,
    concurrent: true,
  }),

  // Kept because the backend has them: no page sends these.
  changeProfileImage: request('CHANGE_PROFILE_IMAGE', people.changeProfileAPI, wholeReply),
  changeCoverImage: request('CHANGE_COVER_IMAGE', people.changeCoverImageAPI, wholeReply),
  getCountryList: request('GET_COUNTRY_LIST', countryListApi, {
    stores: ({ data }) => ({ type: 'GET_COUNTRY_LIST_SUCCESS', data }),
  }),
};
