/*
 * Runs `Choice` in a small page that keeps the chosen value, as a screen has to. The test opens
 * the sheet, closes it by the cross, then chooses, and reads each result from the names of the
 * buttons.
 */
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { Choice, type Option } from './Choice';

const requests: Option<'Incoming' | 'Sent By Me'>[] = [
  { value: 'Incoming', label: 'Incoming Requests' },
  { value: 'Sent By Me', label: 'Requests Sent By Me' },
];

function Requests() {
  const [type, setType] = useState(requests[0].value);
  return (
    <Choice title="Request Type" renderClose options={requests} chosen={type} onChoose={setType} />
  );
}

/**
 * A string matches the whole name, so 'Incoming' finds the pill and not the row 'Incoming
 * Requests'.
 */
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('the pill says what is chosen, and its sheet marks it among all there is', () => {
  render(<Requests />, { wrapper: NavigationContainer });
  press('Incoming');
  expect(screen.getByText('Request Type')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Incoming Requests' })).toHaveProp(
    'aria-pressed',
    true,
  );

  // Closing by the cross must leave the chosen value alone.
  press('Close');
  expect(screen.getByRole('button', { name: 'Incoming' })).toBeOnTheScreen();

  press('Incoming');
  press('Requests Sent By Me');
  expect(screen.getByRole('button', { name: 'Sent By Me' })).toBeOnTheScreen();
});
