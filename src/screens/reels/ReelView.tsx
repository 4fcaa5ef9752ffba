import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { FocusAwareStatusBar } from '../../components/FocusAwareStatusBar';
import { WhileShown } from '../../components/lists/WhileShown';
import { useUserId } from '../../store/hooks';
import { colors } from '../../theme/colors';
import type { ScreenProps } from '../../types/screens';
import { ReelsComponent } from './ReelsComponent';

/** Short videos over the whole screen: the one that was chosen, and below it all others. */
export function ReelView({ route, navigation }: ScreenProps<'ReelView'>) {
  const item = route.params?.item;
  const viewer = useUserId();
  useEffect(() => {
    if (!item) navigation.goBack();
  }, [item, navigation]);

  return (
    <View style={styles.page}>
      <FocusAwareStatusBar translucent backgroundColor="transparent" barStyle="light-content" />
      <WhileShown>
        {/* Who has logged in meanwhile has likes of their own. */}
        {item && <ReelsComponent key={`${item._id} ${viewer}`} {...route.params} />}
      </WhileShown>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.black } });
