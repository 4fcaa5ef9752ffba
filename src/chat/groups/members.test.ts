import { chat } from '../../services/chatService';
import { friendsOutside, letIn } from './members';

jest.mock('../parts/ChatSounds', () => ({}));
jest.mock('../../services/chatService', () => ({ chat: {} }));

const people = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => ({
    uid: String(from + index),
    name: `Fan ${from + index}`,
  }));

test.each([
  ['nobody is in the group yet', 0, people(1, 30)],
  ['the whole first page is in', 30, people(31, 60)],
  ['all but a few are in', 65, people(66, 70)],
  ['everybody is in', 70, []],
])('of 70 friends a page shows those who could join, when %s', async (_case, members, shown) => {
  Object.assign(chat, {
    members: async () => ({ rows: people(1, members) }),
    users: async ({ limit, after = 0 }: { limit: number; after?: number }) => {
      const next = Math.min(70, after + limit);
      return { rows: people(after + 1, next), next };
    },
  });
  const { rows } = await friendsOutside('snacks').read({ keyword: '', limit: 30 });
  expect(rows).toEqual(shown);
});

const [theo, ruth] = people(1, 2);
const LOST = new Error('no answer');

// what happens, whom the service says it has let in, who is in the group then, who counts
test.each([
  ['both are let in', [theo, ruth], [], [theo, ruth]],
  ['one was in before', [theo], [theo, ruth], [theo, ruth]],
  ['one can’t be let in', [theo], [theo], [theo]],
  ['only the answer got lost', LOST, [theo, ruth], [theo, ruth]],
  ['nobody has heard of it', LOST, [theo], LOST],
])('two people for a group: %s', async (_case, answer, members, outcome) => {
  Object.assign(chat, {
    members: async () => ({ rows: members }),
    async addMembersToGroup({ uids }: { uids: string[] }) {
      if (answer instanceof Error) throw answer;
      const isIn = (uid: string) => answer.some((one) => one.uid === uid);
      return Object.fromEntries(uids.map((uid) => [uid, isIn(uid) ? 'success' : 'failed']));
    },
  });
  expect(await letIn('snacks', [theo, ruth]).catch((failure) => failure)).toEqual(outcome);
});
