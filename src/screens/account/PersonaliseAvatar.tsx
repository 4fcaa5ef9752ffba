import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { BackHandler, Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { completeProfileApi } from '../../api/account';
import { AlertView, type AlertHandle } from '../../components/sheets/AlertView';
import { AnimatedButton } from '../../components/AnimatedButton';
import { DoneBar } from '../../components/DoneBar';
import { FocusAwareStatusBar } from '../../components/FocusAwareStatusBar';
import { Text } from '../../components/Text';
import { onBackButton } from '../../platform/backButton';
import { Image } from '../../platform/image';
import { KeyboardAwareScrollView } from '../../platform/keyboard';
import { setOnboardingStage, updateDisplayName } from '../../services/session';
import { useDispatch, useStore } from '../../store/hooks';
import { updateLoginnedUserInfo } from '../../store/lockerRoom';
import { handleError, mustAccept } from '../../store/request';
import { colors } from '../../theme/colors';
import { heightRatio, widthRatio } from '../../theme/designFrame';
import { font, fontSize } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { Strings } from '../../theme/strings';
import type { ScreenProps } from '../../types/screens';
import { useDraft } from '../write/useDraft';
import { FormField } from './FormField';
import { jerseyValidation } from './formValidators';
import { OnboardingHeader } from './OnboardingHeader';
import { UserNameField, useUserNameCheck } from './UserNameField';
import { useForm } from './useForm';
import { useLogOut } from './useLogOut';
import { openAboveTabs, returnPage } from './useSignedInStart';

const completeProfile = mustAccept(completeProfileApi);
const nothing = { userName: '', jerseyName: '', jerseyNumber: '' };

/** The step that everybody takes: a user name of one's own, and what stands on the jersey. */
export function PersonaliseAvatar({ route, navigation }: ScreenProps<'PersonaliseAvatar'>) {
  const dispatch = useDispatch();
  const { bottom, top } = useSafeAreaInsets();
  const dialog = useRef<AlertHandle>(null);
  const { answerFor, check } = useUserNameCheck();
  const { askToLogOut, question } = useLogOut();
  // Right above the tabs there is no step to go back to: the home plate would open this page anew.
  const [isFirst] = useState(() => navigation.getState().index < 2);
  useIgnoredBackButton(isFirst);

  // Whoever went back meanwhile, and has come here again, needn't do it twice.
  const isDone = useStore(({ lockerRoom: { loginedUserInfo: own } }) =>
    Boolean(own.display_name && own.jersey_name),
  );
  const isFocused = useIsFocused();
  const goOn = useEffectEvent(() => openAboveTabs(...returnPage(route.params)));
  useEffect(() => {
    if (isDone && isFocused) goOn();
  }, [isDone, isFocused]);

  // Whoever looks at the steps before once more finds it as it was, also while it is on its way.
  const { draft, keep } = useDraft('jersey', nothing);
  const form = useForm(
    draft,
    (texts) => {
      const judgement = jerseyValidation(texts);
      // Where the check got lost or still runs, the server has the last word.
      if (!judgement.status || answerFor(texts.userName) !== 'taken') return judgement;
      return { userNameError: Strings.usernameNotAv, status: false };
    },
    async ({ userName, jerseyName, jerseyNumber }) => {
      const profile = {
        display_name: userName,
        jersey_name: jerseyName,
        jersey_number: jerseyNumber,
      };
      await completeProfile(profile).catch((failure) => {
        // Somebody else may have been quicker.
        check(userName);
        throw handleError(failure);
      });
      keep(nothing);
      await setOnboardingStage(jerseyName);
      await updateDisplayName(userName);
      dispatch(updateLoginnedUserInfo(profile));
    },
  );
  const { userName, jerseyName, jerseyNumber } = form.texts;

  const explainUserName = () =>
    dialog.current?.setValues('info', 'Username Policy', Strings.userNameInfo);

  return (
    <View style={[styles.page, { paddingTop: top + 5 }]}>
      <FocusAwareStatusBar translucent backgroundColor="transparent" barStyle="dark-content" />
      <OnboardingHeader
        currentStep={3}
        backPress={isFirst ? undefined : navigation.goBack}
        logOutPress={askToLogOut}
      />
      <KeyboardAwareScrollView
        contentContainerStyle={[styles.content, { paddingBottom: bottom + 20 }]}
      >
        <Text role="heading" style={styles.title}>
          {Strings.personalisationHeader}
        </Text>
        <Jersey name={jerseyName || 'Name'} number={jerseyNumber || '00'} />
        <UserNameField
          form={form}
          answer={answerFor(userName)}
          look="light"
          color={colors.black}
          maxLength={20}
          onChange={(name) => {
            keep((now) => ({ ...now, userName: name }));
            check(name);
          }}
          onInfo={explainUserName}
        />
        <FormField
          form={form}
          name="jerseyName"
          label={Strings.jerseyName}
          look="light"
          maxLength={14}
          onChange={(name) => keep((now) => ({ ...now, jerseyName: name }))}
        />
        <FormField
          form={form}
          name="jerseyNumber"
          label={Strings.jerseyNumber}
          look="light"
          maxLength={3}
          onChange={(number) => keep((now) => ({ ...now, jerseyNumber: number }))}
          textInputProps={{ keyboardType: 'numeric', inputAccessoryViewID: DONE_BAR }}
        />
        <View style={styles.button}>
          <AnimatedButton
            title={Strings.letsGo}
            borderRadius={30}
            isLoading={form.isSending}
            onPress={form.submit}
          />
        </View>
      </KeyboardAwareScrollView>
      <DoneBar id={DONE_BAR} />
      <AlertView ref={dialog} />
      {question}
    </View>
  );
}

/**
 * Android's back button does nothing here; the arrow at the top leads back. A browser's does nothing
 * only where there is no such arrow.
 */
function useIgnoredBackButton(isFirst: boolean) {
  useEffect(() => (isFirst ? onBackButton(() => {}) : undefined), [isFirst]);
  useEffect(() => {
    if (Platform.OS !== 'android') return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => true);
    return () => subscription.remove();
  }, []);
}

