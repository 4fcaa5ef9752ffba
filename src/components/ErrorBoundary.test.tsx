/*
 * Checks the two ways out of a caught drawing error: a new subject in `of`, and the `tryAgain`
 * function handed to a fallback.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { ErrorBoundary } from './ErrorBoundary';

/**
 * Throws while drawing when the name is missing: the `!` quiets the type checker only, and `trim`
 * of undefined fails.
 */
const Name = ({ of }: { of: { name?: string } }) => <Text>{of.name!.trim()}</Text>;

// React reports caught errors on the console, which would clutter the output of these tests.
beforeEach(() => jest.spyOn(console, 'error').mockImplementation(() => {}));

test('a row that can’t be drawn is left out, and its place serves the next one', () => {
  const row = (one: { name?: string }) => (
    <>
      <ErrorBoundary of={one}>
        <Name of={one} />
      </ErrorBoundary>
      <Text>the rest</Text>
    </>
  );
  const broken = {};
  const { rerender } = render(row(broken));
  // The same object again, so `of` is unchanged and the error must stay.
  rerender(row(broken));
  expect(screen.queryByText('Maya')).toBeNull();
  expect(screen.getByText('the rest')).toBeTruthy();
  rerender(row({ name: 'Maya' }));
  expect(screen.getByText('Maya')).toBeTruthy();
});

test('a page that can’t be drawn can be tried again', () => {
  const person: { name?: string } = {};
  render(
    <ErrorBoundary fallback={(tryAgain) => <Text onPress={tryAgain}>Try again</Text>}>
      <Name of={person} />
    </ErrorBoundary>,
  );
  // Changed in place and without an `of`, so nothing but the press can clear the error.
  person.name = 'Maya';
  fireEvent.press(screen.getByText('Try again'));
  expect(screen.getByText('Maya')).toBeTruthy();
});
