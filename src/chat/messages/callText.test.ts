/*
 * Checks the sentences for calls from the point of view of one person, Maya. Each row combines
 * where the call takes place, its status, the latest action and the two people involved, since the
 * same status reads differently depending on who called and who acted.
 */
import type { ChatCall } from '../../types/chat';
import { callText } from './callText';

/**
 * The uid decides who is meant; the name appears only when somebody else's deed is told.
 */
const maya = { uid: 'maya', name: 'Maya' };
const theo = { uid: 'theo', name: 'Theo' };

// where, status, action, who called, who did it, what Maya reads
test.each([
  ['user', 'initiated', 'initiated', theo, theo, 'Incoming audio call'],
  ['user', 'initiated', 'initiated', maya, maya, 'Outgoing audio call'],
  ['group', 'initiated', 'rejected', theo, maya, 'Call rejected'],
  ['group', 'initiated', 'rejected', maya, theo, 'Theo rejected call'],
  ['group', 'initiated', 'ongoing', maya, theo, 'Call initiated'],
  ['user', 'ongoing', 'ongoing', maya, theo, 'Call accepted'],
  ['group', 'ongoing', 'ongoing', maya, theo, 'Theo joined'],
  ['group', 'ongoing', 'left', maya, maya, 'You left the call'],
  ['group', 'ongoing', 'busy', maya, theo, undefined],
  ['user', 'unanswered', 'unanswered', theo, theo, 'Missed audio call'],
  ['group', 'unanswered', 'unanswered', maya, maya, 'Unanswered audio call'],
  ['user', 'busy', 'busy', maya, theo, 'Call busy'],
] as const)(
  'in a %s call, %s, after "%s"',
  (receiverType, status, action, callInitiator, sender, text) => {
    // The same in all rows, which is why the expected texts speak of an audio call.
    const call = { category: 'call', type: 'audio', sessionId: '1' } as const;
    const told: ChatCall = { ...call, receiverType, status, action, callInitiator, sender };
    expect(callText(told, 'maya')).toBe(text);
  },
);
