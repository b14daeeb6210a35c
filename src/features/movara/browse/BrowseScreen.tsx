/*
 * Opens the video courses with the recommended ones and the user's favourites, once access and
 * data allow it. `useLoadData` supplies the state, and `body` picks one of four views from it. The
 * community setting decides the frame: as a tab the screen brings its own header and keeps clear
 * of the top edge, otherwise it keeps clear of the bottom one.
 */
import { Image, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Loading } from '@/components/Loading';
import { LoadingError } from '@/components/LoadingError';
import { PILL_GREEN, PillButton } from '@/components/PillButton';
import { PlansHeading } from '@/components/PlansHeading';
import { images } from '@/core/images';
import { redirectToPurchase } from '@/core/navigation/redirects';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { hasSocialEnabled } from '@/features/account/selectors';
import { Favorites } from './Favorites';
import { MovaraHeader } from './MovaraHeader';
import { Recommended } from './Recommended';
import { useLoadData } from './useLoadData';

/** The way into the video courses: a tab while the community is off, else opened from the menu. */
export default function BrowseScreen() {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const isTab = !useAppSelector(hasSocialEnabled);
  const { hasAccess, hasError, isReady, loadData } = useLoadData();

  // The order counts. An account without access gets the offer whatever the loading says, and an
  // error comes before the check for readiness, so a failed load shows a way to try again instead
  // of a lasting spinner.
  const body = () => {
    if (!hasAccess) return <PurchasePlaceholder />;
    if (hasError) return <LoadingError handleAction={loadData} />;
    if (!isReady) return <Loading />;
    return (
      <ScrollView>
        <Recommended />
        <Favorites />
      </ScrollView>
    );
  };
  // In a tab the header also stands above the spinner and the offer; only an error hides it.
  return (
    <View
      style={[styles.screen, isTab ? { paddingTop: insets.top } : { paddingBottom: insets.bottom }]}
    >
      {isTab && !hasError && <MovaraHeader />}
      {body()}
    </View>
  );
}

/** For an account that hasn't bought the courses. */
function PurchasePlaceholder() {
  const styles = useStyles();
  return (
    <ScrollView contentContainerStyle={styles.purchase}>
      <PlansHeading />
      <PillButton
        label="Zaczynam teraz"
        icon="chevron-forward"
        color={PILL_GREEN}
        onPress={redirectToPurchase}
      />
      <View style={styles.pictureFrame}>
        <Image aria-hidden source={images.promo_movara_placeholder} style={styles.picture} />
      </View>
    </ScrollView>
  );
}

/**
 * The frame sets the picture's height from the width: 375 wide gives 465 high.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  purchase: { alignItems: 'center', gap: 20, paddingTop: 24 },
  pictureFrame: { width: '100%', aspectRatio: 25 / 31 },
  picture: { width: '100%', height: '100%' },
}));
