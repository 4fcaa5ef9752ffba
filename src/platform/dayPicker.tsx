import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { Platform } from 'react-native';

import { dayOf, type Day } from './dayOf';

export type DayPickerProps = {
  label: string;
  day: Day;
  earliest: Day;
  latest: Day;
  onPick: (day: Day) => void;
};

// At noon it is the same day, whatever was done to the clocks.
const noon = (day: Day) => new Date(`${day}T12:00:00`);

const optionsFor = ({ day, earliest, latest, onPick }: Omit<DayPickerProps, 'label'>) => ({
  mode: 'date' as const,
  value: noon(day),
  minimumDate: noon(earliest),
  maximumDate: noon(latest),
  onValueChange: (_event: unknown, date: Date) => onPick(dayOf(date)),
});

/** An Android phone asks in a window of its own. Elsewhere the page has to make room for a `DayPicker`. */
export const askForDay =
  Platform.OS === 'android'
    ? (props: Omit<DayPickerProps, 'label'>) => DateTimePickerAndroid.open(optionsFor(props))
    : undefined;

/** Reports each day that is passed, too. */
export const DayPicker = ({ label, ...props }: DayPickerProps) => (
  <DateTimePicker
    {...optionsFor(props)}
    accessibilityLabel={label}
    display="spinner"
    themeVariant="light"
  />
);
