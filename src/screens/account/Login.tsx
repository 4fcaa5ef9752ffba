/*
 * The page logs a person in with email and password, or leads on to the sign-up, the forgotten
 * password or the social log-ins. The form's handler sends the request, and a reply with status 1
 * goes to `startSignedIn` along with `returnTo`, the route's own parameters. The same `returnTo`
 * is given to the sign-up and the social log-ins, so the place the person came from isn't lost on
 * the way. Two effects depend on the flag for an opened invitation: one prepares tokens, the other
 * forwards to the sign-up.
 */
import { useEffect } from 'react';
import { Platform, StyleSheet } from 'react-native';

import { handleCSRFToken } from '../../api/csrf';
import { AnimatedButton } from '../../components/AnimatedButton';
import { Text } from '../../components/Text';
import { Pressable } from '../../platform/pressable';
import { getToken } from '../../services/push';
import { getDeviceToken } from '../../services/session';
import { authActions } from '../../store/auth';
import { useRequest, useDispatch, useStore } from '../../store/hooks';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import type { ScreenProps } from '../../types/screens';
import { AccountFooter } from './AccountFooter';
import { FormField, trimmed } from './FormField';
import { loginValidation } from './formValidators';
import { SocialMediaLogins } from './SocialMediaLogins';
import { FirstLetterColorText, StadiumPage } from './StadiumPage';
import { useForm } from './useForm';
import { isCampaign, useSignedInStart } from './useSignedInStart';

export function Login({ route, navigation }: ScreenProps<'Login'>) {
  const returnTo = route.params;
  const ask = useRequest();
  const dispatch = useDispatch();
  const startSignedIn = useSignedInStart();
  const isFromLink = useStore(({ auth }) => auth.isRedirectedFromBranch);

  const form = useForm(
    { email: '', password: '' },
    loginValidation,
    async ({ email, password }) => {
      // The device token is awaited while the arguments are built, so the request leaves after it
      // has come.
      const { status, data } = await ask(authActions.loginAction, {
        email: email.toLowerCase(),
        password,
        device_token: await getDeviceToken(),
        device_type: Platform.OS,
      });
      // Another status starts nothing here, and the person stays on the page.
      if (status === 1) startSignedIn(data?.response, returnTo);
    },
  );

  const signUp = () => {
    // `returnTo` travels along, so that the sign-up knows it too. The form is emptied because this
    // page can stay mounted below the next one, and the typed password would still stand there on
    // the way back.
    navigation.navigate('SignUp', returnTo);
    form.reset();
  };

  // Runs on the first render and again when the flag changes, so an invitation that is opened and
  // then cleared runs it once more.
  useEffect(() => {
    getToken();
    handleCSRFToken();
  }, [isFromLink]);
  useEffect(() => {
    // An invitation leads a stranger on to the sign-up, once.
    if (!isFromLink) return;
    navigation.navigate('SignUp', returnTo);
    // Clearing the flag runs this effect again, which then stops at the check above. If it stayed
    // set, a later change of `returnTo` would send the person to the sign-up a second time.
    dispatch({ type: 'IS_REDIRECTED_FROM_BRANCH', isRedirectedFromBranch: false });
  }, [isFromLink, navigation, returnTo, dispatch]);

  return (
    <StadiumPage top={100}>
      <Text style={styles.greeting}>{Strings.welcomeBack}</Text>
      <FirstLetterColorText
        text={
          isCampaign(returnTo?.from) ? "Let's Get You Back in the Game!" : Strings.loginToAccount
        }
      />
      <FormField form={form} name="email" label={Strings.email} kind="email" holds={trimmed} />
      <FormField
        form={form}
        name="password"
        label={Strings.password}
        kind="password"
        holds={trimmed}
      />
      <Pressable
        role="button"
        onPress={() => {
          navigation.navigate('ForgotPassword');
          form.reset();
        }}
        style={styles.forgot}
      >
        <Text style={styles.link}>{Strings.forgotPassword}</Text>
      </Pressable>
      <AnimatedButton
        title={Strings.mainLogin}
        borderRadius={30}
        isLoading={form.isSending}
        onPress={form.submit}
      />
      <SocialMediaLogins isLogin returnTo={returnTo} />
      <AccountFooter question={Strings.haveNoAccount} answer={Strings.signUp} onPress={signUp} />
    </StadiumPage>
  );
}

const styles = StyleSheet.create({
  greeting: { color: colors.white, fontFamily: font.medium, fontSize: fontSize.medium },
  forgot: { alignSelf: 'flex-end', marginTop: 5, marginBottom: 20 },
  link: { color: colors.white, fontFamily: font.regular, fontSize: fontSize.average },
});
