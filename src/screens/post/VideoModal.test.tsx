import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { Dimensions, StatusBar, StyleSheet } from 'react-native';
import { State, type PanGesture } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';

import { useVideo } from './useVideo';
import { VideoModal } from './VideoModal';

type Told = Record<string, unknown>;

/** What a phone's player does, as far as it is told to, and what it tells. */
const mockPlayer = {
  status: 'loading',
  currentTime: 0,
  duration: 0,
  isPlaying: false,
  play: () => void (mockPlayer.isPlaying = true),
  pause: () => void (mockPlayer.isPlaying = false),
  listeners: new Map<string, Set<(told: Told) => void>>(),
  addListener(event: string, listener: (told: Told) => void) {
    const all = this.listeners.get(event) ?? new Set();
    this.listeners.set(event, all.add(listener));
    return { remove: () => all.delete(listener) };
  },
};
const tell = (event: string, told: Told = {}) =>
  act(() => mockPlayer.listeners.get(event)?.forEach((listener) => listener(told)));
const playTo = (currentTime: number) => tell('timeUpdate', { currentTime });

const mockLocks: string[] = [];
jest.mock('expo-video', () => ({ useVideoPlayer: () => mockPlayer, VideoView: () => null }));
jest.mock('@react-native-community/slider', () => 'Slider');
jest.mock('../../platform/network', () => ({ onNetworkState: () => () => {} }));
jest.mock('../../platform/screen', () => ({ lockScreen: (to: string) => mockLocks.push(to) }));

const onClose = jest.fn();
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const slider = () => screen.UNSAFE_getByType('Slider' as never);
const times = () => screen.getAllByText(/^\d+:\d\d$/).map(({ props }) => props.children);
const controls = () => screen.queryByRole('button', { name: '15 seconds back' });

beforeEach(() => {
  jest.useFakeTimers();
  onClose.mockReset();
  Object.assign(mockPlayer, { status: 'loading', currentTime: 0, duration: 0 });
  render(
    <NavigationContainer>
      <VideoModal isVisible source="/clip.mp4" onClose={onClose} />
    </NavigationContainer>,
  );
});

/** The video is there, a minute long. */
function load() {
  mockPlayer.duration = 60;
  tell('sourceLoad', { duration: 60 });
  tell('statusChange', { status: 'readyToPlay' });
}

/** Somebody plays it, and its controls show again. */
function start() {
  load();
  press('Play');
  act(() => jest.advanceTimersByTime(2000));
  fireEvent.press(screen.getByLabelText('Video'));
}

test('it opens paused at its start, skips within its length, and rests there in the end', () => {
  expect(mockPlayer.isPlaying).toBe(false);
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen();
  expect(slider().props).toMatchObject({ value: 0, disabled: true });
  expect(times()).toEqual(['00:00', '00:00']);

  start();
  expect(mockPlayer.isPlaying).toBe(true);
  expect(screen.queryByLabelText('Loading')).toBeNull();
  expect(slider().props).toMatchObject({ maximumValue: 60, disabled: false });
  playTo(10);
  expect(times()).toEqual(['00:10', '01:00']);
  press('15 seconds back');
  expect(times()).toEqual(['00:00', '01:00']);
  playTo(55);
  press('15 seconds forward');
  expect([mockPlayer.currentTime, ...times()]).toEqual([60, '01:00', '01:00']);

  tell('playToEnd');
  act(() => jest.runAllTimers());
  expect(mockPlayer).toMatchObject({ isPlaying: false, currentTime: 0 });
  expect(controls()).toBeOnTheScreen();
});

test('a tap shows and hides the controls; two seconds after "Play" they hide in any case', () => {
  start();
  const tap = () => fireEvent.press(screen.getByLabelText('Video'));
  tap();
  expect(controls()).toBeNull();
  tap();
  press('Pause');
  press('Play');
  act(() => jest.advanceTimersByTime(1900));
  press('Pause');
  expect(controls()).toBeOnTheScreen();
  act(() => jest.advanceTimersByTime(100));
  expect(controls()).toBeNull();
  expect(mockPlayer.isPlaying).toBe(false);
});

test('a video waits while somebody slides, a paused one plays', () => {
  start();
  for (const isPlaying of [true, false]) {
    expect(mockPlayer.isPlaying).toBe(isPlaying);
    fireEvent(slider(), 'slidingStart');
    expect(mockPlayer.isPlaying).toBe(!isPlaying);
    fireEvent(slider(), 'valueChange', 30);
    expect([mockPlayer.currentTime, times()[0]]).toEqual([30, '00:30']);
    fireEvent(slider(), 'slidingComplete');
    expect(mockPlayer.isPlaying).toBe(isPlaying);
    if (isPlaying) press('Pause');
  }
});

test('a thumb that leads back from the end lets the video play on', () => {
  const { result } = renderHook(() => useVideo('/clip.mp4'), { wrapper: NavigationContainer });
  load();
  tell('playToEnd');
  expect(result.current).toMatchObject({ isPaused: true, hasEnded: true });
  act(() => result.current.playFrom(10));
  expect(result.current).toMatchObject({ isPaused: false, hasEnded: false });
});

test('on a phone that lies on its side the video fills the screen, without a status bar', () => {
  const lie = (width: number, height: number) =>
    act(() => Dimensions.set({ window: { width, height, scale: 3, fontScale: 1 } }));
  const size = () => StyleSheet.flatten(screen.getByLabelText('Video').props.style);
  const isBarHidden = () => screen.UNSAFE_getByType(StatusBar).props.hidden;
  expect(mockLocks.at(-1)).toBe('ANY');
  lie(800, 400);
  expect([size(), isBarHidden()]).toEqual([{ width: 800, height: 400 }, true]);
  lie(400, 800);
  expect([size(), isBarHidden()]).toEqual([{ width: 400, height: 640 }, false]);
  screen.unmount();
  expect(mockLocks.at(-1)).toBe('PORTRAIT');
});

test('when the phone stops it, such as for a call, it can be played on', () => {
  start();
  tell('playingChange', { isPlaying: true });
  const isPaused = (status: string) => {
    tell('statusChange', { status });
    tell('playingChange', { isPlaying: false });
    act(() => jest.advanceTimersByTime(1000));
    return screen.queryByRole('button', { name: 'Play' }) !== null;
  };
  // It waits for its next part.
  expect(isPaused('loading')).toBe(false);
  expect(isPaused('readyToPlay')).toBe(true);
  press('Play');
  expect(mockPlayer.isPlaying).toBe(true);
});

test('the cross closes it, and so does a swipe up or down', () => {
  const swipe = (translationY: number) =>
    fireGestureHandler<PanGesture>(getByGestureTestId('swipe'), [
      { state: State.BEGAN, translationY: 0 },
      { state: State.ACTIVE, translationY },
      { state: State.END, translationY },
    ]);
  swipe(50);
  expect(onClose).not.toHaveBeenCalled();
  swipe(150);
  swipe(-150);
  press('Close');
  expect(onClose).toHaveBeenCalledTimes(3);
});
