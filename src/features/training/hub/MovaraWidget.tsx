import { Loading } from '@/components/Loading';
import { Favorites } from '@/features/movara/browse/Favorites';
import { MovaraHeader } from '@/features/movara/browse/MovaraHeader';
import { Recommended } from '@/features/movara/browse/Recommended';
import { useLoadData } from '@/features/movara/browse/useLoadData';

/** The video courses within the training hub, for accounts that have them. */
export function MovaraWidget() {
  const { hasAccess, isLoading, isReady } = useLoadData();
  if (!hasAccess) return null;
  return (
    <>
      <MovaraHeader />
      {isLoading && <Loading />}
      {isReady && (
        <>
          <Recommended />
          <Favorites />
        </>
      )}
    </>
  );
}
