/*
 * Draws one type's page from the store: `TabContent` selects the measurements, newest first, and
 * finds the row of `measurementTypes` that gives the titles and units. With no measurements
 * `Empty` takes the whole page. Otherwise one list scrolls everything, with the chart and the
 * current value in its header and an `Item` for each measurement. The order matters throughout, as
 * each row finds the older value to compare with in the next place of the array.
 */
import { View } from 'react-native';
import { DateChart } from '@/components/charts/DateChart';
import { Icon } from '@/components/Icon';
import { List } from '@/components/List';
import { Text } from '@/components/Text';
import { TextButton } from '@/components/TextButton';
import { TextSemiBold } from '@/components/TextSemiBold';
import { formatDay } from '@/core/dates/formatDay';
import { useCurrentDay } from '@/core/dates/useCurrentDay';
import { navigate } from '@/core/navigation/navigate';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { measurementTypes, type MeasurementType } from '../measurementTypes';
import { currentOf, getMeasurementsByType } from '../selectors';
import type { Measurement } from '../store';

/** Everything about one type: the curve, the current value and the history, or that there is none. */
export function TabContent({ type }: { type: string }) {
  const styles = useStyles();
  // A type without measurements gives the selector's one shared empty array, so the result stays
  // the same object between renders.
  const items = useAppSelector((state) => getMeasurementsByType(state, type));
  // The `!` holds as long as `type` is a key of the table, as it is for the tabs built from it.
  const about = measurementTypes.find(({ key }) => key === type)!;
  // Leaving here also guards what follows: `currentOf` then surely finds an item, and `Chart`
  // takes its range from at least one value.
  if (items.length === 0) return <Empty variety={about.variety} />;

  // Newest first means that `items[index + 1]` is the next older measurement. The last row has
  // none and gets undefined. The badge counts all the measurements of this type, the ones dated
  // ahead included.
  return (
    <List
      data={items}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item, index }) => (
        <Item item={item} older={items[index + 1]} units={about.units} />
      )}
      ListHeaderComponent={
        <>
          <View style={styles.card}>
            <Chart items={items} about={about} />
            <Current current={currentOf(items)!} about={about} />
          </View>
          <View style={styles.historyTitle}>
            <Text accessibilityRole="header" style={styles.history}>
              Historia pomiarów
            </Text>
            <View style={styles.badge}>
              <Text maxFontSizeMultiplier={1.2} style={styles.count}>
                {items.length}
              </Text>
            </View>
          </View>
        </>
      }
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
      style={styles.list}
    />
  );
}

/**
 * The curve with its range in words. The label carries the lowest and the highest value, because
 * the line itself says nothing to a screen reader.
 */
function Chart({ items, about }: { items: Measurement[]; about: MeasurementType }) {
  const values = items.map(({ value }) => value);
  const written = (value: number) => `${value} ${about.units}`;
  // Values of 100, 90.5 and 89.9 in kg give "od 89.9 kg do 100 kg". An empty list would give
  // Infinity here, but the caller has already left in that case.
  const range = `od ${written(Math.min(...values))} do ${written(Math.max(...values))}`;
  return (
    <DateChart
      spread
      height={150}
      label={`${about.title}, ${range}`}
      points={items}
      caption={written}
    />
  );
}

/**
 * The value in large type, with a button to correct it if it was measured today. The button passes
 * the date besides the type, while the floating button of the screen passes the type alone.
 */
function Current({ current, about }: { current: Measurement; about: MeasurementType }) {
  const styles = useStyles();
  // Compared with `date` as text, so both must be written "YYYY-MM-DD". When the current value is
  // from an earlier day, or from a day ahead, there is no edit button.
  const today = useCurrentDay();
  const { type, value, date } = current;
  return (
    <View style={styles.current}>
      <View style={styles.currentTexts}>
        <Text style={styles.label}>{about.label}</Text>
        <TextSemiBold style={styles.value}>{`${value} ${about.units}`}</TextSemiBold>
      </View>
      {date === today && (
        <TextButton
          label="Edytuj"
          icon="pencil"
          isThin
          onPress={() => navigate('MeasurementsAdd', { type, date })}
        />
      )}
    </View>
  );
}

