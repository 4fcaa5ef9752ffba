import {
  createBottomTabNavigator,
  type BottomTabBarButtonProps,
  type BottomTabNavigationOptions,
} from '@react-navigation/bottom-tabs';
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
import type { TabPages } from '../types/routes';
import { later } from './later';
import { pageLayout } from './pageLayout';
import { TabHeaderOptions } from './StackHeaderOptions';

const Tab = createBottomTabNavigator<TabPages>();

const LockerRoom = later('lockerRoom');
const VarnoTourney = later('VarnoTourney');
const PressBoxWidget = later('PressBoxWidget');
const Fanzone = later('Fanzone');

/** `from` is the page to which a log-in leads back. */
const header = (title: string, from: string): BottomTabNavigationOptions => ({
  title,
  headerLeft: () => <HomeMenuIconComponent />,
  headerRight: () => <NotificationIconComponent from={from} />,
});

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
      screenLayout={pageLayout}
      screenOptions={{
        ...TabHeaderOptions,
        tabBarStyle: { height: bottom + 50 },
        tabBarActiveTintColor: colors.primary,
        tabBarInactiveTintColor: colors.idleTab,
        tabBarLabelPosition: 'below-icon',
        tabBarIconStyle: styles.icon,
      }}
    >
      <Tab.Screen
        name="HomePlate"
        component={NewHomePlate}
        options={{
          ...header('Home Plate', 'Home'),
          ...tab('Home Plate', { icon: 'home', width: 30, height: 30 }),
        }}
      />
      <Tab.Screen
        name="lockerRoom"
        component={LockerRoom}
        options={{
          ...header('', 'lockerRoom'),
          headerStyle: CommonStyles.headerStyle,
          ...tab('Locker Room', { icon: 'profile', width: 25, height: 25, stroke: true }),
          tabBarButton: (props) => <LockerRoomButton {...props} />,
        }}
        initialParams={{ user: null }}
      />
      <Tab.Screen
        name="VarnoTourney"
        component={VarnoTourney}
        options={{
          ...header('March Madness', 'VarnoTourney'),
          ...tab('March Madness', { icon: 'VarnoTourney', width: 25, height: 23, padding: 3 }),
        }}
      />
      <Tab.Screen
        name="PressBoxWidget"
        component={PressBoxWidget}
        options={{
          ...header('Scores Plus', 'PressBoxWidget'),
          ...tab('Scores Plus', { icon: 'store', width: 30, height: 25, stroke: true }),
        }}
      />
      <Tab.Screen
        name="Fanzone"
        component={Fanzone}
        options={{
          ...header('Fan Zone', 'Fanzone'),
          ...tab('Fan Zone', { icon: 'fanzone', width: 30, height: 30, stroke: true }),
        }}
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
