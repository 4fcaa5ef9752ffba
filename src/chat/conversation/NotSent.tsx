/*
 * Lists what could not be sent in up to two lines: messages that are lost for good, and those that
 * may be tried again. Both lines can delete their messages, after a question, but sending again is
 * offered just for the second. The messages and both deeds come from the live conversation's
 * failed state, so a line disappears when its list becomes empty.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { BetaAlertView, type BetaAlertHandle } from '../../components/sheets/BetaAlertView';
import { redCancel } from '../../components/sheets/cancelButtons';
import { Text } from '../../components/Text';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { isLost } from '../outbox';
import { chatTheme } from '../theme';
import type { LiveConversation } from './useConversation';

/** Above the field for as long as something has failed: it can be given up, and mostly sent again. */
export function NotSent({ messages, sendAgain, giveUp }: LiveConversation['failed']) {
  // Each failed message lands in exactly one of the two lists.
  const lost = messages.filter(isLost);
  const others = messages.filter((message) => !isLost(message));
  return (
    <>
      <Line messages={lost} end="can’t be sent any more" giveUp={giveUp} />
      <Line
        messages={others}
        end={others.length === 1 ? 'was not sent' : 'were not sent'}
        giveUp={giveUp}
        sendAgain={sendAgain}
      />
    </>
  );
}

/**
 * Partial makes sendAgain optional, while messages and giveUp stay required through the first
 * part. Leaving sendAgain out is what removes the button.
 */
type LineProps = Pick<LiveConversation['failed'], 'messages' | 'giveUp'> &
  Partial<LiveConversation['failed']> & { end: string };

function Line({ messages, end, giveUp, sendAgain }: LineProps) {
  const count = messages.length;
  // One ordinary message among replies makes the whole line speak of messages. An empty list
  // counts as replies, which doesn't matter, since nothing is drawn for it.
  const areReplies = messages.every(({ parentMessageId }) => parentMessageId);
  const [one, many] = areReplies ? ['reply', 'replies'] : ['message', 'messages'];
  const dialog = useRef<BetaAlertHandle>(null);
  // Nothing is given up before "OK". The dialog holds the messages of the moment it was opened, so
  // one that fails meanwhile is not deleted along with them. One reply gives "this reply", three
  // messages give "these 3 messages".
  const askFirst = () =>
    dialog.current?.setValues(
      'danger',
      'Alert',
      `Are you sure you want to delete ${count === 1 ? `this ${one}` : `these ${count} ${many}`}?`,
      [{ title: 'OK', onPress: () => messages.forEach(giveUp) }, redCancel],
    );
  // The dialog stands outside the check of the count, so it stays mounted, and its ref usable,
  // when the line itself goes.
  return (
    <>
      {count > 0 && (
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.words}>
            {count === 1 ? `A ${one} ${end}.` : `${count} ${many} ${end}.`}
          </Text>
          <Pressable role="button" onPress={askFirst}>
            <Text style={[styles.button, styles.delete]}>Delete</Text>
          </Pressable>
          {sendAgain && (
            <Pressable role="button" onPress={() => messages.forEach(sendAgain)}>
              <Text style={styles.button}>Send again</Text>
            </Pressable>
          )}
        </View>
      )}
      <BetaAlertView ref={dialog} />
    </>
  );
}

/**
 * The words may shrink and be cut to one line, which leaves the buttons their full width.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: 16,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  words: {
    flexShrink: 1,
    fontFamily: font.regular,
    fontSize: fontSize.small,
    color: chatTheme.color.helpText,
  },
  button: { fontFamily: font.semiBold, fontSize: fontSize.small, color: colors.primary },
  delete: { color: chatTheme.color.helpText },
});
