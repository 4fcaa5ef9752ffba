import { chat } from '../services/chatService';
import { eventEmitter } from '../services/eventEmitter';
import type { ChatGroup, ChatListener, ChatUser } from '../types/chat';

/** A group by its guid, and what is new about it: all else may have changed meanwhile. */
export type GroupFacts = Partial<ChatGroup> & Pick<ChatGroup, 'guid'>;

/**
 * What the signed-in person has done to a group on one page, and others show. Of what others do the
 * service tells (`useChatEvents`).
 */
type GroupNews = { group: GroupFacts } & (
  | { event: 'groupCreated' | 'groupUpdated' | 'groupDeleted' | 'leftGroup' }
  | { event: 'membersAdded' | 'membersRemoved'; members: ChatUser[] }
);

export const groupEvents = eventEmitter<GroupNews>();

/** Of a group's new name or picture the service tells nobody: whoever has given it does. */
const UPDATED = 'groupUpdated';

export const tellMembers = (guid: string) =>
  chat.sendTransientMessage({ receiverId: guid, receiverType: 'group', data: { type: UPDATED } });

export const onGroupUpdated = (hear: (guid?: string) => void): ChatListener => ({
  onTransientMessageReceived({ receiverId, data }) {
    if (data?.type === UPDATED) hear(receiverId);
  },
});
