import { useState } from 'react';

import type { DayPickerProps } from './dayPicker';

export const askForDay = undefined;

/** The browser's own field. Half a date, or one out of reach, doesn't count. */
export function DayPicker({ label, day, earliest, latest, onPick }: DayPickerProps) {
  const [typed, setTyped] = useState(day);
  return (
    <input
      type="date"
      aria-label={label}
      value={typed}
      min={earliest}
      max={latest}
      onChange={({ target }) => {
        setTyped(target.value);
        if (target.value && target.validity.valid) onPick(target.value);
      }}
      style={look}
    />
  );
}

const look = {
  height: 50,
  paddingInline: 15,
  border: '1px solid #ededed',
  borderRadius: 10,
  fontFamily: 'system-ui',
  fontSize: 16,
  backgroundColor: 'white',
};
