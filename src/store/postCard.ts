/*
 * Sends what a person does with posts, loads who reacted to them, and keeps the little state that
 * screens share about this. The reducer holds no list of posts, and the reactions store nothing
 * here: the counts on posts change through `./postChanges`. Upload progress and the announcement
 * of a new post come from plain action creators instead of requests, so their callers decide when
 * these fields change.
 */
import { deleteCustomFeed, fetchFeedDetails } from '../api/feeds';
import { blockUser } from '../api/people';
import * as rest from '../api/posts';
import type { Postcard, SocketEvents, UserRow } from '../types/records';
import {
  envelope,
  mustAccept,
  mustBeGone,
  requestsOf,
  result,
  tagged,
  watchRequests,
} from './request';

/** The state that screens share about posts: reactions, uploads, whether a new post is ready. */
type PostCardState = {
  /**
   * One flag for the four lists of people who liked, disliked, shared or gave a hot take.
   */
  isLoading: boolean;
  listUserLikes: UserRow[];
  listUserShares: UserRow[];
  feedDetails: Partial<Postcard>;
  error: unknown;
  /** The server has announced the person's new post, with these words. */
  newPostFlag: boolean;
  newPostMsg: string;
  /** A post's media are on their way. */
  postCooking: boolean;
  /** Counted from 1. */
  uploadingItemNumber: number;
  /** From 0 to 1. */
  uploadProgress: number;
  totalMediaCount: number;
};

/**
 * Either field may be left out: `{ uploadingItemNumber: 2 }` moves on from item 1 and leaves a
 * `totalMediaCount` of 5 alone. A field passed as undefined would overwrite the old value, though.
 */
type MediaCount = Partial<Pick<PostCardState, 'uploadingItemNumber' | 'totalMediaCount'>>;

type PostCardAction =
  | { type: 'SET_USERS_LIKE_LIST' | 'SET_USERS_SHARE_LIST'; data: UserRow[] }
  | { type: 'USER_LIST_LOADING'; sending: boolean }
  | { type: 'FETCH_FEED_DETAILS_SUCCESS'; data: Postcard }
  | { type: 'ON_NOTIFY_NEW_POSTCARD'; params: SocketEvents['snackBarNotification'] }
  | { type: 'ON_POSTCARD_NOTIFY_FLAG_RESET' }
  | { type: 'TOGGLE_POST_COOKING_INDICATOR'; value: boolean }
  | { type: 'UPDATE_UPLOAD_PROGRESS'; value: Pick<PostCardState, 'uploadProgress'> }
  | { type: 'UPDATE_UPLOAD_MEDIA_COUNT'; value: MediaCount };

/**
 * Returns its argument as it is. The type parameter checks it against the union but keeps the
 * narrow type for the caller, which a plain `PostCardAction` annotation would lose.
 */
const action = <Action extends PostCardAction>(made: Action) => made;

export const onNotifyNewPostcard = (params: SocketEvents['snackBarNotification']) =>
  action({ type: 'ON_NOTIFY_NEW_POSTCARD', params });
export const resetNewPostcardFlag = () => action({ type: 'ON_POSTCARD_NOTIFY_FLAG_RESET' });
/**
 * Neither the progress nor the media count touches this flag, so whoever sets it to true has to
 * set it back to false.
 */
export const togglePostCooking = (value: boolean) =>
  action({ type: 'TOGGLE_POST_COOKING_INDICATOR', value });
export const updateUploadProgress = (value: { uploadProgress: number }) =>
  action({ type: 'UPDATE_UPLOAD_PROGRESS', value });
export const updateUploadMediaCount = (value: MediaCount) =>
  action({ type: 'UPDATE_UPLOAD_MEDIA_COUNT', value });

/**
 * No case below returns to these values, so a second upload starts from the last numbers until new
 * ones are sent.
 */
const atStart: PostCardState = {
  isLoading: false,
  listUserLikes: [],
  listUserShares: [],
  feedDetails: {},
  error: false,
  newPostFlag: false,
  newPostMsg: '',
  postCooking: false,
  uploadingItemNumber: 1,
  uploadProgress: 0,
  totalMediaCount: 0,
};

