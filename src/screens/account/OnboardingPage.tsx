import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AnimatedButton } from '../../components/AnimatedButton';
import { FocusAwareStatusBar } from '../../components/FocusAwareStatusBar';
import { Text } from '../../components/Text';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import { OnboardingHeader } from './OnboardingHeader';

type OnboardingPageProps = {
  step: 1 | 2;
  title: string;
  isLoading: boolean;
  onNext: () => void;
  skipPress: () => void;
  backPress?: () => void;
  children: ReactNode;
};

/** A step with things to pick: they scroll between the header and "Next". */
export function OnboardingPage({
  step,
  title,
  isLoading,
  onNext,
  children,
  ...handlers
}: OnboardingPageProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top + 5 }]}>
      <FocusAwareStatusBar translucent backgroundColor="transparent" barStyle="dark-content" />
      <OnboardingHeader currentStep={step} {...handlers} />
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <View style={styles.content}>{children}</View>
      <View style={[styles.next, { paddingBottom: bottom + 15 }]}>
        <AnimatedButton
          title={Strings.next}
          borderRadius={30}
          isLoading={isLoading}
          onPress={onNext}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  title: {
    marginHorizontal: 20,
    marginTop: 20,
    color: colors.black4,
    fontFamily: font.bold,
    fontSize: fontSize.ultraLarge,
  },
  content: { flex: 1 },
  next: { paddingHorizontal: 20, paddingTop: 15 },
});
