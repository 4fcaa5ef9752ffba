import { InputAccessoryView, Keyboard, Platform, StyleSheet } from 'react-native';

import { Pressable } from '../platform/pressable';
import { colors } from '../theme/colors';
import { font } from '../theme/fonts';
import { Strings } from '../theme/strings';
import { CommonStyles } from '../theme/styles';
import { Text } from './Text';

/**
 * An iPhone's keyboard has no key that closes it when the field takes several lines or numbers only.
 * The field names this bar as its `inputAccessoryViewID`.
 */
export const DoneBar = ({ id }: { id: string }) =>
  Platform.OS === 'ios' ? (
    <InputAccessoryView nativeID={id}>
      <Pressable role="button" onPress={Keyboard.dismiss} style={CommonStyles.inputAccessory}>
        <Text style={styles.done}>{Strings.homeplateStrings.done}</Text>
      </Pressable>
    </InputAccessoryView>
  ) : null;

const styles = StyleSheet.create({
  done: { paddingHorizontal: 15, color: colors.secondary, fontFamily: font.semiBold },
});
