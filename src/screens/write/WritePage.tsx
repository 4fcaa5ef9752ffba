import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AnimatedButton } from '../../components/AnimatedButton';
import { KeyboardAwareScrollView, KeyboardStickyView } from '../../platform/keyboard';
import { colors } from '../../theme/colors';
import { Strings } from '../../theme/strings';
import { CommonStyles } from '../../theme/styles';

export type WritePageProps = {
  /** Who writes, and who may read it. */
  head: ReactNode;
  children: ReactNode;
  /** Stand at the left end of the bar. */
  tools: ReactNode;
  isReady: boolean;
  isSending: boolean;
  onPost: () => void;
};

/** What is written scrolls. The bar that posts it stays above the keyboard. */
export function WritePage({ head, children, tools, isReady, isSending, onPost }: WritePageProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <KeyboardAwareScrollView style={styles.page} contentContainerStyle={styles.content}>
        {head}
        {children}
      </KeyboardAwareScrollView>
      <KeyboardStickyView
        offset={{ opened: bottom }}
        style={[CommonStyles.bottomStyle, styles.bar, { paddingBottom: bottom + 10 }]}
      >
        {!isSending && tools}
        <View style={styles.post}>
          <AnimatedButton
            title={Strings.post}
            height={30}
            borderRadius={30}
            btnColor={isReady ? colors.primary : colors.mediumGray}
            disabled={!isReady}
            isLoading={isSending}
            onPress={onPost}
          />
        </View>
      </KeyboardStickyView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  // Room for the people whom a name at the end may mean.
  content: { paddingBottom: 120 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingTop: 10,
    paddingHorizontal: 15,
    // Without tools it stays as high.
    minHeight: 60,
  },
  post: { width: 80, marginLeft: 'auto' },
});
