import { useCallback, useState } from 'react';
import { StyleSheet, type TextInputProps } from 'react-native';

import { SvgImage } from '../../components/SvgImage';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font } from '../../theme/fonts';
import {
  FloatingLabelTextInput,
  type FieldHandle,
  type FieldProps,
} from './FloatingLabelTextInput';
import type { Form } from './useForm';

/** What phones and password managers are told about a field. */
const kinds = {
  text: { autoComplete: 'off' },
  name: { autoComplete: 'name' },
  email: { autoComplete: 'email', keyboardType: 'email-address' },
  password: { autoComplete: 'current-password' },
  newPassword: {
    autoComplete: 'new-password',
    // A password that the phone makes up has to pass our own rules.
    passwordRules:
      'minlength: 6; maxlength: 20; required: lower; required: upper; required: digit; required: [!@#$%^&*];',
  },
} satisfies Record<string, TextInputProps>;

// The looks of the fields. A raised label stands above its box, where the error of the field
// before ends.

const boxed = {
  textFieldDesign: 'shadow',
  textFieldRadius: 10,
  textInputPadding: 15,
  textInputPaddingRight: 5,
  topContainerSpace: 18,
} satisfies Partial<FieldProps>;

const looks = {
  /** On the stadium. */
  dark: { ...boxed, textFieldColor: 'rgba(255, 255, 255, 0.08)', errorStyle: { color: '#FF8A75' } },
  /** On white. */
  light: {
    ...boxed,
    textFieldColor: colors.textInputBgLight,
    shadowStyle: { borderWidth: 1, borderColor: colors.lightGray },
    textInputStyle: { fontSize: 16, fontFamily: font.regular },
    textColor: colors.black,
    selectionColor: colors.secondary,
    unselectedColor: colors.pickerLabel,
    selectedColor: colors.grayBlack,
    errorStyle: { color: colors.primary },
  },
  underlined: {},
} satisfies Record<string, Partial<FieldProps>>;

export type FormFieldProps<Name extends string> = Omit<
  FieldProps,
  'value' | 'errorText' | 'ref'
> & {
  form: Form<Name>;
  name: Name;
  label: string;
  kind?: keyof typeof kinds;
  look?: keyof typeof looks;
  maxLength?: number;
  /** What the form keeps of what is typed. */
  holds?: (typed: string) => string;
  /** Comes before what the form itself found. */
  error?: string;
};

/** A field of a form: shows its text and error, and knows which key leads on. */
export function FormField<Name extends string>({
  form,
  name,
  label,
  kind = 'text',
  look = 'dark',
  maxLength = 50,
  holds = (typed) => typed,
  error = (form.errors as Record<string, string>)[`${name}Error`],
  onChange,
  textInputProps,
  ...others
}: FormFieldProps<Name>) {
  const isPassword = kind === 'password' || kind === 'newPassword';
  const [isHidden, setIsHidden] = useState(isPassword);
  const { register } = form;

  return (
    <FloatingLabelTextInput
      {...looks[look]}
      ref={useCallback((field: FieldHandle | null) => register(name, field), [register, name])}
      value={form.texts[name]}
      errorText={error}
      placeholderText={label}
      onChange={(typed) => {
        const text = holds(typed);
        form.write(name, text);
        onChange?.(text);
      }}
      showPasswordEye={isPassword}
      passEyePress={() => setIsHidden(!isHidden)}
      textInputProps={{
        ...kinds[kind],
        maxLength,
        autoCapitalize: 'none',
        secureTextEntry: isHidden,
        returnKeyType: form.isLast(name) ? 'done' : 'next',
        submitBehavior: form.isLast(name) ? 'blurAndSubmit' : 'submit',
        onSubmitEditing: () => form.goOn(name),
        ...textInputProps,
      }}
      {...others}
    />
  );
}

type InfoButtonProps = { label: string; color: string; onPress: () => void };

/** Stands at the end of a field and explains its rule. */
export const InfoButton = ({ label, color, onPress }: InfoButtonProps) => (
  <Pressable role="button" aria-label={label} onPress={onPress} style={fieldEnd}>
    <SvgImage icon="infoIcon" width={18} height={20} color={color} />
  </Pressable>
);

/** Beside the text of a field, whatever stands above and below it. */
export const { fieldEnd } = StyleSheet.create({
  fieldEnd: { position: 'absolute', right: 15, bottom: 25, height: 40, justifyContent: 'center' },
});

export const trimmed = (typed: string) => typed.trim();
