/*
 * Lets someone write a question with two or more options in a sheet and sends them to the chat
 * service as a poll. The question and options live in one state object of the component, not of
 * the sheet, so hiding the sheet leaves them in place. Create trims and checks that state first: a
 * complaint stays on show and nothing is sent, otherwise the poll goes out with the receiver taken
 * from the open conversation. The state is emptied only after the service has answered.
 */
import { useRef, useState, type ComponentProps } from 'react';
import { ScrollView, StyleSheet, View, type TextInput as Field } from 'react-native';

import { RowButton } from '../../components/RowButton';
import { ActionSheet } from '../../components/sheets/ActionSheet';
import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { TextInput } from '../../components/TextInput';
import { Pressable } from '../../platform/pressable';
import { chat } from '../../services/chatService';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { useOpenConversation } from '../openConversation';
import { receiverOf } from '../partner';
import { chatTheme } from '../theme';

/**
 * Both the first state and what the form goes back to after sending. Because this one object is
 * shared, every change spreads it into a new one and never writes into it.
 */
const nothing = { question: '', options: ['', ''] };

/** The return key leads to the next field. */
const next = { returnKeyType: 'next', submitBehavior: 'submit' } as const;

/**
 * Returns the first complaint, or an empty string when there is none. It tests for emptiness only,
 * so it relies on createPoll having trimmed the texts: a question of two spaces arrives here as ''
 * and is refused.
 */
function complaintAbout({ question, options: [first, second] }: typeof nothing) {
  if (!question) return 'Question cannot be blank.';
  return first && second ? '' : 'Option cannot be blank.';
}

/** Asks the conversation something. Whoever closes it without asking finds their words again. */
export function FanChatCreatePoll({ isShown }: { isShown: boolean }) {
  const { partner, showOver } = useOpenConversation();
  const [written, setPoll] = useState(nothing);
  const { question, options } = written;
  const [complaint, setComplaint] = useState('');
  // Inputs by the index of their option, for moving the focus: the question's return key goes to
  // 0, and that of option 0 goes to 1. An entry turns null when its row goes away, hence the
  // optional calls.
  const fields = useRef<(Field | null)[]>([]);
  const close = () => showOver();

  // Callers build the new array from the options last rendered, while the question is taken from
  // the latest state, so changing an option can't bring back an older question.
  const setOptions = (changed: string[]) => setPoll((now) => ({ ...now, options: changed }));

  // The trimmed copy is what gets checked and sent; the fields keep the text as typed. The
  // complaint is set on each press, so an empty result also clears the one from before. With a
  // complaint the handler returns false, otherwise the promise of send.
  const createPoll = () => {
    const [first, second, ...others] = options;
    const poll = { question: question.trim(), options: [first.trim(), second.trim(), ...others] };
    const found = complaintAbout(poll);
    setComplaint(found);
    return !found && send(poll);
  };
  // Resolves to the close function without calling it, which leaves the closing to whoever
  // receives the result of the press.
  const send = async (poll: typeof nothing) => {
    const { receiverId: receiver, receiverType } = receiverOf(partner);
    const body = { ...poll, receiver, receiverType };
    // If this call rejects, the lines below don't run: the words stay in the form and no close
    // function is handed back.
    await chat.callExtension({ name: 'polls', path: 'v2/create', body });
    // What has been written since belongs to the next one.
    setPoll((now) => (now === written ? nothing : now));
    return close;
  };

  return (
    <ActionSheet isModalVisible={isShown} closeModal={close} title="Create Poll" renderClose>
      <Text style={styles.complaint}>{complaint}</Text>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.form}>
        <Row
          label="Question"
          placeholder="Enter your question"
          value={question}
          onChangeText={(text) => setPoll((now) => ({ ...now, question: text }))}
          {...next}
          onSubmitEditing={() => fields.current[0]?.focus()}
        />
        {options.map((option, index) => (
          <FanChatCreatePollOptions
            key={index}
            ref={(field) => void (fields.current[index] = field)}
            label={index === 0 ? 'Options' : ''}
            value={option}
            onChangeText={(text) =>
              setOptions(options.map((old, at) => (at === index ? text : old)))
            }
            remove={
              index > 1 ? () => setOptions(options.filter((_, at) => at !== index)) : undefined
            }
            {...(index === 0 && next)}
            onSubmitEditing={index === 0 ? () => fields.current[1]?.focus() : undefined}
          />
        ))}
        <Pressable role="button" onPress={() => setOptions([...options, ''])} style={styles.row}>
          <Text style={styles.add}>Add new option</Text>
          <SvgImage icon="addCircle" width={28} height={28} color="none" />
        </Pressable>
      </ScrollView>
      <View style={styles.foot}>
        <RowButton isFilled title="Create" height={36} onPress={createPoll} />
      </View>
    </ActionSheet>
  );
}

type RowProps = ComponentProps<typeof TextInput> & { label: string };

/**
 * The caller's props are spread last and so win over the defaults here, apart from the label,
 * which is drawn beside the input. A ref travels along with them to the input, and children stand
 * at the end of the line.
 */
const Row = ({ label, children, ...field }: RowProps) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <TextInput
      aria-label={field.placeholder}
      placeholderTextColor={chatTheme.color.textInputPlaceholderColor}
      style={styles.field}
      {...field}
    />
    {children}
  </View>
);

/** An answer to choose. */
export const FanChatCreatePollOptions = ({
  remove,
  ...field
}: RowProps & { remove?: () => void }) => (
  <Row placeholder="Enter your option" {...field}>
    {remove && (
      <Pressable role="button" aria-label="Remove this option" onPress={remove}>
        <SvgImage icon="removeTeammate" width={28} height={28} color="none" />
      </Pressable>
    )}
  </Row>
);

/**
 * The complaint has a minimum height, so the form doesn't jump when a one-line complaint comes or
 * goes.
 */
const styles = StyleSheet.create({
  complaint: {
    minHeight: 20,
    textAlign: 'center',
    fontFamily: font.regular,
    fontSize: fontSize.average,
    color: chatTheme.color.red,
  },
  form: { maxHeight: 400 },
  row: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 20,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: '#ddd',
  },
  label: { width: '30%', fontFamily: font.medium, fontSize: fontSize.average, color: colors.black },
  field: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    fontFamily: font.regular,
    fontSize: fontSize.average,
    color: colors.black,
  },
  add: { flex: 1, fontFamily: font.medium, fontSize: fontSize.average, color: colors.black },
  foot: { alignItems: 'center', paddingVertical: 15 },
});
