import { useState } from 'react';
import { ActivityIndicator, View } from 'react-native';

import { SvgImage } from '../../components/SvgImage';
import { authActions } from '../../store/auth';
import { CANCELLED, useRequest } from '../../store/hooks';
import { Strings } from '../../theme/strings';
import { FormField, InfoButton, fieldEnd, type FormFieldProps } from './FormField';
import { isUserName } from './formValidators';

type Answer = 'running' | 'free' | 'taken' | 'impossible' | 'unknown';

/**
 * Asks with every letter whether a user name is free, as long as it can be one. An answer counts for
 * that name only.
 */
export function useUserNameCheck() {
  const ask = useRequest();
  const [last, setLast] = useState<{ name: string; answer: Answer }>();

  /** Gives nothing when the session has ended. */
  const check = async (name: string): Promise<Answer | undefined> => {
    if (!isUserName(name)) {
      setLast({ name, answer: 'impossible' });
      return;
    }
    setLast({ name, answer: 'running' });
    const answer = await ask(authActions.checkUserNameExist, { display_name: name })
      .then(({ result: isFree }): Answer => (isFree ? 'free' : 'taken'))
      .catch((failure) => (failure === CANCELLED ? undefined : 'unknown'));
    // Since then something may have been typed that can't be a name.
    if (answer) setLast((newest) => (newest?.name === name ? { name, answer } : newest));
    return answer;
  };
  const answerFor = (name: string) => (last?.name === name ? last.answer : 'unknown');
  return { answerFor, check };
}

export const NAME_TAKEN = 'Username already exists';

const complaints: { [answer in Answer]?: string } = {
  taken: NAME_TAKEN,
  impossible: Strings.validUserName,
};

type UserNameFieldProps = Omit<FormFieldProps<'userName'>, 'name' | 'label'> & {
  answer: Answer;
  color: string;
  onInfo: () => void;
};

/** A user name, and at its end whether it is free. */
export const UserNameField = ({ answer, color, onInfo, form, ...field }: UserNameFieldProps) => (
  <View>
    <FormField
      form={form}
      name="userName"
      label={Strings.userName}
      // Two letters may yet become a name.
      error={
        form.errors.userNameError || (form.texts.userName.length > 2 && complaints[answer]) || ''
      }
      endRoom={45}
      {...field}
    />
    {answer === 'running' ? (
      <ActivityIndicator size="small" color={color} style={fieldEnd} />
    ) : answer === 'free' ? (
      <View style={fieldEnd}>
        <SvgImage icon="userNameTickIcon" width={20} height={20} />
      </View>
    ) : (
      <InfoButton label="Username Policy" color={color} onPress={onInfo} />
    )}
  </View>
);
