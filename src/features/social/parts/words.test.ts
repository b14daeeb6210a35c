/*
 * Pins down the Polish wording of likes, ages and new posts, and the folding of empty lines, with
 * one table of cases for each sentence.
 */
import { describeLikes } from '../posts/LikeInfo';
import { describePerson, newPostsLabel, withoutGaps } from './words';

const me = { me: true, login: 'ja-sama' };
const ola = { name: 'Ola', login: 'ola' };

// The first liker is named and taken off the count: 6 likes with Ola first leave "5 osób". With no
// likers given, the whole count is told.
test.each([
  [1, [me], 'Lubię to!'],
  [1, [{ ...ola, name: '' }], 'ola lubi to'],
  [2, [me], 'ja i 1 osoba lubi to'],
  [3, [me, ola], 'ja i 2 osoby lubią to'],
  [6, [ola], 'Ola i 5 osób lubi to'],
  [12, [], '12 osoby lubią to'],
  [25, [], '25 osób lubi to'],
])('%i likes', (likes, likers, sentence) => {
  expect(describeLikes(likes, likers)).toBe(sentence);
});

test.each([
  [{ age: 1, address_city: null }, '1 rok'],
  [{ age: 22, address_city: 'Łódź' }, '22 lata • Łódź'],
  [{ age: 25, address_city: 'Łódź' }, '25 lat • Łódź'],
  [{ age: null, address_city: 'Łódź' }, 'Łódź'],
])('%j', (person, info) => {
  expect(describePerson(person)).toBe(info);
});

test.each([
  [1, '1 nowy wpis'],
  [12, '12 nowe wpisy'],
  [21, '21 nowych wpisów'],
])('%i new posts', (count, label) => {
  expect(newPostsLabel(count)).toBe(label);
});

// The run of blank lines, carriage returns included, folds into one, while the two spaces before
// "Ola" stay.
test('of many empty lines one is left', () => {
  const text = `Brawo!\nTak trzymaj.\n\nJak długo?${'\n \r\n'.repeat(4000)}  Ola\n`;
  expect(withoutGaps(text)).toBe('Brawo!\nTak trzymaj.\n\nJak długo?\n\n  Ola');
});
