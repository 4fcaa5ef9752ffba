import type { ComponentProps } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

import { Modal } from './modal';

type TopWindowProps = Pick<ComponentProps<typeof Modal>, 'children' | 'aria-label'>;

/**
 * Lies over everything, whichever windows are open. An iPhone opens no second window beside one: there it
 * is a layer over all of them.
 */
export const TopWindow = ({ children, ...props }: TopWindowProps) =>
  Platform.OS === 'ios' ? (
    <FullWindowOverlay>{children}</FullWindowOverlay>
  ) : (
    <Modal transparent statusBarTranslucent animationType="fade" {...props}>
      <View style={styles.window}>{children}</View>
    </Modal>
  );

const styles = StyleSheet.create({ window: { flex: 1 } });
