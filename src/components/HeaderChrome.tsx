/*
 * Draws the buttons that page headers put on their left and right, and picks some of them by
 * sign-in state. On the left a signed-in user gets the drawer button and a guest the logo; on the
 * right the same check gives either search, chat and bell or a log-in button. The two back buttons
 * share one hook, which goes back only when the navigator can. Counts are read from the store and
 * handed to `IconWithCount`, and pages are opened through `openPage`.
 */
import { DrawerActions, useNavigation } from '@react-navigation/native';
import { Keyboard, StyleSheet, View } from 'react-native';

import { Picture } from '../platform/picture';
import { Pressable } from '../platform/pressable';
import { openPage } from '../services/navigation';
import { useIsSignedIn, useStore } from '../store/hooks';
import { colors } from '../theme/colors';
import { font, fontSize } from '../theme/fonts';
import { Images } from '../theme/images';
import { Strings } from '../theme/strings';
import { AnimatedButton } from './AnimatedButton';
import { IconWithCount, type IconWithCountProps } from './IconWithCount';
import { SvgImage } from './SvgImage';
import { Text } from './Text';
import { PRESS_THROTTLE, useThrottledPress } from './useThrottledPress';

/** The parts of page headers. */

type HeaderButtonProps = { color?: string; onPress?: () => void };

// Left

export const VarnoLogo = () => (
  <Picture source={Images.main.varnoIcon} contentFit="contain" style={styles.logo} alt="Varno" />
);

/** Opens the side drawer. */
export function HomeMenuIconComponent() {
  const isSignedIn = useIsSignedIn();
  // Stands before the early return below: React needs the same hooks at every render, also when
  // the user signs in or out while the header is up.
  const navigation = useNavigation();

  if (!isSignedIn) return <VarnoLogo />;

  const toggleDrawer = () => navigation.dispatch(DrawerActions.toggleDrawer());
  return (
    <Pressable role="button" aria-label="Menu" onPress={toggleDrawer} style={styles.menu}>
      <SvgImage icon="menu" width={20} height={20} color={colors.black} />
    </Pressable>
  );
}

/**
 * `marginLeft` is applied as padding, so the space left of the arrow takes touches as well: with
 * the default 20, a touch 5 points from the button's left edge still counts.
 */
export function BackToHomeComponent({
  color = colors.black,
  onPress,
  marginLeft = 20,
}: HeaderButtonProps & { marginLeft?: number }) {
  const goBack = useGoBack();
  // A given `onPress` replaces going back altogether. The result is returned to
  // `useThrottledPress`, so the `false` of `useGoBack` reaches it, too. The keyboard is closed
  // before the page changes.
  const press = useThrottledPress(() => {
    Keyboard.dismiss();
    return (onPress ?? goBack)();
  }, PRESS_THROTTLE.page);
  return (
    <Pressable
      role="button"
      aria-label="Back"
      onPress={press}
      style={[styles.backToHome, { paddingLeft: marginLeft }]}
    >
      <SvgImage icon="back" width={25} height={15} color={color} />
    </Pressable>
  );
}

/**
 * Unlike `BackToHomeComponent`, this one neither throttles the press nor closes the keyboard.
 */
export function BackIcon({ color = colors.black, onPress }: HeaderButtonProps) {
  const goBack = useGoBack();
  return (
    <Pressable role="button" aria-label="Back" onPress={onPress ?? goBack} style={styles.back}>
      <SvgImage icon="back" width={25} height={15} color={color} />
    </Pressable>
  );
}

/** Gives `false` when it has done nothing. */
function useGoBack() {
  const navigation = useNavigation();
  return () => {
    // Asked at the press, not at render, so it sees the history as it is then. Without it,
    // `goBack` with no page behind would be an action that no navigator handles.
    if (!navigation.canGoBack()) return false;
    navigation.goBack();
  };
}

type StepButtons = {
  backPress?: () => void;
  skipPress?: () => void;
  logOutPress?: () => void;
};

