import type { DrawerScreenProps } from '@react-navigation/drawer';
import type { ComponentType } from 'react';
import { Animated, FlatList } from 'react-native';

import { completeIcons } from '../icons';
import { laterIcons } from '../icons/laterIcons';
import { loadLikeSound } from '../platform/likeSound';
import { CreatePage } from '../screens/account/CreatePage';
import { CreatePageForm } from '../screens/account/CreatePageForm';
import { ForgotPassword } from '../screens/account/ForgotPassword';
import { PictureGallery } from '../components/PictureGallery';
import { GetStarted } from '../screens/account/GetStarted';
import { SignUpPrivacy, SignUpTerms } from '../screens/account/LegalPages';
import { Login } from '../screens/account/Login';
import { PersonaliseAvatar } from '../screens/account/PersonaliseAvatar';
import { SignUp } from '../screens/account/SignUp';
import { UserFavoriteSports } from '../screens/account/UserFavoriteSports';
import { UserFavoriteTeams } from '../screens/account/UserFavoriteTeams';
import { FeedMediaFullView } from '../screens/feed/FeedMediaFullView';
import { PostMenu } from '../screens/feed/PostMenu';
import { ListPostActivityUsers } from '../screens/people/ListPostActivityUsers';
import { Teammates } from '../screens/people/Teammates';
import { FullScreenVideoPlayer } from '../screens/post/FullScreenVideoPlayer';
import { LiveMatchTracker } from '../screens/web/LiveMatchTracker';
import { PressBoxWidget } from '../screens/web/PressBoxWidget';
import { SportsBook } from '../screens/web/SportsBook';
import { VarnoTourney } from '../screens/web/VarnoTourney';
import { Fanzone } from '../screens/zones/Fanzone';
import { AddPost } from '../screens/write/AddPost';
import { FanzoneGallery } from '../screens/zones/FanzoneGallery';
import { offerLikeSound } from '../services/likeSound';
import type { DrawerPages, MainPages, TabPages } from '../types/routes';
import type { ScreensOf } from '../types/screens';
import { CustomDrawer } from './CustomDrawer';
import { InactiveScreen } from './InactiveScreen';
import { PlannedPage } from './PlannedPage';
import { SettingsStack } from './SettingsStack';
import { WebViewStack } from './WebViewStack';
import { ZazarAzoverizStack } from './ZazarAzoverizStack';

// The player is too heavy for the start of the app.
offerLikeSound(loadLikeSound);
completeIcons(laterIcons);

/** All but the tabs and the first screens. */
type LaterPages = Omit<ScreensOf<MainPages>, 'Home' | 'GetStartedInitial'> &
  Omit<ScreensOf<TabPages>, 'HomePlate'> & {
    WebView: ComponentType<DrawerScreenProps<DrawerPages, 'WebView'>>;
    InactiveAccount: ComponentType;
    ZazarAzoveriz: ComponentType;
  };

/**
 * The screen of every page that the start of the app can do without. A page without one doesn't
 * compile, nor does a screen that wants to be told something else than its page is.
 */
export const laterPages = {
  Login: Login,
  SignUp: SignUp,
  ForgotPassword: ForgotPassword,
  CreatePage: CreatePage,
  CreatePageForm: CreatePageForm,
  PrivacyWebView: SignUpPrivacy,
  TermsWebView: SignUpTerms,
  GetStarted: GetStarted,
  PersonaliseAvatar: PersonaliseAvatar,
  UserFavoriteSports: UserFavoriteSports,
  UserFavoriteTeams: UserFavoriteTeams,
  SettingsStack: SettingsStack,
  AddPost: AddPost,
  ImagesEditAddPost: PlannedPage,
  CropPostImageScreen: PlannedPage,
  EditProfileCoverImage: PlannedPage,
  FullScreenVideo: FullScreenVideoPlayer,
  FeedExpanded: PlannedPage,
  FeedMediaFullView: FeedMediaFullView,
  Comments: PlannedPage,
  Reply: PlannedPage,
  PollBanner: PlannedPage,
  BreakingNews: PlannedPage,
  TeamNews: PlannedPage,
  BreakingNewsShare: PlannedPage,
  FullScreenNews: PlannedPage,
  VarnoTv: PlannedPage,
  ReelView: PlannedPage,
  Notifications: PlannedPage,
  TeamProfile: PlannedPage,
  PlayersList: PlannedPage,
  ScheduleList: PlannedPage,
  PlayerProfile: PlannedPage,
  ListPostActivityUsers: ListPostActivityUsers,
  PostDetails: PlannedPage,
  Teammates: Teammates,
  Search: PlannedPage,
  FollowersList: PlannedPage,
  NewTeammate: PlannedPage,
  InviteContacts: PlannedPage,
  LockerRoom: PlannedPage,
  Favorites: PlannedPage,
  ZonesLockerRoom: PlannedPage,
  Trophyroom: PlannedPage,
  AllGallery: PlannedPage,
  SportHistory: PlannedPage,
  Gallery: PlannedPage,
  LockerRoomAddFavoriteTeams: PlannedPage,
  SportsHistorySeeMore: PlannedPage,
  AddSportsHistory: PlannedPage,
  ProfileEdit: PlannedPage,
  FanzoneDetails: PlannedPage,
  MyFavZone: PlannedPage,
  AddFavZones: PlannedPage,
  CreateFanzone: PlannedPage,
  FanzonePhotos: FanzoneGallery,
  FanzoneFollowersList: PlannedPage,
  InviteTeammateList: PlannedPage,
  FanChatMessages: PlannedPage,
  MessageStack: PlannedPage,
  CreateGroup: PlannedPage,
  EditGroup: PlannedPage,
  AddMembersToCreateGroup: PlannedPage,
  AddMembersToGroup: PlannedPage,
  RemoveMembersFromGroup: PlannedPage,
  ViewGroupMembers: PlannedPage,
  PressBox: PressBoxWidget,
  SportsBook: SportsBook,
  LiveMatchTracker: LiveMatchTracker,

  // Pages of the tabs
  lockerRoom: PlannedPage,
  VarnoTourney: VarnoTourney,
  PressBoxWidget: PressBoxWidget,
  Fanzone: Fanzone,

  // Of the side drawer
  WebView: WebViewStack,

  // Beside the tabs: few people ever see them
  InactiveAccount: InactiveScreen,
  ZazarAzoveriz: ZazarAzoverizStack,
} satisfies LaterPages;

/** What pages and the start open over themselves. */
export const laterParts = {
  AnimatedFlatList: Animated.createAnimatedComponent(FlatList),
  CustomDrawer,
  PictureGallery,
  PostMenu,
};
