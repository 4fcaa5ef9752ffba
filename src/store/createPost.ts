import { searchUser } from '../api/people';
import { createPost } from '../api/posts';
import { asItCame, envelope, mustAccept, requestsOf, result, watchRequests } from './request';

type CreatePostState = { users: unknown[]; isLoading: boolean; error: unknown };
type CreatePostAction = { type: 'SEARCH_USER_LOADING'; sending: boolean };

const atStart: CreatePostState = { users: [], isLoading: false, error: false };

export const addPostReducer = (post = atStart, action: CreatePostAction): CreatePostState =>
  action.type === 'SEARCH_USER_LOADING' ? { ...post, isLoading: action.sending } : post;

const request = requestsOf<CreatePostAction>();

export const addPostActions = {
  // A second post may be sent while the first is on its way: both pages wait for their answer.
  addNewPost: request('ADD_NEW_POST', mustAccept(createPost), {
    mapResult: envelope,
    mapError: asItCame,
    concurrent: true,
  }),
  searchUser: request('SEARCH_USER', searchUser, {
    loadingFlag: 'SEARCH_USER_LOADING',
    mapResult: result,
  }),
};
export const watchAddNewPost = watchRequests(addPostActions);