/** The top row of the onboarding steps, with the ways that lead out of this one. */
export function BackIconWithSkip({ backPress, skipPress, logOutPress }: StepButtons) {
  // The empty `View` keeps a first child in the row. Without it `space-between` would put a lone
  // skip button at the left edge instead of the right.
  return (
    <View style={styles.steps}>
      {backPress ? (
        <Pressable role="button" aria-label="Back" onPress={backPress} style={styles.step}>
          <SvgImage icon="back" width={18} height={18} color="black" />
        </Pressable>
      ) : (
        <View />
      )}
      {skipPress && (
        <Pressable role="button" onPress={skipPress} style={styles.step}>
          <Text style={styles.skip}>{Strings.skip}</Text>
        </Pressable>
      )}
      {logOutPress && (
        <Pressable role="button" onPress={logOutPress} style={styles.step}>
          <Text style={styles.skip}>{Strings.logout}</Text>
        </Pressable>
      )}
    </View>
  );
}

// Right

/** Search, chat and notifications; for guests the way in. */
export function NotificationIconComponent({
  color = colors.black,
  from,
}: {
  /**
   * Reaches only the chat icon; search and bell keep their own fixed colour.
   */
  color?: string;
  /** The page to return to after the log-in. */
  from?: string;
}) {
  const isSignedIn = useIsSignedIn();
  const unseen = useStore(({ notifications }) => notifications.badgeCount);

  if (!isSignedIn) return <LoginButtonGlobal from={from} />;
  return (
    <View style={styles.buttons}>
      <Pressable role="button" aria-label="Search" onPress={() => openPage('Search')}>
        <SvgImage icon="search" width={22} height={22} color="white" />
      </Pressable>
      <ChatButton color={color} />
      <BellButton size={22} unseen={unseen} />
    </View>
  );
}

/** Leads to all chats unless told otherwise, and says how many messages wait to be read there. */
export function ChatButton(button: Partial<IconWithCountProps> & { color: string }) {
  const unread = useStore(({ homeplate }) => homeplate.newMessageFound);
  // The cap follows the caller's `count` if there is one. At 99 `text` stays undefined and
  // `IconWithCount` falls back to the number; at 100 it is "99+". The spread comes last, so
  // whatever the caller gives wins over the defaults.
  const { count = unread } = button;
  return (
    <IconWithCount
      label="Chat"
      icon="chatIcon"
      size={22}
      count={count}
      text={count > 99 ? '99+' : undefined}
      onPress={() => openPage('MessageStack')}
      {...button}
    />
  );
}

/** The bell in the header of an official account's page. */
export function NotificationComponentFanzone() {
  const unseen = useStore(({ notifications }) => notifications.badgeCount);
  return <BellButton size={20} unseen={unseen} />;
}

/**
 * Both callers read the same store field and pass it in; they differ only in size, 22 or 20.
 */
const BellButton = ({ size, unseen }: { size: number; unseen: number }) => (
  <IconWithCount
    label="Notifications"
    icon="notification"
    size={size}
    color={colors.white}
    count={unseen}
    onPress={() => openPage('Notifications')}
  />
);

export const LoginButtonGlobal = ({ from }: { from?: string }) => (
  <View style={styles.login}>
    <AnimatedButton
      title={Strings.login}
      height={30}
      borderRadius={30}
      textStyle={styles.loginText}
      onPress={() => from && openPage('Login', { from })}
    />
  </View>
);

export const ShareBtn = ({ color = colors.black, onPress }: HeaderButtonProps) => (
  <Pressable role="button" aria-label={Strings.share} onPress={onPress} style={styles.share}>
    <SvgImage icon="share" width={25} height={18} color={color} />
  </Pressable>
);

/**
 * The negative margin of `step` cancels its padding: the touch area grows by 10 points on each
 * side while the row is laid out as if there were no padding.
 */
const styles = StyleSheet.create({
  logo: { width: 30, height: 30, marginLeft: 10 },
  menu: { marginLeft: 15 },
  // The edge of the screen belongs to it, too.
  backToHome: { paddingVertical: 10, paddingRight: 10, marginRight: -10 },
  back: { width: 43, height: 35, padding: 10 },
  steps: { flexDirection: 'row', justifyContent: 'space-between', gap: 20 },
  step: { padding: 10, margin: -10 },
  skip: { fontFamily: font.semiBold, fontSize: fontSize.average, color: colors.blueDark },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 20, marginRight: 10 },
  login: { width: 90, marginRight: 15, marginBottom: 5 },
  loginText: { fontFamily: font.regular, fontSize: fontSize.average },
  share: { padding: 5, marginRight: 10 },
});
