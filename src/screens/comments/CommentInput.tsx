import { useState } from 'react';
import { ActivityIndicator, Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SvgImage } from '../../components/SvgImage';
import { unsent, useAsyncAction } from '../../components/useAsyncAction';
import { Pressable } from '../../platform/pressable';
import { wayBack } from '../../services/navigation';
import { colors } from '../../theme/colors';
import { Strings } from '../../theme/strings';
import { disc } from '../../theme/styles';
import type { MentionTag } from '../../types/records';
import { MentionField } from '../write/MentionField';
import { emptyDraft } from '../write/mentions';
import { useDraft } from '../write/useDraft';

type CommentInputProps = {
  /** What is written is kept for this place. */
  place: string;
  /** Guests have it: they may write, but not send. */
  stopGuest?: () => void;
  /** Ends when the words can be seen elsewhere. */
  onSend: (text: string, tags: MentionTag[]) => Promise<unknown>;
};

/** The field at the foot of a conversation. */
export function CommentInput(props: CommentInputProps) {
  const [sent, setSent] = useState(0);
  return <Bar key={sent} {...props} onSent={() => setSent(sent + 1)} />;
}

function Bar({ place, stopGuest, onSend, onSent }: CommentInputProps & { onSent: () => void }) {
  const { bottom } = useSafeAreaInsets();
  const { draft, keep, send: sendDraft } = useDraft(place, emptyDraft);
  const { run, isRunning } = useAsyncAction();
  const isBlank = !draft.text.trim();

  const write = (text: string, tags: MentionTag[]) => {
    if (!draft.text) stopGuest?.();
    keep({ text, tags });
  };

  const send = () => {
    Keyboard.dismiss();
    const back = wayBack();
    run(() =>
      sendDraft(() => onSend(draft.text, draft.tags)).then(onSent, (failure) =>
        unsent(failure, 'Your comment wasn’t sent.', back),
      ),
    );
  };

  return (
    <View style={[styles.bar, { paddingBottom: bottom + 10 }]}>
      <MentionField
        placeholder={Strings.comments.postAComment}
        written={draft}
        readOnly={isRunning}
        onChange={write}
        style={styles.field}
      />
      <Pressable
        role="button"
        aria-label="Send"
        aria-busy={isRunning}
        disabled={isBlank || isRunning}
        onPress={stopGuest ?? send}
        style={[styles.send, { bottom: bottom + 10 }, isBlank && styles.idle]}
      >
        {isRunning ? (
          <ActivityIndicator size="small" color={colors.white} />
        ) : (
          <SvgImage icon="commentSend" width={25} height={25} color={colors.white} />
        )}
      </Pressable>
    </View>
  );
}

/** The field leaves room for the button, which the people whom one may mean don't need. */
const styles = StyleSheet.create({
  bar: { borderTopWidth: 1, borderTopColor: colors.lightGray, backgroundColor: colors.white },
  field: {
    minHeight: 45,
    // Five lines, then it scrolls.
    maxHeight: 116,
    marginTop: 10,
    marginBottom: 0,
    marginLeft: 15,
    marginRight: 70,
    paddingVertical: 13,
    lineHeight: 18,
    borderRadius: 23,
    backgroundColor: colors.textInputBg,
  },
  send: { ...disc(45), position: 'absolute', right: 15, backgroundColor: colors.liveButtonRed },
  idle: { backgroundColor: colors.mediumGray },
});
