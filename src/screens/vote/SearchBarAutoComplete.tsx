/*
 * Draws a search field between a search icon and a button that clears it, which is there only
 * while the text isn't empty. It keeps no state: typing and clearing both go out through
 * `onChangeText`, and the owner must hand the new text back as `value` for it to show.
 */
import { StyleSheet, View } from 'react-native';

import { SearchField } from '../../components/lists/SearchBars';
import { SvgImage } from '../../components/SvgImage';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { fontSize } from '../../theme/fonts';

type SearchBarAutoCompleteProps = {
  value: string;
  placeholder: string;
  editable: boolean;
  /**
   * The clear button calls this too, with '', so clearing looks to the owner just like deleting
   * the last letter.
   */
  onChangeText: (text: string) => void;
};

/** A field above a list of what it may be filled with. */
export const SearchBarAutoComplete = ({ value, ...field }: SearchBarAutoCompleteProps) => (
  <View style={styles.bar}>
    <SvgImage icon="searchIconBlue" width={20} height={20} color={colors.secondary} />
    <SearchField value={value} style={styles.field} {...field} />
    {value !== '' && (
      <Pressable role="button" aria-label="Clear" onPress={() => field.onChangeText('')}>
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
  field: { fontSize: fontSize.average },
});
