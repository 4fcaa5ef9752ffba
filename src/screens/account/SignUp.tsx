import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { AlertView, type AlertHandle } from '../../components/sheets/AlertView';
import { AnimatedButton } from '../../components/AnimatedButton';
import { capitalizeFirstLetter } from '../../components/letters';
import { Text } from '../../components/Text';
import { authActions } from '../../store/auth';
import { useRequest, useDispatch, useStore } from '../../store/hooks';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import type { ScreenProps } from '../../types/screens';
import { AccountFooter } from './AccountFooter';
import { FormField, trimmed } from './FormField';
import { PASSWORD_REG_WITHOUTLENGTH, signUpValidation, validateEmail } from './formValidators';
import { outcomeOf } from './outcomeOf';
import { SocialMediaLogins } from './SocialMediaLogins';
import { FirstLetterColorText, StadiumPage } from './StadiumPage';
import { useForm } from './useForm';

/** What the campaigns greet with; everybody else gets the usual words. */
const headings: Record<string, [string, string]> = {
  VarnoTourney: ['Sign Up to Join the Action', 'Varno March Madness Awaits!'],
  PollBanner: ['Sign Up to Vote for the Best Bar in Columbus', 'To Host the Varno CFP Cup'],
};
const usualHeading = [Strings.getStarted, Strings.createAccount];

const TAKEN = 'Email already exists';

export function SignUp({ route, navigation }: ScreenProps<'SignUp'>) {
  const returnTo = route.params;
  const ask = useRequest();
  const dispatch = useDispatch();
  const isFromLink = useStore(({ auth }) => auth.isRedirectedFromBranch);
  const dialog = useRef<AlertHandle>(null);
  const [takenEmail, setTakenEmail] = useState<string>();

  const openLogin = () => navigation.popTo('Login', returnTo);

  const form = useForm(
    { name: '', email: '', password: '' },
    (texts) => {
      const judgement = signUpValidation(texts);
      return texts.email && texts.email === takenEmail
        ? { ...judgement, emailError: TAKEN, status: false }
        : judgement;
    },
    async (texts, { markSaved, giveUp }) => {
      const reply = await ask(authActions.registerAction, {
        ...texts,
        email: texts.email.toLowerCase(),
        verify: '0',
        role: 'user',
      });
      return outcomeOf(reply, dialog, openLogin, giveUp, () => markSaved(texts));
    },
    { place: 'sign-up', keeps: ['name', 'email'], what: 'You aren’t signed up yet.' },
  );
  const { email, password } = form.texts;

  useEffect(() => {
    if (isFromLink) dispatch({ type: 'IS_REDIRECTED_FROM_BRANCH', isRedirectedFromBranch: false });
  }, [isFromLink, dispatch]);

  const checkEmail = (address: string) => {
    if (!validateEmail(address)) return;
    ask(authActions.checkEmailExist, { email: address })
      .then(({ result: isFree }) => isFree === false && setTakenEmail(address))
      .catch(() => {});
  };

  const [greeting, heading] = headings[returnTo?.from ?? ''] ?? usualHeading;
  const clearPasswordError = () => form.blame({ passwordError: '' });

  return (
    <StadiumPage top={40}>
      <Text style={styles.greeting}>{greeting}</Text>
      <FirstLetterColorText text={heading} numberOfLines={1} />
      <FormField
        form={form}
        name="name"
        label={Strings.name}
        kind="name"
        testID="nameID"
        maxLength={30}
        holds={capitalizeFirstLetter}
        onChange={clearPasswordError}
      />
      <FormField
        form={form}
        name="email"
        label={Strings.email}
        kind="email"
        testID="emailID"
        holds={trimmed}
        error={email && email === takenEmail ? TAKEN : undefined}
        onChange={(address) => {
          clearPasswordError();
          checkEmail(address);
        }}
      />
      <FormField
        form={form}
        name="password"
        label={Strings.password}
        kind="newPassword"
        testID="passID"
        holds={trimmed}
      />
      {password !== '' && !PASSWORD_REG_WITHOUTLENGTH.test(password) ? <PasswordHint /> : null}
      <Text style={styles.privacy}>
        {Strings.signupPrivacy}
        <Text role="link" style={styles.link} onPress={() => navigation.navigate('PrivacyWebView')}>
          {Strings.privacy_policy}
        </Text>
        and{' '}
        <Text role="link" style={styles.link} onPress={() => navigation.navigate('TermsWebView')}>
          {Strings.terms_of_service}.
        </Text>
      </Text>
      <AnimatedButton
        title={Strings.signUpBtn}
        borderRadius={30}
        isLoading={form.isSending}
        onPress={form.submit}
      />
      <SocialMediaLogins isLogin={false} returnTo={returnTo} />
      <AccountFooter
        question={Strings.alreadyHaveAccount}
        answer={Strings.login}
        onPress={openLogin}
      />
      <AlertView ref={dialog} />
    </StadiumPage>
  );
}

const PasswordHint = () => (
  <Text style={styles.hint}>
    {Strings.passInfo2}1<Text style={styles.kind}> uppercase</Text> letter, 1
    <Text style={styles.kind}> lowercase</Text> letter, 1<Text style={styles.kind}> number</Text>,
    and 1<Text style={styles.kind}> special character</Text>. Password length should be between 6
    and 20.
  </Text>
);

const small = { color: colors.white, fontFamily: font.regular, fontSize: fontSize.small } as const;

const styles = StyleSheet.create({
  greeting: { color: colors.white, fontFamily: font.medium, fontSize: fontSize.medium },
  hint: { ...small, marginTop: 5, lineHeight: 18 },
  kind: { color: colors.green },
  privacy: { ...small, marginTop: 10, marginBottom: 20, lineHeight: 18 },
  link: { fontFamily: font.bold },
});
