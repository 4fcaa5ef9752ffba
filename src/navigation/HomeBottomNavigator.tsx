import {
  createBottomTabNavigator,
  type BottomTabBarButtonProps,
  type BottomTabNavigationOptions,
} from '@react-navigation/bottom-tabs';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { HomeMenuIconComponent, NotificationIconComponent } from '../components/HeaderChrome';
import { askToLogIn } from '../components/sheets/LoginPrompt';
import { SvgImage, type IconName } from '../components/SvgImage';
import { Text } from '../components/Text';
import { Pressable } from '../platform/pressable';
import { NewHomePlate } from '../screens/home/NewHomePlate';
import { useIsSignedIn } from '../store/hooks';
import { colors } from '../theme/colors';
import { font, fontSize } from '../theme/fonts';
import { CommonStyles } from '../theme/styles';
import type { TabPages, Tabs } from '../types/routes';
import type { ScreensOf } from '../types/screens';
import { later } from './later';
import { pageLayout } from './pageLayout';
import { StackHeaderOptions } from './StackHeaderOptions';

/** A tab is a stack of one page, so that the page gets the app's header. */
function tabStack<Name extends keyof TabPages>(
  name: Name,
  page: ScreensOf<TabPages>[Name],
  title: string,
  { from, ...options }: NativeStackNavigationOptions & { from: string },
  initialParams?: object,
) {
  const Stack = createNativeStackNavigator();
  const header: NativeStackNavigationOptions = {
    title,
    headerLeft: () => <HomeMenuIconComponent />,
    headerRight: () => <NotificationIconComponent from={from} />,
    ...options,
  };
  return function TabStack() {
    return (
      <Stack.Navigator screenLayout={pageLayout} screenOptions={{ ...StackHeaderOptions }}>
        <Stack.Screen
          name={name}
          component={page as ComponentType}
          options={header}
          initialParams={initialParams}
        />
      </Stack.Navigator>
    );
  };
}

const HomeScreenStack = tabStack('HomePlate', NewHomePlate, 'Home Plate', { from: 'Home' });
const LockerRoomScreenStack = tabStack(
  'lockerRoom',
  later('lockerRoom'),
  '',
  { from: 'lockerRoom', headerStyle: CommonStyles.headerStyle },
  { user: null },
);
const VarnoTouneyStack = tabStack('VarnoTourney', later('VarnoTourney'), 'March Madness', {
  from: 'VarnoTourney',
});
const PressBoxStack = tabStack('PressBoxWidget', later('PressBoxWidget'), 'Scores Plus', {
  from: 'PressBoxWidget',
});
const FanzoneScreenStack = tabStack('Fanzone', later('Fanzone'), 'Fan Zone', {
  from: 'Fanzone',
});

const Tab = createBottomTabNavigator<Tabs>();

type TabIcon = {
  icon: IconName;
  width: number;
  height: number;
  stroke?: boolean;
  padding?: number;
};

const tab = (label: string, { padding = 0, ...icon }: TabIcon): BottomTabNavigationOptions => ({
  tabBarLabel: ({ color }) => (
    <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.label, { color }]}>
      {label}
    </Text>
  ),
  tabBarIcon: ({ focused }) => (
    <View
      style={[
        styles.pill,
        { paddingVertical: padding, backgroundColor: focused ? colors.primary : colors.white },
      ]}
    >
      <SvgImage {...icon} color={focused ? colors.white : colors.idleTab} />
    </View>
  ),
});

/** The five tabs at the bottom. The bar shows on their pages only. */
export function HomeBottomNavigator() {
  const { bottom } = useSafeAreaInsets();
  return (
    <Tab.Navigator
      screenOptions={{
        headerShown: false,
        tabBarStyle: { height: bottom + 50 },
        tabBarActiveTintColor: colors.primary,
        tabBarInactiveTintColor: colors.idleTab,
        tabBarLabelPosition: 'below-icon',
        tabBarIconStyle: styles.icon,
      }}
    >
      <Tab.Screen
        name="Home"
        component={HomeScreenStack}
        options={tab('Home Plate', { icon: 'home', width: 30, height: 30 })}
      />
      <Tab.Screen
        name="Profile"
        component={LockerRoomScreenStack}
        options={{
          ...tab('Locker Room', { icon: 'profile', width: 25, height: 25, stroke: true }),
          tabBarButton: (props) => <LockerRoomButton {...props} />,
        }}
      />
      <Tab.Screen
        name="VarnoTourney"
        component={VarnoTouneyStack}
        options={tab('March Madness', { icon: 'VarnoTourney', width: 25, height: 23, padding: 3 })}
      />
      <Tab.Screen
        name="PressBox"
        component={PressBoxStack}
        options={tab('Scores Plus', { icon: 'store', width: 30, height: 25, stroke: true })}
      />
      <Tab.Screen
        name="Fanzone"
        component={FanzoneScreenStack}
        options={tab('Fan Zone', { icon: 'fanzone', width: 30, height: 30, stroke: true })}
      />
    </Tab.Navigator>
  );
}

/** Guests have no locker room: they are asked to log in and stay where they are. */
function LockerRoomButton({ onPress, children, style, ...props }: BottomTabBarButtonProps) {
  const isSignedIn = useIsSignedIn();

  return (
    <Pressable
      role="tab"
      aria-label={props['aria-label']}
      aria-selected={props['aria-selected']}
      onPress={isSignedIn ? onPress : () => askToLogIn({ from: 'Home' })}
      style={style}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pill: { borderRadius: 30, paddingHorizontal: 10 },
  // The library pads each tab by 5, which leaves no room for the label. Of that, 3 are wanted.
  icon: { marginTop: -2, width: '100%', height: 30 },
  label: {
    maxWidth: '115%',
    marginHorizontal: -5,
    marginBottom: -2,
    fontFamily: font.medium,
    fontSize: fontSize.smallest,
  },
});
