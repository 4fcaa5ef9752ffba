/*
 * Types the addresses for news, short videos and the vote, all of them built by `v2` as host,
 * version and path. The types exist only at compile time; at run time each entry is a plain
 * string.
 */
import type { CommentEntry, Id, NewsItem, TvVideo, VoteCandidate } from '../../types/records';
import type {
  List,
  NewComment,
  NewReply,
  NewsQuery,
  OneVideo,
  PageOf,
  Result,
} from '../../types/requests';
import { v2 } from './address';

const { get, post, remove } = v2;

/**
 * `/votes` serves both reading the candidates and casting a vote. The two strings are equal, so
 * the HTTP method must come from the caller. In the breaking news answer `news` is optional, so
 * readers must cope with its absence.
 */
export const news = {
  getNewsForUser: post<PageOf & { sportLeague: string }, List<NewsItem>>('/scorecard/newsforuser'),
  getBreakingNews: get<Result<{ news?: NewsItem[]; newsType: string }>, NewsQuery>(
    '/scorecard/newsV2',
  ),

  // Short videos
  addNewCommentAPIVarnoTV: post<OneVideo & NewComment>('/varnotv/comment'),
  listCommentAPIVarnoTV: post<OneVideo & PageOf, List<CommentEntry>>('/varnotv/commentslist'),
  addNewReplyAPIVarnoTV: post<OneVideo & NewReply>('/varnotv/reply'),
  varnoTVContent: post<PageOf, List<TvVideo>>('/varnotv/'),
  varnoTVDetails: post<OneVideo & PageOf, { resultArray: TvVideo[] }>('/varnotv/varnoTvDetails'),
  addViewer: post<{ varnotvId: Id }>('/varnotv/add-viewer'),
  likeReel: post<OneVideo>('/varnotv/like'),
  unlikeReel: post<OneVideo>('/varnotv/unlike'),
  dislikeReel: post<OneVideo>('/varnotv/dislike'),
  undoDislikeReel: post<OneVideo>('/varnotv/undislike'),
  deleteCommentVarnoTV: remove('/varnotv/deleteComment/'),
  unlikeCommentVarnoTV: post('/varnotv/unlike'),
  likeCommentVarnoTV: post('/varnotv/like'),

  // The vote
  barListForVoteLeaderBoard: get<List<VoteCandidate>>('/votes'),
  barSelectionVoteNow: post<{ votes_id: Id }>('/votes'),
  listAndSearchBarListForVote: post<
    PageOf & { term: string },
    List<VoteCandidate> & { coming_soon: boolean }
  >('/votes/search'),
};
