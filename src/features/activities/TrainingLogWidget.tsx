/*
 * Shows the activities logged on one day as a row of tiles, with the calories burned in total
 * above them. The entries come from the store through a selector for the given date, while
 * `useLoadedPart` tells whether the list is known yet. The tile for adding stands outside
 * `Loaded`, so it can be used whatever the state of loading. A day without entries shows two pale
 * examples, which lead to the same screen as that tile.
 */
import { useRef, useState } from 'react';
import { Image, ScrollView, View } from 'react-native';
import { Heading } from '@/components/Heading';
import { Icon } from '@/components/Icon';
import { Loaded } from '@/components/Loaded';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextBlack } from '@/components/TextBlack';
import { TextSemiBold } from '@/components/TextSemiBold';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { images } from '@/core/images';
import { useLoadedPart } from '@/core/loading/useLoadedPart';
import { navigate } from '@/core/navigation/navigate';
import { useAppSelector } from '@/core/store/useAppSelector';
import { flatCard } from '@/core/theme/cards';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import type { ActivityEntry } from './records';
import { activitiesPart, getAll } from './actions';
import { getActivitiesFromDate, getActivityById } from './selectors';

/** The day's activities, and the way to log another one. */
export default function TrainingLogWidget({ date }: { date: string }) {
  const styles = useStyles();
  // Ties the widget to its part of the store: where its loading state is found, which thunk loads
  // it, and what handles an error.
  const loaded = useLoadedPart(activitiesPart, getAll, checkAuthError);
  const activities = useAppSelector((state) => getActivitiesFromDate(state, date));
  // Shared by the add tile and the examples, so both open the choice for the day shown here and
  // not for today.
  const add = () => navigate('AddActivity', { date });
  // The total waits for `isKnown`, since an empty list would otherwise read as 0 kcal before
  // anything is loaded. `key={date}` mounts the row anew for another day, which gives it new
  // examples and its initial scroll position.
  return (
    <View style={styles.widget}>
      <View style={styles.header}>
        <Heading size={16} style={styles.title}>
          Twoje aktywności
        </Heading>
        {loaded.isKnown && <BurnedKcal activities={activities} />}
      </View>
      <View style={styles.row}>
        <AddTile onPress={add} />
        <Loaded of={loaded} small>
          <Activities key={date} activities={activities} date={date} handleAdd={add} />
        </Loaded>
      </View>
    </View>
  );
}

function BurnedKcal({ activities }: { activities: readonly ActivityEntry[] }) {
  const styles = useStyles();
  // Fractions are cut off entry by entry, before adding: 150.9 and 99.9 make 249, not 250. No
  // entries make 0.
  const total = activities.reduce((sum, entry) => sum + Math.trunc(entry.burned_calories), 0);
  // Made one accessible element, so that a screen reader speaks the label as a sentence instead of
  // reading the pieces apart.
  return (
    <View accessible accessibilityLabel={`Spalone ${total} kcal`} style={styles.burned}>
      <Text style={styles.burnedLabel}>Spalone</Text>
      <Image source={images.icns_kcal} style={styles.flame} />
      <Text style={styles.burnedLabel}>
        <TextBlack style={styles.total}>{total}</TextBlack> kcal
      </Text>
    </View>
  );
}

function AddTile({ onPress }: { onPress: () => void }) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <PressableOpacity
      accessibilityLabel="Uzupełnij aktywności"
      onPress={onPress}
      style={[styles.tile, styles.addTile]}
    >
      <Icon name="add" size={24} color={theme.colorPrimary} />
      <TextSemiBold style={styles.addLabel}>Uzupełnij</TextSemiBold>
    </PressableOpacity>
  );
}

type ActivitiesProps = {
  activities: readonly ActivityEntry[];
  date: string;
  handleAdd: () => void;
};

function Activities({ activities, date, handleAdd }: ActivitiesProps) {
  const styles = useStyles();
  const list = useRef<ScrollView>(null);
  // Chosen once, so that the examples don't change with every drawing.
  const [examples] = useState(() => [randomFromRange(1, 11), randomFromRange(12, 24)]);
  // A change in the content's width, such as an entry more or less, brings the row back to its
  // start without animation.
  return (
    <ScrollView
      ref={list}
      horizontal
      showsHorizontalScrollIndicator={false}
      onContentSizeChange={() => list.current?.scrollTo({ x: 0, animated: false })}
      contentContainerStyle={styles.tiles}
    >
      {activities.length > 0
        ? activities.map((entry) => <Item key={entry.id} entry={entry} date={date} />)
        : examples.map((id) => <ItemPlaceholder key={id} id={id} handlePress={handleAdd} />)}
    </ScrollView>
  );
}

