/*
 * Runs the booking in steps kept in the form's own choice: step 1 picks terms, step 2 is the
 * summary for a client, step 3 the summary with guest fields for a manager. useChoice turns the
 * form into the choice and change pair that the fields share, so a field never writes to the form
 * directly. The footer button leads from step 1 to the summary, and going back from there returns
 * to step 1 instead of closing the screen. Past days are dropped on mount and on return.
 */
import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useWatch } from 'react-hook-form';
import { View } from 'react-native';
import { Collapsible } from '@/components/Collapsible';
import { FormButton } from '@/components/FormButton';
import { SubmitButton } from '@/components/forms/SubmitButton';
import type { FieldScrollHandle } from '@/components/keyboard/FieldScroll';
import { FormScroll } from '@/components/keyboard/FormScroll';
import { TextSemiBold } from '@/components/TextSemiBold';
import { resting } from '@/components/forms/resting';
import { today } from '@/core/dates/day';
import { useCurrentDay } from '@/core/dates/useCurrentDay';
import { useOnReturn } from '@/core/loading/useOnReturn';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { isEmployeeStudio, isManagerStudio } from '@/features/account/selectors';
import { ignoreSecondTap } from '@/platform/secondTap';
import type { CalendarSlot } from '../records';
import { FieldAbility, FieldAbilityCategory } from './AbilityFields';
import { keepSlots, type Booking, type Update } from './choice';
import { FieldDayHours } from './FieldDayHours';
import { FieldGroupsCalendar } from './FieldGroupsCalendar';
import { ReservationFormSummary } from './ReservationFormSummary';
import type { BookingForm } from './useBookingForm';

/**
 * The other half of Booking, choice and change, is made here from the form.
 */
type Props = Pick<Booking, 'info' | 'refreshCount'> & { form: BookingForm };

/** The choice of terms, and then their summary. */
export function ReservationForm({ form, ...read }: Props) {
  const styles = useStyles();
  const scroll = useRef<FieldScrollHandle>(null);
  const isManager = useAppSelector(isManagerStudio);
  // This one object is spread into the fields, the summary and the footer, so they all work on the
  // same choice.
  const booking: Booking = { ...read, ...useChoice(form) };
  const { abilityCategory, ability, step } = booking.choice;

  const showSummary = () => {
    ignoreSecondTap(); // the button that books takes this one's place
    // A manager skips step 2: step 3 asks for the guest's data and has a submit button of its own,
    // which is why the footer closes there.
    booking.change({ step: isManager ? 3 : 2 });
    scroll.current?.scrollToTop();
  };

  // Who goes back from the summary is about to change the choice, which would go with the screen.
  const navigation = useNavigation();
  // The guard holds from step 2 on, but not while submitting: then the screen may be left and the
  // booking goes on. A blocked step back becomes step 1; any other action, such as a reset, is
  // dispatched again unchanged.
  usePreventRemove(step > 1 && !form.submitting, ({ data: { action } }) => {
    if (['GO_BACK', 'POP'].includes(action.type)) booking.change({ step: 1 });
    else navigation.dispatch(action);
  });

  return (
    <FormScroll
      ref={scroll}
      contentContainerStyle={styles.content}
      footer={<ReservationFormBtn {...booking} form={form} onNext={showSummary} />}
    >
      {step > 1 ? (
        <View style={form.submitting && resting}>
          <ReservationFormSummary {...booking} form={form} />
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

function useChoice(form: BookingForm): Pick<Booking, 'choice' | 'change'> {
  const choice = useWatch({ control: form.control, name: 'choice' });
  const now = useCurrentDay();
  // Days are texts like '2026-05-04', which sort as dates do. If that day is stored and it is now
  // '2026-05-05', the later one is handed out.
  const notPast = (day: string) => (day < now ? now : day); // midnight has passed
  const change = (update: Update) => {
    // Read from the form at the moment of the change, not from the render, so two changes in a row
    // build on each other. This `now` is the choice and hides the day of the same name. The update
    // may be partial: { step: 1 } leaves the chosen slots alone.
    const now = form.getValues('choice');
    form.change('choice', { ...now, ...(typeof update === 'function' ? update(now) : update) });
  };
  // Who comes back to a booking days later finds free hours, not those of that time. Whether a class that has
  // just begun still takes somebody is for the service to say.
  const forgetPast = () => {
    const isOver = ({ date }: CalendarSlot) => date < today();
    // Writes to the form just when a chosen slot lies before today, so an ordinary return leaves
    // it untouched.
    if (choice.selectedSlotsObj.some(isOver)) change(keepSlots((slot) => !isOver(slot)));
  };
  // The empty dependency list below makes this run once on mount, and the effect event lets it do
  // so without listing forgetPast.
  const begin = useEffectEvent(forgetPast);
  useEffect(() => begin(), []);
  useOnReturn(forgetPast);
  // The two dates are corrected in what is handed out; the form keeps the stored ones.
  return {
    choice: {
      ...choice,
      selectedDate: notPast(choice.selectedDate),
      selectedMobileDate: notPast(choice.selectedMobileDate),
    },
    change,
  };
}

/** Says how many terms are chosen, and leads on to the summary and from there to the booking. */
function ReservationFormBtn({
  info,
  choice,
  form,
  onNext,
}: Booking & { form: BookingForm; onNext: () => void }) {
  const styles = useStyles();
  const isManager = useAppSelector(isManagerStudio);
  // Somebody who is both employee and manager books as a manager; the refusal below is for
  // employees alone.
  const isEmployee = useAppSelector(isEmployeeStudio);
  const count = choice.selectedSlotsObj.length;
  // With a maximum of 2, one slot reads 'Wybrane terminy (1)' and two read 'Wybrano dostępne
  // terminy (2)'. It changes the wording and blocks nothing.
  const isFull = count >= info.maxReservations;
  return (
    <Collapsible isOpen={count > 0 && choice.step < 3}>
      <View style={styles.bar}>
        {isEmployee && !isManager ? (
          <TextSemiBold style={styles.barText}>Brak uprawnień aby dokonać rezerwacji.</TextSemiBold>
        ) : (
          <>
            {choice.step === 2 ? (
              <SubmitButton form={form} label="Rezerwuj teraz!" />
            ) : (
              <FormButton label="Przejdź dalej" btnAction={onNext} />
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
  bar: {
    paddingTop: 4,
    paddingBottom: 12,
    borderTopWidth: 1,
    borderTopColor: theme.borderColorLight,
  },
  barText: { paddingTop: 4, fontSize: 15, textAlign: 'center', color: theme.colorPrimary },
}));
