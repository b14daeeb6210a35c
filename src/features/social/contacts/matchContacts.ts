import { uuidv4 } from '@/core/uuidv4';
import type { DeviceContact } from '@/platform/contacts';
import type { ProfileRow } from '../records';
import type { ContactMatch } from '../requests';

/**
 * One number for each contact, by the contact's id. Whole-number ids, as Android's are, come first and
 * rise, as in every record; the others follow as they were read.
 */
export type NumberedContacts = Record<string, { displayName: string; number: string }>;

export type ContactItem = {
  id: string;
  reference: string;
  displayName?: string;
  number?: string;
  my_buddy?: boolean;
  /** Only of somebody who is in the community. */
  profile?: ProfileRow;
};

const LEAST_DIGITS = 8;

/** The first number that can be a person's: no code for the network, and not too short. */
const selectPhone = ({ phoneNumbers }: DeviceContact): string | undefined =>
  phoneNumbers
    .map(({ number }) => number ?? '')
    .find((number) => !/[*#]/.test(number) && number.length >= LEAST_DIGITS);

export function contactsObjectWithContacts(contacts: readonly DeviceContact[]): NumberedContacts {
  const taken = new Set<string>();
  const numbered: NumberedContacts = {};
  for (const contact of contacts) {
    const number = selectPhone(contact);
    if (!number || taken.has(number)) continue;
    taken.add(number);
    const { displayName, givenName, familyName } = contact;
    numbered[contact.recordID] = {
      displayName: displayName || `${givenName ?? ''} ${familyName ?? ''}`.trim(),
      number,
    };
  }
  return numbered;
}

export const contactsFormatDataToAPI = (contacts: NumberedContacts) =>
  Object.entries(contacts).map(([id, { number }]) => ({ id, number }));

/** Members first, in the service's order, then everybody else. */
export function contactsDisplayList(
  contacts: NumberedContacts,
  result: readonly ContactMatch[],
): ContactItem[] {
  const members = result.map(({ reference, my_buddy, profile }) => ({
    ...contacts[reference],
    id: uuidv4(),
    reference: String(reference),
    my_buddy,
    profile,
  }));
  const found = new Set(members.map(({ reference }) => reference));
  const others = Object.entries(contacts)
    .filter(([reference]) => !found.has(reference))
    .map(([reference, contact]) => ({ ...contact, id: uuidv4(), reference }));
  return [...members, ...others];
}
