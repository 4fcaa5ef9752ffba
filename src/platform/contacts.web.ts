import type { AddressBookEntry } from './contacts';

/** A browser has no address book. These people stand in for one. */
const people = [
  ['Zoe', '+1 555 0142'],
  ['Aunt Rosalind', '(555) 0117'],
  ['Ben', '555-0163'],
  ['Coach', null],
  ['Dimitri', '+44 20 7946 0018'],
  ['Maximilian-Alexander Konstantin', '+49 30 23125 014'],
  ['anna', '555 0171'],
] as const;

export const readContacts = async (): Promise<AddressBookEntry[]> =>
  people.map(([name, phone], index) => ({ id: String(index), name, thumbnailPath: '', phone }));
