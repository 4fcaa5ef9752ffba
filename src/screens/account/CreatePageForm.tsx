import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ActionSheet } from '../../components/sheets/ActionSheet';
import { AlertView, type AlertHandle } from '../../components/sheets/AlertView';
import { AnimatedButton } from '../../components/AnimatedButton';
import { CustomCheckButton } from '../../components/CheckBoxes';
import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { useTimeouts } from '../../components/useTimeouts';
import { DraggableList } from '../../platform/drag';
import { authActions } from '../../store/auth';
import { useRequest, useStore } from '../../store/hooks';
import { onboardingActions } from '../../store/onboarding';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import type { Sport } from '../../types/records';
import type { ScreenProps } from '../../types/screens';
import { AccountFooter } from './AccountFooter';
import { FormField, InfoButton, PickedField } from './FormField';
import { registerValidation, registerValidationWithoutSports } from './formValidators';
import { outcomeOf } from './outcomeOf';
import { StadiumPage } from './StadiumPage';
import { UserNameField, useUserNameCheck } from './UserNameField';
import { useForm } from './useForm';

// The sport is picked, not typed: "next" never leads to it.
const emptyForm = {
  sports: '',
  name: '',
  userName: '',
  email: '',
  phoneNumber: '',
  password: '',
  confirmPassword: '',
  message: '',
};

/** Applies for a page. The account can be used once somebody at Varno has looked at it. */
export function CreatePageForm({ route, navigation }: ScreenProps<'CreatePageForm'>) {
  const { title, icon, showSports, value: role } = route.params.pageCategory;
  const ask = useRequest();
  const { after } = useTimeouts();
  const dialog = useRef<AlertHandle>(null);
  const favSports = useStore(({ onboarding }) => onboarding.favSports);
  const [sport, setSport] = useState<Sport>();
  const [isPickingSport, setIsPickingSport] = useState(false);
  const { answerFor, check } = useUserNameCheck();

  useEffect(() => void ask(onboardingActions.fetchSports).catch(() => {}), [ask]);

  const openLogin = () => navigation.navigate('Login');

  const form = useForm(
    emptyForm,
    (texts) =>
      (showSports ? registerValidation : registerValidationWithoutSports)({
        ...texts,
        userName: texts.userName.toLowerCase(),
        phoneNo: texts.phoneNumber,
      }),
    async (texts, { markSaved, giveUp }) => {
      const { userName, name, email, password, message } = texts;
      const reply = await ask(authActions.registerAction, {
        display_name: userName,
        name,
        email: email.toLowerCase(),
        password,
        role,
        message,
        verify: '1',
        ...(showSports && { sport: sport?._id }),
      });
      return outcomeOf(reply, dialog, openLogin, giveUp, () => markSaved(texts));
    },
    {
      place: `${role} page`,
      keeps: ['name', 'userName', 'email', 'phoneNumber', 'message'],
      what: 'Your page wasn’t created.',
    },
  );

  const pickSport = (picked: Sport) => {
    setSport(picked);
    form.write('sports', picked.name);
    after(500, () => setIsPickingSport(false));
  };

  const explain = (rule: string) => dialog.current?.setValues('info', 'Info !', rule);
  const field = {
    form,
    look: 'underlined',
    onChange: () => form.blame({ passwordError: '', confirmPasswordError: '' }),
  } as const;

  return (
    <StadiumPage>
      <View style={styles.heading}>
        <Text role="heading" style={styles.title}>
          {Strings.create} {title} {Strings.page}
        </Text>
        <SvgImage icon={icon} width={35} height={35} color={colors.white} />
      </View>
      <FormField {...field} name="name" label={Strings.name} />
      <UserNameField
        {...field}
        answer={answerFor(form.texts.userName.toLowerCase())}
        color={colors.white}
        onChange={(name) => {
          field.onChange();
          check(name.toLowerCase());
        }}
        onInfo={() => explain(Strings.userNameInfo)}
      />
      <FormField {...field} name="email" label={Strings.email} kind="email" maxLength={60} />
      <FormField
        {...field}
        name="phoneNumber"
        label={Strings.phoneNumber}
        textInputProps={{ keyboardType: 'phone-pad' }}
      />
      <View>
        <FormField
          {...field}
          name="password"
          label={Strings.password}
          kind="newPassword"
          hasEye={false}
          endRoom={30}
        />
        <InfoButton
          label="Password policy"
          color={colors.white}
          onPress={() => explain(Strings.passwordInfo)}
        />
      </View>
      <FormField
        {...field}
        name="confirmPassword"
        label={Strings.confirmPassword}
        kind="newPassword"
        hasEye={false}
      />
      <FormField {...field} name="message" label={Strings.message} />
      {showSports ? (
        <PickedField
          {...field}
          name="sports"
          label="Sports"
          onPress={() => setIsPickingSport(true)}
        />
      ) : null}
      <View style={styles.button}>
        <AnimatedButton
          title={Strings.createPageBtn}
          isLoading={form.isSending}
          onPress={form.submit}
        />
      </View>
      <AccountFooter
        question={Strings.alreadyHaveAccount}
        answer={Strings.login}
        answerColor={colors.primary}
        onPress={openLogin}
      />
      <ActionSheet
        title=""
        isModalVisible={isPickingSport}
        closeModal={() => setIsPickingSport(false)}
      >
        <DraggableList contentContainerStyle={styles.sports}>
          {favSports?.map((one) => (
            <CustomCheckButton
              key={one._id}
              id={one._id}
              data={one}
              label={one.name}
              iconImage={one.picture}
              inactiveTextColor={colors.black}
              active={one.name === form.texts.sports}
              onPress={() => pickSport(one)}
            />
          ))}
        </DraggableList>
      </ActionSheet>
      <AlertView ref={dialog} />
    </StadiumPage>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 10 },
  title: { color: colors.white, fontFamily: font.bold, fontSize: fontSize.veryLarge },
  button: { marginTop: 20 },
  sports: { paddingHorizontal: 20, gap: 10 },
});