export function postCardReducer(state = atStart, action: PostCardAction): PostCardState {
  switch (action.type) {
    case 'SET_USERS_LIKE_LIST':
      return { ...state, listUserLikes: action.data, isLoading: false };
    case 'SET_USERS_SHARE_LIST':
      return { ...state, listUserShares: action.data, isLoading: false };
    case 'USER_LIST_LOADING':
      // Dislikes and hot takes have no case of their own for the answer, so only this one clears
      // the flag for them.
      return { ...state, isLoading: action.sending };
    case 'FETCH_FEED_DETAILS_SUCCESS':
      return { ...state, feedDetails: action.data };
    case 'ON_NOTIFY_NEW_POSTCARD':
      return { ...state, newPostFlag: true, newPostMsg: action.params.message };
    case 'ON_POSTCARD_NOTIFY_FLAG_RESET':
      // The words stay until the next announcement overwrites them, so they count only while the
      // flag is true.
      return { ...state, newPostFlag: false };
    case 'TOGGLE_POST_COOKING_INDICATOR':
      return { ...state, postCooking: action.value };
    case 'UPDATE_UPLOAD_PROGRESS':
    case 'UPDATE_UPLOAD_MEDIA_COUNT':
      // The keys of the value are names of state fields: one added to either type lands in the
      // state without a new case.
      return { ...state, ...action.value };
    default:
      return state;
  }
}

const request = requestsOf<PostCardAction>();
const loadingFlag = 'USER_LIST_LOADING';
/** Several posts may change at once. */
const concurrent = true;
const reaction = { mapResult: envelope, concurrent };

export const postCardActions = {
  // Reactions
  addNewLike: request('LIKE_PLUS', rest.addNewLike, reaction),
  removeLike: request('LIKE_MINUS', rest.removeLike, reaction),
  addDislike: request('DISLIKE_PLUS', rest.addDislike, reaction),
  removeDisLike: request('DISLIKE_MINUS', rest.removeDisLike, reaction),
  addNewHotTake: request('HOTTAKE_PLUS', rest.addNewHotTake, reaction),
  removeHotTake: request('HOTTAKE_MINUS', rest.removeHotTake, reaction),

  // Who reacted
  fetchLikedUser: request('FETCH_LIKED_USERS', rest.fetchLikedUsers, {
    loadingFlag,
    // The list goes two ways, into `listUserLikes` and, by `mapResult`, to the asker. Dislikes and
    // hot takes go to the asker only, which is why the state has no lists for them.
    stores: (reply) => ({ type: 'SET_USERS_LIKE_LIST', data: result(reply) }),
    mapResult: result,
  }),
  fetchDisLikedUser: request('FETCH_DISLIKED_USERS', rest.fetchDisLikedUsers, {
    loadingFlag,
    mapResult: result,
  }),
  fetchHotakeUser: request('FETCH_HOTAKE_USERS', rest.fetchHotakeUsers, {
    loadingFlag,
    mapResult: result,
  }),
  fetchSharedUser: request('FETCH_SHARED_USERS', rest.fetchSharedUsers, {
    loadingFlag,
    // Kept apart from the likes, so loading one list leaves the rows of the other.
    stores: (reply) => ({ type: 'SET_USERS_SHARE_LIST', data: result(reply) }),
    mapResult: result,
  }),

  // The options of a post: one handler hears of them all
  deleteUserPost: request('DELETE_POST', mustBeGone(rest.deletePostFeed), {
    ...tagged('DELETE_POST'),
    // Stands after the spread, so it wins over a `mapResult` from `tagged`. The handler also gets
    // the parameters of the request here. They are spread last: one named `data` or `type` would
    // replace the value before it.
    mapResult: ({ data }, params) => ({ data, type: 'DELETE_POST' as const, ...params }),
    concurrent,
  }),
  reportPostCard: request('REPORT_POSTCARD', mustAccept(rest.reportPostFeed), {
    ...tagged('REPORT_POST'),
    concurrent,
  }),
  hidePostCard: request('HIDE_POSTCARD', mustAccept(rest.hidePostFeed), {
    ...tagged('HIDE_POST'),
    concurrent,
  }),
  blockUser: request('BLOCK_USER', mustAccept(blockUser), { ...tagged('BLOCK_USER'), concurrent }),

  shareUserPostcard: request('SHARE_USER_POSTCARD', mustAccept(rest.sharePostcardApi), {
    mapResult: envelope,
    concurrent,
  }),

  // Kept because the backend has them: no page sends these.
  deleteCustomFeedAPI: request('DELETE_CUSTOM_FEED', deleteCustomFeed, tagged('DELETE_POST')),
  fetchFeedDetails: request('FETCH_FEED_DETAILS', fetchFeedDetails, {
    stores: (reply) => ({ type: 'FETCH_FEED_DETAILS_SUCCESS', data: result(reply) }),
    // The asker gets the reply untouched, whereas the state keeps only its `result`.
    mapResult: (reply) => reply,
  }),
  getPostcardReportDetails: request('POSTCARD_REPORT_DETAILS', rest.postcardReportDetailsApi, {
    mapResult: result,
  }),
};
/**
 * Made from the whole object, so a request added above needs no further registration here.
 */
export const watchPostCardSaga = watchRequests(postCardActions);
