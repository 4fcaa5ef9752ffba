import type { ChatCall } from '../../types/chat';
import { callsBeside, changeCalls, showCall, type Calls } from './calls';
import type { CallSession } from './callSession';

const user = { uid: 'kofi', name: 'Kofi' };
const theo = { uid: 'theo', name: 'Theo' };

/** A meeting's name begins with "m", that of an own call with "o". Theo calls by "t", Kofi by all others. */
const callWith = (sessionId: string) =>
  ({
    sessionId,
    isMeeting: sessionId.startsWith('m'),
    isOwn: sessionId.startsWith('o'),
    partner: { type: 'user', item: sessionId.startsWith('t') ? theo : user },
  }) as CallSession;

/** What the service tells at "now": "a?" rings, "o…" is not answered yet, and in "a" one is with Kofi. */
function told(sessions: string[]) {
  const isIn = sessions.filter((name) => !name.endsWith('?'));
  return {
    at: 1,
    rings: sessions.filter((name) => name.endsWith('?')).map((name) => callWith(name.slice(0, -1))),
    isIn: isIn.map((name) => {
      const call = { status: name.endsWith('…') ? 'initiated' : 'ongoing' } as ChatCall;
      return { sessionId: name.replace('…', ''), call, others: name.endsWith('…') ? [] : [user] };
    }),
  };
}

function stateAfter(story: string, calls: Calls = { refused: [] }) {
  for (const step of story.split(' ')) {
    const [name, what] = step.split(':');
    const sessions = what.split(',').filter(Boolean);
    calls =
      name === 'now'
        ? changeCalls(calls, ['told', told(sessions)])
        : changeCalls(calls, [name as 'wanted', callWith(what)]);
  }
  const state = showCall(calls);
  const { inVain, crossing } = callsBeside(calls);
  const busy = inVain.map(({ sessionId }) => `, busy for ${sessionId}`);
  if (crossing) busy.push(`, better takes ${crossing.sessionId}`);
  if (state.stage === 'idle') return 'idle';
  const isEntering = state.stage === 'runs' && !state.since;
  return [isEntering ? 'enters' : state.stage, ' ', state.call.sessionId, ...busy].join('');
}

test.each([
  ['a call rings', 'now:a?', 'rings a'],
  ['… until it is given up, or taken on another phone', 'now:a? now:', 'idle'],
  ['… and runs when it is taken', 'now:a? wanted:a now:a? heard:a now:a', 'runs a'],
  ['… until the other side ends it', 'now:a? wanted:a heard:a now:a now:', 'idle'],
  ['what is declined is silent before the service knows', 'now:a? left:a now:a?', 'idle'],
  ['what one has left is over before the service knows', 'wanted:a now:a left:a now:a', 'idle'],
  ['a call on another phone is not taken over', 'now:a', 'idle'],
  ['a second caller waits for the first', 'now:a?,t?', 'rings a'],
  ['… rings when that one is declined', 'now:a?,t? left:a', 'rings t'],
  ['… and hears that one is busy when it is taken', 'now:a?,t? wanted:a', 'enters a, busy for t'],
  ['a call takes the place of an invitation', 'invited:m now:t?', 'rings t'],
  ['… for good', 'invited:m now:t? now:', 'idle'],
  ['an invitation disturbs no call', 'now:a? invited:m', 'rings a'],
  ['… and outlives an interruption', 'invited:m now:', 'rings m'],
  ['one waits until somebody answers', 'wanted:o heard:o1 now:o1…', 'calls o1'],
  ['… also when that was told to nobody', 'wanted:o heard:o1 now:o1… now:o1', 'runs o1'],
  ['a refusal may come before the call is known', 'wanted:o now: heard:o1 now:', 'idle'],
  [
    'of two calls that cross, one side takes the other’s',
    'wanted:o heard:o1 now:o1…,a?',
    'calls o1, better takes a',
  ],
  ['… which waits', 'wanted:o heard:o1 now:o1…,z?', 'calls o1'],
  ['whom a meeting has lost goes in again', 'wanted:m heard:m now:m now:', 'enters m'],
])('%s', (_title, story, end) => expect(stateAfter(story)).toBe(end));

test.each([
  ['an app that begins anew is back in its call', 'now:a', 'runs a'],
  ['… but not in one that is over', 'now:', 'idle'],
])('%s', (_title, story, end) => {
  const wanted = { call: callWith('a'), isHeard: true, since: 1 };
  expect(showCall({ wanted, refused: [] }).stage).toBe('idle');
  expect(stateAfter(story, { wanted, refused: [] })).toBe(end);
});
