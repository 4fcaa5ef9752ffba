import type { NavigatorScreenParams } from '@react-navigation/native';

import type { ArrivedMessage, ChatGroup, ChatUser, Partner } from './chat';
import type {
  Comment,
  FanZone,
  Id,
  KnownZone,
  NewsItem,
  Player,
  PostMedia,
  Postcard,
  Team,
  TrophyAlbum,
  TvVideo,
  UserProfile,
} from './records';

/** Every page, with what it must be told. */

/** Where a log-in that was asked for on the way leads back to. */
export type ReturnTo = {
  from?: string;
  postcard?: Id;
  /** The parameters that the page `from` had. */
  fromParams?: object;
};

/** A kind of page that somebody can apply for. */
export type PageCategory = {
  id: string;
  title: string;
  icon: 'teamIcon' | 'athletesIcon' | 'pressIcon';
  showSports: boolean;
  /** The role of the new account. */
  value: 'team' | 'celebrity' | 'media';
};

/** As the page titles them. */
export type SportsHistorySection = 'Athletics' | 'Fandom' | 'Bucket List';

/** Whose profile an area page belongs to. */
type ProfileArea = { data: Partial<UserProfile> };

export type MainPages = {
  Home: NavigatorScreenParams<TabPages> | undefined;

  // Pages of the maker's site
  PressBox: undefined;
  SportsBook: undefined;
  LiveMatchTracker: { matchId?: number } | undefined;

  // Account
  Login: ReturnTo | undefined;
  SignUp: ReturnTo | undefined;
  ForgotPassword: undefined;
  CreatePage: undefined;
  CreatePageForm: { pageCategory: PageCategory };
  PrivacyWebView: undefined;
  TermsWebView: undefined;
  GetStartedInitial: undefined;
  GetStarted: ReturnTo | undefined;
  PersonaliseAvatar: ReturnTo | undefined;
  UserFavoriteSports: { isFromLockerRoom?: boolean; preloadedImages?: string[] } | undefined;
  UserFavoriteTeams: { isFromLockerRoom?: boolean; selectedSports?: Id[] } | undefined;
  SettingsStack: NavigatorScreenParams<SettingsPages> | undefined;

  // Posts and media
  AddPost: {
    type: '' | 'share';
    postcard?: Postcard;
    sharePostId?: Id;
    zone_id?: Id;
    refreshPage?: () => void;
  };
  ImagesEditAddPost: {
    type: '' | 'share';
    images?: PostMedia[];
    onGoBack?: (images: PostMedia[]) => void;
  };
  CropPostImageScreen: { mediaItem: PostMedia; onImageCropCallBack: (cropped: PostMedia) => void };
  EditProfileCoverImage:
    | {
        screenTo?: string;
        updateType?: 'fanzone' | 'lockerProfile' | 'lockerCover';
        /** The zone whose cover it is. */
        zonedata?: { _id: Id };
        /** The address of one that was cropped before and got lost on its way. */
        photo?: string;
      }
    | undefined;
  FullScreenVideo: { videoUrl: string };

  // Home feed
  FeedExpanded: { _id?: Id; itemData: Partial<Postcard> & { _id: Id } };
  FeedMediaFullView: {
    feedData: Postcard;
    feedID: Id;
    selectedMedia?: PostMedia;
    selectedMediaIndex?: number;
    /** What is said in a fan zone isn't shared. */
    isFanzone?: boolean;
  };
  /** The comments of a post or, `from` "varnoTV", of a short video. */
  Comments: {
    postcard: Id;
    from?: string;
    refreshCount?: (isAdded: boolean, postcard: Id) => void;
  };
  Reply: {
    commentData: Comment;
    from?: string;
    showReply?: boolean;
    /** Told when there is one reply more, or one less. */
    refreshComment?: () => void;
  };
  PollBanner: { token?: string } | undefined;

  // News and short videos
  /** With a piece of news it opens that one, too. */
  BreakingNews: { newsData?: NewsItem } | undefined;
  TeamNews: {
    league?: string;
    team?: string;
    teamName?: string;
    heading?: string;
    zoneType?: string;
  };
  BreakingNewsShare: { shareData: NewsItem };
  FullScreenNews: { shareData: NewsItem; isShare?: boolean };
  VarnoTv: undefined;
  ReelView: { item: TvVideo };

  // People
  Notifications: undefined;
  TeamProfile: { teamDetail: Team };
  PlayersList: { profileDatas: Player[] };
  ScheduleList: { teamDetail: Team };
  PlayerProfile: { playerProfileData: Player };
  ListPostActivityUsers: {
    type: 'like' | 'dislike' | 'hottake' | 'share';
    title: string;
    postcard: Id;
  };
  PostDetails: undefined;
  Teammates: ProfileArea;
  Search: undefined;
  FollowersList: {
    data: { _id: Id };
    type?: 'followers' | 'following';
    title?: string;
    followerCount?: number;
    followingCount?: number;
  };
  NewTeammate: undefined;
  InviteContacts: undefined;

  // Locker room
  LockerRoom: { user: string | null; enableBack?: boolean };
  Favorites: ProfileArea;
  ZonesLockerRoom: ProfileArea;
  Trophyroom: ProfileArea;
  AllGallery: { data: TrophyAlbum; isAdding?: boolean };
  SportHistory: ProfileArea;
  Gallery: { userId: Id };
  LockerRoomAddFavoriteTeams: { isAddingFavTeam: boolean };
  SportsHistorySeeMore: { screen: SportsHistorySection; user: Id };
  AddSportsHistory: { screen: SportsHistorySection };
  ProfileEdit: undefined;

  // Fan zones
  FanzoneDetails: { fanzone: KnownZone };
  /** What the zone is about, above its page. */
  FanzoneFacts: { fanzone: FanZone };
  MyFavZone: undefined;
  AddFavZones: undefined;
  CreateFanzone:
    | {
        zone_id?: Id;
        chosenName?: string;
        chosenPrivacy?: string;
        chosenLeague?: string;
        chosenTeam?: Team;
        chosenDesc?: string;
        isAllTeamSelected?: boolean;
      }
    | undefined;
  FanzonePhotos: { zoneId: Id; type: 'photos' | 'videos'; title?: string };
  FanzoneFollowersList: { zoneId: Id; isOwned?: boolean };
  InviteTeammateList: {
    zoneId: Id;
    zoneName?: string;
    zoneImage?: string;
    from?: string;
    title?: string;
  };

  // Chat
  MessageStack: undefined;
  FanChatMessages: Partner;
  /** The message is the one that the thread hangs on. */
  FanChatMessageThread: { partner: Partner; message: ArrivedMessage };
  AddMembersToCreateGroup: undefined;
  /** The picker before it hears who is left, and so comes back to the same selection. */
  CreateGroup: {
    /** Ids of groups that may stand without anybody knowing, by what their forms said. */
    tries: Map<string, string>;
    selectedMembers: ChatUser[];
    updateMembers?: (members: ChatUser[]) => void;
  };
  EditGroup: { item: ChatGroup };
  ViewGroupMembers: { item: ChatGroup };
  AddMembersToGroup: { item: ChatGroup };
  RemoveMembersFromGroup: { item: ChatGroup; memberList: ChatUser[] };
};

