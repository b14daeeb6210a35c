/*
 * Lays out the training hub as one scrolling page whose sections depend on the account. Three
 * selectors decide what appears: children's accounts lose the plan tile and the article rows, the
 * social setting brings in the video courses, and the play service brings in the breathing
 * techniques. The tiles hold no data of their own; pressing one navigates to another screen, for a
 * technique with its id as a parameter.
 */
import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import { Image, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { fade } from '@/components/fade';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextBlack } from '@/components/TextBlack';
import { TextSemiBold } from '@/components/TextSemiBold';
import { TintedImage } from '@/components/TintedImage';
import { images, type ImageKey } from '@/core/images';
import { navigate } from '@/core/navigation/navigate';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { hasPlayService, hasSocialEnabled, isKids } from '@/features/account/selectors';
import { HorizontalWidget } from '@/features/articles/HorizontalWidget';
import { breathPicture, getCategories } from '../breathing/techniques';
import { MovaraWidget } from './MovaraWidget';

/** The hub of everything about training. */
export default function TrainingBrowseScreen() {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  // Shared by the ScrollView and useScrollToTop, which scrolls the page back up when the tab that
  // is already open gets pressed again. Without the ref on the ScrollView the hook would have
  // nothing to scroll.
  const scroll = useRef<ScrollView>(null);
  // Guards two separate places below, the plan tile and the article rows, so a change to what
  // children see has to cover both.
  const isKidsAccount = useAppSelector(isKids);
  // Necessary but not sufficient for the courses: MovaraWidget also draws nothing when its own
  // loading hook reports no access.
  const isSocial = useAppSelector(hasSocialEnabled);
  const hasPlay = useAppSelector(hasPlayService);
  useScrollToTop(scroll);
  return (
    <View style={[styles.screen, { paddingTop: insets.top }]}>
      <ScrollView ref={scroll}>
        <View style={styles.tiles}>
          {!isKidsAccount && <TrainingPlanWidget />}
          <SquareLink
            title="Zuvuviza zururedove"
            img="navTrainingLog"
            handlePress={() => navigate('TrainingLog23')}
          />
          <SquareLink
            title="Atlas ćwiczeń"
            img="navExercisesAtlas"
            handlePress={() => navigate('ExercisesAtlas')}
          />
        </View>
        {/* Without the community the courses have a main tab of their own. */}
        {isSocial && <MovaraWidget />}
        {!isKidsAccount && (
          <>
            <HorizontalWidget target="training-1" size={0.75} />
            <HorizontalWidget target="training-2" size={0.6} />
          </>
        )}
        {hasPlay && <CategoriesWidget />}
      </ScrollView>
    </View>
  );
}

/**
 * The order of the children matters, as later ones are painted over earlier ones: picture, shade,
 * then logo and words. Picture and shade are positioned absolutely, so `space-between` spreads
 * just the logo, the title and the link to more over the height of 230. The pictures are hidden
 * from screen readers because the label on the whole tile already speaks for them.
 */
function TrainingPlanWidget() {
  const styles = useStyles();
  return (
    <PressableOpacity
      accessibilityLabel="Twój plan treningowy"
      pressedOpacity={1}
      onPress={() => navigate('TrainingPlan')}
      style={styles.plan}
    >
      <Image aria-hidden source={images.promo_training} style={styles.planPicture} />
      <View style={styles.planShade} />
      <Image aria-hidden source={images.squareLogo} style={styles.logo} />
      <View>
        <TextSemiBold maxFontSizeMultiplier={1.3} style={styles.planSmall}>
          Twój plan
        </TextSemiBold>
        <TextBlack maxFontSizeMultiplier={1.3} style={styles.planLarge}>
          treningowy
        </TextBlack>
      </View>
      <View style={styles.more}>
        <TextSemiBold style={styles.moreText}>Więcej</TextSemiBold>
        <Icon name="chevron-forward" size={24} color="#fff" />
      </View>
    </PressableOpacity>
  );
}

/**
 * Without `img` the tile shows its title alone.
 */
