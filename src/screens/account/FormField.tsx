import { useCallback, useState } from 'react';
import { Keyboard, StyleSheet, View, type TextInputProps } from 'react-native';

import { SvgImage } from '../../components/SvgImage';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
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

export type FormFieldProps<Name extends string> = Omit<
  FieldProps,
  'ref' | 'value' | 'error' | 'onEyePress'
> & {
  form: Form<Name>;
  name: Name;
  kind?: keyof typeof kinds;
  /** Whether a password can be looked at. */
  hasEye?: boolean;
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
  kind = 'text',
  hasEye = true,
  maxLength = 50,
  holds = (typed) => typed,
  error = (form.errors as Record<string, string>)[`${name}Error`],
  onChange,
  textInputProps,
  ...field
}: FormFieldProps<Name>) {
  const isPassword = kind === 'password' || kind === 'newPassword';
  const [isHidden, setIsHidden] = useState(isPassword);
  const { register } = form;

  return (
    <FloatingLabelTextInput
      {...field}
      ref={useCallback((handle: FieldHandle | null) => register(name, handle), [register, name])}
      value={form.texts[name]}
      error={error}
      onChange={(typed) => {
        const text = holds(typed);
        form.write(name, text);
        onChange?.(text);
      }}
      onEyePress={isPassword && hasEye ? () => setIsHidden(!isHidden) : undefined}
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
    />
  );
}

/**
 * A field whose text is picked, not typed: all of it is one button. The form names it before those to
 * type in, so that "next" never leads to it.
 */
export function PickedField<Name extends string>({
  onPress,
  ...field
}: FormFieldProps<Name> & { onPress: () => void }) {
  const value = field.form.texts[field.name];
  const hasArrow = field.look === 'stacked';
  return (
    <Pressable
      role="button"
      aria-label={value ? `${field.label}, ${value}` : field.label}
      onPress={() => {
        Keyboard.dismiss();
        onPress();
      }}
    >
      <View style={styles.untouchable}>
        <FormField {...field} editable={false} endRoom={hasArrow ? 35 : undefined} />
        {hasArrow && (
          <View style={styles.fieldEnd}>
            <SvgImage icon="dropdownArrow" width={11} height={10} color={colors.pickerLabel} />
          </View>
        )}
      </View>
    </Pressable>
  );
}

type InfoButtonProps = { label: string; color: string; onPress: () => void };

/** Stands at the end of a field and explains its rule. */
export const InfoButton = ({ label, color, onPress }: InfoButtonProps) => (
  <Pressable role="button" aria-label={label} onPress={onPress} style={fieldEnd}>
    <SvgImage icon="infoIcon" width={18} height={20} color={color} />
  </Pressable>
);

const styles = StyleSheet.create({
  untouchable: { pointerEvents: 'none' },
  /** Beside the text of a field, whatever stands above and below it. */
  fieldEnd: { position: 'absolute', right: 15, bottom: 25, height: 40, justifyContent: 'center' },
});
export const { fieldEnd } = styles;

export const trimmed = (typed: string) => typed.trim();
