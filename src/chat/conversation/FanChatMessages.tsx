import { useNavigation } from '@react-navigation/native';
import { useMemo, useState } from 'react';

import { chatEnums } from '../../config/chatNames';
import type { ChatUser, Partner } from '../../types/chat';
import type { ScreenProps } from '../../types/screens';
import { useCallsHere } from '../calls/callsHere';
import { useMe } from '../FanChatContext';
import { FanChatGroupDetails } from '../groups/FanChatGroupDetails';
import { groupNews } from '../groupNews';
import { FanChatCreatePoll } from '../messages/FanChatCreatePoll';
import { FanChatMessageList } from '../messages/FanChatMessageList';
import { ConversationContext, type Over } from '../openConversation';
import { keyOf, receiverOf } from '../partner';
import { ChatPage } from '../parts/ChatPage';
import { FanChatLiveReactions } from './FanChatLiveReactions';
import { FanChatMessageActions } from './FanChatMessageActions';
import { FanChatMessageComposer } from './FanChatMessageComposer';
import { FanChatMessageHeader } from './FanChatMessageHeader';
import { FanChatStickerKeyboard } from './FanChatStickerKeyboard';
import { FanChatUserDetails } from './FanChatUserDetails';
import { FanChatUserProfile } from './FanChatUserProfile';
import type { StickerItem } from './stickerSets';
import { useConversation } from './useConversation';
import { usePartner } from './usePartner';
import { useSmartReplies } from './useSmartReplies';

/** A conversation with a person or a group. Told another one, it starts afresh. */
export const FanChatMessages = ({ route: { params } }: ScreenProps<'FanChatMessages'>) => (
  <Conversation key={keyOf(params)} partner={params} />
);

function Conversation({ partner: opened }: { partner: Partner }) {
  const partner = usePartner(opened);
  const conversation = useConversation(opened);
  const { messages, send, tell } = conversation;
  const suggestions = useSmartReplies(partner, conversation);
  const [over, showOver] = useState<Over>();
  // Each bubble takes it: only what is new about it may draw them again.
  const open = useMemo(() => ({ partner, showOver }), [partner]);
  useOwnDeeds(opened, tell);
  useCallsHere({ joinsNoMeetings: opened.type === 'user' });

  // Whatever comes into the conversation closes its details, but not its first page, nor an older one.
  const newest = messages.at(-1)?.id;
  const [seen, setSeen] = useState(newest);
  if (seen !== newest) {
    setSeen(newest);
    if (seen && over?.shows === 'viewDetail') showOver(undefined);
  }

  const sendSticker = ({ stickerUrl, stickerName }: StickerItem) => {
    const customData = { sticker_url: stickerUrl, sticker_name: stickerName };
    send({ category: 'custom', type: chatEnums.CUSTOM_TYPE_STICKER, data: { customData } });
  };

  return (
    <ConversationContext value={open}>
      <ChatPage title={<FanChatMessageHeader />}>
        <FanChatMessageList {...conversation} foot={suggestions} />
        {over?.shows === 'stickers' && (
          <FanChatStickerKeyboard send={sendSticker} close={() => showOver(undefined)} />
        )}
        <FanChatMessageComposer {...conversation} over={over} />
        <FanChatLiveReactions />
      </ChatPage>
      <FanChatMessageActions over={over} />
      {partner.type === 'user' && (
        <>
          <FanChatUserDetails user={partner.item} isShown={over?.shows === 'viewDetail'} />
          <FanChatUserProfile user={partner.item} isShown={over?.shows === 'showProfile'} />
        </>
      )}
      <FanChatCreatePoll isShown={over?.shows === 'createPoll'} />
      {partner.type === 'group' && (
        <FanChatGroupDetails group={partner.item} isShown={over?.shows === 'viewDetail'} />
      )}
    </ConversationContext>
  );
}

/** What one does to a group oneself, the service tells only the others. */
function useOwnDeeds(partner: Partner, tell: ReturnType<typeof useConversation>['tell']) {
  const me = useMe();
  const navigation = useNavigation();

  const addLines = (deed: string, members: ChatUser[]) =>
    members.forEach(({ name }) =>
      tell([
        'lineAdded',
        {
          category: 'action',
          type: 'groupMember',
          message: `${me.name} ${deed} ${name}`,
          sentAt: Math.floor(Date.now() / 1000),
        },
      ]),
    );

  groupNews.useNews((news) => {
    if (news.group.guid !== receiverOf(partner).receiverId) return;
    if (news.event === 'membersAdded') addLines('added', news.members);
    if (news.event === 'membersRemoved') addLines('kicked', news.members);
    const isGone = news.event === 'groupDeleted' || news.event === 'leftGroup';
    if (isGone && navigation.isFocused()) navigation.goBack();
  });
}
