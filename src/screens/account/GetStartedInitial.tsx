/*
 * The page offers two ways on, and both run through `goOnTo`, which stores the visit and then
 * tells the store which screen comes first. The guest's way ends there, while the way to the
 * log-in also calls the navigation service.
 */
import { useEffect } from 'react';

import { AnimatedButton } from '../../components/AnimatedButton';
import { ErrorBoundary } from '../../components/ErrorBoundary';
import { markFirstScreenReady } from '../../services/firstScreen';
import { openLoginOnceThere } from '../../services/navigation';
import { setOnboardingVisited } from '../../services/session';
import { useDispatch } from '../../store/hooks';
import { colors } from '../../theme/colors';
import { Strings } from '../../theme/strings';
import { Welcome } from './Welcome';

/** What the very first start shows. Either choice is remembered, so that no later start shows it. */
export function GetStartedInitial() {
  const dispatch = useDispatch();
  // The empty list makes this run after the first render, not again on later ones.
  useEffect(markFirstScreenReady, []);

  const goOnTo = (initialScreen: 'Home' | 'Login') => {
    // The session gets the text 'true', the store the boolean.
    setOnboardingVisited('true');
    dispatch({
      type: 'UPDATE_INITIAL_ONBOARDING_VISITED',
      isOnboardingVisited: true,
      initialScreen,
    });
  };

  const getStarted = () => {
    // The store hears of the choice first, and the log-in is asked for after that.
    goOnTo('Login');
    openLoginOnceThere();
  };

  return (
    <ErrorBoundary>
      <Welcome>
        <AnimatedButton title={Strings.getStarted1} borderRadius={100} onPress={getStarted} />
        <AnimatedButton
          title={Strings.continueguest}
          btnType="secondary"
          btnColor="transparent"
          borderColor={colors.white}
          borderRadius={100}
          onPress={() => goOnTo('Home')}
        />
      </Welcome>
    </ErrorBoundary>
  );
}
