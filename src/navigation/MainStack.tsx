import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

import {
  BackIcon,
  BackToHomeComponent,
  NotificationIconComponent,
} from '../components/HeaderChrome';
import { GetStartedInitial } from '../screens/account/GetStartedInitial';
import { useIsSignedIn } from '../store/hooks';
import { colors } from '../theme/colors';
import { Strings } from '../theme/strings';
import { CommonStyles } from '../theme/styles';
import type { MainPages } from '../types/routes';
import { HomeBottomNavigator } from './HomeBottomNavigator';
import { later } from './later';
import { pageLayout } from './pageLayout';
import { StackHeaderOptions } from './StackHeaderOptions';

type Options = NativeStackNavigationOptions;
type PageName = keyof MainPages;

const Stack = createNativeStackNavigator<MainPages>();

// The kinds of header. "set by the screen" is an empty title until the screen opens. A browser's window
// has the title also where no header shows it.

const hidden = (title: string): Options => ({ title, headerShown: false });
/** Its own pages have the headers. */
const withPages: Options = { headerShown: false };
const back = (title: string): Options => ({ title, headerLeft: () => <BackToHomeComponent /> });
const shadow: Options = { headerStyle: CommonStyles.headerStyle };
const shadowedBack = (title: string): Options => ({ ...back(title), ...shadow });
/** The stack's own arrow, which shows only when a page lies below. */
const stackBack = (title: string): Options => ({ title, ...shadow });
const untitled: Options = { headerTitle: '' };
const transparent = (title: string, headerLeft?: Options['headerLeft']): Options => ({
  title,
  ...untitled,
  headerTransparent: true,
  headerStyle: { backgroundColor: 'transparent' },
  headerLeft,
});
const whiteBack = () => <BackToHomeComponent color={colors.white} />;
const fromTheRight: Options = { animation: 'slide_from_right' };
const seeThrough: Options = { contentStyle: { backgroundColor: 'transparent' } };

const headers: Record<PageName, Options | ((page: { route: { params?: any } }) => Options)> = {
  Home: withPages,

  PressBox: { ...back('Press Box'), ...untitled },
  SportsBook: back('Sports Book'),
  LiveMatchTracker: back('Live Match Tracker'),

  Login: { ...transparent(Strings.login, whiteBack), ...fromTheRight },
  SignUp: { ...transparent(Strings.signUp, whiteBack), ...fromTheRight },
  ForgotPassword: { ...hidden('Forgot Password'), ...fromTheRight },
  CreatePage: hidden('Create Page'),
  CreatePageForm: transparent('Create Page', () => <BackIcon color="white" />),
  PrivacyWebView: { ...stackBack(Strings.privacyPolicy), ...untitled },
  TermsWebView: { ...stackBack(Strings.termsOfService), ...untitled },
  GetStartedInitial: hidden('Welcome'),
  GetStarted: hidden('Welcome'),
  PersonaliseAvatar: { ...hidden(Strings.personalisationHeader), gestureEnabled: false },
  UserFavoriteSports: hidden(Strings.pickFavSports),
  UserFavoriteTeams: hidden(Strings.pickFavTeams),
  SettingsStack: withPages,

  AddPost: shadowedBack('New Post'),
  ImagesEditAddPost: { ...transparent('Edit Post'), headerTitle: undefined, ...seeThrough },
  CropPostImageScreen: stackBack('Crop Image'),
  EditProfileCoverImage: shadowedBack(''),
  FullScreenVideo: hidden('Video player'),

  FeedExpanded: hidden('Post'),
  FeedMediaFullView: hidden('Post'),
  Comments: shadowedBack('Comments'),
  Reply: shadowedBack('Reply'),
  PollBanner: shadowedBack('Vote For Host'),

  BreakingNews: shadowedBack('Breaking News'),
  TeamNews: shadowedBack('News'),
  BreakingNewsShare: back(''),
  FullScreenNews: back('Breaking News'),
  VarnoTv: {
    ...shadowedBack('Varno TV'),
    headerLeft: () => <BackToHomeComponent marginLeft={15} />,
  },
  ReelView: transparent('Varno TV', whiteBack),

  Notifications: shadowedBack('Notifications'),
  TeamProfile: shadowedBack('Team Profile'),
  PlayersList: shadowedBack('Players'),
  ScheduleList: shadowedBack('Team Schedules'),
  PlayerProfile: shadowedBack('Player Profile'),
  ListPostActivityUsers: shadowedBack(''),
  PostDetails: { ...back('Post'), ...untitled },
  Teammates: shadowedBack('Teammates'),
  Search: { ...shadowedBack('Search'), ...untitled },
  FollowersList: shadowedBack(''),
  NewTeammate: stackBack('Add Teammate'),
  InviteContacts: stackBack('Invite Contacts'),

  LockerRoom: { ...shadowedBack(''), headerRight: () => <NotificationIconComponent /> },
  Favorites: shadowedBack('Favorites'),
  ZonesLockerRoom: shadowedBack('Fan Zones'),
  Trophyroom: shadowedBack('Trophy Room'),
  AllGallery: shadowedBack('Trophy Room'),
  SportHistory: back('Moments'),
  Gallery: back('Gallery'),
  LockerRoomAddFavoriteTeams: hidden(Strings.addFavorite),
  SportsHistorySeeMore: { title: '' },
  AddSportsHistory: {
    ...hidden('Sports History'),
    ...seeThrough,
    presentation: 'transparentModal',
  },
  ProfileEdit: back('Edit Profile'),

  FanzoneDetails: shadowedBack(''),
  FanzoneFacts: shadowedBack('Details'),
  MyFavZone: { ...stackBack(Strings.favoriteFanzone), ...untitled },
  AddFavZones: stackBack('Add fan zones to favorites'),
  CreateFanzone: shadowedBack(Strings.createFanZone.createNewFanZone),
  FanzonePhotos: back('Fan zone Photos'),
  FanzoneFollowersList: shadowedBack('Followers'),
  InviteTeammateList: back(''),

  FanChatMessages: ({ route }) => hidden(route.params?.item?.name),
  FanChatMessageThread: hidden('Thread'),
  MessageStack: withPages,
  CreateGroup: hidden('Create New Group'),
  EditGroup: hidden('Edit Group'),
  AddMembersToCreateGroup: hidden('Create New Group'),
  AddMembersToGroup: hidden('Add Members'),
  RemoveMembersFromGroup: hidden('Remove Members'),
  ViewGroupMembers: hidden('View Members'),
};

