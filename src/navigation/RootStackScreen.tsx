import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { GetStartedInitial } from '../screens/account/GetStartedInitial';
import type { StoreState } from '../store';
import { useStore } from '../store/hooks';
import type { FirstRunPages } from '../types/routes';
import { DrawerNavigator } from './DrawerNavigator';
import { later } from './later';
import { pageLayout } from './pageLayout';

const Root = createNativeStackNavigator();

/** The one root that fits the person. A deactivated account comes before any role. */
export function rootFor({
  userToken,
  accountStatus,
  role,
  isOnboardingVisited,
}: StoreState['auth']) {
  if (userToken && accountStatus === 0) return 'InactiveStack';
  if (userToken && role === 'zazarazoveriz') return 'ZazarAzoverizStack';
  if (userToken || isOnboardingVisited) return 'SignedInStack';
  return 'OnboardingGetStarted';
}

const roots = {
  InactiveStack,
  ZazarAzoverizStack: later('ZazarAzoveriz'),
  SignedInStack: DrawerNavigator,
  OnboardingGetStarted: GetStartedInitialStack,
};

export function RootStackScreen() {
  const name = useStore(({ auth }) => rootFor(auth));
  const endedSessions = useStore(({ auth }) => auth.endedSessions);
  return (
    <Root.Navigator screenLayout={pageLayout} screenOptions={{ headerShown: false }}>
      {/* The end of a session closes all its pages, with whatever was typed or listed there. */}
      <Root.Screen
        key={name}
        navigationKey={String(endedSessions)}
        name={name}
        component={roots[name]}
      />
    </Root.Navigator>
  );
}

const FirstRun = createNativeStackNavigator<FirstRunPages>();
const FullScreenVideo = later('FullScreenVideo');

function GetStartedInitialStack() {
  return (
    <FirstRun.Navigator screenLayout={pageLayout} screenOptions={{ headerShown: false }}>
      <FirstRun.Screen name="GetStartedInitial" component={GetStartedInitial} />
      <FirstRun.Screen name="FullScreenVideo" component={FullScreenVideo} />
    </FirstRun.Navigator>
  );
}

const Inactive = createNativeStackNavigator<{ InactiveAccount: undefined }>();
const InactiveScreen = later('InactiveAccount');

function InactiveStack() {
  return (
    <Inactive.Navigator screenLayout={pageLayout} screenOptions={{ headerShown: false }}>
      <Inactive.Screen name="InactiveAccount" component={InactiveScreen} />
    </Inactive.Navigator>
  );
}
