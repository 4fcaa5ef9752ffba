/*
 * This is the frame of a step: the header with its progress and title on top, the things to pick
 * in the middle, and the button that leads on at the bottom. The page that uses it owns the choice
 * and the loading state.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { AnimatedButton } from '../../components/AnimatedButton';
import { PickingPage } from '../../components/PickingPage';
import { Text } from '../../components/Text';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import { OnboardingHeader } from './OnboardingHeader';

type OnboardingPageProps = {
  /**
   * The header counts three steps, but this frame takes the first two.
   */
  step: 1 | 2;
  title: string;
  isLoading: boolean;
  /** Gives `false` if nothing has been picked yet. */
  onNext: () => unknown;
  /**
   * Both handlers pass through the rest props to the header untouched, so a new prop that isn't
   * named in the component would land there too.
   */
  skipPress: () => void;
  backPress?: () => void;
  children: ReactNode;
};

/** A step with things to pick. */
export const OnboardingPage = ({
  step,
  title,
  isLoading,
  onNext,
  children,
  ...handlers
}: OnboardingPageProps) => (
  <PickingPage
    header={
      <>
        <OnboardingHeader currentStep={step} {...handlers} />
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      </>
    }
    footer={
      <AnimatedButton
        title={Strings.next}
        borderRadius={30}
        isLoading={isLoading}
        onPress={onNext}
      />
    }
  >
    {children}
  </PickingPage>
);

const styles = StyleSheet.create({
  title: {
    marginHorizontal: 20,
    marginTop: 20,
    color: colors.black4,
    fontFamily: font.bold,
    fontSize: fontSize.ultraLarge,
  },
});
