import { readContacts, type AddressBookEntry } from '../../platform/contacts';
import { enqueue } from '../../services/requestQueue';
import { getContactsFromAsyncStorage, saveContactsInAsyncStorage } from '../../services/session';

/** The address book is read once. From then on the app keeps the list, with who has been invited. */
export type PhoneContact = AddressBookEntry & { invited: boolean };

const save = (contacts: PhoneContact[]) => saveContactsInAsyncStorage(JSON.stringify(contacts));

async function keptContacts(): Promise<PhoneContact[]> {
  try {
    return JSON.parse(await getContactsFromAsyncStorage()) ?? [];
  } catch {
    return [];
  }
}

function byName(one: PhoneContact, other: PhoneContact) {
  const [name, otherName] = [one.name.toLowerCase(), other.name.toLowerCase()];
  return Number(name > otherName) - Number(name < otherName);
}

export async function loadContacts(): Promise<PhoneContact[]> {
  const kept = await keptContacts();
  if (kept.length > 0) return kept;
  const contacts = (await readContacts())
    .map((entry) => ({ ...entry, invited: false }))
    .sort(byName);
  await save(contacts);
  return contacts;
}

/** Gives the list as it is afterwards. Two marks at once would each lose the other one's. */
export const markInvited = (id: string) =>
  enqueue('invited contacts', async () => {
    const contacts = (await keptContacts()).map((contact) =>
      contact.id === id ? { ...contact, invited: true } : contact,
    );
    if (contacts.length > 0) await save(contacts);
    return contacts;
  });
