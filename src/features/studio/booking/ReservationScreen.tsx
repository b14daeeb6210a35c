/*
 * Loads what the studio allows and decides between the booking form and a notice with a phone
 * number. The form state is created here, above Loaded, and handed down, while the loaded info
 * comes as a separate prop. The header button reloads that info and also raises a counter, through
 * which the parts below learn that their own data should be read again.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { HeaderBtnReloadAsync } from '@/components/header/HeaderBtnReloadAsync';
import { Icon } from '@/components/Icon';
import { Loaded } from '@/components/Loaded';
import { Skeleton } from '@/components/Skeleton';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { getSaidText } from '@/core/errors/getErrorText';
import { useHeader } from '@/core/navigation/useHeader';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { CallButton } from '../parts/CallButton';
import { useCurrent } from '../parts/useCurrent';
import { initReservationDataAPI } from '../requests';
import { ReservationForm } from './ReservationForm';
import { useBookingForm } from './useBookingForm';

/** Books meetings and classes: a client for themselves, a manager for a guest of the studio. */
export default function ReservationScreen() {
  const styles = useStyles();
  // Outlives what is loaded below: the choice stays.
  const form = useBookingForm();
  // Gives Loaded its state, and this screen the failure for the error text and the reload for the
  // header.
  const info = useCurrent(initReservationDataAPI);
  const [refreshCount, setRefreshCount] = useState(0);
  // Two things must happen at one press: the counter tells the form below to read its hours anew,
  // and reload does the same for the info. The result of reload is returned so that the header
  // button can follow it.
  const refresh = () => {
    setRefreshCount(refreshCount + 1);
    return info.reload();
  };
  useHeader({ headerRight: () => <HeaderBtnReloadAsync handlePress={refresh} /> });
  // A maximum of 0 or none at all normally means the notice. A booking that still goes on is the
  // exception: its form must stay reachable, or a booking with a lost answer could not be
  // finished.
  return (
    <View style={styles.screen}>
      <Loaded
        of={info}
        errorText={getSaidText(info.failure)}
        placeholder={<ReservationFormLoader />}
      >
        {(data) =>
          data.maxReservations || form.goesOn() ? (
            <ReservationForm info={data} refreshCount={refreshCount} form={form} />
          ) : (
            <ReservationNotAllowed phone={data.studioPhone} />
          )
        }
      </Loaded>
    </View>
  );
}

/**
 * Shows the heading 'Twój cel wizyty' before any data is there, so seeing that text doesn't mean
 * the form has loaded.
 */
function ReservationFormLoader() {
  const styles = useStyles();
  // `accessible` makes a single element of the block, so a screen reader announces the loading and
  // not the heading and bars. The opacities double as keys and have to differ from one another.
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel="Ładowanie"
      style={styles.loader}
    >
      <TextSemiBold style={styles.heading}>Twój cel wizyty</TextSemiBold>
      {[1, 0.8, 0.6].map((opacity) => (
        <Skeleton key={opacity} style={{ height: 60, borderRadius: 12, opacity }} />
      ))}
    </View>
  );
}

/**
 * Reached when the info allows no reservations and no booking is going on. The phone may be
 * missing from the info, so it is passed on as optional.
 */
function ReservationNotAllowed({ phone }: { phone?: string }) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.notAllowed}>
      <Icon name="chatbox-outline" size={64} color={theme.colorPrimary} />
      <TextSemiBold style={styles.notAllowedTitle}>
        {'Brak możliwości \numówienia spotkania.'}
      </TextSemiBold>
      <Text style={styles.notAllowedText}>
        Jeśli to błąd lub posiadasz aktywne wejścia, prosimy o kontakt
      </Text>
      <CallButton phone={phone} />
    </View>
  );
}

/**
 * The screen and the notice both need flex: 1, or the notice would not be centred in the full
 * height.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  loader: { gap: 8, padding: 16 },
  heading: { fontSize: 19, color: theme.colorPrimary },
  notAllowed: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  notAllowedTitle: {
    fontSize: 22,
    lineHeight: 28,
    textAlign: 'center',
    color: theme.colorPrimary,
  },
  notAllowedText: {
    fontSize: 16,
    lineHeight: 23,
    textAlign: 'center',
    color: theme.colorSecondary,
  },
}));
