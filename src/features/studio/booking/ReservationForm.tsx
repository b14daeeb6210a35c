import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import * as v from 'valibot';
import { BaseNotify } from '@/components/alerts/BaseNotify';
import { notifySuccess } from '@/components/alerts/notifySuccess';
import { Collapsible } from '@/components/Collapsible';
import { FormButton } from '@/components/FormButton';
import { FormScroll, type FormScrollHandle } from '@/components/keyboard/FormScroll';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useAppForm } from '@/core/forms/useAppForm';
import { getFocusedScreen } from '@/core/navigation/getFocusedScreen';
import { navigate } from '@/core/navigation/navigate';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { uuidv4 } from '@/core/uuidv4';
import { isEmployeeStudio, isManagerStudio } from '@/features/account/selectors';
import { ignoreSecondTap } from '@/platform/secondTap';
import { phoneRules } from '../phoneRules';
import type { Guest, StudioCalendarInfo } from '../records';
import { showFailure } from '../showFailure';
import { FieldAbility, FieldAbilityCategory } from './AbilityFields';
import { useChoice, type Booking } from './choice';
import { FieldDayHours } from './FieldDayHours';
import { FieldGroupsCalendar } from './FieldGroupsCalendar';
import { ReservationFormSummary } from './ReservationFormSummary';
import { reserve, type BookingAnswer } from './reserve';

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

/** The choice of terms, and then their summary. */
export function ReservationForm({ info }: { info: StudioCalendarInfo }) {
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

const useStyles = makeStyles((theme) => ({
  content: { padding: 16 },
  resting: { opacity: 0.6, pointerEvents: 'none' },
  bar: {
    paddingTop: 4,
    paddingBottom: 12,
    borderTopWidth: 1,
    borderTopColor: theme.borderColorLight,
  },
  barText: { paddingTop: 4, fontSize: 15, textAlign: 'center', color: theme.colorPrimary },
}));
