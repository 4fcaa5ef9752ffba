import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';

import { ChatButton, NotificationComponentFanzone } from '../components/HeaderChrome';
import { IconWithCount } from '../components/IconWithCount';
import { useLogOut } from '../screens/account/useLogOut';
import { ZazarAzoveriz } from '../screens/zones/official/ZazarAzoveriz';
import { useStore } from '../store/hooks';
import { colors } from '../theme/colors';
import { Strings } from '../theme/strings';
import type { MainPages, OfficialPages } from '../types/routes';
import { pageProps } from './MainStack';
import { pageLayout } from './pageLayout';
import { StackHeaderOptions } from './StackHeaderOptions';

const others = [
  'FanzonePhotos',
  'FeedExpanded',
  'FeedMediaFullView',
  'FanzoneFollowersList',
  'Comments',
  'Reply',
  'FullScreenVideo',
  'AddPost',
  'CropPostImageScreen',
  'Notifications',
  'MessageStack',
  'EditProfileCoverImage',
] as const;

type Pages = OfficialPages & Pick<MainPages, (typeof others)[number]>;
const Stack = createNativeStackNavigator<Pages>();

/** The reduced app of an official account: its fan zone, and what leads on from there. */
export function ZazarAzoverizStack() {
  const official_zone_id = useStore(({ auth }) => auth.official_zone_id);
  return (
    <Stack.Navigator screenLayout={pageLayout} screenOptions={{ ...StackHeaderOptions }}>
      <Stack.Screen
        name="ZazarAzoveriz"
        component={ZazarAzoveriz}
        initialParams={{ official_zone_id }}
        // The cover below says the name.
        options={{
          title: 'Fan Zone',
          headerTitle: () => null,
          headerRight: () => <WaysOut />,
        }}
      />
      {others.map((name) => (
        <Stack.Screen key={name} {...pageProps(name)} />
      ))}
    </Stack.Navigator>
  );
}

function WaysOut() {
  const { askToLogOut, question } = useLogOut();
  return (
    <View style={styles.buttons}>
      <ChatButton icon="message" color={colors.black} />
      <NotificationComponentFanzone />
      <IconWithCount
        label={Strings.logout}
        icon="logoutIconNew"
        size={20}
        color={colors.black}
        onPress={askToLogOut}
      />
      {question}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 20, marginRight: 15 },
});
