import type { ChatCall, ChatMessage } from '../../types/chat';
import { changeCall, talkOf, type CallEvent, type CallState, type Talk } from './calls';

const user = { uid: 'kofi', name: 'Kofi' };

/** Each step is an event and a session; a meeting's begins with "m". Kofi is the one who is called. */
function stateAfter(story: string) {
  let state: CallState = { stage: 'idle' };
  for (const step of story.split(' ')) {
    const [name, sessionId] = step.split(':');
    const talk = { sessionId, isMeeting: sessionId.startsWith('m') } as Talk;
    const isIn = name === 'connected' ? [sessionId] : [];
    const told = { ...talk, user, since: 1, asked: state, rings: [], isIn };
    if (name === 'calls') Object.assign(told, { sessionId: 'kofi', call: talk });
    state = changeCall(state, [name, told] as unknown as CallEvent);
  }
  if (state.stage === 'idle') return 'idle';
  const others = state.stage === 'runs' ? state.others.map(({ name }) => ` with ${name}`) : [];
  return [state.stage, ' ', state.talk.sessionId, ...others].join('');
}

test.each([
  ['a call rings, is taken and ends', 'comes:a joins:a letIn:a over:a', 'idle'],
  ['who gives up stops the ring', 'comes:a ringEnds:a', 'idle'],
  ['… but not a call that runs', 'comes:a joins:a ringEnds:a', 'runs a'],
  ['a second caller does not take the place of the first', 'comes:a comes:b', 'rings a'],
  ['… but that of an invitation', 'comes:m comes:b', 'rings b'],
  ['an invitation disturbs no call', 'comes:a comes:m', 'rings a'],
  ['what ends elsewhere ends neither ring nor call', 'comes:a over:b joins:a over:b', 'runs a'],
  ['one waits until somebody answers', 'joins:kofi calls:a enters:a', 'calls a'],
  ['… and is in the call then', 'joins:kofi calls:a letIn:a enters:a', 'runs a with Kofi'],
  ['a refusal may come before the call is known', 'joins:kofi calls:a over:a calls:a', 'idle'],
  ['who comes twice is there once, and can go', 'joins:a enters:a enters:a leaves:a', 'runs a'],
  ['a call outlives an interruption', 'joins:a letIn:a connected:a', 'runs a'],
  ['… also while one enters', 'joins:a connected:b', 'runs a'],
  ['… unless it has ended meanwhile', 'joins:a letIn:a connected:b', 'idle'],
  ['… and so does an invitation', 'comes:m connected:b', 'rings m'],
  ['what no longer rings after an interruption is over', 'comes:a connected:a', 'idle'],
])('%s', (_title, story, end) => expect(stateAfter(story)).toBe(end));

test.each([
  ['a group meets under its own id', { receiverType: 'group', receiverId: 'snacks' }, 'snacks'],
  ['two people where the message says', { data: { customData: { sessionID: 's1' } } }, 's1'],
  ['… and nowhere when it says nothing', {}, ''],
])('%s', (_title, facts, sessionId) => {
  const message = { category: 'custom', type: 'meeting', receiverType: 'user', sender: user };
  const talk = talkOf({ ...message, ...facts } as ChatMessage, 'maya');
  expect(talk).toMatchObject({ sessionId, isMeeting: true, hasPicture: true });
});

test('a call is with whoever has called, or was called', () => {
  const maya = { uid: 'maya', name: 'Maya' };
  const call = { category: 'call', type: 'audio', sessionId: 'a', receiverType: 'user' };
  const placed = { ...call, callInitiator: user, receiver: maya } as ChatCall;
  expect(talkOf(placed, 'maya')).toMatchObject({ partner: { item: user }, hasPicture: false });
  expect(talkOf(placed, 'kofi')).toMatchObject({ partner: { item: maya }, isMeeting: false });
});
