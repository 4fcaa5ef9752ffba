import {
  memo,
  useCallback,
  useEffect,
  useEffectEvent,
  useMemo,
  useRef,
  useState,
  type ReactElement,
} from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { ErrorBoundary } from '../../components/ErrorBoundary';
import { Failure } from '../../components/Failure';
import { ListEmptyComponent } from '../../components/lists/ListEmptyComponent';
import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { useDelayedLoading } from '../../components/useDelayedLoading';
import { Box } from '../../platform/box';
import { InvertedList, type InvertedListHandle } from '../../platform/invertedList';
import { RovingFocus } from '../../platform/rovingFocus';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import type { ChatMessage } from '../../types/chat';
import { useMe } from '../FanChatContext';
import { useFeature } from '../features';
import { MessagesContext, useOpenConversation } from '../openConversation';
import { canTakePart, isBlocked, isBy, isOutside } from '../partner';
import { chatTheme } from '../theme';
import { newDay } from './days';
import { countReplies } from './FanChatThreadedMessageReplyCount';
import { DayLine } from './lines';
import { MessageBubble } from './MessageBubble';

type MessageListProps = {
  /** Oldest first. */
  messages: ChatMessage[];
  state: 'loading' | 'ready' | 'failed';
  loadOlder: () => Promise<void>;
  /** In a thread, the message that it hangs on. It stands above the replies, also where there are none. */
  parent?: ChatMessage;
  /** Stands below the newest message, and goes up with it. */
  foot?: ReactElement;
};

/** The newest message stands at the bottom. Older ones are asked for as the reader comes near them. */
export function FanChatMessageList(props: MessageListProps) {
  // Asked while the messages are on their way: a link's card that came later would move them.
  useFeature('isLinkPreviewEnabled');
  const { partner, showOver } = useOpenConversation();
  const hasReactions = useFeature('isReactionsEnabled') && !isBlocked(partner);
  const isTakingPart = canTakePart(partner);
  const forMessages = useMemo(
    () => ({ showOver, hasReactions, canTakePart: isTakingPart }),
    [showOver, hasReactions, isTakingPart],
  );
  const isEmpty = props.messages.length === 0 && !props.parent;
  return (
    <MessagesContext value={forMessages}>
      {isEmpty ? (
        <Nothing {...props} />
      ) : (
        <RovingFocus>
          <List {...props} />
        </RovingFocus>
      )}
    </MessagesContext>
  );
}

/** In points from the newest message: whoever is no further away follows the conversation. */
const AT_THE_END = 50;

/** So much of the way to the newest message is shown, in points. */
const GLIDE = 600;

/** In milliseconds. A new message moves the list, too, so that the reader's place stays. */
const MAKING_ROOM = 1000;

function List({ messages, state, loadOlder, parent, foot }: MessageListProps) {
  const me = useMe();
  const list = useRef<InvertedListHandle>(null);
  const offset = useRef(0);
  const toNewest = (animated: boolean) => list.current?.scrollToOffset({ offset: 0, animated });
  const glideToNewest = () => {
    if (offset.current > GLIDE) list.current?.scrollToOffset({ offset: GLIDE, animated: false });
    requestAnimationFrame(() => toNewest(true));
  };

  const newsAt = useRef(0);
  const [hasNews, setHasNews] = useState(false);
  const follow = (points: number, hasReaderMoved = true) => {
    offset.current = points;
    const isReader = hasReaderMoved && Date.now() - newsAt.current > MAKING_ROOM;
    if (isReader || offset.current <= AT_THE_END) setHasNews(false);
  };

  const composed = messages.findLast(isOnItsWay);
  useOnRise(composed?._composedAt, () => toNewest(false));

  const newest = messages.findLast(
    ({ category, id }) => ['message', 'custom'].includes(category) && typeof id === 'number',
  );
  useOnRise(Number(newest?.id ?? 0), () => {
    if (offset.current <= AT_THE_END) return toNewest(false);
    if (newest && isBy(newest, me)) return;
    newsAt.current = Date.now();
    setHasNews(true);
  });

  const hasFoot = foot !== undefined;
  const showFoot = useEffectEvent(() => {
    if (offset.current <= AT_THE_END) toNewest(false);
  });
  useEffect(() => {
    if (hasFoot) showFoot();
  }, [hasFoot]);

  const isFirstLate = useDelayedLoading(state === 'loading');
  const [isLoading, setIsLoading] = useState(false);
  const load = async () => {
    setIsLoading(true);
    await loadOlder();
    setIsLoading(false);
  };

  // The service says which day it is, with its answer.
  const last = messages.at(-1);
  const isDayHidden = useDelayedLoading(
    state === 'ready' && last !== undefined && isOnItsWay(last),
  );

  // Kept as they are while nothing has changed: the list would go through all rows at each spinner.
  const newestFirst = useMemo(() => [...messages].reverse(), [messages]);
  const drawMessage = useCallback(
    ({ item, index }: { item: ChatMessage; index: number }) => {
      const day = newDay(item, newestFirst[index + 1] ?? parent);
      return <Message message={item} day={day} isDayHidden={isDayHidden && Boolean(day)} />;
    },
    [newestFirst, parent, isDayHidden],
  );

  return (
    <View style={styles.page}>
      <InvertedList
        ref={list}
        data={newestFirst}
        keyExtractor={keyOf}
        renderItem={drawMessage}
        below={foot}
        above={
          <>
            {parent && (
              <View style={styles.parent}>
                <Message message={parent} day={newDay(parent)} isDayHidden={false} />
              </View>
            )}
            <Older
              parent={parent}
              isLoading={isLoading || isFirstLate}
              isLost={state === 'failed'}
              tryAgain={load}
            />
          </>
        }
        // A thread begins below its bar: what it hangs on stays there while the replies arrive.
        beginsAtTop={parent !== undefined}
        onScroll={follow}
        onEndReached={load}
      />
      {hasNews && (
        <Pressable
          role="button"
          onPress={() => {
            setHasNews(false);
            glideToNewest();
          }}
          style={styles.news}
        >
          <Text style={styles.newsText}>New message</Text>
          <SvgImage icon="dropdownArrow" width={12} height={12} color={colors.black} />
        </Pressable>
      )}
    </View>
  );
}

