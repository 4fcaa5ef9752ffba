import { useState } from 'react';

import { log } from '../../platform/log';
import { chat } from '../../services/chatService';
import type { ChatConversation, Partner } from '../../types/chat';
import { receiverOf } from '../partner';
import { ChatList } from './ChatList';
import { ConversationListManager, type LiveRows } from './managers';
import { FanChatConversationListItem } from './rows';
import { SwipeRow } from './SwipeRow';

const { partnerOf } = ConversationListManager;

/** Whom one has talked to, the newest first. */
export function FanChatConversationList({ open }: { open: (partner: Partner) => void }) {
  const [aside, setAside] = useState<string>();

  const remove = async (row: ChatConversation, change: LiveRows<ChatConversation>['change']) => {
    setAside(undefined);
    try {
      await chat.deleteConversation(receiverOf(partnerOf(row)));
    } catch (failure) {
      return log('A conversation was not deleted:', failure);
    }
    // What has been written meanwhile begins it anew.
    const isGone = ({ conversationId, lastMessage }: ChatConversation) =>
      conversationId === row.conversationId && lastMessage?.id === row.lastMessage?.id;
    change((rows) => rows.filter((one) => !isGone(one)));
  };

  return (
    <ChatList
      manager={ConversationListManager}
      onScrollBeginDrag={() => setAside(undefined)}
      renderRow={(row, change) => (
        <SwipeRow
          key={row.conversationId}
          title="Delete"
          label={`Delete the chat with ${row.conversationWith.name}`}
          onPress={() => remove(row, change)}
          isAside={aside === row.conversationId}
          setAside={(isAside) => setAside(isAside ? row.conversationId : undefined)}
        >
          <FanChatConversationListItem
            {...row}
            onPress={() => (aside ? setAside(undefined) : open(partnerOf(row)))}
          />
        </SwipeRow>
      )}
    />
  );
}
