import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import {
  Animated,
  Platform,
  StyleSheet,
  View,
  type TextInput as PlainInput,
  type TextInputProps,
} from 'react-native';

import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { TextInput } from '../../components/TextInput';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font } from '../../theme/fonts';

const onStadium = {
  text: 'white',
  selection: 'rgba(255, 255, 255, 0.5)',
  label: colors.textInput,
  raisedLabel: colors.white,
};
const looks = {
  dark: { ...onStadium, box: { backgroundColor: 'rgba(255, 255, 255, 0.08)' }, error: '#FF8A75' },
  underlined: { ...onStadium, box: undefined, error: 'tomato' },
  /** On white. */
  light: {
    text: colors.black,
    selection: colors.secondary,
    label: colors.pickerLabel,
    raisedLabel: colors.grayBlack,
    box: {
      backgroundColor: colors.textInputBgLight,
      borderWidth: 1,
      borderColor: colors.lightGray,
    },
    error: colors.primary,
  },
  /** On white, in a long form: the raised label stays in the box. */
  stacked: {
    text: colors.darkBg,
    selection: colors.secondary,
    label: colors.pickerLabel,
    raisedLabel: colors.pickerLabel,
    box: {
      backgroundColor: colors.textInputBgLight2,
      borderWidth: 1,
      borderColor: colors.lightGray,
    },
    error: colors.chatRed,
  },
};

export type FieldHandle = {
  focus: () => void;
  /** Enters the field if its error has scrolled away: the button that sends stands below the fields. */
  showError: () => void;
};

export type FieldProps = {
  ref?: Ref<FieldHandle>;
  label: string;
  value: string;
  error?: string;
  onChange?: (text: string) => void;
  look?: keyof typeof looks;
  /** What the text leaves free at its end, for a sign that the page puts there. */
  endRoom?: number;
  /** Puts an eye at the end. The page hides the text, or shows it. */
  onEyePress?: () => void;
  textInputProps?: TextInputProps;
  testID?: string;
  /** False for a text that is picked, not typed: what lies around the field is a button. */
  editable?: boolean;
};

/** No page's header reaches further down, in points. */
const BELOW_HEADER = 100;

/** The text of a field sits a little off its row, so that it lies where the label lay. */
const TEXT_SHIFT = Platform.select({ ios: 10, android: -5, default: 7 });

/**
 * The field of the account's forms. Its label lies in it like a placeholder and rises when the
 * field is entered or filled. The page owns the text and the error; the field only shows them.
 */
