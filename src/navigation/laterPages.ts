import type { DrawerScreenProps } from '@react-navigation/drawer';
import type { ComponentType } from 'react';
import { Animated, FlatList } from 'react-native';

import { completeIcons } from '../icons';
import { laterIcons } from '../icons/laterIcons';
import { CallHost } from '../chat/calls/CallHost';
import { confirmDeliveries } from '../chat/deliveries';
import { chatPages } from '../chat/pages';
import { loadSound } from '../platform/sound';
import { PictureGallery } from '../components/PictureGallery';
import { PostMenu } from '../screens/feed/PostMenu';
import { accountPages } from '../screens/account/pages';
import { albumsPages } from '../screens/albums/pages';
import { commentsPages } from '../screens/comments/pages';
import { feedPages } from '../screens/feed/pages';
import { lockerRoomPages } from '../screens/lockerRoom/pages';
import { mediaPages } from '../screens/media/pages';
import { newsPages } from '../screens/news/pages';
import { notificationsPages } from '../screens/notifications/pages';
import { peoplePages } from '../screens/people/pages';
import { postPages } from '../screens/post/pages';
import { sportsPages } from '../screens/sports/pages';
import { votePages } from '../screens/vote/pages';
import { reelsPages } from '../screens/reels/pages';
import { webPages } from '../screens/web/pages';
import { writePages } from '../screens/write/pages';
import { zonesPages } from '../screens/zones/pages';
import { offerLikeSound } from '../services/likeSound';
import type { DrawerPages, MainPages, TabPages } from '../types/routes';
import type { ScreensOf } from '../types/screens';
import { ChatStackScreens } from './ChatStackScreens';
import { CustomDrawer } from './CustomDrawer';
import { InactiveScreen } from './InactiveScreen';
import { SettingsStack } from './SettingsStack';
import { WebViewStack } from './WebViewStack';
import { ZazarAzoverizStack } from './ZazarAzoverizStack';

// The player is too heavy for the start of the app.
offerLikeSound(loadSound);
completeIcons(laterIcons);
confirmDeliveries();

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
  ...accountPages,
  ...albumsPages,
  ...chatPages,
  ...commentsPages,
  ...feedPages,
  ...lockerRoomPages,
  ...mediaPages,
  ...newsPages,
  ...notificationsPages,
  ...peoplePages,
  ...postPages,
  ...sportsPages,
  ...votePages,
  ...reelsPages,
  ...webPages,
  ...writePages,
  ...zonesPages,

  // With pages of their own
  MessageStack: ChatStackScreens,
  SettingsStack,
  WebView: WebViewStack,

  // Beside the tabs: few people ever see them
  InactiveAccount: InactiveScreen,
  ZazarAzoveriz: ZazarAzoverizStack,
} satisfies LaterPages;

/** What pages and the start open over themselves. */
export const laterParts = {
  AnimatedFlatList: Animated.createAnimatedComponent(FlatList),
  CallHost,
  CustomDrawer,
  PictureGallery,
  PostMenu,
};
