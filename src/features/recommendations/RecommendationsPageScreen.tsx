/*
 * Shows the one page of advice whose id the route gives. The html comes from the store, and
 * `useLoadedPart` supplies the state of the load to `LoadedPage`.
 */
import { LoadedPage } from '@/components/webPages/LoadedPage';
import { useLoadedPart } from '@/core/loading/useLoadedPart';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { useAppSelector } from '@/core/store/useAppSelector';
import { openAddress } from '@/platform/openAddress';
import { getRecommendations } from './actions';
import { getPageSource } from './selectors';

/** One page of advice around the plan. Its links open outside the app. */
export default function RecommendationsPageScreen() {
  // Without parameters the id falls back to 0, so the selector still gets one.
  const { id = 0 } = useRouteParams('RecommendationsPageModal') ?? {};
  const html = useAppSelector((state) => getPageSource(state, id));
  return (
    <LoadedPage
      of={useLoadedPart(({ recommendations }) => recommendations, getRecommendations)}
      html={html}
      onLink={(address) => openAddress(address).catch(() => undefined)}
    />
  );
}
