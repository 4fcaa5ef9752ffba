import { StyleSheet } from 'react-native';

import { askToLogIn } from '../../components/sheets/LoginPrompt';
import { Text } from '../../components/Text';
import { Pressable } from '../../platform/pressable';
import { openPage } from '../../services/navigation';
import { useIsSignedIn } from '../../store/hooks';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import type { Id } from '../../types/records';

/** The round "+". Its page says where it floats. */
export function NewPostButton({ zone_id }: { zone_id?: Id }) {
  const isSignedIn = useIsSignedIn();
  const compose = () => openPage('AddPost', { type: '', zone_id });
  return (
    <Pressable
      role="button"
      aria-label="New post"
      onPress={isSignedIn ? compose : () => askToLogIn()}
      style={styles.button}
    >
      <Text style={styles.plus}>+</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: colors.primary,
    boxShadow: '0 3px 8px rgba(0, 0, 0, 0.3)',
  },
  plus: { color: colors.white, fontFamily: font.medium, fontSize: fontSize.largest },
});
