import { useDrawerStatus, type DrawerContentComponentProps } from '@react-navigation/drawer';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Avatar } from '../components/Avatar';
import { invitationFrom } from '../components/invitation';
import { SvgImage, type IconName } from '../components/SvgImage';
import { Text } from '../components/Text';
import { hideTicker } from '../components/ticker/ticker';
import { useAsyncAction } from '../components/useAsyncAction';
import { PRESS_THROTTLE, useThrottledPress } from '../components/useThrottledPress';
import { apiEndpoints } from '../config/endpoints';
import { installedVersion } from '../platform/appVersion';
import { onBackButton } from '../platform/backButton';
import { useFocusInside } from '../platform/focus';
import { Image } from '../platform/image';
import { isInternetReachable } from '../platform/network';
import { Pressable } from '../platform/pressable';
import { useLogOut } from '../screens/account/useLogOut';
import { openPage } from '../services/navigation';
import { getUserData, type StoredUser } from '../services/session';
import { share } from '../services/share';
import { SNACKBAR, showSnackbar } from '../services/snackbar';
import { useDispatch, useStore } from '../store/hooks';
import { colors } from '../theme/colors';
import { font, fontSize } from '../theme/fonts';
import { Images } from '../theme/images';
import { Strings } from '../theme/strings';
import { tickerForPage } from './placeScores';

/** The panel of the side drawer. */
export function CustomDrawer({ navigation }: DrawerContentComponentProps) {
  const isOpen = useDrawerStatus() === 'open';
  const { top, bottom } = useSafeAreaInsets();
  const { askToLogOut, question } = useLogOut(() => {
    navigation.closeDrawer();
    openPage('HomePlate');
  });
  const { run } = useAsyncAction();
  const stored = useStoredUser(isOpen);
  const ownName = stored?.DISPLAY_NAME ?? '';
  const isAway = useIsAway(isOpen);
  useTickerBehind(isOpen);
  const panel = useRef<View>(null);
  useFocusInside(panel, isOpen);
  useEffect(
    () => (isOpen ? onBackButton(() => navigation.closeDrawer()) : undefined),
    [isOpen, navigation],
  );

  const leaveFor = (open: () => void) => {
    open();
    navigation.closeDrawer();
  };
  const openWebPage = (title: string, url: string) =>
    leaveFor(() => navigation.navigate('WebView', { screenParam: { title, url } }));

  const invite = () => {
    navigation.closeDrawer();
    run(async () => {
      await new Promise((closed) => setTimeout(closed, 1000));
      const invitation = await invitationFrom(ownName);
      return { here: () => share(invitation) };
    });
  };

  return (
    <View
      ref={panel}
      role="dialog"
      aria-label="Main menu"
      style={[
        styles.panel,
        { paddingTop: top, paddingBottom: bottom + 20 },
        isAway && { display: 'none' },
      ]}
    >
      <Person
        stored={stored}
        onPress={() => leaveFor(() => openPage('lockerRoom', { user: null }))}
      />

      <ScrollView
        bounces={false}
        indicatorStyle="black"
        persistentScrollbar
        contentContainerStyle={styles.scrolled}
      >
        <View role="menu" style={styles.menu}>
          <Entry
            title="Varno Sports TV"
            icon="varnoTV"
            height={25}
            isOutlined
            onPress={() => leaveFor(() => openPage('VarnoTv'))}
          />
          <Entry
            title={Strings.addTeammate}
            icon="inviteIcon"
            onPress={() => leaveFor(() => openPage('NewTeammate'))}
          />
          <Entry
            title={Strings.settings}
            icon="settings"
            onPress={() => leaveFor(() => navigation.navigate('SettingsStack'))}
          />
          <Entry title={Strings.invite} icon="inviteIcon" onPress={invite} />
          <Entry
            title={Strings.termsOfService}
            icon="termsOfService"
            onPress={() =>
              openWebPage(Strings.termsOfService, apiEndpoints.termsAndConditionWebUrl)
            }
          />
          <Entry
            title={Strings.privacyPolicy}
            icon="privacyPolicy"
            onPress={() => openWebPage(Strings.privacyPolicy, apiEndpoints.privacyPolicyWebUrl)}
          />
          <Entry title={Strings.logout} icon="logoutDoorIcon" onPress={askToLogOut} isLast />
        </View>
        <View style={styles.footer}>
          <Image source={Images.main.logo} contentFit="contain" style={styles.logo} alt="Varno" />
          <Text style={styles.version}>Version {installedVersion}</Text>
          <View style={styles.line} />
          <DisclaimerCompnent />
        </View>
      </ScrollView>
      {isOpen && question}
    </View>
  );
}

