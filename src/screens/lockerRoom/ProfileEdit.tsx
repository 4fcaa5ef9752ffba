import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AnimatedButton } from '../../components/AnimatedButton';
import { DoneBar } from '../../components/DoneBar';
import { Failure } from '../../components/Failure';
import { capitalizeFirstLetter } from '../../components/letters';
import { ProfileEditShimmer } from '../../components/lists/Shimmers';
import { AlertView, type AlertHandle } from '../../components/sheets/AlertView';
import { LeaveQuestion } from '../../components/sheets/LeaveQuestion';
import { useOnReconnect } from '../../components/useOnReconnect';
import { KeyboardAwareScrollView } from '../../platform/keyboard';
import { getIsSocialMediaLogin } from '../../services/session';
import { useLoadOwnProfile, useOwnProfile } from '../../store/ownProfile';
import { colors } from '../../theme/colors';
import { Strings } from '../../theme/strings';
import type { UserProfile } from '../../types/records';
import { FormField, trimmed } from '../account/FormField';
import { NameField } from '../account/NameField';
import { UserNameField } from '../account/UserNameField';
import { BirthdayField } from './BirthdayField';
import { countryList } from './countryList';
import { ProfilePhotos } from './ProfilePhotos';
import { LINK_SENT, useProfileForm } from './useProfileForm';

/** The own profile to edit, and never anybody else's: until it has come, there is nothing to save. */
export function ProfileEdit() {
  const profile = useOwnProfile();
  const load = useLoadOwnProfile();
  const [isLost, setIsLost] = useState(false);

  const renew = useCallback(() => {
    load().then(
      () => setIsLost(false),
      () => setIsLost(true),
    );
  }, [load]);
  useFocusEffect(renew);
  useOnReconnect(isLost, renew);

  const tryAgain = () => {
    setIsLost(false);
    renew();
  };

  if (profile) return <ProfileForm profile={profile} />;
  return isLost ? <Failure tryAgain={tryAgain} /> : <ProfileEditShimmer />;
}

function ProfileForm({ profile }: { profile: UserProfile }) {
  const { bottom } = useSafeAreaInsets();
  const dialog = useRef<AlertHandle>(null);
  const isEmailLocked = useIsSocialLogin();
  const { form, hasUnsaved, answer, test, update } = useProfileForm({
    profile,
    tellOfLink: (goOn) =>
      dialog.current?.setValues('info', 'Info', LINK_SENT, [{ title: 'OK', onPress: goOn }]),
  });

  const look = { form, look: 'stacked' } as const;

  return (
    <View style={styles.page}>
      <KeyboardAwareScrollView contentContainerStyle={{ paddingBottom: bottom + 20 }}>
        <ProfilePhotos profile={profile} />
        <View role="form" style={styles.fields}>
          <UserNameField
            {...look}
            answer={answer}
            color={colors.idleTab}
            maxLength={20}
            onChange={(text) => test('userName', text)}
            onInfo={() =>
              dialog.current?.setValues('info', 'Username Policy', Strings.userNameInfo)
            }
          />
          <FormField
            {...look}
            onChange={(text) => test('name', text)}
            name="name"
            label={Strings.name}
            kind="name"
            maxLength={30}
            holds={capitalizeFirstLetter}
          />
          <FormField
            {...look}
            onChange={(text) => test('email', text)}
            name="email"
            label={Strings.email}
            kind="email"
            maxLength={254}
            holds={trimmed}
            textInputProps={{ readOnly: isEmailLocked }}
          />
          <FormField {...look} name="jerseyName" label={Strings.jerseyName} maxLength={14} />
          <FormField
            {...look}
            name="jerseyNumber"
            label={Strings.jerseyNumber}
            maxLength={3}
            holds={(typed) => typed.replace(/\D/g, '')}
            textInputProps={{ keyboardType: 'number-pad', inputAccessoryViewID: DONE_BAR }}
          />
          <NameField form={form} name="country" label="Country" rows={countryList} />
          <BirthdayField form={form} />
          <NameField form={form} name="gender" label="Gender" rows={genders} />
          <AnimatedButton
            title={Strings.update}
            height={45}
            borderRadius={20}
            isLoading={form.isSending}
            onPress={update}
          />
        </View>
      </KeyboardAwareScrollView>
      <DoneBar id={DONE_BAR} />
      <AlertView ref={dialog} />
      <LeaveQuestion isAsked={hasUnsaved} />
    </View>
  );
}

/** Google, Facebook and Apple vouch for the address, so it stays. Nobody knows before the phone has looked. */
function useIsSocialLogin() {
  const [isSocial, setIsSocial] = useState(true);
  useEffect(() => void getIsSocialMediaLogin().then((social) => setIsSocial(Boolean(social))), []);
  return isSocial;
}

const DONE_BAR = 'profileJerseyNumber';

const genders = [
  { name: 'Male', code: 'M' },
  { name: 'Female', code: 'F' },
  { name: 'Other', code: 'O' },
];

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  fields: { marginTop: 15, paddingHorizontal: 20 },
});
