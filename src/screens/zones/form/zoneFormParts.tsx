import { useId } from 'react';

import { DoneBar } from '../../../components/DoneBar';
import { Strings } from '../../../theme/strings';
import { FormField } from '../../account/FormField';
import { NameField } from '../../account/NameField';
import type { Form } from '../../account/useForm';

/** What the form for one's own fan zones shares with that of an official account. */

const words = Strings.createFanZone;

export const LONGEST_DESCRIPTION = 1000;

type FieldProps<Name extends string, Others extends string> = { form: Form<Name | Others> };

export function DescriptionField<Others extends string>({
  form,
}: FieldProps<'description', Others>) {
  const doneBar = useId();
  return (
    <>
      <FormField
        form={form}
        name="description"
        look="stacked"
        label={words.description}
        maxLength={LONGEST_DESCRIPTION}
        textInputProps={{
          multiline: true,
          autoCapitalize: 'sentences',
          returnKeyType: 'default',
          submitBehavior: 'newline',
          inputAccessoryViewID: doneBar,
        }}
      />
      <DoneBar id={doneBar} />
    </>
  );
}

const privacies = ['Private', 'Public'].map((name) => ({ name, code: name }));

export const PrivacyField = <Others extends string>({ form }: FieldProps<'privacy', Others>) => (
  <NameField
    form={form}
    name="privacy"
    label={form.texts.privacy ? words.privacy : words.selectPrivacy}
    rows={privacies}
  />
);
