/*
 * Checks that a question asked from a sheet stays away while that sheet is still drawn. A mock
 * takes the place of the sheet's motion and never ends by itself, so the test decides when the
 * sheet has gone. The navigator is needed because a window opens only on a focused page.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';

import { ActionSheet } from './ActionSheet';
import { useQuestion } from './useQuestion';

const Stack = createNativeStackNavigator();

/** A phone that is busy takes its time. */
let mockSheetGoes: () => void;
// Jest lifts this call above the imports, and lets its factory use outer variables only if their
// names begin with `mock`.
jest.mock('./useSheetMotion', () => ({
  useSheetMotion: ({ onGone }: { onGone: () => void }) => {
    mockSheetGoes = onGone;
    return { follow: () => ({}), measure: () => {}, transform: [], shown: 1 };
  },
}));

function Page() {
  const [isOpen, setIsOpen] = useState(true);
  const { question, askWhether } = useQuestion();
  const choose = () => {
    setIsOpen(false);
    askWhether('Are you sure?', () => {});
  };
  return (
    <>
      <ActionSheet isModalVisible={isOpen} closeModal={() => {}}>
        <Text onPress={choose}>Delete</Text>
      </ActionSheet>
      {question}
    </>
  );
}

test('a question waits until the sheet has gone, however long that takes', () => {
  jest.useFakeTimers();
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Page" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  fireEvent.press(screen.getByText('Delete'));
  // Four times the first wait of 500 ms, so only the repeated look at the sheet can hold the
  // question back.
  act(() => jest.advanceTimersByTime(2000));
  expect(screen.queryByText('Are you sure?')).toBeNull();
  act(() => mockSheetGoes());
  act(() => jest.advanceTimersByTime(100));
  expect(screen.getByText('Are you sure?')).toBeTruthy();
});
