import { grapevine } from '../../services/grapevine';
import type { ChatGroup, ChatUser } from '../../types/chat';

/**
 * What the signed-in person has done to a group on one page, and others show. Of what others do the
 * service tells (`useChatEvents`).
 */
type GroupNews = { group: ChatGroup } & (
  | { event: 'groupCreated' | 'groupUpdated' | 'groupDeleted' | 'leftGroup' }
  | { event: 'membersAdded' | 'membersRemoved'; members: ChatUser[] }
);

export const groupNews = grapevine<GroupNews>();