type SquareLinkProps = { title: string; img?: ImageKey; handlePress: () => void };

/**
 * Takes an equal share of its row through `flex: 1`, and its height follows from the width. On a
 * screen 400 wide, padding and gap leave 356 for two tiles: 178 each, and 178 / 1.2 ≈ 148 high.
 * The plan tile is as wide as the row, so these two wrap below it, or come first when it is
 * absent.
 */
function SquareLink({ title, img, handlePress }: SquareLinkProps) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <PressableOpacity accessibilityLabel={title} onPress={handlePress} style={styles.tile}>
      {img && <TintedImage image={img} size={40} color={theme.colorPrimary} />}
      <TextSemiBold style={styles.tileText}>{title}</TextSemiBold>
    </PressableOpacity>
  );
}

/**
 * Draws a tile for each technique in the order of the list, so adding one there is enough to show
 * it here. Tiles start at 45% of the width and grow, which puts two in a row; a last odd one would
 * fill its row alone.
 */
function CategoriesWidget() {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.breathing}>
      <TextBlack accessibilityRole="header" style={styles.heading}>
        Ćwiczenia oddechowe
      </TextBlack>
      <Text style={styles.subheading}>Poświęć tylko kilka minut, aby osiągnąć cel.</Text>
      <View style={styles.grid}>
        {getCategories().map((technique) => (
          <PressableOpacity
            key={technique.id}
            accessibilityLabel={technique.title}
            onPress={() => navigate('BreathingBrowse', { id: technique.id })}
            style={styles.breath}
          >
            <TintedImage image={breathPicture(technique)} size={60} color={theme.colorPrimary} />
            <Text style={styles.breathText}>{technique.title}</Text>
          </PressableOpacity>
        ))}
      </View>
    </View>
  );
}

const useStyles = makeStyles((theme) => {
  // The common look of the link tiles and the breathing tiles. Both spread it first, so a key they
  // set themselves would win over the one from here. The shadow belongs to the light mode; in dark
  // mode the border alone sets a card apart.
  const card = {
    borderWidth: 1,
    borderColor: theme.borderColorLight,
    borderRadius: 16,
    backgroundColor: theme.bgLight,
    boxShadow: theme.mode === 'light' ? '0px 2px 8px #0000000f' : undefined,
  } as const;
  return {
    screen: { flex: 1, backgroundColor: theme.bg },
    tiles: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'flex-start',
      gap: 12,
      padding: 16,
    },
    plan: {
      width: '100%',
      height: 230,
      justifyContent: 'space-between',
      padding: 16,
      overflow: 'hidden',
      borderRadius: 16,
      backgroundColor: '#000',
    },
    planPicture: { position: 'absolute', top: 0, right: -80, width: 320, height: 320 },
    planShade: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      height: 110,
      ...fade('#0000', '#000000e6 80%'),
    },
    logo: { width: 60, height: 60 },
    planSmall: { fontSize: 24, color: '#fff' },
    planLarge: { fontSize: 32, lineHeight: 38, color: '#fff' },
    more: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', marginRight: -4 },
    moreText: { fontSize: 16, color: '#fff' },
    tile: {
      ...card,
      flex: 1,
      aspectRatio: 1.2,
      alignItems: 'center',
      justifyContent: 'center',
      gap: 10,
      padding: 10,
    },
    tileText: { fontSize: 14, textAlign: 'center', color: theme.colorPrimary },
    breathing: { padding: 16 },
    heading: { fontSize: 24, color: theme.colorPrimary },
    subheading: {
      marginTop: 2,
      fontSize: 14,
      color: theme.mode === 'light' ? '#5f6e86' : theme.colorSecondary,
    },
    grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginTop: 14 },
    breath: {
      ...card,
      flexBasis: '45%',
      flexGrow: 1,
      alignItems: 'center',
      gap: 10,
      padding: 16,
    },
    breathText: { fontSize: 13, lineHeight: 18, textAlign: 'center', color: theme.colorPrimary },
  };
});