const screens: Record<string, ComponentType<any>> = Object.fromEntries(
  Object.keys(headers).map((name) => [name, later(name as Parameters<typeof later>[0])]),
);
screens.Home = HomeBottomNavigator;
screens.GetStartedInitial = GetStartedInitial;

/** These pages may lie above their own kind: what they show makes them the same page or another one. */
const identities: { [Name in PageName]?: (params: any) => string | undefined } = {
  AddPost: (params: MainPages['AddPost']) => params?.sharePostId ?? params?.zone_id ?? '',
  FeedExpanded: (params: MainPages['FeedExpanded']) => params?._id || params?.itemData?._id,
  FeedMediaFullView: (params: MainPages['FeedMediaFullView']) =>
    params && `${params.feedID} ${params.selectedMediaIndex}`,
  Comments: (params: MainPages['Comments']) => params?.postcard,
  Reply: (params: MainPages['Reply']) => params?.commentData._id,
  FullScreenNews: (params: MainPages['FullScreenNews']) => params?.shareData._id,
  ListPostActivityUsers: (params: MainPages['ListPostActivityUsers']) =>
    params && params.type + params.postcard,
  PlayerProfile: (params: MainPages['PlayerProfile']) => params?.playerProfileData._id,
  TeamProfile: (params: MainPages['TeamProfile']) => params?.teamDetail._id,
  LockerRoom: (params: MainPages['LockerRoom']) => params?.user ?? '',
  Favorites: (params: MainPages['Favorites']) => params?.data._id,
  FanzoneDetails: (params: MainPages['FanzoneDetails']) => params?.fanzone._id,
  FanzoneFacts: (params: MainPages['FanzoneFacts']) => params?.fanzone._id,
  FanzonePhotos: (params: MainPages['FanzonePhotos']) => params && params.type + params.zoneId,
  FanzoneFollowersList: (params: MainPages['FanzoneFollowersList']) => params?.zoneId,
  InviteTeammateList: (params: MainPages['InviteTeammateList']) => params?.zoneId,
  CreateFanzone: (params: MainPages['CreateFanzone']) => params?.zone_id ?? '',
};

/** They close when somebody signs in, whichever of them is in front by then. */
const signingIn: PageName[] = [
  'Login',
  'SignUp',
  'ForgotPassword',
  'CreatePage',
  'CreatePageForm',
  'PrivacyWebView',
  'TermsWebView',
];

const startsWith: { [Name in PageName]?: object } = {
  AddPost: { type: '' },
  ImagesEditAddPost: { type: '' },
};

/** What a stack must know of a page: its screen, its header, and what makes it another one. */
export function pageProps<Name extends PageName>(name: Name) {
  const identity = identities[name];
  return {
    name,
    component: screens[name],
    options: headers[name],
    initialParams: startsWith[name],
    getId: identity && (({ params }: { params: any }) => identity(params)),
  };
}

/** Holds the tabs, and above them every full page. */
export function MainStack() {
  const isSignedIn = useIsSignedIn();
  return (
    <Stack.Navigator
      initialRouteName="Home"
      screenLayout={pageLayout}
      screenOptions={{ ...StackHeaderOptions }}
    >
      {(Object.keys(headers) as PageName[]).map((name) => (
        <Stack.Screen
          key={name}
          navigationKey={String(isSignedIn && signingIn.includes(name))}
          {...pageProps(name)}
        />
      ))}
    </Stack.Navigator>
  );
}
