/*
 * Shows a card asking for a rating to an invited user, unless the prompt has been put off. The
 * invitation comes from the `auth` state and the quiet period from a date stored on the phone; the
 * hook combines the two and the box only draws. Closing the card writes a new date through the
 * same stored text that decides whether the card shows.
 */
import { View } from 'react-native';
import { IconButton } from '@/components/IconButton';
import { PillButton } from '@/components/PillButton';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { attempt } from '@/core/attempt';
import { addDays, today } from '@/core/dates/day';
import { useCurrentDay } from '@/core/dates/useCurrentDay';
import { useStoredText } from '@/core/loading/storedText';
import { useOnReturn } from '@/core/loading/useOnReturn';
import { redirectToRating } from '@/core/navigation/redirects';
import { useAppSelector } from '@/core/store/useAppSelector';
import { flatCard } from '@/core/theme/cards';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';

/** The last day on which nobody is asked. */
export const SILENT_UNTIL = '@silentRatingUntilDate';
const SILENT_DAYS = 7;

/** Asks whoever the service invites to rate it. */
export function RatingPrompt() {
  const { showPrompt, closeAndSilent } = useRatingPrompt();
  return showPrompt && <RatingBox handleOpen={redirectToRating} handleClose={closeAndSilent} />;
}

function useRatingPrompt() {
  // Only a literal `true` invites; a value that is missing or null counts as no invitation.
  const isInvited = useAppSelector(({ auth }) => auth.serviceSatisfaction === true);
  const { text: until, read, write } = useStoredText(SILENT_UNTIL);
  useOnReturn(() => void read()); // the survey writes it too
  const day = useCurrentDay();
  // Undefined means the date hasn't been read yet, so the card stays hidden rather than flashing
  // up; null means none was ever stored, so it may show. Days are compared as text by their first
  // ten characters, and the stored day itself is still silent.
  const isSilent = until === undefined || (until !== null && day <= until.slice(0, 10));
  return {
    showPrompt: isInvited && !isSilent,
    // `today()` is taken at the press, not at the last render. Closed on 4 May, it stores 11 May,
    // and the card may return on 12 May.
    closeAndSilent: () => attempt(() => write(addDays(today(), SILENT_DAYS))),
  };
}

type BoxProps = { handleOpen: () => void; handleClose: () => unknown };

function RatingBox({ handleOpen, handleClose }: BoxProps) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.box}>
      <TextSemiBold style={styles.title}>Oceń nas!</TextSemiBold>
      <Text style={styles.text}>
        Zależy nam, aby w pełni sprostać Twoim oczekiwaniom, dlatego prosimy o ocenę naszych usług.
      </Text>
      <PillButton
        label="Kliknij i oceń"
        color={theme.mode === 'light' ? '#17171b' : '#42485a'}
        height={40}
        fontSize={14}
        onPress={handleOpen}
        style={styles.button}
      />
      <IconButton
        icon="close"
        label="Zamknij"
        action={handleClose}
        spins={false}
        style={styles.close}
      />
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  box: { ...flatCard(theme), marginTop: 16, marginHorizontal: 16, padding: 16 },
  title: { fontSize: 18, color: theme.colorPrimary },
  text: { marginTop: 6, marginRight: 30, fontSize: 14, color: theme.colorSecondary },
  button: { alignSelf: 'flex-start', marginTop: 12, paddingHorizontal: 18 },
  close: { position: 'absolute', top: 4, right: 4 },
}));
