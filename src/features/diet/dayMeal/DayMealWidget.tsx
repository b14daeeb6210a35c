/*
 * Draws the card for the recipe of the day: its date, its picture with energy and title, and a
 * button to the list of all recipes. The current day and the store decide which recipe is shown,
 * and the loading status matters just while there is no recipe at all. DayMealPreview gets the
 * chosen record and opens it in DayMealModal, or draws nothing when it has no picture. The waiting
 * box and the preview share one ratio, so the button below keeps its place when the picture
 * arrives.
 */
import { Image, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Loading } from '@/components/Loading';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextBlack } from '@/components/TextBlack';
import { TextSemiBold } from '@/components/TextSemiBold';
import { fade } from '@/components/fade';
import { Heading } from '@/components/Heading';
import { formatDay } from '@/core/dates/formatDay';
import { useCurrentDay } from '@/core/dates/useCurrentDay';
import { images } from '@/core/images';
import { isOnItsWay } from '@/core/loading/useLoaded';
import { navigate } from '@/core/navigation/navigate';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import type { DayMeal } from '../records';
import { getDayMeal } from '../selectors';
import { hasEnergy } from './hasEnergy';
import { useLoadedDayMeals } from './useLoadedDayMeals';

/** The recipe of the day, or the latest one there is, and the way to the others. */
export function DayMealWidget() {
  const styles = useStyles();
  const theme = useTheme();
  // The day comes from a hook and not from a date read once, so the recipe can change when the
  // widget is looked at after midnight.
  const day = useCurrentDay();
  // Calling useLoadedDayMeals is also what ties the widget to the loading of the list; here just
  // its status is needed.
  const isLoading = isOnItsWay(useLoadedDayMeals().status);
  // Without a recipe for the day the latest one is given; with none at all the record has a null
  // date.
  const meal = useAppSelector((state) => getDayMeal(state, day));
  // Both conditions are needed. A reload with a recipe at hand keeps showing it, and a load that
  // ended without one does not leave the spinner turning.
  const isAwaited = meal.date === null && isLoading;

  // The printed date is the recipe's own, so an older recipe standing in is not passed off as
  // today's. In the link to the list, initial: false keeps the Diet tab's first screen beneath it,
  // which gives the way back somewhere to go.
  return (
    <View style={styles.widget}>
      <Heading size={22} style={styles.title}>
        Posiłek dnia
      </Heading>
      <Text style={styles.date}>{formatDay(meal.date ?? '', 'EEEE, d MMMM yyyy')}</Text>
      {isAwaited ? (
        <View style={styles.awaited}>
          <Loading />
        </View>
      ) : (
        <DayMealPreview meal={meal} />
      )}
      <PressableOpacity
        // The list lives in the Diet tab, which may not have been opened yet.
        onPress={() => navigate('Diet', { screen: 'DayMealsList', initial: false })}
        style={styles.others}
      >
        <Icon name="restaurant" size={18} color={theme.colorPrimary} />
        <TextSemiBold style={styles.othersLabel}>Zobacz pozostałe posiłki</TextSemiBold>
        <Icon name="chevron-forward" size={18} color={theme.colorPrimary} />
      </PressableOpacity>
    </View>
  );
}

/** Width to height. */
const PREVIEW_RATIO = 1.3;

/** The picture of a recipe's film; a press opens the recipe. Without a picture there is nothing. */
function DayMealPreview({ meal }: { meal: DayMeal }) {
  const styles = useStyles();
  const { date, title, energy, video } = meal;
  // Date, heading and button of the widget remain when the preview is left out.
  if (!video?.thumbnail) return null;
  // The badge appears for an energy of 0 as well, since hasEnergy and not truthiness decides. The
  // title is cut after two lines in the caption, while the spoken label has it whole.
  return (
    <PressableOpacity
      accessibilityLabel={hasEnergy(energy) ? `${title}, ${energy} kcal` : title}
      onPress={() => navigate('DayMealModal', { date: date ?? '', title })}
      pressedOpacity={0.7}
      style={styles.card}
    >
      <Picture uri={video.thumbnail} placeholder="meal_placeholder" style={styles.picture} />
      {hasEnergy(energy) && (
        <View style={styles.badge}>
          <Image source={images.icns_kcal} style={styles.flame} />
          <TextBlack style={styles.energy}>{energy}</TextBlack>
          <Text style={styles.unit}>kcal</Text>
        </View>
      )}
      <View style={styles.caption}>
        <TextSemiBold numberOfLines={2} style={styles.recipe}>
          {title}
        </TextSemiBold>
        <Icon name="play-circle" size={40} color="#fff" />
      </View>
    </PressableOpacity>
  );
}

/**
 * A widget 422 wide leaves 390 inside its padding, and both awaited and card are then 300 high.
 * The caption's top padding belongs to its shade: a smaller one would shorten the fade and bring
 * its edge closer to the title.
 */
const useStyles = makeStyles((theme) => ({
  widget: { padding: 16 },
  title: { lineHeight: 28 },
  date: { marginBottom: 12, fontSize: 15, lineHeight: 20, color: theme.colorThird },
  awaited: { aspectRatio: PREVIEW_RATIO },
  others: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 48,
    marginTop: 12,
    borderWidth: 1,
    borderColor: theme.borderColorLight,
    borderRadius: 24,
    backgroundColor: theme.bgLight,
  },
  othersLabel: { fontSize: 16, color: theme.colorPrimary },
  card: { overflow: 'hidden', aspectRatio: PREVIEW_RATIO, borderRadius: 16 },
  picture: { width: '100%', height: '100%' },
  badge: {
    position: 'absolute',
    top: 12,
    right: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 5,
    paddingHorizontal: 10,
    borderRadius: 16,
    backgroundColor: '#fff',
  },
  flame: { width: 18, height: 18 },
  energy: { fontSize: 16, color: '#000' },
  unit: { fontSize: 14, color: '#000' },
  caption: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: 56, // the shade begins this far above the texts
    paddingBottom: 12,
    paddingHorizontal: 14,
    ...fade('rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.75) 65%'),
  },
  recipe: { flex: 1, fontSize: 18, lineHeight: 23, color: '#fff' },
}));
