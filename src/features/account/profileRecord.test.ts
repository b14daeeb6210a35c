/*
 * Checks how a loosely typed sign-in answer becomes `auth`: when a field takes its default, when
 * the sent value stays, and what happens to lists and yes/no marks.
 */
import { mapResToAuthState } from './profileRecord';
import { authDefaults } from './store';

const sub = { personal: {}, profile: {}, studio: {} };

test('an answer with the sub-records alone gives every default', () => {
  // The mapper leaves userAgent out, so toEqual would fail with it among the expected fields.
  const { userAgent, ...defaults } = authDefaults;
  expect(mapResToAuthState({ User: sub, Auth: {} })).toEqual(defaults);
});

test('a list is one whatever is sent for an empty one, and loses only its damaged entries', () => {
  const play = { service_key: 'play' };
  const profile = { favoriteArticles: '', favoriteMovaras: [null, '5', 6] };
  // `social` is not a list field: [] is truthy and gets past `|| null`, but it has no keys and so
  // takes the default null. In the id lists "5" becomes 5 and null is dropped.
  const User = { ...sub, services: [null, play], social: [], profile };
  expect(mapResToAuthState({ User: { ...User, services: {} }, Auth: {} }).services).toEqual([]);
  expect(mapResToAuthState({ User, Auth: {} })).toMatchObject({
    services: [play],
    social: null,
    favoriteArticles: [],
    favoriteMovaras: [5, 6],
  });
});

test('nothing takes the default, but "", 0 and false are values', () => {
  // {} and [] count as missing because they have no keys. The consent "0" stays a text here;
  // isConsentGranted is what reads it as a refusal.
  const User = {
    ...sub,
    services: null,
    birthday: {},
    weight: 0,
    partnerTotalBalance: 0,
    marketingEmail: '0',
    personal: { phone: null, user_pin: '' },
    profile: { user_activity: 0, user_complete: false, user_avatar: [] },
  };
  expect(mapResToAuthState({ User, Auth: { access_token: 'token' } })).toMatchObject({
    token: 'token',
    services: [],
    userPhone: '',
    userBirthday: '',
    userAvatar: '',
    userWeight: 0,
    userPin: '',
    userActivity: 0,
    userComplete: false,
    partnerAccountBalance: 0,
    marketingEmail: '0',
  });
});

test('yes and no may come as 1 and 0, which would be drawn', () => {
  const studio = { studio: 1, employee: '' };
  // "0" is a truthy text, so isYes has to rule it out by itself.
  const User = { ...sub, isKids: 0, newMessage: '0', partnership: '1', studio };
  expect(mapResToAuthState({ User, Auth: {} })).toMatchObject({
    isKids: false,
    newMessage: false,
    partnership: true,
    flagStudio: true,
    flagStudioEmployee: false,
  });
});
