/*
 * Draws the tiles that lead to the plans, the shop and the studios. Two independent selectors
 * decide which are shown: a kids' account loses the first group, and the studio tile depends on
 * the studio alone, so such an account may see just that one or none. The tiles share one
 * component, which runs its action through `useOnePressAtATime` and shows when it is pending.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Loading } from '@/components/Loading';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextSemiBold } from '@/components/TextSemiBold';
import { TintedImage } from '@/components/TintedImage';
import { useOnePressAtATime } from '@/components/useOnePressAtATime';
import type { ImageKey } from '@/core/images';
import { navigate } from '@/core/navigation/navigate';
import { useAppSelector } from '@/core/store/useAppSelector';
import { raisedCard } from '@/core/theme/cards';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { isActiveStudio, isKids } from '@/features/account/selectors';
import { openAddress } from '@/platform/openAddress';

/**
 * The module is loaded at the press, so its code is no part of the start. `openAddress` receives
 * the promise, not a finished address, and the shop tile swallows a rejection that comes out of
 * it: no message is shown from here.
 */
const askForShop = async () => (await import('./findShop')).findShop();

/** The ways to everything that was made for this person. */
export function PlanNav() {
  const styles = useStyles();
  const theme = useTheme();
  const isKidsAccount = useAppSelector(isKids);
  const hasStudio = useAppSelector(isActiveStudio);
  return (
    <View style={styles.tiles}>
      {!isKidsAccount && (
        <>
          <Tile title="Dieta" image="navDietPlan" onPress={() => navigate('DietPlan')} />
          <Tile title="Trening" image="navTrainingPlan" onPress={() => navigate('TrainingPlan')} />
          <Tile
            title="Lista zakupowa"
            image="navShoppingList"
            onPress={() => navigate('ShoppingList24Browse')}
          />
          <Tile
            title="Zuvuviza zururedove"
            image="navTrainingLog"
            onPress={() => navigate('TrainingLog23')}
          />
          <Tile
            title="Sklep"
            image="navShop"
            onPress={() => openAddress(askForShop()).catch(() => undefined)}
          />
        </>
      )}
      {hasStudio && (
        <Tile title="Stacjonarne Centrum" onPress={() => navigate('DashboardLocalStudios')}>
          <Icon name="home-outline" size={34} color={theme.colorPrimary} />
        </Tile>
      )}
    </View>
  );
}

type TileProps = {
  title: string;
  /**
   * Takes precedence over `children`. With neither, the box for the picture stays empty but keeps
   * its height of 40, so the title doesn't move up.
   */
  image?: ImageKey;
  /** In place of a picture. */
  children?: ReactNode;
  /**
   * May return a promise, as the shop's does, hence `unknown`.
   */
  onPress: () => unknown;
};

function Tile({ title, image, children, onPress }: TileProps) {
  const styles = useStyles();
  const theme = useTheme();
  // While `pending`, the tile is announced as busy and disabled, and a veil with the loading sign
  // lies over picture and title.
  const { press, pending } = useOnePressAtATime(onPress);
  return (
    <PressableOpacity
      accessibilityLabel={title}
      accessibilityState={{ busy: pending, disabled: pending }}
      onPress={press}
      style={styles.tile}
    >
      <View style={styles.picture}>
        {image ? <TintedImage image={image} size={40} color={theme.colorPrimary} /> : children}
      </View>
      <TextSemiBold numberOfLines={2} maxFontSizeMultiplier={1.2} style={styles.title}>
        {title}
      </TextSemiBold>
      {pending && (
        <View style={[StyleSheet.absoluteFill, styles.busy]}>
          <Loading absolute />
        </View>
      )}
    </PressableOpacity>
  );
}

/**
 * The basis of 30% puts three tiles in a row. On a screen 360 wide, 328 remain within the padding:
 * three tiles of about 98 and two gaps of 8 take 311, a fourth no longer fits. `flexGrow` shares
 * out the rest, so when five tiles are shown, the two in the second row grow to 160 each.
 */
const useStyles = makeStyles((theme) => ({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, padding: 16, paddingBottom: 4 },
  tile: {
    ...raisedCard(theme),
    flexGrow: 1,
    flexBasis: '30%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 88,
    paddingVertical: 8,
    paddingHorizontal: 4, // or "Stacjonarne" breaks on a small phone
  },
  picture: { height: 40, justifyContent: 'center' },
  title: { fontSize: 12, textAlign: 'center', color: theme.colorPrimary },
  busy: { borderRadius: 16, backgroundColor: '#0000000d' },
}));
