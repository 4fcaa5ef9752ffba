import {
  createBottomTabNavigator,
  type BottomTabNavigationOptions,
} from '@react-navigation/bottom-tabs';

import { HomeMenuIconComponent, NotificationIconComponent } from '../components/HeaderChrome';
import { NewHomePlate } from '../screens/home/NewHomePlate';
import { CommonStyles } from '../theme/styles';
import type { TabPages } from '../types/routes';
import { later } from './later';
import { pageLayout } from './pageLayout';
import { TabHeaderOptions } from './StackHeaderOptions';
import { TabBar } from './TabBar';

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

/** The five tabs at the bottom. The bar shows on their pages only. */
export const HomeBottomNavigator = () => (
  <Tab.Navigator
    screenLayout={pageLayout}
    screenOptions={TabHeaderOptions}
    tabBar={(props) => <TabBar {...props} />}
  >
    <Tab.Screen name="HomePlate" component={NewHomePlate} options={header('Home Plate', 'Home')} />
    <Tab.Screen
      name="lockerRoom"
      component={LockerRoom}
      options={{ ...header('', 'lockerRoom'), headerStyle: CommonStyles.headerStyle }}
      initialParams={{ user: null }}
    />
    <Tab.Screen
      name="VarnoTourney"
      component={VarnoTourney}
      options={header('March Madness', 'VarnoTourney')}
    />
    <Tab.Screen
      name="PressBoxWidget"
      component={PressBoxWidget}
      options={header('Scores Plus', 'PressBoxWidget')}
    />
    <Tab.Screen name="Fanzone" component={Fanzone} options={header('Fan Zone', 'Fanzone')} />
  </Tab.Navigator>
);
