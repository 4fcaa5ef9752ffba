import { shareBreakingNewsApi } from '../api/posts';
import { breakingNewsApi, fetchSportsList } from '../api/sports';
import { envelope, mustAccept, payload, request, watchRequests } from './request';

type BreakingNewsState = { data: object; isLoading: boolean; isFetching?: boolean };

const atStart: BreakingNewsState = { data: {}, isLoading: false };

export const breakingNewsReducer = (news = atStart, { type }: { type: string }) =>
  ['BREAKING_NEWS', 'BREAKING_NEWS_SPORTS'].includes(type) ? { ...news, isFetching: true } : news;

export const breakingNewsActions = {
  getBreakingNews: request('BREAKING_NEWS', breakingNewsApi, { mapResult: payload }),
  getSportsList: request('BREAKING_NEWS_SPORTS', fetchSportsList, { mapResult: payload }),
  shareBreakingNews: request('SHARE_BREAKING_NEWS', mustAccept(shareBreakingNewsApi), {
    mapResult: envelope,
    concurrent: true,
  }),
};
export const watchBreakingNewsSaga = watchRequests(breakingNewsActions);
