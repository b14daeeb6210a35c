/*
 * Shows the document of one legal page out of the same store slice that the list uses, and loads
 * that slice itself, so it doesn't depend on the list having been opened.
 */
import { useLoadedPart } from '@/core/loading/useLoadedPart';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { useAppSelector } from '@/core/store/useAppSelector';
import { LoadedPage } from '@/components/webPages/LoadedPage';
import { openAddress } from '@/platform/openAddress';
import { getLegal } from './actions';
import { getPageSource } from './selectors';

/** One legal page. Its secure links open outside the app, all others do nothing. */
export default function LegalPageScreen() {
  // Without params the id is 0, and an id that no page has gives an empty document.
  const { id = 0 } = useRouteParams('LegalPage') ?? {};
  const html = useAppSelector((state) => getPageSource(state, id));
  const openOutside = (address: string) => {
    if (address.startsWith('https://')) openAddress(address).catch(() => undefined);
  };
  return (
    <LoadedPage
      of={useLoadedPart(({ legal }) => legal, getLegal)}
      html={html}
      onLink={openOutside}
    />
  );
}
