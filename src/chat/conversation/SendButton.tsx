import { StyleSheet } from 'react-native';

import { SvgImage } from '../../components/SvgImage';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { disc } from '../../theme/styles';
import { chatTheme } from '../theme';

type SendButtonProps = {
  label: string;
  /** There is nothing to send. */
  isIdle?: boolean;
  onPress: () => void;
};

/** Sends a text or a photo. */
export const SendButton = ({ label, isIdle = false, onPress }: SendButtonProps) => (
  <Pressable
    role="button"
    aria-label={label}
    disabled={isIdle}
    onPress={onPress}
    style={[styles.button, isIdle && styles.idle]}
    {...keepingKeyboard}
  >
    <SvgImage icon="sendMessage" width={20} height={20} />
  </Pressable>
);

/** A browser would take the keyboard away with each press. */
export const keepingKeyboard = { onMouseDown: (event: Event) => event.preventDefault() } as object;

const styles = StyleSheet.create({
  button: { ...disc(44), backgroundColor: colors.primary },
  idle: { backgroundColor: chatTheme.color.secondary },
});
