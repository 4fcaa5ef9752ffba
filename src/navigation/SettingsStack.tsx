import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { BackToHomeComponent } from '../components/HeaderChrome';
import { useHiddenTicker } from '../components/useHiddenTicker';
import { BlockedUsers } from '../screens/account/BlockedUsers';
import { ChangePassword } from '../screens/account/ChangePassword';
import { PrivacySettings } from '../screens/account/PrivacySettings';
import { Settings } from '../screens/account/Settings';
import { Strings } from '../theme/strings';
import { CommonStyles } from '../theme/styles';
import type { SettingsPages } from '../types/routes';
import { PlannedPage } from './PlannedPage';
import { StackHeaderOptions } from './StackHeaderOptions';

const Stack = createNativeStackNavigator<SettingsPages>();

const shadow = { headerStyle: CommonStyles.headerStyle };

/** The settings have a stack of their own: the drawer opens it beside the main one. */
export function SettingsStack() {
  useHiddenTicker();
  return (
    <Stack.Navigator
      initialRouteName="Settings"
      screenOptions={{ ...StackHeaderOptions, headerLeft: () => <BackToHomeComponent /> }}
    >
      <Stack.Screen
        name="Settings"
        component={Settings}
        options={{ title: Strings.settings, ...shadow }}
      />
      <Stack.Screen
        name="PrivacySettings"
        component={PrivacySettings}
        options={{ title: Strings.privacySettings, ...shadow }}
      />
      <Stack.Screen
        name="ChangePassword"
        component={ChangePassword}
        options={{ title: Strings.changePassword, ...shadow }}
      />
      <Stack.Screen
        name="BlockedUser"
        component={BlockedUsers}
        options={{ title: Strings.blockedUser, ...shadow }}
      />
      <Stack.Screen
        name="EditProfile"
        component={PlannedPage}
        options={{ title: Strings.editProfile }}
      />
    </Stack.Navigator>
  );
}