/** Each tab is a page. */
export type TabPages = {
  HomePlate: { feedData?: Postcard } | undefined;
  lockerRoom: { user: null };
  VarnoTourney: { token?: string } | undefined;
  PressBoxWidget: undefined;
  Fanzone: undefined;
};

export type SettingsPages = {
  Settings: undefined;
  PrivacySettings: undefined;
  ChangePassword: undefined;
  BlockedUser: undefined;
  EditProfile: undefined;
  EditProfileCoverImage: MainPages['EditProfileCoverImage'];
};

export type DrawerPages = {
  Home: NavigatorScreenParams<MainPages> | undefined;
  'Message Stack': undefined;
  SettingsStack: NavigatorScreenParams<SettingsPages> | undefined;
  WebView: { screenParam: { title: string; url: string } } | undefined;
};

export type FirstRunPages = Pick<MainPages, 'GetStartedInitial' | 'FullScreenVideo'>;

/** The first page of an official account, which has few others. */
export type OfficialPages = { ZazarAzoveriz: { official_zone_id: Id } };

/** The pages that anything may open by name, wherever they lie. */
type AppPages = MainPages & TabPages;

/** A page's name and, where it wants any, its parameters. */
export type Page = {
  [Name in keyof AppPages]: undefined extends AppPages[Name]
    ? [name: Name, params?: AppPages[Name]]
    : [name: Name, params: AppPages[Name]];
}[keyof AppPages];
