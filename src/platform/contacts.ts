/*
 * Reads the address book through expo-contacts and turns each entry into a plain record, asking
 * only for the names and phone numbers listed here.
 */
import { Contact, ContactField } from 'expo-contacts';

/** Somebody in the phone's address book. */
export type DeviceContact = {
  recordID: string;
  displayName?: string | null;
  givenName?: string | null;
  familyName?: string | null;
  /** As they were typed. */
  phoneNumbers: { number?: string | null }[];
};

const FIELDS = [
  ContactField.FULL_NAME,
  ContactField.GIVEN_NAME,
  ContactField.FAMILY_NAME,
  ContactField.PHONES,
] as const;

export const contacts = {
  /** Fails without the permission "contacts". */
  async readAll(): Promise<DeviceContact[]> {
    const all = await Contact.getAllDetails(FIELDS);
    // An entry without phones gets an empty list, so a caller can go through phoneNumbers
    // unchecked.
    return all.map(({ id, fullName, givenName, familyName, phones }) => ({
      recordID: id,
      displayName: fullName,
      givenName,
      familyName,
      phoneNumbers: phones ?? [],
    }));
  },
};
