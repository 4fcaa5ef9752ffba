import { createContext, useContext } from 'react';

import type { ArrivedMessage, ChatMessage, Partner } from '../types/chat';

/** What lies over a conversation. Each is named after the action that opens it. */
export type Over =
  | { shows: 'openMessageActions' | 'editMessage'; message: ArrivedMessage }
  /** What is picked comes as the service wants to be told: ":+1:". */
  | { shows: 'pickEmoji'; message: ChatMessage; pick: (emoji: string) => void }
  | { shows: 'reactions'; message: ChatMessage }
  | { shows: 'viewDetail' | 'showProfile' | 'stickers' | 'createPoll' };

type OpenConversation = {
  partner: Partner;
  /** In a thread, the message that it hangs on. */
  parentId?: number;
  /** One thing at a time; without any, the conversation itself. */
  showOver: (over?: Over) => void;
};

export const ConversationContext = createContext<OpenConversation | undefined>(undefined);

/** For all that is drawn in a conversation: nothing needs to be handed down to it. */
export function useOpenConversation() {
  const conversation = useContext(ConversationContext);
  if (!conversation) throw new Error('This belongs into a conversation.');
  return conversation;
}

type ForMessages = Pick<OpenConversation, 'showOver'> & {
  canTakePart: boolean;
  hasReactions: boolean;
};

/**
 * What messages take from their conversation: each change draws all of them anew. So nothing may be in
 * here that changes as often as the partner does, who comes and goes.
 */
export const MessagesContext = createContext<ForMessages>({
  showOver: () => {},
  canTakePart: false,
  hasReactions: false,
});

/** What a long press on a message of one's own opens: all that can be done with it. */
export function useMessageActions(message: ChatMessage, isOwn: boolean) {
  const { showOver } = useContext(MessagesContext);
  const { id } = message;
  if (!isOwn || typeof id !== 'number') return undefined;
  return () => showOver({ shows: 'openMessageActions', message: { ...message, id } });
}
