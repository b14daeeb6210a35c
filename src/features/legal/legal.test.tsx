/*
 * Walks through both legal screens in one go: a failed load, the retry, opening a page and
 * pressing links in it. HtmlPage is replaced by a spy, so the test reads the props it was given
 * and calls onLink by hand.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import * as page from '@/components/webPages/HtmlPage';
import * as addresses from '@/platform/openAddress';
import * as alerts from '@/platform/showAlert';
import { answer, loseConnection, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import LegalBrowseScreen from './LegalBrowseScreen';
import LegalPageScreen from './LegalPageScreen';

const HtmlPage = jest.spyOn(page, 'HtmlPage').mockReturnValue(null as never);
const openAddress = jest.spyOn(addresses, 'openAddress').mockResolvedValue();
jest.spyOn(alerts, 'showAlert').mockImplementation(() => undefined);

test('the pages come after a failed load, once, and only their secure links act', async () => {
  loseConnection('/legal');
  openScreens({ LegalBrowse: LegalBrowseScreen, LegalPage: LegalPageScreen });
  await settle();
  answer('/legal', {
    items: [null, { id: 6 }, { id: '7', title: 'Regulamin', html: '<p>1.</p>' }],
  });
  fireEvent.press(screen.getByText('Spróbuj ponownie'));
  await settle();
  fireEvent.press(screen.getByRole('button', { name: 'Regulamin' }));
  await settle();
  // One request failed and one was the retry; opening the page must not add a third.
  expect(requestsTo('/legal')).toHaveLength(2);

  const { html, onLink } = HtmlPage.mock.lastCall![0];
  expect(html).toBe('<p>1.</p>');
  ['http://a.pl', '/kontakt', 'mailto:a@b.pl', 'HTTPS://a.pl', 'https://a.pl'].forEach((link) =>
    onLink(link),
  );
  expect(openAddress.mock.calls).toEqual([['https://a.pl']]);
});
