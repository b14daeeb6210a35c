/*
 * Runs the partner dashboard, the report screen, the widget and the link follower against faked
 * answers. Figures are followed through waiting, lost connections, a change of range and a change
 * of day, where an old or unknown one must not pass for current. An answer is set before the press
 * or visit that asks for it, and `settle` gives requests and redraws time to finish before the
 * checks.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { settings } from '@/core/settings';
import { store } from '@/core/store/store';
import { authDefaults, setAuthState } from '@/features/account/store';
import { getPromoData } from '@/features/orders/promoData';
import { incomingLinks } from '@/platform/incomingLinks';
import { showAlert } from '@/platform/showAlert';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { lookAgainOn, stayOn } from '@/testing/lookAgainOn';
import { openScreens } from '@/testing/openScreens';
import { renderInApp } from '@/testing/renderInApp';
import { settle } from '@/testing/settle';
import Pp from './main/Pp';
import ReportsScreen from './reports/ReportsScreen';
import { PpWidget } from './share/PpWidget';
import { UsePromoLink } from './share/UsePromoLink';

jest.mock('@/platform/showAlert');
jest.mock('@/core/navigation/redirects');

const DASHBOARD = 'partner/dashboard';
const REPORTS = 'partner/reports';
const setPartner = (state: object) =>
  act(() => void store.dispatch(setAuthState({ ...authDefaults, ...state })));
/**
 * JSX that mixes text and values gives an array of children; flattened and joined, a figure and
 * its unit read as one string, such as "3.00 zł".
 */
const texts = (pattern: RegExp) =>
  screen.queryAllByText(pattern).map(({ props }) => [props.children].flat(9).join(''));

test('no figure is shown that is not the answer', async () => {
  setPartner({ partnerActive: 1 });
  answer(DASHBOARD, { today: 0, totalBalance: '12.5' });
  const release = holdAnswers(DASHBOARD);
  openScreens({ Pp });
  await settle(20);
  expect(screen.getAllByText(/^\.\.\. /)).toHaveLength(2);
  release();
  await settle(20);
  // A real 0 is shown as "0,00", unlike the dots of a figure still awaited. Labels and figures are
  // found in the order they are drawn, so the list also proves which figure belongs to which tile.
  const tiles = screen.getAllByText(/^(Dzisiejsze zarobki|Saldo konta|0,00|12\.50)/);
  expect(tiles.map(({ props }) => [props.children].flat()[0])).toEqual([
    'Dzisiejsze zarobki',
    '0,00',
    'Saldo konta',
    '12.50',
  ]);
  screen.unmount();

  loseConnection(DASHBOARD);
  openScreens({ Pp });
  await settle(20);
  expect(screen.getAllByText(/^-- /)).toHaveLength(2);
  expect(showAlert).toHaveBeenCalledTimes(1);
});

test('a report never shows the figures of another range', async () => {
  const report = (total_provision: number) => ({ report: { total: { total_provision } } });
  answer(REPORTS, report(1));
  openScreens({ PpReports: ReportsScreen });
  await settle(20);
  expect(texts(/^1\.00 zł$/)).toHaveLength(1);

  answer(REPORTS, report(2));
  // The week's answer, 2.00, is held back until after the press for today, whose answer is 3.00.
  // Released late, it must not take the place of the newer range's figure.
  const release = holdAnswers(REPORTS);
  fireEvent.press(screen.getByRole('tab', { name: 'Ostatni tydzień' }));
  await settle(20);
  expect(texts(/1\.00/)).toEqual([]);
  answer(REPORTS, report(3));
  fireEvent.press(screen.getByRole('tab', { name: 'Dzisiaj' }));
  await settle(20);
  release();
  await settle(20);
  expect(texts(/\d\.00 zł$/)).toEqual(['3.00 zł']);
  // A range the user has left is no failure to tell about.
  expect(showAlert).not.toHaveBeenCalled();

  loseConnection(REPORTS);
  fireEvent.press(screen.getByRole('tab', { name: 'Ostatni tydzień' }));
  await settle(20);
  expect(texts(/^--$/)).toHaveLength(4);
});

test('yesterday’s earnings never stand there as today’s', async () => {
  stayOn('2027-02-28');
  setPartner({ partnerActive: 1 });
  answer(DASHBOARD, { today: 81.1 });
  openScreens({ Pp });
  await settle(20);
  expect(texts(/^81\.10 /)).toHaveLength(1);
  loseConnection(DASHBOARD);
  // In 2027 this is the very next day. Its request fails, so yesterday's 81.10 gives way to dashes
  // instead of staying under today's label.
  await lookAgainOn('2027-03-01');
  expect(texts(/^-- /)).toHaveLength(2);
  answer(DASHBOARD, { today: 5 });
  await lookAgainOn('2027-03-01');
  expect(texts(/^5\.00 /)).toHaveLength(1);
  // One request on opening, one that failed and one more on the same day: a failed look doesn't
  // use up that day's.
  expect(requestsTo(DASHBOARD)).toHaveLength(3);
});

// Without a balance even a partner with a name sees nothing; a balance of 0 invites to start; an
// active partner gets the link, with the name encoded, and no invitation.
test.each([
  [{ partnerAccountBalance: null, partnerTrackingCookie: 'ania' }, []],
  [{ partnerAccountBalance: 0 }, ['Zacznij teraz']],
  [{ partnerAccountBalance: 0, partnerActive: 1, partnerTrackingCookie: 'a&b' }, ['poleca=a%26b']],
])('the widget for %p', (state, expected) => {
  setPartner(state);
  renderInApp(<PpWidget />);
  const found = ['Zacznij teraz', 'poleca=a%26b'].filter((text) =>
    screen.queryByText(new RegExp(`${text}$`)),
  );
  expect(found).toEqual(expected);
});

test('only links of the own site name a friend', async () => {
  jest.spyOn(incomingLinks, 'getLaunchLink').mockResolvedValue(null);
  const onLink = jest.spyOn(incomingLinks, 'onLink');
  renderInApp(<UsePromoLink />);
  // The listener that the component has registered; calling it stands in for a link that reaches
  // the phone.
  const [follow] = onLink.mock.lastCall!;
  // The order matters: the last address names nobody, so it must leave "ania" from the one before.
  for (const [address, nick] of [
    ['https://evil.example/kobieta?poleca=zly', null],
    ['poleca=zly', null],
    [`${settings.siteOrigin}/plany_treningowe?poleca=ania&promo=wiosna`, 'ania'],
    [`${settings.siteOrigin}/kobieta`, 'ania'],
  ] as const) {
    follow(address);
    await settle(20);
    expect([address, (await getPromoData()).nick]).toEqual([address, nick]);
  }
});
