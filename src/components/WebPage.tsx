import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useContext, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '../theme/colors';
import { WebFrame } from './WebFrame';

/** A web page that reaches down to the tabs or, without them, to the system's bar. */
export function WebPage(props: ComponentProps<typeof WebFrame>) {
  const { bottom } = useSafeAreaInsets();
  const standsOnTabs = useContext(BottomTabBarHeightContext) !== undefined;
  return (
    <View style={[styles.page, { paddingBottom: standsOnTabs ? 0 : bottom }]}>
      <WebFrame {...props} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
});
