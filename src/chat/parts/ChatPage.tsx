import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { BackIcon } from '../../components/HeaderChrome';
import { Text } from '../../components/Text';
import { KeyboardAvoidingView } from '../../platform/keyboard';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';

type ChatPageProps = {
  /** A text, or what stands in its place. */
  title: string | ReactElement;
  /** At the end of the bar. */
  end?: ReactNode;
  children?: ReactNode;
};

/** A page of the chat below the bar that they all have: the way back, and a title. */
export const ChatPage = ({ title, end, children }: ChatPageProps) => (
  <SafeAreaView style={styles.page}>
    <View style={styles.bar}>
      <BackIcon />
      {typeof title === 'string' ? (
        <Text role="heading" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      ) : (
        title
      )}
      {end}
    </View>
    <KeyboardAvoidingView behavior="padding" style={styles.content}>
      {children}
    </KeyboardAvoidingView>
  </SafeAreaView>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { flex: 1 },
  bar: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    // Arrow and title stand where the other pages have them.
    gap: 4,
    paddingLeft: 10,
    paddingRight: 20,
  },
  title: { flex: 1, fontFamily: font.semiBold, fontSize: fontSize.large, color: colors.black },
});
