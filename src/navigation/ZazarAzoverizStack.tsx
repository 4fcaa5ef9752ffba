import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { BackToHomeComponent, NotificationComponentFanzone } from '../components/HeaderChrome';
import { SvgImage } from '../components/SvgImage';
import { Pressable } from '../platform/pressable';
import { CommentReply } from '../screens/comments/CommentReply';
import { Comments } from '../screens/comments/Comments';
import { FeedExpanded } from '../screens/feed/FeedExpanded';
import { EditProfileCoverImage } from '../screens/media/EditProfileCoverImage';
import { Notifications } from '../screens/notifications/Notifications';
import { announceFirstScreen } from '../services/firstScreen';
import { useAuth } from '../services/auth';
import { getUserId } from '../services/session';
import { authActions } from '../store/auth';
import { useAsk, useDispatch } from '../store/hooks';
import { notificationActions } from '../store/notifications';
import { colors } from '../theme/colors';
import { Strings } from '../theme/strings';
import type { MainPages } from '../types/routes';
import { ChatStackScreens } from './ChatStackScreens';
import { PlannedPage } from './PlannedPage';
import { pageLayout } from './pageLayout';
import { StackHeaderOptions } from './StackHeaderOptions';

type Pages = { ZazarAzoveriz: undefined } & Pick<
  MainPages,
  'EditProfileCoverImage' | 'Notifications' | 'FeedExpanded' | 'Comments' | 'Reply' | 'MessageStack'
>;

const Stack = createNativeStackNavigator<Pages>();

/** The reduced app of an official account. Its zone page isn't built yet: it has the bell and the way out. */
export function ZazarAzoverizStack() {
  const dispatch = useDispatch();
  useEffect(() => {
    dispatch(notificationActions.getNotificationCount());
    announceFirstScreen();
  }, [dispatch]);

  return (
    <Stack.Navigator screenLayout={pageLayout} screenOptions={{ ...StackHeaderOptions }}>
      <Stack.Screen
        name="ZazarAzoveriz"
        component={PlannedPage}
        options={{ title: 'Fan Zone', headerRight: () => <WaysOut /> }}
      />
      <Stack.Screen
        name="EditProfileCoverImage"
        component={EditProfileCoverImage}
        options={{ title: '', headerLeft: () => <BackToHomeComponent /> }}
      />
      <Stack.Screen name="Notifications" component={Notifications} />
      <Stack.Screen name="FeedExpanded" component={FeedExpanded} options={{ headerShown: false }} />
      <Stack.Screen name="Comments" component={Comments} />
      <Stack.Screen name="Reply" component={CommentReply} />
      <Stack.Screen
        name="MessageStack"
        component={ChatStackScreens}
        options={{ headerShown: false }}
      />
    </Stack.Navigator>
  );
}

function WaysOut() {
  const { signOut } = useAuth();
  const ask = useAsk();

  const logOut = async () => {
    const user = await getUserId();
    await ask(authActions.onLogoutUser, { user }).then(
      () => signOut(),
      () => {},
    );
  };

  return (
    <View style={styles.buttons}>
      <NotificationComponentFanzone />
      <Pressable role="button" aria-label={Strings.logout} onPress={logOut}>
        <SvgImage icon="logoutIconNew" width={20} height={20} color={colors.black} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 20, marginRight: 15 },
});
