import { StyleSheet, View } from 'react-native';

import { SvgImage } from '../../components/SvgImage';
import { TextInput } from '../../components/TextInput';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';

type SearchBarAutoCompleteProps = {
  value: string;
  placeholder?: string;
  onChangeText?: (text: string) => void;
  editable?: boolean;
  /** Puts a cross beside the text. */
  isClearVisible?: boolean;
  isSearchTextCleared?: () => void;
};

/** A field above a list of what it may be filled with. */
export const SearchBarAutoComplete = ({
  value,
  placeholder,
  onChangeText,
  editable,
  isClearVisible,
  isSearchTextCleared,
}: SearchBarAutoCompleteProps) => (
  <View style={styles.bar}>
    <SvgImage icon="searchIconBlue" width={20} height={20} color={colors.secondary} />
    <TextInput
      role="searchbox"
      aria-label={placeholder}
      placeholder={placeholder}
      placeholderTextColor="#767676"
      value={value}
      editable={editable}
      onChangeText={onChangeText}
      style={styles.field}
    />
    {isClearVisible && value !== '' && (
      <Pressable role="button" aria-label="Clear" onPress={isSearchTextCleared}>
        <SvgImage icon="closeCrossFilled" width={20} height={20} />
      </Pressable>
    )}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 40,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.borderLine,
    backgroundColor: colors.white,
  },
  field: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
    color: colors.black,
    fontFamily: font.regular,
    fontSize: fontSize.average,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
