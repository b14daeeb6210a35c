/*
 * Renders the status views and checks where their buttons lead and which form of address the
 * pending plan uses. The redirects are mocked as a whole module, so a press only records its call
 * and nothing navigates.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import * as redirects from '@/core/navigation/redirects';
import { DisplayModeProvider } from '@/core/theme/DisplayModeProvider';
import { PlanStatus } from './PlanStatus';

jest.mock('@/core/navigation/redirects');

/**
 * The views take their colours from the theme hooks, hence the provider around them.
 */
const show = (view: ReactElement) => render(<DisplayModeProvider>{view}</DisplayModeProvider>);

test.each([
  ['Odnów plan', PlanStatus.RenewPlan, redirects.redirectToRenew, []],
  ['Historia zamówień', PlanStatus.RenewPlan, redirects.redirectToOrders, []],
  ['Wypełnij ankietę', PlanStatus.Questionnaire, redirects.redirectToSurvey, []],
  [
    'Wyślij wiadomość',
    PlanStatus.ExtendToTraining,
    redirects.redirectToChat,
    [expect.stringMatching(/^Proszę o rozszerzenie .* o obsługę treningową/), true],
  ],
])('"%s" leads on', (name, View, redirect, args) => {
  show(<View />);
  fireEvent.press(screen.getByRole('button', { name }));
  // Compares the whole call list, so a second call would fail too. Each row has a redirect of its
  // own, which keeps calls of earlier rows out of the list.
  expect(jest.mocked(redirect as jest.Mock).mock.calls).toEqual([args]);
});

// A missing gender falls back to the male text; an empty string does not and leaves the
// description out.
test.each([
  [undefined, 'Pana'],
  ['female', 'Pani'],
  ['', undefined],
])('a plan in the making, for the gender %p', (gender, form) => {
  show(<PlanStatus.PendingPlan gender={gender} />);
  const description = screen.queryByText(/^Chcemy maksymalnie/);
  if (form) expect(description).toHaveTextContent(new RegExp(`wykorzystanie ${form} potencjału`));
  else expect(description).toBeNull();
});
