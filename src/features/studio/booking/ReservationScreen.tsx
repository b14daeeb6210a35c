import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import * as v from 'valibot';
import { BaseNotify } from '@/components/alerts/BaseNotify';
import { notifySuccess } from '@/components/alerts/notifySuccess';
import { Collapsible } from '@/components/Collapsible';
import { FormButton } from '@/components/FormButton';
import { HeaderBtnReloadAsync } from '@/components/header/HeaderBtnReloadAsync';
import { Icon } from '@/components/Icon';
import { FormScroll, type FormScrollHandle } from '@/components/keyboard/FormScroll';
import { Loaded } from '@/components/Loaded';
import { Skeleton } from '@/components/Skeleton';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { getErrorText } from '@/core/errors/getErrorText';
import { useAppForm } from '@/core/forms/useAppForm';
import { useLoaded } from '@/core/loading/useLoaded';
import { getFocusedScreen } from '@/core/navigation/getFocusedScreen';
import { navigate } from '@/core/navigation/navigate';
import { useHeader } from '@/core/navigation/useHeader';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { uuidv4 } from '@/core/uuidv4';
import { isEmployeeStudio, isManagerStudio } from '@/features/account/selectors';
import { ignoreSecondTap } from '@/platform/secondTap';
import { CallButton } from '../parts/CallButton';
import { phoneRules } from '../phoneRules';
import type { Guest, StudioCalendarInfo } from '../records';
import { initReservationDataAPI } from '../requests';
import { showFailure } from '../showFailure';
import { FieldAbility, FieldAbilityCategory } from './AbilityFields';
import { useChoice, type Booking } from './choice';
import { FieldDayHours } from './FieldDayHours';
import { FieldGroupsCalendar } from './FieldGroupsCalendar';
import { ReservationFormSummary } from './ReservationFormSummary';
import { reserve, type BookingAnswer } from './reserve';

/** Books meetings and classes: a client for themselves, a manager for a guest of the studio. */
export default function ReservationScreen() {
  const styles = useStyles();
  const info = useLoaded(initReservationDataAPI, { onFailure: checkAuthError });
  useHeader({ headerRight: () => <HeaderBtnReloadAsync handlePress={info.reload} /> });
  return (
    <View style={styles.screen}>
      <Loaded
        of={info}
        errorText={getErrorText(info.failure) ?? undefined}
        placeholder={<ReservationFormLoader />}
      >
        {(data) =>
          data.maxReservations ? (
            <ReservationForm info={data} />
          ) : (
            <ReservationNotAllowed phone={data.studioPhone} />
          )
        }
      </Loaded>
    </View>
  );
}

const reservationSchema = v.object({
  name: v.pipe(
    v.string(),
    v.nonEmpty('Imię jest wymagane.'),
    v.minLength(2, 'Imię musi zawierać min. 2 znaki.'),
  ),
  surname: v.pipe(
    v.string(),
    v.nonEmpty('Nazwisko jest wymagane.'),
    v.minLength(2, 'Nazwisko musi zawierać min. 2 znaki.'),
  ),
  phone: phoneRules,
});

function ReservationForm({ info }: { info: StudioCalendarInfo }) {
  const styles = useStyles();
  const navigation = useNavigation();
  const scroll = useRef<FormScrollHandle>(null);
  const [key] = useState(uuidv4);
  const booking = { info, ...useChoice() };
  const { abilityCategory, ability, selectedSlotsObj: slots, step } = booking.choice;
  const isManager = useAppSelector(isManagerStudio);

  const showSummary = () => {
    ignoreSecondTap(); // the button that books takes this one's place
    booking.change({ step: isManager ? 3 : 2 });
    scroll.current?.scrollToTop();
  };

  const [isBooking, setBooking] = useState(false);
  const book = async (guest?: Guest) => {
    setBooking(true);
    try {
      const answer = await reserve(key, slots, guest);
      if (guest) tellBooked(answer);
      // Who went back meanwhile sees the visit there; who has left the studio isn't called back.
      if (navigation.isFocused() || getFocusedScreen() === 'DashboardLocalStudios') {
        navigate('DashboardLocalStudios', { refreshDate: Date.now() });
      }
    } catch (failure) {
      showFailure(failure, 5000); // all that was chosen stays
    } finally {
      setBooking(false);
    }
  };
  const guestForm = useAppForm<Guest>({
    defaultValues: { name: '', surname: '', phone: '', skipConsultationLimit: false },
    rules: reservationSchema,
    onSubmit: book,
  });

  return (
    <FormScroll
      ref={scroll}
      contentContainerStyle={styles.content}
      footer={<ReservationFormBtn {...booking} onNext={showSummary} onSubmit={() => book()} />}
    >
      {step > 1 ? (
        <View style={isBooking && styles.resting}>
          <ReservationFormSummary {...booking} guestForm={guestForm} />
        </View>
      ) : (
        <>
          <FieldAbilityCategory {...booking} />
          <FieldAbility {...booking} />
          {(abilityCategory === 'personal' || abilityCategory === 'consultation') && ability && (
            <FieldDayHours
              key={ability}
              {...booking}
              ability={ability}
              showHours={(hours) => scroll.current?.scrollTo(hours)}
            />
          )}
          {abilityCategory === 'groups' && <FieldGroupsCalendar {...booking} />}
        </>
      )}
    </FormScroll>
  );
}

function tellBooked({ status, warnings }: BookingAnswer): void {
  if (status !== 'OK_WARNINGS' || !Array.isArray(warnings)) {
    notifySuccess('Zarezerwowano pomyślnie', 5000);
    return;
  }
  BaseNotify({
    title: 'Uwagi do rezerwacji',
    duration: 8000,
    componentProps: { type: 'success', errorMessage: warnings.join('\n') },
  });
}

/** Says how many terms are chosen, and leads on to the summary and from there to the booking. */
function ReservationFormBtn({
  info,
  choice,
  onNext,
  onSubmit,
}: Booking & { onNext: () => void; onSubmit: () => Promise<void> }) {
  const styles = useStyles();
  const isManager = useAppSelector(isManagerStudio);
  const isEmployee = useAppSelector(isEmployeeStudio);
  const count = choice.selectedSlotsObj.length;
  const isFull = count >= (info.maxReservations ?? 0);
  return (
    <Collapsible isOpen={count > 0 && choice.step < 3}>
      <View style={styles.bar}>
        {isEmployee && !isManager ? (
          <TextSemiBold style={styles.barText}>Brak uprawnień aby dokonać rezerwacji.</TextSemiBold>
        ) : (
          <>
            {choice.step === 2 ? (
              <FormButton key="book" label="Rezerwuj teraz!" btnAction={onSubmit} />
            ) : (
              <FormButton key="next" label="Przejdź dalej" btnAction={onNext} />
            )}
            <TextSemiBold style={styles.barText}>
              {`${isFull ? 'Wybrano dostępne terminy' : 'Wybrane terminy'} (${count})`}
            </TextSemiBold>
          </>
        )}
      </View>
    </Collapsible>
  );
}

function ReservationFormLoader() {
  const styles = useStyles();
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

function ReservationNotAllowed({ phone }: { phone?: string | null }) {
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

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  content: { padding: 16 },
  resting: { opacity: 0.6, pointerEvents: 'none' },
  bar: {
    paddingTop: 4,
    paddingBottom: 12,
    borderTopWidth: 1,
    borderTopColor: theme.borderColorLight,
  },
  barText: { paddingTop: 4, fontSize: 15, textAlign: 'center', color: theme.colorPrimary },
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
