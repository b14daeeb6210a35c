import { randomBytes } from 'node:crypto';
import type { AccountDescription } from '../core/AccountDescription';
import { mergeInto } from '../core/mergeInto';

/**
 * Fills up what a test leaves out: a grown-up with a complete profile and no plan, with a login
 * nobody else has.
 */
export function describePerson(
  given: AccountDescription,
): AccountDescription & { login: string; email: string; password: string } {
  const login = given.login ?? `osoba${randomBytes(3).toString('hex')}`;
  const person: AccountDescription = {
    user: {
      gender: 'female',
      birthday: '1990-05-01',
      weight: '68',
      height: '170',
      personal: { name: 'Julia', surname: 'Testowa', phone: '' },
      profile: { user_goal: 'lose_weight', user_activity: '2', user_complete: 1 },
    },
  };
  return {
    email: `${login}@example.com`,
    password: randomBytes(6).toString('hex'),
    ...mergeInto(person, given),
    login,
  };
}
