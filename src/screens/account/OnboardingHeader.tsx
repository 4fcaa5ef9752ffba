import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { BackIconWithSkip } from '../../components/HeaderChrome';
import { openPage } from '../../services/navigation';
import { setInitialStatus } from '../../services/session';
import { useDispatch } from '../../store/hooks';
import { colors } from '../../theme/colors';
import { Dimension } from '../../theme/designFrame';
import type { ReturnTo } from '../../types/routes';
import type { ScreenProps } from '../../types/screens';

const STEPS = [1, 2, 3] as const;

type OnboardingHeaderProps = {
  currentStep: (typeof STEPS)[number];
  skipPress?: () => void;
  backPress?: () => void;
};

/** How far a new person has come. The last step can't be skipped. */
export const OnboardingHeader = ({ currentStep, ...handlers }: OnboardingHeaderProps) => (
  <View style={styles.header}>
    <BackIconWithSkip renderSkip={currentStep < 3} renderBack={currentStep > 1} {...handlers} />
    <View
      role="progressbar"
      aria-label={`Step ${currentStep} of ${STEPS.length}`}
      style={styles.steps}
    >
      {STEPS.map((step) => (
        <View key={step} style={[styles.step, step <= currentStep && styles.reached]} />
      ))}
    </View>
  </View>
);

/** Ends the steps that can be skipped: the first log-in counts as done, and the last step opens. */
export function useNavigateToSetupJersey() {
  const dispatch = useDispatch();
  const { getState } = useNavigation<ScreenProps<'GetStarted'>['navigation']>();
  return useCallback(() => {
    setInitialStatus(0);
    dispatch({ type: 'FIRST_LOGIN_DONE' });
    // The page below that greeted the person knows where the log-in was asked for.
    const greeting = getState().routes.find(({ name }) => name === 'GetStarted');
    openPage('PersonaliseAvatar', greeting?.params as ReturnTo);
  }, [dispatch, getState]);
}

const styles = StyleSheet.create({
  header: {
    paddingHorizontal: 20,
    paddingTop: 15,
    paddingBottom: 20,
    gap: 15,
    backgroundColor: colors.white,
    boxShadow: `0 3px 6px ${colors.shadowHeader}`,
  },
  steps: { flexDirection: 'row', gap: 10 },
  step: {
    width: Dimension.width / 3 - 20,
    height: 7,
    borderRadius: 4,
    backgroundColor: colors.lightGray,
  },
  reached: { backgroundColor: colors.blueDark },
});
