import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { KeyboardAwareScrollView, KeyboardStickyView } from '../../platform/keyboard';
import { colors } from '../../theme/colors';
import { Strings } from '../../theme/strings';
import { SendBar } from './SendBar';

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
      <KeyboardStickyView offset={{ opened: bottom }}>
        <SendBar
          tools={!isSending && tools}
          title={Strings.post}
          width={80}
          height={30}
          btnColor={isReady ? colors.primary : colors.mediumGray}
          disabled={!isReady}
          isLoading={isSending}
          onPress={onPost}
        />
      </KeyboardStickyView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  // Room for the people whom a name at the end may mean.
  content: { paddingBottom: 120 },
});
