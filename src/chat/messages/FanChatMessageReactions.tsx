/*
 * Shows the reactions to a message as a row of chips, with a button for adding another. The outer
 * component decides whether there is anything to show, and the strip merges what the message says
 * with the user's own changes that it doesn't show yet. Taps on a chip and picks from the emoji
 * sheet both go through `react`, which refuses an emoji whose request is still open. Counts are
 * read from the message alone, so a pending change affects which chips exist and how they look,
 * not their numbers.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useContext, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { PRESS_THROTTLE, useThrottledPress } from '../../components/useThrottledPress';
import { chatEnums } from '../../config/chatNames';
import { Box } from '../../platform/box';
import { Pressable } from '../../platform/pressable';
import { font } from '../../theme/fonts';
import type { ChatExtensions, ChatMessage } from '../../types/chat';
import { checkMessageForExtensionsData } from '../extensions';
import { useMe } from '../FanChatContext';
import { MessagesContext } from '../openConversation';
import { chatTheme } from '../theme';
import { fromColons } from './emojis';
import { useOptimisticExtension } from './useOptimisticExtension';

type ReactionsProps = { message: ChatMessage; isOwn: boolean };

/** The emojis that people have put under a message, and the way to one more. */
export function FanChatMessageReactions({ message, isOwn }: ReactionsProps) {
  const { hasReactions, canTakePart } = useContext(MessagesContext);
  const reactions = checkMessageForExtensionsData(message, 'reactions') ?? {};
  // An emoji may be left with an empty object of people after the last one took it back, so having
  // keys isn't enough.
  const hasAny = Object.values(reactions).some((people) => countOf(people) > 0);
  // Nobody is the first to react to a meeting.
  const isInviting = canTakePart && message.type !== chatEnums.CUSTOM_TYPE_MEETING;
  // Without an invitation, the strip appears only if somebody has reacted. Someone who can't take
  // part therefore still sees existing reactions, and a meeting gets its add button once it has a
  // first one.
  if (!hasReactions || message.deletedAt || !(isInviting || hasAny)) return null;
  return <Strip message={message} reactions={reactions} isOwn={isOwn} />;
}

type Reactions = NonNullable<ChatExtensions['reactions']>;
type StripProps = ReactionsProps & { reactions: Reactions };

/**
 * The default covers an emoji that was just picked and has no entry in the message yet: it counts
 * 0.
 */
const countOf = (people: Reactions[string] = {}) => Object.keys(people).length;

/** Counts change with the message only, so that all phones show the same. */
function Strip({ message, reactions, isOwn }: StripProps) {
  const { uid } = useMe();
  const { showOver, canTakePart } = useContext(MessagesContext);
  // People are keyed by their uid, so looking for one's own key tells whether one has reacted.
  const hasMine = (emoji: string) => uid in (reactions[emoji] ?? {});
  // The last argument tells whether the message already shows a change. For a reaction put on,
  // that is so once one's uid is among the emoji's people; for one taken back, once it is gone.
  const { pending, ask } = useOptimisticExtension<{ emoji: string; isOn: boolean }>(
    'reactions',
    message,
    ({ emoji, isOn }) => hasMine(emoji) === isOn,
  );
  // A change can be pending and yet have arrived: the service has answered, but the message
  // doesn't show it. The chip stays then, without being dimmed or refusing taps.
  const isAwaited = (emoji: string) =>
    pending.some(({ what, hasArrived }) => what.emoji === emoji && !hasArrived);
  // The request names only the message and the emoji, not whether to put on or take off, so
  // sending it twice would undo the first. The wanted state goes into `change` instead. This guard
  // also covers picks from the sheet, which don't pass through the chip's throttle.
  const react = (emoji: string) => {
    if (isAwaited(emoji)) return;
    const body = { msgId: message.id, emoji };
    const change = { emoji, isOn: !hasMine(emoji) };
    ask(change, { path: 'v1/react', body }, 'Your reaction was lost. Please try again');
  };

  // What one has just picked has its place at once.
  const picked = pending.filter(({ what }) => what.isOn).map(({ what }) => what.emoji);
  const counted = Object.keys(reactions).filter((emoji) => countOf(reactions[emoji]) > 0);
  // A Set keeps the order of first insertion and drops repeats. With 😂 and 👍 counted and 👍 and ❤️
  // picked, the row is 😂, 👍, ❤️.
  const emojis = [...new Set([...counted, ...picked])];

  // A new one comes last, perhaps out of sight.
  const scroller = useRef<ScrollView>(null);
  // Only whether the row has left its start, which is when a chip can be cut off at the left and
  // the fade is needed.
  const [isScrolled, setIsScrolled] = useState(false);
  // A ref, as it must last from the pick until the row has grown, and nothing drawn depends on it.
  const hasPicked = useRef(false);
  const pick = (emoji: string) => {
    // An emoji that the message already lists keeps its place, so there is no reason to scroll to
    // the end.
    hasPicked.current = !reactions[emoji];
    react(emoji);
  };
  // Runs at every change of the row's width, also when other people react. Clearing the flag lets
  // one pick scroll once, and leaves the reader's position alone after that.
  const showPicked = () => {
    if (hasPicked.current) scroller.current?.scrollToEnd({ animated: false });
    hasPicked.current = false;
  };

  return (
    <Box style={[styles.strip, isOwn && styles.own]}>
      {emojis.length > 0 && (
        <Box style={styles.scroller}>
          <ScrollView
            ref={scroller}
            horizontal
            onContentSizeChange={showPicked}
            onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.x > 0)}
            scrollEventThrottle={16}
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.chips}
          >
            {emojis.map((emoji) => (
              <Chip
                key={emoji}
                emoji={emoji}
                count={countOf(reactions[emoji])}
                isAwaited={isAwaited(emoji)}
                react={canTakePart ? react : undefined}
                showPeople={() => showOver({ shows: 'reactions', message })}
              />
            ))}
          </ScrollView>
          {isScrolled && <LinearGradient {...FADE} style={styles.fade} />}
        </Box>
      )}
      {canTakePart && (
        <Pressable
          role="button"
          aria-label="Add a reaction"
          // The service doesn't know the message yet.
          disabled={typeof message.id !== 'number'}
          onPress={() => showOver({ shows: 'pickEmoji', message, pick })}
          style={styles.chip}
        >
          <SvgImage
            stroke
            icon="chatAddReaction"
            width={16}
            height={16}
            color={chatTheme.color.timeText}
          />
        </Pressable>
      )}
    </Box>
  );
}