/** A lower value is no news: where the newest message was deleted, the one before it is the newest again. */
function useOnRise(value = 0, onRise: () => void) {
  const highest = useRef(value);
  useEffect(() => {
    if (!(value > highest.current)) return;
    highest.current = value;
    onRise();
  });
}

/** The same before and after the service's answer: a photo just sent isn't loaded again. */
const keyOf = ({ _id, id }: ChatMessage) => _id ?? String(id);

const isOnItsWay = ({ id, error }: ChatMessage) => typeof id === 'string' && !error;

type MessageProps = { message: ChatMessage; day?: string; isDayHidden: boolean };

/** Drawn anew only when something about it changes: a conversation has thousands. */
const Message = memo(function Message({ message, day, isDayHidden }: MessageProps) {
  return (
    <Box style={styles.row}>
      {day && <DayLine day={day} isHidden={isDayHidden} />}
      <ErrorBoundary of={message}>
        <MessageBubble message={message} />
      </ErrorBoundary>
    </Box>
  );
});

type OlderProps = {
  parent?: ChatMessage;
  isLoading: boolean;
  isLost: boolean;
  tryAgain: () => void;
};

/** Beyond the oldest message: always of one height, so that nothing moves. */
const Older = ({ parent, isLoading, isLost, tryAgain }: OlderProps) => (
  <View style={[styles.older, parent && styles.replies]}>
    {parent?.replyCount !== undefined && (
      <>
        <Text style={styles.count}>{countReplies(parent.replyCount)}</Text>
        <View style={styles.line} />
      </>
    )}
    {isLoading && <ActivityIndicator aria-label="Loading" color={colors.primary} />}
    {isLost && !isLoading && (
      <Pressable role="button" onPress={tryAgain}>
        <Text style={styles.tryAgain}>Try again</Text>
      </Pressable>
    )}
  </View>
);

const { sayHello, sendMessage } = Strings.chatStrings;

function Nothing({ state, loadOlder }: MessageListProps) {
  const { partner } = useOpenConversation();
  const isLate = useDelayedLoading(state === 'loading');
  if (state === 'failed') return <Failure tryAgain={loadOlder} />;
  // Who can't write isn't asked to say hello.
  if ((state === 'loading' && !isLate) || isOutside(partner)) return <View style={styles.page} />;
  return (
    <View style={styles.page}>
      <ListEmptyComponent
        icon="chatEmpty"
        iconSize={{ width: 100, height: 70 }}
        title={state === 'loading' ? 'Loading...' : sayHello}
        subTitle={state === 'loading' ? '' : sendMessage}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  // A browser moves rows the quicker if none reaches into another.
  row: { overflow: 'hidden' },
  parent: { paddingTop: 12 },
  older: { height: 60, alignItems: 'center', justifyContent: 'center' },
  replies: { height: 44, flexDirection: 'row', gap: 12, marginHorizontal: 12, marginBottom: 8 },
  count: { fontFamily: font.medium, fontSize: 14, color: chatTheme.color.helpText },
  line: { flex: 1, height: 1, backgroundColor: chatTheme.borderColor.primary },
  tryAgain: { fontFamily: font.semiBold, fontSize: fontSize.average, color: colors.secondary },
  news: {
    position: 'absolute',
    top: 14,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderRadius: 16,
    backgroundColor: colors.white,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.25)',
  },
  newsText: { fontFamily: font.medium, fontSize: fontSize.average, color: colors.black },
});
