import { useCallback, useState } from 'react';
import type { TextInputProps } from 'react-native';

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
    textInputStyle: { fontSize: 16, fontFamily: font.regular },
    textColor: colors.black,
    selectionColor: colors.secondary,
    unselectedColor: colors.textInputPlaceholder,
    selectedColor: colors.grayBlack,
    errorStyle: { color: colors.primary },
  },
  underlined: {},
} satisfies Record<string, Partial<FieldProps>>;

type FormFieldProps<Name extends string> = Omit<FieldProps, 'value' | 'errorText' | 'ref'> & {
  form: Form<Name>;
  name: Name;
  label: string;
  kind?: keyof typeof kinds;
  look?: keyof typeof looks;
  maxLength?: number;
  /** What the form keeps of what is typed. */
  holds?: (typed: string) => string;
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
      errorText={(form.errors as Record<string, string>)[`${name}Error`]}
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

export const trimmed = (typed: string) => typed.trim();
