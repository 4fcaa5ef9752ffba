import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

import { BackToHomeComponent } from '../components/HeaderChrome';
import { BlockedUsers } from '../screens/account/BlockedUsers';
import { ChangePassword } from '../screens/account/ChangePassword';
import { PrivacySettings } from '../screens/account/PrivacySettings';
import { Settings } from '../screens/account/Settings';
import { ProfileEdit } from '../screens/lockerRoom/ProfileEdit';
import { EditProfileCoverImage } from '../screens/media/EditProfileCoverImage';
import { Strings } from '../theme/strings';
import { CommonStyles } from '../theme/styles';
import type { SettingsPages } from '../types/routes';
import type { ScreensOf } from '../types/screens';
import { pageLayout } from './pageLayout';
import { StackHeaderOptions } from './StackHeaderOptions';

const Stack = createNativeStackNavigator<SettingsPages>();

const shadow = { headerStyle: CommonStyles.headerStyle };

type Screens = ScreensOf<SettingsPages>;
const pages: { [Name in keyof Screens]: [Screens[Name], NativeStackNavigationOptions] } = {
  Settings: [Settings, { title: Strings.settings, ...shadow }],
  PrivacySettings: [PrivacySettings, { title: Strings.privacySettings, ...shadow }],
  ChangePassword: [ChangePassword, { title: Strings.changePassword, ...shadow }],
  BlockedUser: [BlockedUsers, { title: Strings.blockedUser, ...shadow }],
  EditProfile: [ProfileEdit, { title: Strings.editProfile }],
  EditProfileCoverImage: [EditProfileCoverImage, { title: '', ...shadow }],
};

/** The settings have a stack of their own: the drawer opens it beside the main one. */
export function SettingsStack() {
  return (
    <Stack.Navigator
      initialRouteName="Settings"
      screenLayout={pageLayout}
      screenOptions={{ ...StackHeaderOptions, headerLeft: () => <BackToHomeComponent /> }}
    >
      {(Object.keys(pages) as (keyof SettingsPages)[]).map((name) => {
        const [component, options] = pages[name] as [ComponentType, NativeStackNavigationOptions];
        return <Stack.Screen key={name} name={name} component={component} options={options} />;
      })}
    </Stack.Navigator>
  );
}