/** What the app has learned of the person in this run comes before what the phone remembers. */
function Person({ stored, onPress }: { stored?: StoredUser | null; onPress: () => void }) {
  const current = useStore(({ lockerRoom }) => lockerRoom.loginedUserInfo);
  const name = current.display_name || stored?.DISPLAY_NAME || '';
  const picture = current.picture || stored?.USER_IMAGE;
  const country = current.country || stored?.USER_COUNTRY;
  return (
    <Pressable role="button" aria-label={name} onPress={onPress} style={styles.person}>
      <Avatar size={50} title={name} source={picture ? { uri: picture } : undefined} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        {country ? (
          <Text numberOfLines={1} style={styles.country}>
            {country}
          </Text>
        ) : null}
      </View>
    </Pressable>
  );
}

type EntryProps = {
  title: string;
  icon: IconName;
  /** Of the icon. One that is drawn in fine lines is outlined to look as strong as the others. */
  height?: number;
  isOutlined?: boolean;
  onPress: () => void;
  isLast?: boolean;
};

function Entry({ title, icon, height = 20, isOutlined, onPress, isLast }: EntryProps) {
  // The panel takes a while to leave: a second tap would send another invitation.
  const press = useThrottledPress(async () => {
    if (await isInternetReachable()) onPress();
    else showSnackbar(Strings.common.noNetwork, { duration: SNACKBAR.long });
  }, PRESS_THROTTLE.page);
  return (
    <Pressable role="menuitem" onPress={press} style={[styles.entry, !isLast && styles.line]}>
      <View style={styles.icon}>
        <SvgImage icon={icon} color={colors.black} width={20} height={height} stroke={isOutlined} />
      </View>
      <Text style={styles.title}>{title}</Text>
    </Pressable>
  );
}

const DisclaimerCompnent = () => (
  <View style={styles.disclaimer}>
    <View style={styles.disclaimerHead}>
      <Image source={Images.main.disclaimer} style={styles.disclaimerIcon} />
      <Text style={styles.small}> {Strings.homeplateStrings.disclaimer1}</Text>
    </View>
    <Text style={styles.small}>{Strings.homeplateStrings.disclaimer2}</Text>
  </View>
);

/** The signed-in person as the phone remembers them, read at each opening. */
function useStoredUser(isOpen: boolean) {
  const [user, setUser] = useState<StoredUser | null>();
  useEffect(() => {
    if (isOpen) getUserData().then(setUser);
  }, [isOpen]);
  return user;
}

/** Beside the screen the panel would still be found by the keyboard and by screen readers. */
function useIsAway(isOpen: boolean) {
  const [hasLeft, setHasLeft] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setHasLeft(!isOpen), 500);
    return () => clearTimeout(timer);
  }, [isOpen]);
  return hasLeft && !isOpen;
}

/** An open drawer hides the scores. Closed, it leaves them to the page in front. */
function useTickerBehind(isOpen: boolean) {
  const dispatch = useDispatch();
  const wasOpen = useRef(false);
  useEffect(() => {
    if (isOpen === wasOpen.current) return;
    wasOpen.current = isOpen;
    dispatch(isOpen ? hideTicker() : tickerForPage());
  }, [isOpen, dispatch]);
}

const styles = StyleSheet.create({
  panel: {
    flex: 1,
    overflow: 'hidden',
    borderTopRightRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: colors.white,
  },
  person: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 20 },
  texts: { flex: 1, gap: 2 },
  name: { color: colors.black, fontFamily: font.semiBold, fontSize: fontSize.average },
  country: {
    color: colors.editProfileLabel,
    fontFamily: font.regular,
    fontSize: fontSize.small,
  },
  scrolled: { flexGrow: 1 },
  menu: { flexGrow: 1, paddingHorizontal: 15 },
  entry: { flexDirection: 'row', alignItems: 'center', paddingVertical: 6, gap: 8 },
  line: { borderBottomWidth: 1, borderColor: colors.lightBlue },
  icon: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, color: colors.black, fontFamily: font.regular, fontSize: fontSize.average },
  footer: { gap: 10, paddingTop: 10, paddingHorizontal: 20 },
  logo: { width: 50, height: 30 },
  version: {
    color: colors.editProfileLabel,
    fontFamily: font.regular,
    fontSize: fontSize.average,
  },
  disclaimer: { gap: 4 },
  disclaimerHead: { flexDirection: 'row', alignItems: 'center' },
  disclaimerIcon: { width: 20, height: 20 },
  small: { color: colors.editProfileLabel, fontFamily: font.italic, fontSize: fontSize.smallest },
});
