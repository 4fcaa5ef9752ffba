import { Contact, ContactField, requestPermissionsAsync } from 'expo-contacts';
import { PermissionsAndroid, Platform } from 'react-native';

import { log } from './log';

/** Somebody in the phone's address book. */
export type AddressBookEntry = {
  id: string;
  /** The given name alone. */
  name: string;
  thumbnailPath: string;
  /** The first number, as it stands there. */
  phone: string | null;
};

/** Android says it after a refusal. The words for an iPhone stand in `app.config.ts`. */
const WHAT_FOR = {
  title: 'Contacts Permission',
  message: 'This app would like to view your contacts to suggest friends.',
  buttonPositive: 'Please accept bare mortal',
};

const mayRead = async () =>
  Platform.OS === 'android'
    ? (await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.READ_CONTACTS, WHAT_FOR)) ===
      PermissionsAndroid.RESULTS.GRANTED
    : (await requestPermissionsAsync()).granted;

/** Everybody with a given name. Nobody, if the phone keeps its address book closed. */
export async function readContacts(): Promise<AddressBookEntry[]> {
  try {
    if (!(await mayRead())) return [];
    const people = await Contact.getAllDetails([
      ContactField.GIVEN_NAME,
      ContactField.THUMBNAIL,
      ContactField.PHONES,
    ]);
    return people.flatMap(({ id, givenName: name, thumbnail, phones }) =>
      name
        ? [{ id, name, thumbnailPath: thumbnail ?? '', phone: phones?.[0]?.number ?? null }]
        : [],
    );
  } catch (failure) {
    log('The address book could not be read:', failure);
    return [];
  }
}