const BACK_WIDTH = 100 * widthRatio;
/** The size at which the longest word still fits on the back. The lettering is 0.72 as wide as high. */
const fitting = (text: string, size: number) =>
  Math.min(size, BACK_WIDTH / (0.72 * Math.max(...text.split(' ').map((word) => word.length))));

const Jersey = ({ name, number }: { name: string; number: string }) => (
  <View style={styles.jersey}>
    <Image
      source={Images.onboarding.jersey}
      contentFit="fill"
      style={StyleSheet.absoluteFill}
      alt=""
    />
    <View style={styles.back}>
      <Text
        numberOfLines={2}
        style={[styles.lettering, { fontSize: fitting(name, fontSize.ultraLarge) }]}
      >
        {name}
      </Text>
      <Text numberOfLines={1} style={[styles.lettering, { fontSize: fitting(number, 50) }]}>
        {number}
      </Text>
    </View>
  </View>
);

const DONE_BAR = 'jerseyNumber';

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { paddingHorizontal: 20 },
  title: {
    marginTop: 20,
    color: colors.black4,
    fontFamily: font.bold,
    fontSize: fontSize.ultraLarge,
  },
  jersey: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 250 * widthRatio,
    height: 244 * heightRatio,
    marginTop: 40,
    marginBottom: 10,
  },
  back: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    width: BACK_WIDTH,
    height: 155 * heightRatio,
    marginBottom: 30,
  },
  lettering: {
    textAlign: 'center',
    textTransform: 'uppercase',
    color: colors.white,
    fontFamily: font.graduate,
    fontWeight: '500',
  },
  button: { marginTop: 15 },
});
