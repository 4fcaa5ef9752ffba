import { useState } from 'react';

import type { Partner } from '../../types/chat';
import type { ScreenProps } from '../../types/screens';
import { FanChatMessageList } from '../messages/FanChatMessageList';
import { ConversationContext, type Over } from '../openConversation';
import { keyOf } from '../partner';
import { ChatPage } from '../parts/ChatPage';
import { FanChatMessageComposer } from './FanChatMessageComposer';
import { FanChatMessageThread } from './FanChatMessageThread';
import { useConversation } from './useConversation';

/** A conversation with a person or a group. Told another one, it starts afresh. */
export const FanChatMessages = ({ route: { params } }: ScreenProps<'FanChatMessages'>) => (
  <Conversation key={keyOf(params)} partner={params} />
);

function Conversation({ partner }: { partner: Partner }) {
  const { send, tell, ...conversation } = useConversation(partner);
  const [over, showOver] = useState<Over>();

  return (
    <ConversationContext value={{ partner, showOver }}>
      <ChatPage title={partner.item.name}>
        <FanChatMessageList {...conversation} />
        <FanChatMessageComposer send={send} />
      </ChatPage>
      {over?.shows === 'viewMessageThread' && (
        <FanChatMessageThread
          parentMessage={over.message}
          onReply={(reply) => tell(['messageReceived', reply])}
        />
      )}
    </ConversationContext>
  );
}
