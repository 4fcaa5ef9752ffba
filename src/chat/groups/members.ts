import { usePagedList } from '../../components/lists/usePagedList';
import { chat } from '../../services/chatService';
import type { ChatUser } from '../../types/chat';
import { groupNews } from '../groupNews';
import { UserListManager, type ListManager } from '../lists/managers';
import { onMemberChange } from '../memberEvents';
import { useChatEvents } from '../useChatEvents';

/** Of a larger group only so many are shown. */
const MOST = 100;

const readMembers = async (guid: string) => (await chat.members({ guid, limit: MOST })).rows;

/** Who is in a group, for as long as somebody looks. */
export function useGroupMembers(guid: string) {
  const list = usePagedList<ChatUser>(async () => ({ rows: await readMembers(guid), last: true }), {
    keyOf: ({ uid }) => uid,
    renewOnFocus: true,
  });
  useChatEvents('group_detail_', {
    ...onMemberChange(({ group }) => void (group.guid === guid && list.renew())),
    onConnected: list.renew,
  });
  // They are gone before the page is back in front.
  groupNews.useNews((news) => {
    if (news.event !== 'membersRemoved' || news.group.guid !== guid) return;
    const gone = new Set(news.members.map(({ uid }) => uid));
    list.change((rows) => rows.filter(({ uid }) => !gone.has(uid)));
  });
  return list;
}

/** Friends who could join. It reads on for as long as a page isn't full: the first ones may all be in. */
export const friendsOutside = (guid: string): ListManager<ChatUser> => ({
  ...UserListManager,
  async read({ after, ...query }) {
    const members = new Set((await readMembers(guid)).map(({ uid }) => uid));
    const rows: ChatUser[] = [];
    let isWhole = false;
    let next = after;
    while (rows.length < query.limit && !isWhole) {
      const page = await chat.users({ ...query, after: next });
      rows.push(...page.rows.filter(({ uid }) => !members.has(uid)));
      isWhole = page.rows.length < query.limit;
      next = page.next;
    }
    return { rows, next };
  },
});

/** "1 member was", "2 members were". Somebody else may have been quicker: "Nobody was". */
export function membersWere({ length }: ChatUser[]) {
  if (length === 0) return 'Nobody was';
  return `${length} ${length === 1 ? 'member was' : 'members were'}`;
}
