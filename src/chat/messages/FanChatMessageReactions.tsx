import { createContext, useContext, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { PRESS_PAUSE, usePressGuard } from '../../components/usePressGuard';
import { Box } from '../../platform/box';
import { log } from '../../platform/log';
import { Pressable } from '../../platform/pressable';
import { chat } from '../../services/chatService';
import { font } from '../../theme/fonts';
import type { ChatExtensions, ChatMessage } from '../../types/chat';
import { checkMessageForExtensionsData } from '../extensions';
import { chatTheme } from '../theme';
import { EmojiPicker } from './EmojiPicker';
import { fromColons } from './emojis';
import { ReactionDetails } from './ReactionDetails';

/** Whether one can react here. A list of messages asks once for all of them. */
export const CanReact = createContext(false);

type ReactionsProps = {
  message: ChatMessage;
  isOwn: boolean;
  /** Whether anybody can be the first to react. */
  isInviting: boolean;
};

/** The emojis that people have put under a message, and the way to one more. */
export function FanChatMessageReactions({ message, isOwn, isInviting }: ReactionsProps) {
  const canReact = useContext(CanReact);
  const reactions = checkMessageForExtensionsData(message, 'reactions');
  const hasAny = Object.values(reactions ?? {}).some((people) => countOf(people) > 0);
  if (!canReact || message.deletedAt || !(isInviting || hasAny)) return null;
  return <Strip id={message.id} reactions={reactions} isOwn={isOwn} />;
}

type Reactions = NonNullable<ChatExtensions['reactions']>;
type StripProps = { id: ChatMessage['id']; reactions?: Reactions; isOwn: boolean };

const countOf = (people: Reactions[string]) => Object.keys(people).length;

/** Counts change with the message only, so that all phones show the same. */
function Strip({ id, reactions, isOwn }: StripProps) {
  const [over, setOver] = useState<{ shows: 'picker' | 'details'; isShown: boolean }>();
  const close = () => setOver((before) => before && { ...before, isShown: false });

  const [sent, setSent] = useState<{ emoji: string; before?: Reactions }>();
  const awaited = sent && sent.before === reactions ? sent.emoji : undefined;
  const react = (emoji: string) => {
    const wish = { emoji, before: reactions };
    setSent(wish);
    const body = { msgId: id, emoji };
    chat.callExtension({ name: 'reactions', path: 'v1/react', body }).catch((failure) => {
      log('A reaction was lost:', failure);
      setSent((latest) => (latest === wish ? undefined : latest));
    });
  };

  // What one has just picked has its place at once.
  const all = awaited ? { ...reactions, [awaited]: reactions?.[awaited] ?? {} } : reactions;
  const chips = Object.entries(all ?? {})
    .map(([emoji, people]) => ({ emoji, count: countOf(people), isAwaited: emoji === awaited }))
    .filter(({ count, isAwaited }) => count > 0 || isAwaited);

  // A new one comes last, perhaps out of sight.
  const scroller = useRef<ScrollView>(null);
  const hasPicked = useRef(false);
  const pick = (emoji: string) => {
    hasPicked.current = !reactions?.[emoji];
    react(emoji);
  };
  const showPicked = () => {
    if (hasPicked.current) scroller.current?.scrollToEnd({ animated: false });
    hasPicked.current = false;
  };

  return (
    <Box style={[styles.strip, isOwn && styles.own]}>
      {chips.length > 0 && (
        <ScrollView
          ref={scroller}
          horizontal
          onContentSizeChange={showPicked}
          showsHorizontalScrollIndicator={false}
          style={styles.scroller}
          contentContainerStyle={styles.chips}
        >
          {chips.map((chip) => (
            <Chip
              {...chip}
              key={chip.emoji}
              react={react}
              showPeople={() => setOver({ shows: 'details', isShown: true })}
            />
          ))}
        </ScrollView>
      )}
      <Pressable
        role="button"
        aria-label="Add a reaction"
        // The service doesn't know the message yet.
        disabled={typeof id !== 'number'}
        onPress={() => setOver({ shows: 'picker', isShown: true })}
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
      {over?.shows === 'picker' && (
        <EmojiPicker isShown={over.isShown} close={close} onPick={pick} />
      )}
      {over?.shows === 'details' && (
        <ReactionDetails reactions={reactions} isShown={over.isShown} close={close} />
      )}
    </Box>
  );
}

type ChipProps = {
  emoji: string;
  count: number;
  isAwaited: boolean;
  react: (emoji: string) => void;
  showPeople: () => void;
};

function Chip({ emoji, count, isAwaited, react, showPeople }: ChipProps) {
  // The second of two taps would take the reaction back.
  const press = usePressGuard(() => react(emoji), PRESS_PAUSE.request, isAwaited);
  const sign = fromColons(emoji);
  return (
    <Pressable
      role="button"
      aria-label={`${sign}${count > 0 ? ` ${count}` : ''}, React`}
      aria-busy={isAwaited}
      onPress={press}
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
