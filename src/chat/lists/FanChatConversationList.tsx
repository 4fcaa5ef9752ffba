import { useState } from 'react';

import { SectionHeading } from '../../components/SectionHeading';
import { useAsyncAction } from '../../components/useAsyncAction';
import { log } from '../../platform/log';
import { chat } from '../../services/chatService';
import type { ChatConversation, Partner } from '../../types/chat';
import { receiverOf } from '../partner';
import { ChatList } from './ChatList';
import { ConversationListManager, type LiveRows } from './managers';
import { FanChatConversationListItem } from './rows';
import { SwipeRow } from './SwipeRow';

const { partnerOf } = ConversationListManager;

/** What has been written meanwhile begins a conversation anew. */
const isStill = (row: ChatConversation) => (one: ChatConversation) =>
  one.conversationId === row.conversationId && one.lastMessage?.id === row.lastMessage?.id;

/** Whom one has talked to, the newest first. */
export function FanChatConversationList({ open }: { open: (partner: Partner) => void }) {
  const { run } = useAsyncAction();
  const [aside, setAside] = useState<string>();
  /** On their way out, and out of sight already. */
  const [leaving, setLeaving] = useState<ChatConversation[]>([]);

  const remove = async (row: ChatConversation, change: LiveRows<ChatConversation>['change']) => {
    setAside(undefined);
    setLeaving((rows) => [...rows, row]);
    try {
      await chat.deleteConversation(receiverOf(partnerOf(row)));
      change((rows) => rows.filter((one) => !isStill(row)(one)));
    } catch (failure) {
      log('A conversation was not deleted:', failure);
    }
    setLeaving((rows) => rows.filter((one) => one !== row));
  };

  return (
    <>
      <SectionHeading title="Chats" />
      <ChatList
        manager={ConversationListManager}
        onScrollBeginDrag={() => setAside(undefined)}
        renderRow={(row, change) =>
          leaving.some(isStill(row)) ? null : (
            <SwipeRow
              key={row.conversationId}
              title="Delete"
              label={`Delete the chat with ${row.conversationWith.name}`}
              onPress={() => run(() => remove(row, change))}
              isAside={aside === row.conversationId}
              setAside={(isAside) => setAside(isAside ? row.conversationId : undefined)}
            >
              <FanChatConversationListItem
                {...row}
                onPress={() => (aside ? setAside(undefined) : open(partnerOf(row)))}
              />
            </SwipeRow>
          )
        }
      />
    </>
  );
}
