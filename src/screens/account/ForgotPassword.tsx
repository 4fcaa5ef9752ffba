/*
 * The page takes one email address and hands it to `useForm`, which gets the validation and the
 * request as arguments. A press on the button waits a moment before it submits the form. A reply
 * with status 1 goes on to `outcomeOf`, together with the dialog at the bottom of the page and the
 * way back to the log-in.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { AlertView, type AlertHandle } from '../../components/sheets/AlertView';
import { AnimatedButton } from '../../components/AnimatedButton';
import { Text } from '../../components/Text';
import { useTimeouts } from '../../components/useTimeouts';
import { authActions } from '../../store/auth';
import { useRequest } from '../../store/hooks';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import type { ScreenProps } from '../../types/screens';
import { AccountFooter } from './AccountFooter';
import { FormField, trimmed } from './FormField';
import { emailValidation } from './formValidators';
import { outcomeOf } from './outcomeOf';
import { FirstLetterColorText, StadiumPage } from './StadiumPage';
import { useForm } from './useForm';

/** Has a link sent with which a new password can be chosen. */
export function ForgotPassword({ navigation }: ScreenProps<'ForgotPassword'>) {
  const ask = useRequest();
  const { after, cancel } = useTimeouts();
  // Filled once `AlertView` is mounted, so the dialog has to stay in the page for a reply to reach
  // it.
  const dialog = useRef<AlertHandle>(null);

  const form = useForm({ email: '' }, emailValidation, async ({ email }, { giveUp }) => {
    // Lower case is applied to what is sent, not to the field, so the person goes on seeing the
    // address as typed.
    const reply = await ask(authActions.forgotPassword, { email: email.toLowerCase() });
    // With another status the handler ends here, and neither the dialog nor the navigation is
    // touched.
    if (reply.status !== 1) return;
    // The step to the log-in is passed as a function, so this line itself doesn't leave the page.
    return outcomeOf(reply, dialog, () => navigation.popTo('Login'), giveUp);
  });

  /** A burst of presses sends one request. */
  const resetPassword = () => {
    // The waiting submit is dropped before a new one is set; the other way round, the new one
    // would go too. Presses at 0, 100 and 200 ms lead to one submit at 500 ms.
    cancel();
    after(300, form.submit);
  };

  return (
    <StadiumPage
      footer={
        <View style={styles.footer}>
          <AccountFooter
            question={Strings.loginToAccountQ}
            answer={Strings.backToLogin}
            answerColor={colors.primary}
            onPress={navigation.goBack}
          />
        </View>
      }
    >
      <FirstLetterColorText text={Strings.forgotPassword} />
      <Text style={styles.explanation}>{Strings.enterYourPass}</Text>
      <FormField
        form={form}
        name="email"
        label={Strings.email}
        kind="email"
        look="underlined"
        holds={trimmed}
        textInputProps={{ autoFocus: true }}
      />
      <View style={styles.button}>
        <AnimatedButton
          title={Strings.resetPassword}
          isLoading={form.isSending}
          onPress={resetPassword}
        />
      </View>
      <AlertView ref={dialog} />
    </StadiumPage>
  );
}

const styles = StyleSheet.create({
  explanation: {
    marginBottom: 15,
    color: colors.white,
    fontFamily: font.regular,
    fontSize: fontSize.average,
    lineHeight: 20,
  },
  button: { marginTop: 15 },
  // The stadium would shine through the words.
  footer: {
    alignSelf: 'center',
    marginTop: 15,
    paddingHorizontal: 8,
    borderRadius: 20,
    backgroundColor: 'rgba(0, 0, 0, 0.8)',
  },
});
