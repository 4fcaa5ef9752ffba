/*
 * Follows one edit from a blank text through a failure and an answer that comes too late to the
 * one that closes the bar.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { EditBar } from './EditBar';

/**
 * Each request waits here until the test answers it or lets it fail, so writing can go on in
 * between.
 */
const mockEdits: { text: string; answer: (message: object) => void; fail: () => void }[] = [];
const mockTold: { text: string }[] = [];
const mockSound = jest.fn();
jest.mock('../parts/ChatSounds', () => ({ playSound: () => mockSound() }));
jest.mock('../../services/chatService', () => ({
  tell: (_event: string, message: { text: string }) => mockTold.push(message),
  chat: {
    editMessage: ({ text }: { text: string }) =>
      new Promise((answer, fail) => mockEdits.push({ text, answer, fail })),
  },
}));

test('an edit ends with its answer, but not under the hands of who writes on', async () => {
  const close = jest.fn();
  const message = { id: 7, category: 'message', type: 'text', text: 'Helo' } as const;
  render(<EditBar message={message} close={close} />);
  const write = (text: string) => fireEvent.changeText(screen.getByDisplayValue(/.*/), text);
  const send = () => fireEvent.press(screen.getByRole('button', { name: 'Send' }));

  write('   ');
  send();
  expect(mockEdits).toEqual([]);

  // After a failure the bar stays open and silent, and the same text can be sent again.
  write('Hello ');
  send();
  await act(async () => mockEdits[0].fail());
  expect(close).not.toHaveBeenCalled();
  expect(mockSound).not.toHaveBeenCalled();

  // The answer is for “Hello”, but the field holds “Hello you” by then: the edit counts, with its
  // sound, yet the bar stays.
  send();
  write('Hello you');
  await act(async () => mockEdits[1].answer({ ...message, text: 'Hello' }));
  expect(mockTold.map(({ text }) => text)).toEqual(['Hello']);
  expect(mockSound).toHaveBeenCalledTimes(1);
  expect(close).not.toHaveBeenCalled();

  send();
  await act(async () => mockEdits[2].answer({ ...message, text: 'Hello you' }));
  expect(mockEdits.map(({ text }) => text)).toEqual(['Hello', 'Hello', 'Hello you']);
  expect(close).toHaveBeenCalled();
});
