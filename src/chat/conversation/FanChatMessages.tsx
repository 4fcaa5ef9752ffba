/*
 * Shows a whole conversation and whatever can lie over it: details, a profile, a new poll and the
 * rising hearts. The page hook supplies the partner, the messages and the over state, and each
 * overlay is shown or hidden by comparing over with its own name. Changes that the user makes to
 * the group arrive through groupEvents and become action lines in the conversation, or lead back
 * when the group is gone.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import type { ChatUser, Partner } from '../../types/chat';
import type { ScreenProps } from '../../types/screens';
import { useMe } from '../FanChatContext';
import { useFeature } from '../features';
import { FanChatGroupDetails } from '../groups/FanChatGroupDetails';
import { groupEvents } from '../groupEvents';
import { FanChatCreatePoll } from '../messages/FanChatCreatePoll';
import { useVoicesHere } from '../messages/useVoice';
import { keyOf, receiverOf } from '../partner';
import { ConversationPage, useConversationPage } from './ConversationPage';
import { FanChatLiveReactions } from './FanChatLiveReactions';
import { FanChatMessageHeader } from './FanChatMessageHeader';
import { FanChatUserDetails } from './FanChatUserDetails';
import { FanChatUserProfile } from './FanChatUserProfile';
import type { LiveConversation } from './useConversation';

/** A conversation with a person or a group. Told another one, it starts afresh. */
export const FanChatMessages = ({ route: { params } }: ScreenProps<'FanChatMessages'>) => (
  <Conversation key={keyOf(params)} partner={params} />
);

/**
 * The partner from the route is kept apart as opened; what is drawn uses the page's own partner.
 */
function Conversation({ partner: opened }: { partner: Partner }) {
  const page = useConversationPage(opened);
  const { partner, over, showOver } = page;
  const { messages, tell } = page.conversation;
  useOwnDeeds(opened, tell);
  useVoicesHere();

  // Whatever comes into the conversation closes its details, but not its first page, nor an older one.
  const newest = messages.at(-1)?.id;
  // State rather than an effect: React renders again at once when it is set during rendering,
  // before the children are drawn with the old value.
  const [seen, setSeen] = useState(newest);
  if (seen !== newest) {
    setSeen(newest);
    // Here seen is still the former id. From undefined to 7 is the first page and closes nothing,
    // from 7 to 8 closes the details, and older messages put in front leave the last id as it was.
    if (seen && over?.shows === 'viewDetail') showOver(undefined);
  }

  return (
    <ConversationPage {...page} title={<FanChatMessageHeader />}>
      <FanChatLiveReactions />
      {partner.type === 'user' ? (
        <>
          <FanChatUserDetails user={partner.item} isShown={over?.shows === 'viewDetail'} />
          <FanChatUserProfile user={partner.item} isShown={over?.shows === 'showProfile'} />
        </>
      ) : (
        <FanChatGroupDetails group={partner.item} isShown={over?.shows === 'viewDetail'} />
      )}
      <FanChatCreatePoll isShown={over?.shows === 'createPoll'} />
    </ConversationPage>
  );
}

/** What one does to a group oneself, the service tells only the others. */
function useOwnDeeds(partner: Partner, tell: LiveConversation['tell']) {
  const me = useMe();
  const navigation = useNavigation();
  const hasLines = useFeature('isGroupActionMessagesEnabled');

  // One line for each member, so adding three people tells three lines. Without the feature
  // nothing is told.
  const addLines = (action: string, members: ChatUser[]) =>
    hasLines &&
    members.forEach(({ name }) =>
      tell([
        'lineAdded',
        {
          category: 'action',
          type: 'groupMember',
          message: `${me.name} ${action} ${name}`,
          sentAt: Math.floor(Date.now() / 1000),
        },
      ]),
    );

  groupEvents.useListener((news) => {
    // The listener hears of other groups too, so the news must match the group that is open here.
    if (news.group.guid !== receiverOf(partner).receiverId) return;
    if (news.event === 'membersAdded') addLines('added', news.members);
    if (news.event === 'membersRemoved') addLines('kicked', news.members);
    // Going back is right just while this page is in front; otherwise it would act on another
    // page.
    const isGone = news.event === 'groupDeleted' || news.event === 'leftGroup';
    if (isGone && navigation.isFocused()) navigation.goBack();
  });
}
