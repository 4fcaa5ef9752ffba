import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { KeyboardAwareScrollView, KeyboardStickyView } from '../../platform/keyboard';
import { colors } from '../../theme/colors';
import { Strings } from '../../theme/strings';
import { PeopleAboveBar } from './MentionField';
import { SendBar } from './SendBar';

type WritePageProps = {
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
  const [people, showPeople] = useState<ReactNode>();
  return (
    <View style={styles.page}>
      <KeyboardAwareScrollView style={styles.page} contentContainerStyle={styles.content}>
        {head}
        <PeopleAboveBar value={showPeople}>{children}</PeopleAboveBar>
      </KeyboardAwareScrollView>
      <KeyboardStickyView offset={{ opened: bottom }}>
        {people}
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
  // Above a phone's keyboard the bar lies over the end of the page, and with it the people.
  content: { paddingBottom: 120 },
});
