/*
 * Keeps a studio booking as one form that joins the guest's details with the chosen terms.
 * Submitting hands the chosen slots to reserve under the key that the form supplies. A success is
 * announced and the screen is left. A failure that carries slots takes those out of the choice and
 * keeps the remaining values, so the user can go on from there.
 */
import { useNavigation } from '@react-navigation/native';
import * as v from 'valibot';
import { BaseNotify } from '@/components/alerts/BaseNotify';
import { notifySuccess } from '@/components/alerts/notifySuccess';
import { useAppForm, type AppForm } from '@/core/forms/useAppForm';
import { navigate } from '@/core/navigation/navigate';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { phoneRules } from '../phoneRules';
import type { Guest } from '../records';
import { showFailure } from '../showFailure';
import {
  isChosen,
  keepSlots,
  nothingChosen,
  type Booked,
  type ReservationFormValues,
} from './choice';
import { reserve } from './reserve';

type Values = Guest & { choice: ReservationFormValues };

export type BookingForm = AppForm<Values>;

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

/** The whole booking: the terms and, when a manager books, the guest. */
export function useBookingForm(): BookingForm {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const close = useCloseScreen();
  const form: BookingForm = useAppForm<Values, Booked>({
    defaultValues: {
      choice: nothingChosen(),
      name: '',
      surname: '',
      phone: '',
      skipConsultationLimit: false,
    },
    follows: false, // of a new day only what is shown depends
    // The guest's fields are checked at step 3 only. At other steps the empty schema asks nothing
    // of them, so their blank defaults can't block the press.
    rules: ({ choice }) => (choice.step === 3 ? reservationSchema : v.object({})),
    onSubmit: ({ choice, ...guest }, key) =>
      dispatch(reserve(key, choice.selectedSlotsObj, choice.step === 3 ? guest : undefined)),
    onSaved: (booked) => {
      if (booked.guest) tellBooked(booked);
      // The answer may come when another screen is in front; then this one just closes. A fresh
      // Date.now() makes refreshDate differ each time, which is what sets off the home's reload.
      if (navigation.isFocused()) navigate('DashboardLocalStudios', { refreshDate: Date.now() });
      else close();
    },
    onFailure: (failure) => {
      showFailure(failure, 5000);
      // Spreading null or undefined gives an empty object, so any kind of failure can be looked
      // into.
      const { slots } = { ...(failure as Partial<Booked>) };
      if (!slots) return; // all that was chosen stays
      // An earlier press has booked these. What is left of the choice is another booking.
      const values = form.getValues();
      // With A and B chosen and A already booked, only B stays chosen.
      const rest = keepSlots((slot) => !isChosen(slots, slot))(values.choice);
      form.reset({ ...values, choice: { ...values.choice, ...rest } });
    },
  });
  return form;
}

function tellBooked({ status, warnings }: Booked): void {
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
