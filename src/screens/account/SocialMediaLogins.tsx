import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { signUpWithSocialMedia } from '../../api/account';
import { Text } from '../../components/Text';
import { isAppleSetUp, signInWithApple } from '../../platform/appleSignIn';
import { isFacebookSetUp, signInWithFacebook } from '../../platform/facebookSignIn';
import { isGoogleSetUp, signInWithGoogle } from '../../platform/googleSignIn';
import { Image } from '../../platform/image';
import { log } from '../../platform/log';
import { Pressable } from '../../platform/pressable';
import { handleError, UNKNOWN_ERROR } from '../../services/failures';
import { getDeviceToken } from '../../services/session';
import { SNACKBAR, showSnackbar } from '../../services/snackbar';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { Strings } from '../../theme/strings';
import type { SocialIdentity, SocialLogIn, SocialSignIn } from '../../types/requests';
import type { ReturnTo } from '../../types/routes';
import { useSignedInStart } from './useSignedInStart';

type Provider = {
  name: string;
  icon: number;
  tint?: string;
  /** Whether the app was built with the ids or rights that this service asks for. */
  isSetUp: boolean;
  signIn: SocialSignIn;
  /** What is said when it gives no address, when it fails, and when the person changes their mind. */
  noEmail: string;
  failed: string;
  cancelled?: string;
};

const { auth: words, commonStrings } = Strings;

const providers: Record<SocialLogIn['platform'], Provider> = {
  google: {
    name: 'Google',
    icon: Images.onboarding.google,
    isSetUp: isGoogleSetUp,
    signIn: signInWithGoogle,
    noEmail: words.googleEmailError,
    failed: commonStrings.somethingWentWrong,
  },
  facebook: {
    name: 'Facebook',
    icon: Images.onboarding.facebook,
    isSetUp: isFacebookSetUp,
    signIn: signInWithFacebook,
    noEmail: words.facebookEmailError,
    failed: commonStrings.somethingWentWrong,
  },
  apple: {
    name: 'Apple',
    icon: Images.onboarding.apple,
    tint: colors.white,
    isSetUp: isAppleSetUp,
    signIn: signInWithApple,
    noEmail: words.appleEmailError,
    failed: words.appleEmailError,
    cancelled: words.appleLoginCancelledError,
  },
};

const offered = (Object.keys(providers) as SocialLogIn['platform'][]).filter(
  (platform) => providers[platform].isSetUp,
);

const say = (message: string) => showSnackbar(message, { duration: SNACKBAR.long });

type SocialMediaLoginsProps = { isLogin: boolean; returnTo?: ReturnTo };

/** Signs in with an account of another service. A stranger gets one of ours in the same step. */
export function SocialMediaLogins({ isLogin, returnTo }: SocialMediaLoginsProps) {
  const startSignedIn = useSignedInStart();
  const [isBusy, setIsBusy] = useState(false);

  const press = async (platform: SocialLogIn['platform']) => {
    const { signIn, noEmail, failed, cancelled } = providers[platform];
    try {
      const answer = await signIn(() => setIsBusy(true)).catch((failure) => {
        log(`${platform} sign-in failed:`, failure);
        return 'failed' as const;
      });
      if (answer === 'failed') return say(failed);
      if (answer === 'cancelled') return cancelled && say(cancelled);
      if (answer === 'in progress') return say(words.signInInProgress);
      if (!answer.email) return say(noEmail);
      setIsBusy(true);
      await letIn(platform, { ...answer, email: answer.email });
    } finally {
      setIsBusy(false);
    }
  };

  const letIn = async (
    platform: SocialLogIn['platform'],
    identity: SocialIdentity & { email: string },
  ) => {
    try {
      const { data: reply } = await signUpWithSocialMedia({
        ...identity,
        platform,
        // The server knows no other for these sign-ins.
        device_type: 'android',
        device_token: await getDeviceToken(),
      });
      if (!reply.data.response) return say(reply.message ?? UNKNOWN_ERROR);
      startSignedIn(reply.data.response, returnTo, { isSocial: true });
    } catch (failure) {
      say(handleError(failure).message);
    }
  };

  if (offered.length === 0) return null;
  return (
    <View style={styles.block}>
      <View style={styles.or}>
        <View style={styles.line} />
        <Text style={styles.orText}>OR</Text>
        <View style={styles.line} />
      </View>
      <Text style={styles.caption}>{isLogin ? 'Log In using' : 'Sign Up using'}</Text>
      <View style={styles.buttons}>
        {isBusy ? (
          <ActivityIndicator size="large" color={colors.white} />
        ) : (
          offered.map((platform) => (
            <RoundSocialMediaButton
              key={platform}
              {...providers[platform]}
              onPress={() => press(platform)}
            />
          ))
        )}
      </View>
    </View>
  );
}

type RoundButtonProps = Pick<Provider, 'name' | 'icon' | 'tint'> & { onPress: () => void };

const RoundSocialMediaButton = ({ name, icon, tint, onPress }: RoundButtonProps) => (
  <Pressable role="button" aria-label={name} onPress={onPress} style={styles.round}>
    <Image source={icon} tintColor={tint} style={styles.icon} alt="" />
  </Pressable>
);

const styles = StyleSheet.create({
  block: { alignItems: 'center', marginTop: 15 },
  or: { flexDirection: 'row', alignItems: 'center', gap: 10, width: '50%' },
  line: { flex: 1, height: 1, backgroundColor: colors.white },
  orText: { color: colors.white, fontFamily: font.bold, fontSize: fontSize.average },
  caption: {
    marginTop: 8,
    color: colors.white,
    fontFamily: font.regular,
    fontSize: fontSize.average,
  },
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    height: 60,
    marginTop: 20,
  },
  round: { padding: 12, borderRadius: 100, backgroundColor: 'rgba(255, 255, 255, 0.09)' },
  icon: { width: 36, height: 36 },
});
