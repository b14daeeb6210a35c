/*
 * Shows one category with its picture and lets the user set how many days the challenge lasts. The
 * category comes from the route's `type`, and the form holds a single value, `days`, which the
 * duration buttons write and the caption above them reads. Pressing start submits the form, whose
 * hook turns the value into a new challenge, dispatches it and goes to the main tabs if this
 * screen is still in focus.
 */
import { number, object } from 'valibot';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { fade } from '@/components/fade';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useField } from '@/core/forms/useField';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { categories, daysToLabel } from '../tables';
import { RangeBtns, StartBtn } from './parts';
import { useChallengeForm } from './useChallengeForm';

/** A challenge of one category: only its length is left to choose. */
export default function ChallengeScreen() {
  const styles = useStyles();
  const theme = useTheme();
  // The bottom inset is added as padding, so that the start button stays clear of the system's
  // gesture area.
  const insets = useSafeAreaInsets();
  const { type } = useRouteParams('ChallengeAdd');
  // A `type` that isn't in the table falls back to the first category, so the code below can count
  // on having one. The `!` holds as long as the table has at least one row.
  const category = categories.find((known) => known.type === type) ?? categories[0]!;
  const form = useChallengeForm({
    defaultValues: { days: 7 },
    rules: object({ days: number() }),
    // The category is fixed by the route and so isn't a form value. Left at the default, the form
    // gives `challenge_days: 7` with the category's `api_type`, not the `type` used for the
    // lookup.
    challengeOf: ({ days }) => ({ challenge_type: category.api_type, challenge_days: days }),
  });
  const days = useField(form, 'days');
  // Read from the store and not from the form: it holds the start button in its pending state even
  // when nothing is being submitted.
  const isLoading = useAppSelector(({ challenges }) => challenges.pending);

  return (
    <View style={[styles.screen, { paddingBottom: insets.bottom }]}>
      <View style={styles.preview}>
        <View style={[styles.ground, fade(category.bg, theme.bg)]} />
        <Picture placeholder={category.img} isWhole style={styles.picture} />
      </View>
      <TextSemiBold style={styles.label}>{category.label}</TextSemiBold>
      <Text style={styles.duration}>
        Przez <TextSemiBold style={styles.days}>{daysToLabel(days.value)}</TextSemiBold>
      </Text>
      <RangeBtns field={days} />
      <StartBtn form={form} bg={category.bg} pending={isLoading} />
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  preview: { flex: 1, alignItems: 'center' },
  ground: { position: 'absolute', top: 0, left: 0, right: 0, height: '50%' },
  picture: { flex: 1, width: 400, maxWidth: '100%' },
  label: { fontSize: 30, lineHeight: 38, textAlign: 'center', color: theme.colorPrimary },
  duration: { marginBottom: 8, fontSize: 20, textAlign: 'center', color: theme.colorPrimary },
  days: { color: '#0774e2' },
}));
