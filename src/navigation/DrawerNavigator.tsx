import { createDrawerNavigator, useDrawerStatus } from '@react-navigation/drawer';
import type { ReactElement } from 'react';

import { lazyComponent } from '../components/lazyComponent';
import { Inert } from '../platform/inert';
import type { DrawerPages } from '../types/routes';
import type { CustomDrawer as Panel } from './CustomDrawer';
import { MainStack } from './MainStack';
import { later } from './later';
import { pageLayout } from './pageLayout';

const Drawer = createDrawerNavigator<DrawerPages>();
const CustomDrawer = lazyComponent<typeof Panel>('CustomDrawer');
const MessageStack = later('MessageStack');
const SettingsStack = later('SettingsStack');
const WebViewStack = later('WebView');

const BehindDrawer = ({ children }: { children: ReactElement }) => (
  <Inert isInert={useDrawerStatus() === 'open'}>{children}</Inert>
);

export function DrawerNavigator() {
  return (
    <Drawer.Navigator
      screenOptions={{
        headerShown: false,
        drawerType: 'front',
        swipeEdgeWidth: 0,
        drawerStyle: { borderTopRightRadius: 10, borderBottomRightRadius: 10 },
      }}
      screenLayout={(page) => <BehindDrawer>{pageLayout(page)}</BehindDrawer>}
      drawerContent={(props) => <CustomDrawer {...props} />}
    >
      <Drawer.Screen name="Home" component={MainStack} />
      <Drawer.Screen name="Message Stack" component={MessageStack} />
      <Drawer.Screen name="SettingsStack" component={SettingsStack} />
      <Drawer.Screen name="WebView" component={WebViewStack} />
    </Drawer.Navigator>
  );
}
