import { useState } from 'react';

import type { DayPickerProps } from './dayPicker';

export const askForDay = undefined;

/** The browser's own field. Half a date, or one out of reach, doesn't count, and is told as "". */
export function DayPicker({ label, day, earliest, latest, onPick }: DayPickerProps) {
  const [typed, setTyped] = useState(day);
  const [complaint, setComplaint] = useState('');
  return (
    <>
      <input
        required
        type="date"
        aria-label={label}
        value={typed}
        min={earliest}
        max={latest}
        onChange={({ target }) => {
          setTyped(target.value);
          setComplaint('');
          onPick(target.validity.valid ? target.value : '');
        }}
        // Halfway through a year there is nothing to complain of yet.
        onBlur={({ target }) => setComplaint(target.validationMessage)}
        style={look}
      />
      {complaint && (
        <span role="alert" style={complaintLook}>
          {complaint}
        </span>
      )}
    </>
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
const complaintLook = { color: 'red', fontFamily: 'system-ui', fontSize: 13 };
