import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import type { Partner } from '../../types/chat';
import { ConversationContext } from '../openConversation';
import { FanChatCreatePoll } from './FanChatCreatePoll';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
const mockAsk = jest.fn();
jest.mock('../../services/chatService', () => ({
  chat: { callExtension: ({ body }: { body: object }) => mockAsk(body) },
}));

const partner: Partner = { type: 'group', item: { guid: 'fans', name: 'Fans', owner: 'theo' } };
const fields = () => screen.getAllByPlaceholderText(/^Enter your/);
const write = (...texts: string[]) =>
  texts.forEach((text, index) => fireEvent.changeText(fields()[index], text));
const press = (name: string) =>
  act(async () => void fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!));
const typed = () => fields().map(({ props }) => props.value);

test('a poll is asked once it has a question and two options', async () => {
  const showOver = jest.fn();
  render(
    <ConversationContext value={{ partner, showOver }}>
      <FanChatCreatePoll isShown />
    </ConversationContext>,
    { wrapper: NavigationContainer },
  );
  write('  ', 'Yes', 'No');
  await press('Create');
  expect(screen.getByText('Question cannot be blank.')).toBeOnTheScreen();
  write(' Extra time? ', ' Yes ', ' ');
  await press('Create');
  expect(screen.getByText('Option cannot be blank.')).toBeOnTheScreen();
  expect(mockAsk).not.toHaveBeenCalled();

  for (let more = 0; more < 3; more += 1) await press('Add new option');
  write(' Extra time? ', ' Yes ', 'No', ' Nachos ', 'Nobody', '');
  fireEvent.press(screen.getAllByRole('button', { name: 'Remove this option' })[1]);
  mockAsk.mockRejectedValueOnce(new Error());
  await press('Create');
  expect(typed()).toEqual([' Extra time? ', ' Yes ', 'No', ' Nachos ', '']);
  expect(showOver).not.toHaveBeenCalled();

  // A press right after an answer may be the second of two, and does nothing.
  await waitFor(async () => {
    await press('Create');
    expect(typed()).toEqual(['', '', '']);
  });
  const options = ['Yes', 'No', ' Nachos ', ''];
  const to = { receiver: 'fans', receiverType: 'group' };
  expect(mockAsk).toHaveBeenLastCalledWith({ question: 'Extra time?', options, ...to });
  expect(showOver).toHaveBeenCalledWith();

  let answer = () => {};
  mockAsk.mockReturnValueOnce(new Promise<void>((resolve) => (answer = resolve)));
  mockAsk.mockClear();
  write('Pretzels?', 'Yes', 'Yes');
  await waitFor(async () => {
    await press('Create');
    expect(mockAsk).toHaveBeenCalled();
  });
  write('Mustard?');
  await act(async () => answer());
  expect(typed()).toEqual(['Mustard?', 'Yes', 'Yes']);
});
