/*
 * Gives `Choice` a fixed pair of options; the caller keeps the chosen value.
 */
import { Choice, type ChoiceProps, type Option } from './Choice';

type Privacy = 'Public' | 'Private';

/**
 * Without labels, the values are also the words in the sheet.
 */
const whoMaySee: Option<Privacy>[] = [
  { value: 'Public', icon: 'Public' },
  { value: 'Private', icon: 'Private' },
];

/** Asks who may see something. */
export const PrivacyPicker = (choice: Omit<ChoiceProps<Privacy>, 'options'>) => (
  <Choice {...choice} options={whoMaySee} />
);
