/*
 * The header draws the way back, the skip and a bar for each step, and the hook below ends the
 * steps early. The hook marks the first log-in as done in the session and the store, then opens
 * the last step with the parameters that the greeting page was given.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { BackIconWithSkip } from '../../components/HeaderChrome';
import { openPage } from '../../services/navigation';
import { setInitialStatus } from '../../services/session';
import { useDispatch } from '../../store/hooks';
import { colors } from '../../theme/colors';
import type { ReturnTo } from '../../types/routes';
import type { ScreenProps } from '../../types/screens';

/**
 * The one source for the bars, the spoken total and the type of `currentStep`. At step 2 the first
 * two bars are coloured and the third stays gray.
 */
const STEPS = [1, 2, 3] as const;

type OnboardingHeaderProps = ComponentProps<typeof BackIconWithSkip> & {
  currentStep: (typeof STEPS)[number];
};

/** How far a new person has come. */
export const OnboardingHeader = ({ currentStep, ...ways }: OnboardingHeaderProps) => (
  <View style={styles.header}>
    <BackIconWithSkip {...ways} />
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
  // Keeps the same function between renders, so that it can stand in a list of dependencies.
  return useCallback(() => {
    setInitialStatus(0);
    dispatch({ type: 'FIRST_LOGIN_DONE' });
    // The page below that greeted the person knows where the log-in was asked for.
    const greeting = getState().routes.find(({ name }) => name === 'GetStarted');
    // The routes are read at the moment of the call, not at render. If the greeting page isn't
    // among them, the last step opens without parameters.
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
  step: { flex: 1, height: 7, borderRadius: 4, backgroundColor: colors.lightGray },
  reached: { backgroundColor: colors.blueDark },
});
