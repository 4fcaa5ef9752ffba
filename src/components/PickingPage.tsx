import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { KeyboardAvoidingView } from '../platform/keyboard';
import { colors } from '../theme/colors';
import { FocusAwareStatusBar } from './FocusAwareStatusBar';

type PickingPageProps = {
  header: ReactNode;
  /** What has been picked so far. */
  picked?: ReactNode;
  /** The buttons that lead on. */
  footer: ReactNode;
  children: ReactNode;
};

/** In less, as above an open keyboard, the things to pick come first. In points. */
const ROOM_FOR_ALL = 480;

/** A page with things to pick: they scroll between its own header and the buttons that lead on. */
export function PickingPage({ header, picked, footer, children }: PickingPageProps) {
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
        {isRoomy && header}
        <View style={styles.content}>{children}</View>
        <View style={[styles.footer, { paddingBottom: isRoomy ? bottom + 15 : 10 }]}>
          {isRoomy && picked}
          {footer}
        </View>
      </View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { flex: 1 },
  footer: { paddingHorizontal: 20, paddingTop: 15 },
});
