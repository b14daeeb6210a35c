/*
 * Checks how contacts are reduced to one number each, and how the service's matches are merged
 * back into them. Both tests read the same list, whose entries each stand for one edge case.
 */
import type { ProfileRow } from '../records';
import {
  contactsDisplayList,
  contactsFormatDataToAPI,
  contactsObjectWithContacts,
} from './matchContacts';

const contact = (recordID: string, ...numbers: string[]) => ({
  recordID,
  displayName: `Nr ${recordID}`,
  phoneNumbers: numbers.map((number) => ({ number })),
});

/**
 * "*100#" is a network code and "1234567" has 7 characters, so contact 12 gets "12 34 567", whose
 * spaces bring it to 9. Contact 4 repeats the text of 3, and 5 is too short. Contact 100 stays, as
 * its number is written without spaces.
 */
const contacts = contactsObjectWithContacts([
  contact('12', '*100#', '1234567', '12 34 567'),
  contact('3', '500 100 002'),
  contact('4', '500 100 002'),
  contact('5', '112'),
  { ...contact('100', '500100002'), displayName: '', givenName: 'Ola', familyName: 'Maj' },
]);

test('each contact has its first real number, and the same text counts once', () => {
  expect(contactsFormatDataToAPI(contacts)).toEqual([
    { id: '3', number: '500 100 002' },
    { id: '12', number: '12 34 567' },
    { id: '100', number: '500100002' },
  ]);
});

test('members come first, as the service tells them, then everybody else', () => {
  const list = contactsDisplayList(contacts, [
    { reference: 100, my_buddy: true, profile: { public_key: 'k' } as ProfileRow },
    { reference: 'gone', my_buddy: false, profile: { name: 'Iga' } as ProfileRow },
  ]);
  expect(list).toMatchObject([
    { reference: '100', displayName: 'Ola Maj', my_buddy: true, profile: { public_key: 'k' } },
    { reference: 'gone', profile: { name: 'Iga' } },
    { reference: '3', displayName: 'Nr 3' },
    { reference: '12' },
  ]);
  // Two members and two others: contact 100 is not listed a second time.
  expect(list).toHaveLength(4);
});
