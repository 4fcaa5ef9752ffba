/*
 * Holds the addresses for postcards, their reactions, the feeds and the comments, with the body
 * and answer type of each. Two builders are mixed: `v2` gives a full address with host and
 * version, and `v1` leaves the path bare for the HTTP client to complete. Many feeds answer with
 * the same `DeepList<SentPostcard>`, so code that reads one can read another.
 */
import type {
  CommentEntry,
  CustomFeed,
  Id,
  Reply,
  ReportEntry,
  SentPostcard,
  UserRow,
} from '../../types/records';
import type {
  CommentLike,
  CommentWithPost,
  DeepList,
  FeedQuery,
  FoundAnything,
  List,
  NewComment,
  NewPost,
  NewReply,
  NewsShare,
  OfProfile,
  OnePost,
  PageOf,
  PostShare,
  Report,
  Result,
  TimelineQuery,
  UploadPlace,
} from '../../types/requests';
import { type Body, v1, v2 } from './address';

/**
 * Only the `v2` builders get short names; `v1` is written out below, so a bare path can be told
 * from a full address at each entry.
 */
const { get, getOne, post, remove } = v2;

/**
 * Adding a user to a custom feed and removing one send the same pair of ids; only the address
 * tells the two actions apart.
 */
type OneFeedUser = { feed: Id; user: Id };

/**
 * `/postcard/like` through `v2` becomes host, version and path, while `/postcards/trending`
 * through `v1` stays exactly as written, so swapping the builder changes where a request goes. The
 * `v1` posts take `Body`, which accepts any keys, so the compiler won't catch a misspelt field
 * there as it can with `FeedQuery`. Addresses made by `getOne` and `remove` end in a slash, which
 * must stay if an id is to be appended directly.
 */
export const posts = {
  addPost: post<NewPost>('/postcard/create'),
  getSAStokenForMediaUpload: post<{ fileName: string }, Result<UploadPlace>>(
    '/postcard/getSAStoken',
  ),
  addLike: post<OnePost>('/postcard/like'),
  unlike: post<OnePost>('/postcard/unlike'),
  addHotTake: post<OnePost>('/postcard/hottake'),
  removeHotTake: post<OnePost>('/postcard/undohottake'),
  addDisLike: post<OnePost>('/postcard/dislike'),
  removeDislike: post<OnePost>('/postcard/undislike'),
  deletePost: post<OnePost>('/postcard/delete'),
  likedUsers: post<OnePost & { page: number }, List<UserRow>>('/postcard/likedusers'),
  dislikedUsers: post<OnePost & { page: number }, List<UserRow>>('/postcard/dislikedusers'),
  hotakeUsers: post<OnePost & { page: number }, List<UserRow>>('/postcard/hottakeusers'),
  sharedUsers: post<OnePost & { page: number }, List<UserRow>>('/postcard/sharedusers'),
  getPostCardDetails: getOne<Result<SentPostcard>>('/postcard/'),
  postcardReportDetails: getOne<List<ReportEntry>>('/postcard/report-details/'),
  reportPostcard: post<OnePost & Report>('/postcard/report'),
  hidePostcard: post<OnePost>('/postcard/hide'),
  sharePostNew: post<PostShare>('/postcard/sharePost'),
  shareBreakingNewsNew: post<NewsShare>('/postcard/shareMultipleNews'),

  // Feeds
  listFeed: post<FeedQuery, DeepList<SentPostcard>>('/postcard/feeds'),
  listFeedv2: post<FeedQuery, DeepList<SentPostcard>>('/postcard/feeds-v2'),
  userTimeline: post<TimelineQuery, DeepList<SentPostcard> & OfProfile<unknown>>(
    '/postcard/timeline',
  ),
  listCustomFeed: get<List<CustomFeed>>('/customfeeds/'),
  deleteCustomFeed: post<{ feed: Id }>('/customfeeds/delete'),
  newCustomFeed: post<{ name: string }>('/customfeeds/create'),
  addCustomFeedUser: post<OneFeedUser>('/customfeeds/adduser'),
  removeUserCustomFeed: post<OneFeedUser>('/customfeeds/removeuser'),
  fetchForYouFeeds: v1.post<Body, DeepList<SentPostcard>>('/users/foryou'),
  fetchVerifiedUsersFeed: v1.post<Body, DeepList<SentPostcard>>('/users/verifiedusersfeeds'),
  fetchTrendingFeeds: v1.post<Body, DeepList<SentPostcard>>('/postcards/trending'),
  fetchHighLights: v1.post<Body, DeepList<SentPostcard>>('/postcards/highlights'),
  fetchChannelFeeds: v1.post<Body, DeepList<SentPostcard>>('/postcards/channels'),
  searchPosts: v1.post<Body, FoundAnything>('/postcards/search'),
  feedDetails: v1.getOne<Result<SentPostcard>>('/postcards/details/'),
  fetchChannels: v1.post<Body, List<unknown>>('/channels'),
  getBanners: v1.post<Body, List<unknown>>('banners'),

  // Comments
  addComment: post<OnePost & NewComment>('/postcard/comment'),
  listComments: post<OnePost & PageOf, List<CommentEntry>>('/postcard/commentslist'),
  likeComment: post<CommentLike>('/comments/like'),
  unlikeComment: post<CommentLike>('/comments/unlike'),
  listCommentReply: post<OnePost & PageOf & { comment: Id }, List<Reply>>('/comments/replylist'),
  addCommentsReply: post<OnePost & NewReply>('/comments/reply'),
  getPostDetailsFromComment: getOne<Result<CommentWithPost>>('/comments/'),
  deleteComment: remove('/comments/delete/'),

  // Kept because the backend has them: nothing is sent there.
  sharePost: post('/postcards/share'),
  fetchChannelList: v1.post('/postcards/channelslist'),
};
