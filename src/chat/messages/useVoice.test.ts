/*
 * Follows one voice message through a conversation with a fake player and fake timers: its bubble
 * goes and comes back while it plays, and leaving the conversation releases the player.
 */
import { act, renderHook } from '@testing-library/react-native';

import type { PlayerNews } from '../../platform/player';
import type { ChatMessage } from '../../types/chat';
import { useVoice, useVoicesHere } from './useVoice';

const mockPlayer = {
  length: () => 9,
  place: () => 4.2,
  mute: jest.fn(),
  play: jest.fn(),
  pause: jest.fn(),
  release: jest.fn(),
};
/**
 * The listener of the player opened last; through it the test plays the part of the player.
 */
let mockTell = (news: PlayerNews) => {};
jest.mock('../../platform/player', () => ({
  openPlayer: (address: string, tell: typeof mockTell) => {
    mockTell = tell;
    return mockPlayer;
  },
}));

test('a voice message plays on after the list has dropped its bubble, and ends with the conversation', () => {
  jest.useFakeTimers();
  const message = { id: 7, data: { url: 'organ.mp3' } } as ChatMessage;
  const conversation = renderHook(useVoicesHere);
  const first = renderHook(() => useVoice(message));
  act(() => first.result.current.play());
  act(() => mockTell('playing'));
  first.unmount();
  expect(mockPlayer.pause).not.toHaveBeenCalled();
  expect(mockPlayer.release).not.toHaveBeenCalled();

  const again = renderHook(() => useVoice(message));
  // 200 ms are two ticks of 100; the place 4.2 is rounded down to 4 seconds.
  act(() => void jest.advanceTimersByTime(200));
  expect(again.result.current).toMatchObject({ playState: 'playing', playSeconds: 4, duration: 9 });

  conversation.unmount();
  expect(mockPlayer.release).toHaveBeenCalledTimes(1);
});
