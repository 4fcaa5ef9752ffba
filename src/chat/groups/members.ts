import { usePagedList } from '../../components/lists/usePagedList';
import { chat } from '../../services/chatService';
import type { ChatPage, ChatUser } from '../../types/chat';
import { groupEvents, type GroupFacts } from '../groupEvents';
import { UserListManager, type ListManager } from '../lists/managers';
import { onMemberChange } from '../memberEvents';
import { unlessDone } from '../unlessDone';
import { useChatEvents } from '../useChatEvents';

/** Of a larger group only so many are shown. */
const MOST = 100;

const readMembers = (guid: string, after?: number | string) =>
  chat.members({ guid, limit: MOST, after });

/** Who is in a group, for as long as somebody looks. */
export function useGroupMembers(guid: string) {
  const getPage = async () => ({ rows: (await readMembers(guid)).rows, last: true });
  const list = usePagedList<ChatUser>(getPage, { keyOf: ({ uid }) => uid, renewOnFocus: true });
  useChatEvents('group_detail_', {
    ...onMemberChange(({ group }) => void (group.guid === guid && list.renew())),
    onConnected: list.renew,
  });
  // They are gone before the page is back in front.
  groupEvents.useListener((news) => {
    if (news.event !== 'membersRemoved' || news.group.guid !== guid) return;
    const gone = new Set(news.members.map(({ uid }) => uid));
    list.change((rows) => rows.filter(({ uid }) => !gone.has(uid)));
  });
  return list;
}

/** The uids of all members, however many there are. */
export async function uidsIn(guid: string) {
  const uids = new Set<string>();
  let page: ChatPage<ChatUser> | undefined;
  do {
    page = await readMembers(guid, page?.next);
    page.rows.forEach(({ uid }) => uids.add(uid));
  } while (page.next !== undefined);
  return uids;
}

/** Friends who could join. It reads on for as long as a page isn't full: the first ones may all be in. */
export const friendsOutside = (guid: string): ListManager<ChatUser> => ({
  ...UserListManager,
  async read({ after, ...query }) {
    const members = await uidsIn(guid);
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

/** Lets people into a group, and tells who of them is in it now. */
export async function letIn(guid: string, people: ChatUser[]) {
  const whoIsIn = async () => {
    const uids = await uidsIn(guid);
    return people.filter(({ uid }) => uids.has(uid));
  };
  const uids = people.map(({ uid }) => uid);
  const outcomes = await unlessDone(
    chat.addMembersToGroup({ guid, uids, scope: 'participant' }),
    async () => (await whoIsIn()).length === people.length,
  );
  const areAllIn = !outcomes || uids.every((uid) => outcomes[uid] === 'success');
  return areAllIn ? people : whoIsIn();
}

/**
 * What is new about a group, its members counted by the service: several changes may have been under way at
 * once. Without an answer they are as many as expected.
 */
export const recount = (expected: GroupFacts): Promise<GroupFacts> =>
  chat.getGroup({ guid: expected.guid }).then(
    ({ membersCount }) => ({ ...expected, membersCount }),
    () => expected,
  );

/** "1 member was", "2 members were". The service may let in none of them: "Nobody was". */
export function membersWere({ length }: ChatUser[]) {
  if (length === 0) return 'Nobody was';
  return `${length} ${length === 1 ? 'member was' : 'members were'}`;
}