/**
 * Both ends are included. For 12 and 24 there are 13 values: a random 0 gives 12, and 0.99 gives
 * floor(12.87) + 12 = 24.
 */
const randomFromRange = (min: number, max: number) =>
  Math.floor(Math.random() * (max - min + 1)) + min;

function Item({ entry, date }: { entry: ActivityEntry; date: string }) {
  const styles = useStyles();
  const theme = useTheme();
  const { id, activity_title, duration, burned_calories } = entry;
  // Undefined when the entry belongs to no activity of the catalogue. The name then comes from the
  // entry itself and the picture is the one for own activities.
  const activity = getActivityById(entry.activity_id);
  // Unlike `add`, this passes the `id` of the entry and its values along, so the next screen knows
  // which entry is meant and what it holds.
  const open = () =>
    navigate('Activity', {
      date,
      activity,
      id,
      title: activity_title,
      duration,
      calories: burned_calories,
    });
  // Some catalogue titles hold a line break before the bracket. 'Jazda na rowerze I \n(<8.5km/h)'
  // becomes 'Jazda na rowerze I (<8.5km/h)'. A string as the pattern replaces the first break, and
  // no catalogue title has a second one.
  const name = (activity?.title ?? activity_title).replace('\n', '');
  return (
    <PressableOpacity
      accessibilityLabel={`${name}, ${duration} min, ${burned_calories} kcal`}
      onPress={open}
      style={styles.tile}
    >
      <Image source={images[`activities_${activity?.img ?? 'own'}`]} style={styles.picture} />
      <View style={styles.kcal}>
        <Icon name="flame" size={16} color={theme.colorPrimary} />
        <Text style={styles.kcalText}>{burned_calories} kcal</Text>
      </View>
      <View style={styles.duration}>
        <Text style={styles.durationText}>{duration} min</Text>
      </View>
    </PressableOpacity>
  );
}

/** An example of an activity, on a day without any. */
function ItemPlaceholder({ id, handlePress }: { id: number; handlePress: () => void }) {
  const styles = useStyles();
  // The assertion rests on the ranges in `Activities`: the catalogue has an item for each id from
  // 1 to 24. A range reaching 52, which the catalogue skips, could pick an id without an activity,
  // and the destructuring would throw.
  const { img } = getActivityById(id)!;
  return (
    <PressableOpacity
      accessibilityLabel="Dodaj aktywność"
      onPress={handlePress}
      style={[styles.tile, styles.placeholder]}
    >
      <Image source={images[`activities_${img}`]} style={[styles.picture, styles.pale]} />
    </PressableOpacity>
  );
}

/**
 * Also the least height of the row, which keeps its size while the entries are loading.
 */
const TILE = 100;

/**
 * `placeholder` and `addTile` are laid over `tile` in style arrays, where the later style wins;
 * that is how the dashed border replaces that of the card. The calories and the duration are
 * positioned absolutely, so they don't push the picture out of the centre.
 */
const useStyles = makeStyles((theme) => ({
  widget: { paddingVertical: 16 },
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    marginBottom: 12,
    paddingHorizontal: 16,
  },
  title: { lineHeight: 28 },
  burned: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  burnedLabel: { fontSize: 14, color: theme.colorPrimary },
  flame: { width: 16, height: 16 },
  total: { fontSize: 16 },
  row: { flexDirection: 'row', minHeight: TILE, paddingLeft: 16 },
  tiles: { gap: 10, paddingHorizontal: 10 },
  tile: {
    ...flatCard(theme),
    width: TILE,
    height: TILE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
  },
  addTile: { gap: 4 },
  addLabel: { fontSize: 13, color: theme.colorPrimary },
  placeholder: { borderStyle: 'dashed', borderColor: theme.inputBorder },
  picture: { width: 48, height: 48 },
  pale: { opacity: theme.mode === 'light' ? 0.4 : 0.6 },
  kcal: {
    position: 'absolute',
    left: 6,
    bottom: 5,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
  },
  kcalText: { fontSize: 12, color: theme.colorPrimary },
  duration: {
    position: 'absolute',
    top: 5,
    right: 5,
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 9,
    backgroundColor: '#000',
  },
  durationText: { fontSize: 11, color: '#fff' },
}));
