/*
 * Opens the measurements part with two fixed menu entries and, below them, a row for each
 * measurement type with its latest value. The screen loads the measurements and wraps everything
 * in Loaded, while the rows read the store themselves. Each row leads to the browse screen by its
 * position in measurementTypes.
 */
import { Image, ScrollView, View } from 'react-native';
import { Heading } from '@/components/Heading';
import { Icon } from '@/components/Icon';
import { Loaded } from '@/components/Loaded';
import { MenuList, type MenuListItem } from '@/components/MenuList';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { images } from '@/core/images';
import { useLoadedPart } from '@/core/loading/useLoadedPart';
import { navigate } from '@/core/navigation/navigate';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { getGender } from '@/features/account/selectors';
import { getAll } from './actions';
import { measurementTypes } from './measurementTypes';
import { getLatestMeasurements } from './selectors';

/**
 * Stands outside the component because nothing in it depends on props or state, so the list keeps
 * its identity between renders.
 */
const menuMain: MenuListItem[] = [
  {
    id: 1,
    title: 'Jak prawidłowo dokonać pomiaru \nobwodów ciała?',
    navigate: { routeName: 'MeasurementsInfo' },
  },
  {
    id: 2,
    title: 'Aktualizuj wszystkie pomiary',
    navigate: { routeName: 'MeasurementsAddAll' },
  },
];

/** The way into body measurements: how to measure, all values at once, and the latest of each. */
export default function IntroScreen() {
  const styles = useStyles();
  // Only the load state is used here; the values reach the rows through getLatestMeasurements.
  const measurements = useLoadedPart((state) => state.measurements, getAll);
  return (
    <View style={styles.screen}>
      <Loaded of={measurements}>
        <ScrollView contentContainerStyle={styles.content}>
          <MenuList items={menuMain} />
          <LatestMeasurements />
        </ScrollView>
      </Loaded>
    </View>
  );
}

function LatestMeasurements() {
  const styles = useStyles();
  const theme = useTheme();
  // Anything but 'male', an unknown gender included, leads to the female pictures.
  const isMale = useAppSelector(getGender) === 'male';
  // Keyed by measurement type; a type that was never measured has no value here.
  const latest = useAppSelector(getLatestMeasurements);
  return (
    <>
      <Heading size={20} style={styles.title}>
        Ostatnie pomiary
      </Heading>
      {measurementTypes.map(({ key, label, units, img, imgFemale }, index) => {
        // Compared with undefined and not by truthiness, so a 0 would still be written as a value.
        const value = latest[key];
        // A value of 70 is written as 70 and its units, a missing one as three dots. The
        // accessibility label says "brak pomiaru" instead, since dots mean little when read aloud.
        const written = value === undefined ? '...' : `${value} ${units}`;
        return (
          <PressableOpacity
            key={key}
            accessibilityLabel={`${label}, ${value === undefined ? 'brak pomiaru' : written}`}
            onPress={() => navigate('MeasurementsBrowse', { index })}
            style={styles.row}
          >
            <View style={styles.frame}>
              <Image
                aria-hidden
                source={images[isMale ? img : imgFemale]}
                resizeMode="contain"
                style={styles.picture}
              />
            </View>
            <View style={styles.texts}>
              <Text style={styles.label}>{label}</Text>
              <TextSemiBold style={value === undefined ? styles.missing : styles.value}>
                {written}
              </TextSemiBold>
            </View>
            <Icon name="chevron-forward" size={20} color={theme.colorSecondary} />
          </PressableOpacity>
        );
      })}
    </>
  );
}

/**
 * The frame stays light in the dark theme too, as a pale blue in place of white, and a missing
 * value is set smaller and in grey so that it doesn't pass for a measurement.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  content: { padding: 16 },
  title: { marginTop: 25, marginBottom: 5 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 15, paddingVertical: 8 },
  frame: {
    padding: 4,
    borderWidth: 1,
    borderColor: theme.borderColorLight,
    borderRadius: 16,
    backgroundColor: theme.mode === 'light' ? '#fff' : '#bbc9f4',
  },
  picture: { width: 60, height: 60, borderRadius: 12 },
  texts: { flex: 1 },
  label: { fontSize: 16, color: theme.colorSecondary },
  value: { fontSize: 20, color: theme.colorPrimary },
  missing: { fontSize: 14, color: '#5f6e86' },
}));
