import { useRef, useState, type ComponentProps } from 'react';
import { ActivityIndicator, StyleSheet, View, type TextInput as Input } from 'react-native';

import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { Dimension, useWidth } from '../../theme/designFrame';
import { font, fontSize } from '../../theme/fonts';
import { SvgImage } from '../SvgImage';
import { TextInput } from '../TextInput';
import { useDelayedLoading } from '../useDelayedLoading';

/** The search term for a typed text. One letter would find nearly everything, so it is none. */
export function searchTermOf(typed: string) {
  const term = typed.trim();
  return term.length > 1 ? term : '';
}

type SearchFieldProps = ComponentProps<typeof TextInput>;

/** The field alone. The bar around it has its own look. */
export const SearchField = ({ placeholder, style, ...field }: SearchFieldProps) => (
  <TextInput
    role="searchbox"
    aria-label={placeholder}
    placeholder={placeholder}
    placeholderTextColor="#767676"
    style={[styles.field, style]}
    {...field}
  />
);

type CustomSearchBarProps = {
  placeholder?: string;
  onChangeText: (text: string) => void;
  isLoading: boolean;
};

/** The field in the header of the search page. It keeps its own text. */
export function CustomSearchBar({ placeholder, onChangeText, isLoading }: CustomSearchBarProps) {
  const [text, setText] = useState('');
  const field = useRef<Input>(null);
  const isLate = useDelayedLoading(isLoading && text !== '');
  const width = useWidth() - 80;
  const change = (next: string) => {
    setText(next);
    onChangeText(next);
  };
  const clear = () => {
    change('');
    field.current?.focus();
  };
  return (
    <View style={[styles.bar, styles.inHeader, { width }]}>
      <SearchField
        ref={field}
        autoFocus
        autoCorrect={false}
        returnKeyType="search"
        maxLength={100}
        placeholder={placeholder}
        placeholderTextColor={colors.idleTab}
        value={text}
        onChangeText={change}
      />
      {isLate && <ActivityIndicator aria-label="Searching" color={colors.primary} />}
      {text ? (
        <Pressable role="button" aria-label="Clear" onPress={clear} style={styles.button}>
          <SvgImage icon="closeCrossFilled" />
        </Pressable>
      ) : (
        hasRoomForLens && <SvgImage icon="searchIcon" />
      )}
    </View>
  );
}

/** Small phones need it for the placeholder. */
const hasRoomForLens = Dimension.width >= 360;

type SearchBarProps = {
  value: string;
  /** For a field that opens at a press. */
  autoFocus?: boolean;
  onChangeText?: (text: string) => void;
  placeholder?: string;
  /** Puts a cross beside the text. The list empties the text itself. */
  onClear?: () => void;
};

/** The field above a list of people. The list keeps its text. */
export function SearchBar({
  value,
  autoFocus,
  onChangeText,
  placeholder,
  onClear,
}: SearchBarProps) {
  const field = useRef<Input>(null);
  const clear = () => {
    onClear?.();
    field.current?.focus();
  };
  return (
    <View style={[styles.bar, styles.aboveList]}>
      <SearchField
        ref={field}
        autoFocus={autoFocus}
        placeholder={placeholder}
        value={value}
        onChangeText={onChangeText}
        style={styles.inset}
      />
      {onClear && value !== '' && (
        <Pressable role="button" aria-label="Clear" onPress={clear}>
          <SvgImage icon="closeIcon" width={20} height={20} />
        </Pressable>
      )}
      <View style={styles.lens}>
        <SvgImage icon="searchIcon" width={20} height={20} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    borderRadius: 36,
    backgroundColor: colors.textInputBg,
  },
  inHeader: { paddingLeft: 12, paddingRight: 7 },
  aboveList: { paddingHorizontal: 10, elevation: 5 },
  field: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
    color: colors.black,
    fontFamily: font.regular,
    fontSize: fontSize.small,
  },
  inset: { marginLeft: 5 },
  button: { marginLeft: 5 },
  lens: { marginHorizontal: 10 },
});
