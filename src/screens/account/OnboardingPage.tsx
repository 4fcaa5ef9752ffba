import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AnimatedButton } from '../../components/AnimatedButton';
import { FocusAwareStatusBar } from '../../components/FocusAwareStatusBar';
import { Text } from '../../components/Text';
import { KeyboardAvoidingView } from '../../platform/keyboard';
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

/** In less, as above an open keyboard, the things to pick come first. In points. */
const ROOM_FOR_ALL = 480;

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
  const [height, setHeight] = useState(Infinity);
  const isRoomy = height > ROOM_FOR_ALL;
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      <FocusAwareStatusBar translucent backgroundColor="transparent" barStyle="dark-content" />
      <View
        style={[styles.content, { paddingTop: top + 5 }]}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      >
        {isRoomy && (
          <>
            <OnboardingHeader currentStep={step} {...handlers} />
            <Text role="heading" style={styles.title}>
              {title}
            </Text>
          </>
        )}
        <View style={styles.content}>{children}</View>
        <View style={[styles.next, { paddingBottom: isRoomy ? bottom + 15 : 10 }]}>
          <AnimatedButton
            title={Strings.next}
            borderRadius={30}
            isLoading={isLoading}
            onPress={onNext}
          />
        </View>
      </View>
    </KeyboardAvoidingView>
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
