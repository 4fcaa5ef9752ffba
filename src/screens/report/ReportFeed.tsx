/*
 * Collects one reason from a fixed list and a free note, and hands both to the caller once neither
 * is empty. Both live in local state, so they last for as long as the form is mounted, and nothing
 * here clears them after a press. The caller does the sending and passes its progress back through
 * `isLoading`, which reaches the button alone: the reasons and the note can still be changed
 * meanwhile.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AnimatedButton } from '../../components/AnimatedButton';
import { RadioRing } from '../../components/CheckBoxes';
import { Text } from '../../components/Text';
import { TextInput } from '../../components/TextInput';
import { KeyboardAwareScrollView } from '../../platform/keyboard';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';

/** The server is told the words. */
const reportReasons = [
  'Inappropriate Posts/Contents',
  'False information',
  'Spam',
  'Unauthorized sales',
  'Harassment',
  'Other',
];

/**
 * The input's limit and the counter share this number, so that they agree: a note of 12 characters
 * reads "12 / 150".
 */
const MOST_CHARACTERS = 150;

type ReportFeedProps = {
  question: string;
  /**
   * The note comes first and the reason second. Both are strings, so the compiler would not notice
   * a swap.
   */
  onPress: (note: string, reason: string) => void;
  isLoading: boolean;
};

/** Asks why something is reported. */
export function ReportFeed({ question, onPress, isLoading }: ReportFeedProps) {
  // Holds the label itself, as the rows compare it with their own and the caller gets it
  // unchanged. Empty means that none is chosen yet.
  const [reason, setReason] = useState('');
  const [note, setNote] = useState('');
  // Both parts are required: "Spam" with an empty note leaves the button disabled. The note counts
  // as typed, spaces included.
  const isComplete = reason !== '' && note !== '';

  return (
    <KeyboardAwareScrollView contentContainerStyle={styles.form}>
      <Text style={styles.question}>{question}</Text>
      <View role="radiogroup" aria-label={question}>
        {reportReasons.map((label) => (
          <Pressable
            key={label}
            role="radio"
            aria-label={label}
            aria-checked={label === reason}
            onPress={() => setReason(label)}
            style={styles.reason}
          >
            <RadioRing
              isChosen={label === reason}
              color={colors.primary}
              ringColor={colors.radioOuterOptionSelected}
            />
            <Text style={styles.label}>{label}</Text>
          </Pressable>
        ))}
      </View>

      <Text style={styles.question}>{Strings.fanzoneStrings.addInfo}</Text>
      <View>
        <TextInput
          multiline
          maxLength={MOST_CHARACTERS}
          aria-label={Strings.fanzoneStrings.addInfo}
          placeholder={Strings.reasonForReport}
          placeholderTextColor={colors.pickerLabel}
          value={note}
          onChangeText={setNote}
          style={styles.note}
        />
        <Text style={styles.counter}>{`${note.length} / ${MOST_CHARACTERS}`}</Text>
      </View>

      <AnimatedButton
        title={Strings.report}
        btnColor={isComplete ? colors.primary : colors.reportInactive}
        disabled={!isComplete}
        isLoading={isLoading}
        onPress={() => onPress(note, reason)}
      />
    </KeyboardAwareScrollView>
  );
}

/**
 * The note grows with its text from 90 to 130 high. Its `textAlignVertical` matters on Android,
 * where the text of a tall input would otherwise not begin at the top.
 */
const styles = StyleSheet.create({
  form: { padding: 20, gap: 14 },
  question: { fontFamily: font.semiBold, fontSize: fontSize.medium, color: colors.black3 },
  reason: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 },
  label: { flex: 1, fontFamily: font.regular, fontSize: fontSize.average, color: colors.black3 },
  note: {
    minHeight: 90,
    maxHeight: 130,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.borderColor,
    textAlignVertical: 'top',
    fontFamily: font.regular,
    fontSize: fontSize.average,
    color: colors.black3,
  },
  counter: {
    marginTop: 6,
    textAlign: 'right',
    fontFamily: font.regular,
    fontSize: fontSize.small,
    color: colors.pickerLabel,
  },
});
