/*
 * Draws a poll as a question, one row per option with a bar and a percentage, and the number of
 * votes. The results come from `usePollVote` with the viewer's unconfirmed votes already counted
 * in; a tap hands the option's number back to `voteFor`, and the changed results make the bars
 * glide. On a poll of one's own the rows are no buttons, and a long press on the whole opens its
 * actions instead.
 */
import { useContext, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { Box } from '../../platform/box';
import { hasNativeDriver, isMotionReduced } from '../../platform/motion';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font } from '../../theme/fonts';
import { MessagesContext, useMessageActions } from '../openConversation';
import { chatTheme } from '../theme';
import { bubblesWith, type Content } from './bubbles';
import { usePollVote } from './usePollVote';

/** A question and its results. One votes on what others ask. */
const PollContent: Content = ({ message, isOwn }) => {
  const openActions = useMessageActions(message, isOwn);
  const { canTakePart } = useContext(MessagesContext);
  const { poll, chosen, isLate, voteFor } = usePollVote(message);
  const { total, options } = poll.results;
  const textStyle = [styles.text, isOwn && styles.white];
  const content = (
    <>
      <Text style={textStyle}>{poll.question}</Text>
      {Object.values(options).map(({ text, count }, index) => {
        // Without votes `total` is 0 and so is the share, where 0 / 0 would give NaN. One vote of
        // two gives 0.5, shown as 50.
        const option = { text, share: total && count / total };
        if (isOwn) return <Option key={index} {...option} isOwn />;
        // Options are numbered from 1, and an object lists its whole-number keys in ascending
        // order, so the first row is option 1.
        const isChosen = chosen === index + 1;
        return (
          <Pressable
            key={index}
            role="button"
            aria-pressed={isChosen}
            disabled={!canTakePart}
            onPress={() => voteFor(index + 1)}
          >
            <Option {...option} mark={isChosen && (isLate ? 'chatSending' : 'acceptRequest')} />
          </Pressable>
        );
      })}
      <Text style={[textStyle, !isOwn && styles.atEnd]}>
        {total} {total === 1 ? 'vote' : 'votes'}
      </Text>
    </>
  );
  return isOwn ? (
    <Pressable isStill tabIndex={-1} onLongPress={openActions} style={[styles.poll, styles.own]}>
      {content}
    </Pressable>
  ) : (
    <Box style={styles.poll}>{content}</Box>
  );
};

export const [FanChatSenderPollMessageBubble, FanChatReceiverPollMessageBubble] =
  bubblesWith(PollContent);

type OptionProps = {
  text: string;
  /** Of all votes, from 0 to 1. */
  share: number;
  /** That it is the viewer's choice, or will be. */
  mark?: keyof typeof marks | false;
  isOwn?: boolean;
};

/**
 * The keys are the icons a mark can be and make up the type of `mark`; the values are the colours
 * handed to the icon.
 */
const marks = { acceptRequest: 'none', chatSending: chatTheme.color.timeText };

/**
 * The mark takes 17 and its margin 4 of the 80 that the result is wide. An own poll has no marks,
 * so its result gets the remaining 59.
 */
const Option = ({ text, share, mark, isOwn }: OptionProps) => (
  <Box style={styles.option}>
    <Bar share={share} />
    <Box style={[styles.result, isOwn && styles.unmarked]}>
      {mark && (
        <Box style={styles.mark}>
          <SvgImage icon={mark} width={17} height={17} color={marks[mark]} />
        </Box>
      )}
      <Text numberOfLines={1} style={[styles.number, styles.digits]}>
        {share * 100}
      </Text>
      <Text style={styles.number}>%</Text>
    </Box>
    <Text style={[styles.text, styles.answer]}>{text}</Text>
  </Box>
);

/** Glides to its new length. It is only stretched: nothing around it has to be laid out again. */
function Bar({ share }: { share: number }) {
  // The first share is the starting length, so a new bar stands there at once; only later changes
  // glide. The state keeps the same value from one drawing to the next.
  const [length] = useState(() => new Animated.Value(share));
  useEffect(() => {
    const duration = isMotionReduced() ? 0 : 250;
    const glide = Animated.timing(length, {
      toValue: share,
      duration,
      useNativeDriver: hasNativeDriver,
    });
    glide.start();
    // A vote during a glide stops it before the next one starts for the new share.
    return () => glide.stop();
  }, [length, share]);
  return <Animated.View style={[styles.bar, { transform: [{ scaleX: length }] }]} />;
}

const styles = StyleSheet.create({
  poll: { width: '100%', gap: 10, padding: 12, borderRadius: 12, backgroundColor: '#f8f8f8' },
  own: { width: '65%', backgroundColor: chatTheme.backgroundColor.blue },
  text: { fontFamily: font.regular, fontSize: 14, color: colors.black },
  white: { color: colors.white },
  atEnd: { textAlign: 'right' },
  option: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 6,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: chatTheme.backgroundColor.white,
  },
  bar: {
    ...StyleSheet.absoluteFill,
    transformOrigin: 'left',
    backgroundColor: chatTheme.backgroundColor.primary,
  },
  // Always as wide: a vote must not break the answer's lines anew.
  result: { width: 80, flexDirection: 'row', alignItems: 'center' },
  unmarked: { width: 59 },
  mark: { marginRight: 4 },
  number: { fontFamily: font.bold, fontSize: 13, color: colors.black },
  // A third has sixteen digits: "33.3…" is enough.
  digits: { maxWidth: 43 },
  answer: { flex: 1, minWidth: 0, textAlign: 'right' },
});