export function FloatingLabelTextInput({
  ref,
  label,
  value,
  error = '',
  onChange,
  look = 'dark',
  endRoom = { underlined: 0, dark: 5, light: 5, stacked: 15 }[look],
  onEyePress,
  textInputProps,
  testID = label,
  editable = true,
}: FieldProps) {
  const input = useRef<PlainInput>(null);
  const focus = () => input.current?.focus();
  const errorLine = useRef<View>(null);
  useImperativeHandle(ref, () => ({
    focus,
    showError: () => errorLine.current?.measureInWindow((_x, y) => y < BELOW_HEADER && focus()),
  }));

  const [isFocused, setIsFocused] = useState(false);
  const isUp = isFocused || value !== '';
  const [level] = useState(() => new Animated.Value(Number(isUp)));
  useEffect(() => {
    const move = Animated.timing(level, {
      toValue: Number(isUp),
      duration: 400,
      // It moves sizes and colours, which the phone's own animations can't.
      useNativeDriver: false,
    });
    move.start();
    return move.stop;
  }, [isUp, level]);
  const between = <Value extends number | string>(atRest: Value, raised: Value) =>
    level.interpolate({ inputRange: [0, 1], outputRange: [atRest, raised] as string[] });

  const { box, ...colour } = looks[look];
  const isStacked = look === 'stacked';
  const isTall = textInputProps?.multiline;
  const accent = between(colour.label, colour.raisedLabel);
  const isHidden = textInputProps?.secureTextEntry;

  return (
    <View
      style={[
        styles.field,
        box && styles.boxed,
        isStacked && styles.stacked,
        isTall && styles.tall,
        { paddingRight: endRoom },
      ]}
    >
      <Animated.View
        style={[
          styles.ground,
          box
            ? [styles.rounded, box]
            : { borderBottomWidth: 2, borderBottomColor: accent as unknown as string },
        ]}
      />

      <View style={styles.row}>
        {editable ? (
          <TextInput
            aria-label={label}
            aria-invalid={error !== ''}
            {...textInputProps}
            ref={input}
            testID={testID}
            value={value}
            autoCorrect={false}
            underlineColorAndroid="transparent"
            selectionColor={colour.selection}
            onChangeText={onChange}
            onFocus={() => setIsFocused(true)}
            onBlur={() => setIsFocused(false)}
            style={[styles.text, isTall && styles.lines, { color: colour.text }]}
          />
        ) : (
          <Text numberOfLines={1} style={[styles.text, styles.picked, { color: colour.text }]}>
            {value}
          </Text>
        )}
        {onEyePress ? (
          <Pressable
            role="button"
            aria-label={isHidden ? 'Show what is typed' : 'Hide what is typed'}
            onPress={onEyePress}
            style={styles.eye}
          >
            <SvgImage
              icon="eyeIcon"
              width={21}
              height={13}
              color={isHidden ? colors.secondary : colors.mediumGray}
            />
          </Pressable>
        ) : null}
      </View>

      <Animated.View
        style={[
          styles.label,
          // Raised, it stands above a box, where the error of the field before ends.
          {
            top: between(15, isStacked ? 11 : box ? -15 : 0),
            left: between(box ? 15 : 0, isStacked ? 15 : 0),
            height: between(45, 15),
          },
        ]}
      >
        {/* The field itself says its name to a screen reader, and takes the keyboard's focus. */}
        <Pressable isStill aria-hidden tabIndex={-1} onPress={focus} style={styles.labelTouch}>
          <Animated.Text
            allowFontScaling={false}
            numberOfLines={1}
            style={[styles.labelText, { fontSize: between(16, 12), color: accent }]}
          >
            {label}
          </Animated.Text>
        </Pressable>
      </Animated.View>

      <View ref={errorLine} style={styles.error}>
        {error ? (
          <Text role="alert" numberOfLines={1} style={[styles.errorText, { color: colour.error }]}>
            {error}
          </Text>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { width: '100%', height: 80 },
  /** Room for several lines. */
  tall: { height: 180 },
  boxed: { marginTop: 18, paddingLeft: 15 },
  stacked: { marginTop: 0 },
  ground: { position: 'absolute', top: 5, left: 0, right: 0, bottom: 15 },
  rounded: { borderRadius: 10 },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', marginTop: 10, marginBottom: 30 },
  text: {
    flex: 1,
    alignSelf: 'stretch',
    minWidth: 0,
    paddingBottom: 0,
    fontFamily: font.regular,
    fontSize: 16,
    transform: [{ translateY: TEXT_SHIFT }],
  },
  // They scroll below the raised label, not through it.
  lines: { marginTop: 20, textAlignVertical: 'top' },
  picked: { lineHeight: 40 },
  eye: { width: 25, marginLeft: 15, marginRight: 10, marginTop: 15 },
  // Beside its words the label lets taps through, to the text and the eye below it.
  label: { position: 'absolute', right: 0, overflow: 'hidden', pointerEvents: 'box-none' },
  labelTouch: { flex: 1, alignSelf: 'flex-start', justifyContent: 'center' },
  labelText: { fontFamily: font.regular },
  error: { position: 'absolute', left: 0, right: 0, bottom: -5, height: 20 },
  errorText: { fontSize: 12, fontFamily: font.regular },
});
