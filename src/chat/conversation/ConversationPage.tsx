/*
 * The hook gathers what a conversation or a thread needs, and the component draws what the hook
 * returns. A single state, `over`, says what lies above the messages, so showing one thing puts
 * away another. Parts further down get `showOver` from the context, while the parts that lie over
 * the page are given `over` and pick out what is theirs.
 */
import { useMemo, useState, type ReactElement, type ReactNode } from 'react';

import type { ArrivedMessage, Partner } from '../../types/chat';
import { useCallsHere } from '../calls/callsHere';
import { EmojiPicker } from '../messages/EmojiPicker';
import { FanChatMessageList } from '../messages/FanChatMessageList';
import { ReactionDetails } from '../messages/ReactionDetails';
import { useVoicesEndWith } from '../messages/useVoice';
import { ConversationContext, type Over } from '../openConversation';
import { ChatPage } from '../parts/ChatPage';
import { FanChatMessageActions } from './FanChatMessageActions';
import { FanChatMessageComposer } from './FanChatMessageComposer';
import { FanChatStickerKeyboard } from './FanChatStickerKeyboard';
import { useConversation } from './useConversation';
import { usePartner } from './usePartner';
import { useSmartReplies } from './useSmartReplies';

/** With whom one talks, what is said, and what lies over it: all that a `ConversationPage` shows. */
export function useConversationPage(opened: Partner, parentId?: number) {
  const conversation = useConversation(opened, parentId);
  // The conversation has to come first, since its `hearWaiting` is handed on here.
  const partner = usePartner(opened, conversation.hearWaiting);
  const [over, showOver] = useState<Over>();
  useVoicesEndWith(conversation.messages, conversation.state !== 'loading', parentId);
  // With this set, accepting a meeting while one person's page is in front only declines it here
  // and points to the chat that it belongs to.
  useCallsHere({ joinsNoMeetings: opened.type === 'user' });
  return { partner, conversation, over, showOver };
}

/**
 * Made from what the hook returns, so whatever is added there must be passed on to the component
 * as well.
 */
type ConversationPageProps = ReturnType<typeof useConversationPage> & {
  title: ReactElement;
  /** In a thread, the message that it hangs on. */
  parent?: ArrivedMessage;
  children?: ReactNode;
};

/** A conversation or a thread: its messages, the field below them, and what can be done with each. */
export function ConversationPage({
  partner,
  conversation,
  over,
  showOver,
  title,
  parent,
  children,
}: ConversationPageProps) {
  const { messages, send } = conversation;
  const suggestions = useSmartReplies(partner, conversation);
  const parentId = parent?.id;
  // Kept the same while messages come and go: a new object at each render would render everything
  // that reads the context again.
  const open = useMemo(() => ({ partner, parentId, showOver }), [partner, parentId, showOver]);
  return (
    <ConversationContext value={open}>
      <ChatPage title={title}>
        <FanChatMessageList {...conversation} parent={parent} foot={suggestions} />
        {over?.shows === 'stickers' && (
          <FanChatStickerKeyboard send={send} close={() => showOver(undefined)} />
        )}
        <FanChatMessageComposer {...conversation} over={over} />
        {children}
      </ChatPage>
      <FanChatMessageActions over={over} />
      <EmojiPicker over={over} />
      <ReactionDetails over={over} messages={parent ? [parent, ...messages] : messages} />
    </ConversationContext>
  );
}
