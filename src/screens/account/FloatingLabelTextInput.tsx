import type { ImageSource } from 'expo-image';
import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import {
  Animated,
  Platform,
  StyleSheet,
  View,
  type StyleProp,
  type TextInput as PlainInput,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Drawing } from '../../platform/drawing';
import { Image } from '../../platform/image';
import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { TextInput } from '../../components/TextInput';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font } from '../../theme/fonts';

export type FieldHandle = Pick<PlainInput, 'focus' | 'blur' | 'isFocused' | 'clear'> & {
  inputRef: PlainInput | null;
};

export type FieldProps = {
  ref?: Ref<FieldHandle>;
  value: string;
  /** Read once: a field that starts with a text starts with its label up. */
  defaultValue?: string;
  /** The label. */
  placeholderText?: string;
  errorText?: string;
  onChange?: (text: string) => void;
  onFocus?: TextInputProps['onFocus'];
  onBlur?: TextInputProps['onBlur'];
  textInputProps?: TextInputProps;
  testID?: string;
  /** False keeps a tap on the label from focusing. It locks nothing. */
  editable?: boolean;

  textFieldDesign?: 'transparent' | 'shadow' | 'noShadow';
  textFieldColor?: string;
  textFieldRadius?: number;
  shadowStyle?: StyleProp<ViewStyle>;
  borderHeight?: number;
  unselectedColor?: string;
  selectedColor?: string;
  textInputHeight?: number;
  textInputPadding?: number;
  textInputPaddingRight?: number;
  topContainerSpace?: number;
  bottomSpacing?: number;
  /** Keeps room for the raised label; without it the label goes as soon as it rises. */
  showPlaceholder?: boolean;
  textInputStyle?: TextStyle;
  textColor?: string;
  selectionColor?: string;
  placeholderStyle?: StyleProp<TextStyle>;
  errorStyle?: StyleProp<TextStyle>;
  showOptionalFlag?: boolean;
  optionalTextStyle?: StyleProp<TextStyle>;
  /** Shown in the empty field while one is in it. */
  exampleValue?: string;
  exampleColor?: string;
  iconPNG?: ImageSource | number;
  /** Markup. A picture comes before it. */
  iconSVG?: string;
  iconSize?: number;
  iconColor?: string;
  showPasswordEye?: boolean;
  passEyePress?: () => void;
  iconMarginRight?: number;
  /** Of the label's rise and fall, in milliseconds. */
  animationDuration?: number;
};

/** The text of a field sits a little off its row, so that it lies where the label lay. */
const TEXT_SHIFT = Platform.select({ ios: 10, android: -5, default: 7 });

/**
 * The field of the account's forms. Its label lies in it like a placeholder and rises when the
 * field is entered or filled. The page owns the text and the error; the field only shows them.
 */
