import { StyleSheet, View } from 'react-native';

import { AnimatedButton } from '../../components/AnimatedButton';
import { colors } from '../../theme/colors';

type FootButtonProps = {
  title: string;
  /** It is grey until all that is needed is there. */
  isReady: boolean;
  isBusy?: boolean;
  onPress: () => unknown;
};

/** The last step, at the foot of a page. */
export const FootButton = ({ title, isReady, isBusy, onPress }: FootButtonProps) => (
  <View style={styles.foot}>
    <AnimatedButton
      title={title}
      height={45}
      borderRadius={30}
      btnColor={isReady ? colors.primary : colors.mediumGray}
      disabled={!isReady}
      isLoading={isBusy}
      onPress={onPress}
    />
  </View>
);

const styles = StyleSheet.create({ foot: { paddingHorizontal: 20, paddingVertical: 12 } });