/** How much more it is than the one before: "+0.2 kg", "-1.0 kg". */
function getDiffValue(value: number, older: number | undefined, units: string): string {
  // The oldest measurement has nothing before it and counts as unchanged, so it shows "-" like a
  // repeated value.
  const difference = older === undefined ? 0 : value - older;
  if (difference === 0) return '-';
  // Only a rise needs a sign added, since a negative number brings its own: 90.5 after 100 gives
  // "-9.5 kg". `toFixed(1)` also hides the tail of binary fractions, as in 89.9 - 90.5.
  return `${difference > 0 ? '+' : ''}${difference.toFixed(1)} ${units}`;
}

/**
 * `older` is the measurement before this one in time, which stands below it in the list.
 */
type ItemProps = { item: Measurement; older?: Measurement; units: string };

function Item({ item: { date, value }, older, units }: ItemProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <View style={styles.day}>
        <Text maxFontSizeMultiplier={1.4} style={styles.date}>
          {date}
        </Text>
        <Text style={styles.dateInWords}>{formatDay(date, 'EEEE, dd MMMM yyyy')}</Text>
      </View>
      <Text style={styles.amount}>{`${value} ${units}`}</Text>
      <View style={styles.difference}>
        <Text style={styles.differenceText}>{getDiffValue(value, older?.value, units)}</Text>
      </View>
    </View>
  );
}

/**
 * Stands in for the whole list when there is nothing to show. `variety` has to be in the genitive,
 * as it ends the sentence: "pomiaru wagi".
 */
function Empty({ variety }: { variety: string }) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.empty}>
      <Text style={styles.emptyText}>{`Nie dodano jeszcze żadnego \npomiaru ${variety}`}</Text>
      <Icon name="trending-down-outline" size={60} color={theme.colorPrimary} />
    </View>
  );
}

/**
 * For the small texts in the light mode; otherwise the theme's secondary colour takes its place.
 */
const GREY = '#5f6e86';

/**
 * One set of styles serves all the components above. The bottom padding of `content` leaves room
 * under the last row for the floating button that the screen lays over the list.
 */
const useStyles = makeStyles((theme) => {
  const grey = theme.mode === 'light' ? GREY : theme.colorSecondary;
  return {
    list: { flex: 1 },
    content: { paddingBottom: 80 },
    card: {
      borderBottomLeftRadius: 26,
      borderBottomRightRadius: 26,
      backgroundColor: theme.bgLight,
      boxShadow: theme.mode === 'light' ? '0px 4px 10px #b5bfc640' : undefined,
    },
    current: { flexDirection: 'row', alignItems: 'center', padding: 20 },
    currentTexts: { flex: 1 },
    label: { fontSize: 24, color: theme.colorPrimary },
    value: { fontSize: 32, color: theme.colorPrimary },
    historyTitle: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 20 },
    history: { fontSize: 18, color: theme.colorPrimary },
    badge: {
      minWidth: 20,
      height: 20,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: 5,
      borderRadius: 10,
      backgroundColor: theme.mode === 'light' ? '#000' : theme.bgLightSecond,
    },
    count: { fontSize: 11, fontWeight: 'bold', color: '#fff' },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      marginHorizontal: 20,
      paddingVertical: 10,
      borderBottomWidth: 0.5,
      borderBottomColor: theme.borderColorLight,
    },
    day: { flex: 1 },
    date: { fontSize: 18, color: theme.colorPrimary },
    dateInWords: { fontSize: 11, color: grey },
    amount: { fontSize: 18, color: theme.colorPrimary },
    difference: {
      minWidth: 62,
      marginLeft: 10,
      paddingLeft: 10,
      borderLeftWidth: 1,
      borderLeftColor: theme.borderColorLight,
    },
    differenceText: { fontSize: 12, textAlign: 'center', color: grey },
    empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 60, padding: 20 },
    emptyText: { fontSize: 24, textAlign: 'center', color: theme.colorPrimary },
  };
});