export function FloatingLabelTextInput({
  ref,
  value,
  defaultValue = '',
  placeholderText = '',
  errorText = '',
  onChange,
  onFocus,
  onBlur,
  textInputProps,
  testID = placeholderText,
  editable = true,
  textFieldDesign = 'transparent',
  textFieldColor = 'white',
  textFieldRadius = 0,
  shadowStyle,
  borderHeight = 2,
  unselectedColor = colors.textInput,
  selectedColor = colors.white,
  textInputHeight = 40,
  textInputPadding = 0,
  textInputPaddingRight,
  topContainerSpace = 0,
  bottomSpacing = 10,
  showPlaceholder = true,
  textInputStyle = { color: 'white', fontSize: 16, fontFamily: font.regular },
  textColor = 'white',
  selectionColor = 'rgba(255, 255, 255, 0.5)',
  placeholderStyle,
  errorStyle,
  showOptionalFlag = false,
  optionalTextStyle,
  exampleValue,
  exampleColor = 'grey',
  iconPNG,
  iconSVG,
  iconSize = 20,
  iconColor = 'white',
  showPasswordEye = false,
  passEyePress,
  iconMarginRight = 0,
  animationDuration = 400,
}: FieldProps) {
  const input = useRef<PlainInput>(null);
  const [isRaised, setIsRaised] = useState(defaultValue !== '');
  const [isEyeOpen, setIsEyeOpen] = useState(false);

  const isUp = isRaised || value !== '';
  const [level] = useState(() => new Animated.Value(Number(isUp)));
  useEffect(() => {
    const move = Animated.timing(level, {
      toValue: Number(isUp),
      duration: animationDuration,
      // It moves sizes and colours, which the phone's own animations can't.
      useNativeDriver: false,
    });
    move.start();
    return move.stop;
  }, [isUp, level, animationDuration]);

  const focus = () => {
    if (editable) input.current?.focus();
  };
  useImperativeHandle(ref, () => ({
    focus,
    blur: () => input.current?.blur(),
    isFocused: () => input.current?.isFocused() ?? false,
    clear: () => input.current?.clear(),
    inputRef: input.current,
  }));

  const hasIcon = Boolean(iconPNG || iconSVG);
  const hasShadow = textFieldDesign === 'shadow';
  const labelRoom = showPlaceholder ? 15 : 0;
  const rowTop = showPlaceholder ? 10 : 0;
  const boxHeight = textInputHeight + rowTop + bottomSpacing;
  const raisedLeft = hasIcon ? iconSize + 10 : 0;

  const between = <Value extends number | string>(atRest: Value, raised: Value) =>
    level.interpolate({ inputRange: [0, 1], outputRange: [atRest, raised] as string[] });
  const accent = between(unselectedColor, selectedColor);
  const restingSize = textInputStyle.fontSize ?? 16;

  return (
    <View
      style={{
        width: '100%',
        height: boxHeight + 20,
        marginTop: topContainerSpace,
        paddingLeft: textInputPadding,
        paddingRight: textInputPaddingRight,
      }}
    >
      <Animated.View
        style={[
          styles.box,
          { height: boxHeight, borderRadius: textFieldRadius },
          textFieldDesign !== 'transparent' && { backgroundColor: textFieldColor },
          hasShadow
            ? shadowStyle
            : { borderBottomWidth: borderHeight, borderBottomColor: accent as unknown as string },
        ]}
      />

      <View style={[styles.row, { marginTop: rowTop, height: textInputHeight }]}>
        {hasIcon ? (
          <View style={{ width: iconSize, height: iconSize, marginRight: 10 }}>
            {iconPNG ? (
              <Image source={iconPNG} style={{ width: iconSize, height: iconSize }} alt="" />
            ) : (
              <SvgImageField icon={iconSVG} width={iconSize} height={iconSize} color={iconColor} />
            )}
          </View>
        ) : null}
        <View style={styles.input}>
          <TextInput
            aria-label={placeholderText}
            aria-invalid={errorText !== ''}
            {...textInputProps}
            ref={input}
            testID={testID}
            value={value}
            autoCorrect={false}
            underlineColorAndroid="transparent"
            selectionColor={selectionColor}
            onChangeText={onChange}
            onFocus={(event) => {
              setIsRaised(true);
              onFocus?.(event);
            }}
            onBlur={(event) => {
              setIsRaised(false);
              onBlur?.(event);
            }}
            style={[textInputStyle, styles.text, { height: textInputHeight, color: textColor }]}
          />
          {exampleValue && value === '' ? (
            <Animated.View
              style={[styles.example, { height: textInputHeight, width: between('0%', '100%') }]}
            >
              <Text
                numberOfLines={1}
                style={{
                  color: exampleColor,
                  fontSize: restingSize,
                  fontFamily: textInputStyle.fontFamily,
                }}
              >
                {exampleValue}
              </Text>
            </Animated.View>
          ) : null}
        </View>
        {showPasswordEye ? (
          <Pressable
            role="button"
            aria-label={isEyeOpen ? 'Hide what is typed' : 'Show what is typed'}
            onPress={() => {
              setIsEyeOpen(!isEyeOpen);
              passEyePress?.();
            }}
            style={[styles.eye, { marginRight: iconMarginRight || 10 }]}
          >
            <SvgImage
              icon="eyeIcon"
              width={21}
              height={13}
              color={isEyeOpen ? colors.mediumGray : colors.secondary}
            />
          </Pressable>
        ) : null}
      </View>

      <Animated.View
        style={[
          styles.label,
          {
            top: between(labelRoom, hasShadow ? -labelRoom : 0),
            height: between(textInputHeight + 5, labelRoom),
            marginLeft: between(0, hasShadow ? -15 : raisedLeft),
            left: textInputPadding,
          },
        ]}
      >
        {/* The field itself says its name to a screen reader, and takes the keyboard's focus. */}
        <Pressable isStill aria-hidden tabIndex={-1} onPress={focus} style={styles.labelTouch}>
          <Animated.Text
            allowFontScaling={false}
            numberOfLines={1}
            style={[
              styles.labelText,
              placeholderStyle,
              { fontSize: between(restingSize, 12), color: accent },
            ]}
          >
            {placeholderText}
          </Animated.Text>
        </Pressable>
      </Animated.View>

      {showOptionalFlag && value === '' ? (
        <View style={[styles.optional, { top: rowTop, height: textInputHeight }]}>
          <Text style={[styles.optionalText, optionalTextStyle]}>(Optional)</Text>
        </View>
      ) : null}

      <View style={styles.error}>
        {errorText ? (
          <Text role="alert" numberOfLines={1} style={[styles.errorText, errorStyle]}>
            {errorText}
          </Text>
        ) : null}
      </View>
    </View>
  );
}

type SvgImageFieldProps = { icon?: string; width?: number; height?: number; color?: string };

/** Draws a field's icon from its markup. */
export function SvgImageField({
  icon,
  width = 20,
  height = 20,
  color = 'white',
}: SvgImageFieldProps) {
  if (!icon) throw new Error('The icon of this field is missing from the icon table.');
  return <Drawing markup={icon} width={width} height={height} fill={color} />;
}

const styles = StyleSheet.create({
  box: { position: 'absolute', top: 5, left: 0, right: 0 },
  row: { flexDirection: 'row', alignItems: 'center' },
  input: { flex: 1 },
  text: {
    width: '100%',
    paddingBottom: 0,
    transform: [{ translateY: TEXT_SHIFT }],
    // The raised label tells where one is. A browser would draw a frame inside the box.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  example: { position: 'absolute', justifyContent: 'center', overflow: 'hidden' },
  eye: { width: 25, marginLeft: 15, marginTop: 15 },
  // Beside its words the label lets taps through, to the text and the eye below it.
  label: { position: 'absolute', right: 0, overflow: 'hidden', pointerEvents: 'box-none' },
  labelTouch: { flex: 1, alignSelf: 'flex-start', justifyContent: 'center' },
  labelText: { fontFamily: font.regular },
  optional: { position: 'absolute', right: 0, justifyContent: 'center' },
  optionalText: { color: 'black', fontSize: 12, fontFamily: font.regular },
  error: { position: 'absolute', left: 0, right: 0, bottom: -5, height: 20 },
  errorText: { color: 'tomato', fontSize: 12, fontFamily: font.regular },
});
