import { View } from 'react-native';
import { Loading } from '@/components/Loading';
import { TileFailure } from '@/components/TileFailure';
import { useTheme } from '@/core/theme/useTheme';
import { Favorites } from '@/features/movara/browse/Favorites';
import { MovaraHeader } from '@/features/movara/browse/MovaraHeader';
import { Recommended } from '@/features/movara/browse/Recommended';
import { useLoadData } from '@/features/movara/browse/useLoadData';

/** About what the courses will take, so that they don't push away what stands below them. */
const COURSES_HEIGHT = 440;

/** The video courses within the training hub, for accounts that have them. */
export function MovaraWidget() {
  const { colorPrimary } = useTheme();
  const { hasAccess, hasError, isLoading, isReady, loadData } = useLoadData();
  if (!hasAccess) return null;
  return (
    <>
      <MovaraHeader />
      {isLoading && (
        <View style={{ height: COURSES_HEIGHT }}>
          <Loading />
        </View>
      )}
      {hasError && (
        <View style={{ height: 120 }}>
          <TileFailure handleAction={loadData} color={colorPrimary} />
        </View>
      )}
      {isReady && (
        <>
          <Recommended />
          <Favorites />
        </>
      )}
    </>
  );
}
