import { useState, useSyncExternalStore } from 'react';

import { SectionHeading } from '../../components/SectionHeading';
import { useAsyncAction } from '../../components/useAsyncAction';
import { log } from '../../platform/log';
import { chat } from '../../services/chatService';
import { eventEmitter } from '../../services/eventEmitter';
import type { ChatConversation, ChatUser, Partner } from '../../types/chat';
import { useMe } from '../FanChatContext';
import { receiverOf } from '../partner';
import { unlessDone } from '../unlessDone';
import { ChatList } from './ChatList';
import { ConversationListManager, type LiveRows } from './managers';
import { FanChatConversationListItem } from './rows';
import { SwipeRow } from './SwipeRow';

const { partnerOf } = ConversationListManager;

/** What has been written meanwhile begins a conversation anew. */
const isStill = (row: ChatConversation) => (one: ChatConversation) =>
  one.conversationId === row.conversationId && one.lastMessage?.id === row.lastMessage?.id;

/** Deleted, or about to be: out of sight at once, in a list that is opened meanwhile, too. */
let deleted: { row: ChatConversation; by: ChatUser }[] = [];
const changes = eventEmitter();
function setDeleted(next: typeof deleted) {
  deleted = next;
  changes.emit();
}

/** Whom one has talked to, the newest first. */
export function FanChatConversationList({ open }: { open: (partner: Partner) => void }) {
  const me = useMe();
  const { run } = useAsyncAction();
  const [aside, setAside] = useState<string>();
  const hidden = useSyncExternalStore(changes.subscribe, () => deleted);

  const remove = async (row: ChatConversation, change: LiveRows<ChatConversation>['change']) => {
    setAside(undefined);
    const partner = receiverOf(partnerOf(row));
    const isGone = async () => !(await chat.getConversation(partner)).lastMessage;
    setDeleted([...deleted, { row, by: me }]);
    try {
      await unlessDone(chat.deleteConversation(partner), isGone);
      change((rows) => rows.filter((one) => !isStill(row)(one)));
    } catch (failure) {
      log('A conversation was not deleted:', failure);
      setDeleted(deleted.filter((one) => one.row !== row));
    }
  };

  return (
    <>
      <SectionHeading title="Chats" />
      <ChatList
        manager={ConversationListManager}
        onScrollBeginDrag={() => setAside(undefined)}
        renderRow={(row, change) =>
          hidden.some((one) => one.by === me && isStill(one.row)(row)) ? null : (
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