type ChipProps = {
  emoji: string;
  count: number;
  isAwaited: boolean;
  /** Only for who takes part in the conversation. */
  react?: (emoji: string) => void;
  /**
   * Opens on a long press, and on a plain tap too where `react` is absent.
   */
  showPeople: () => void;
};

/**
 * The label leaves out what doesn't apply: '👍 2, React' for who takes part, '👍 2' for who only
 * looks on, '❤️, React' while there is no count.
 */
function Chip({ emoji, count, isAwaited, react, showPeople }: ChipProps) {
  // The second of two taps would take the reaction back.
  const press = useThrottledPress(() => react?.(emoji), PRESS_THROTTLE.request, isAwaited);
  const sign = fromColons(emoji);
  return (
    <Pressable
      role="button"
      aria-label={`${sign}${count > 0 ? ` ${count}` : ''}${react ? ', React' : ''}`}
      aria-busy={isAwaited}
      onPress={react ? press : showPeople}
      onLongPress={showPeople}
      style={[styles.chip, isAwaited && styles.awaited]}
    >
      <Text style={styles.sign}>{sign}</Text>
      {count > 0 && <Text style={styles.count}>{count}</Text>}
    </Pressable>
  );
}

/** In points. */
const SHADOW = 2;

/** Or the count of an emoji that is cut off would read like a part of the time beside it. */
const FADE = {
  colors: [chatTheme.color.white, chatTheme.color.white, `${chatTheme.color.white}0`],
  locations: [0, 0.4, 1],
  start: { x: 0, y: 0 },
  end: { x: 1, y: 0 },
} as const;

/**
 * The scroller's margin of -2 cancels the padding of 2 around the chips, so the room for shadows
 * doesn't shift them. For an own message the row is reversed, which puts the add button to the
 * left of the chips.
 */
const styles = StyleSheet.create({
  strip: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    maxWidth: '100%',
    height: 25,
  },
  own: { flexDirection: 'row-reverse', marginTop: 4, paddingLeft: 12 },
  // What scrolls is cut off at its edges: this leaves room for the chips' shadows.
  scroller: { flexGrow: 0, flexShrink: 1, margin: -SHADOW },
  fade: { position: 'absolute', top: 0, bottom: 0, left: 0, width: 24, pointerEvents: 'none' },
  chips: { gap: 6, padding: SHADOW },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
    minWidth: 40,
    height: 25,
    paddingHorizontal: 6,
    borderRadius: 12,
    backgroundColor: chatTheme.color.white,
    boxShadow: `0 0 ${SHADOW}px rgba(0, 0, 0, 0.2)`,
  },
  awaited: { opacity: 0.5 },
  sign: { fontSize: 14 },
  count: { fontFamily: font.medium, fontSize: 12, color: chatTheme.color.primary },
});
