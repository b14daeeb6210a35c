/*
 * Lists the chosen slots as cards that can be removed one by one, and at step 3 adds the guest's
 * details with a submit button. Removing a slot and going back to the choice both go through
 * change, whereas the guest fields are bound to the form itself. That is why the form is passed
 * apart from the rest of the booking.
 */
import { View } from 'react-native';
import { SubmitButton } from '@/components/forms/SubmitButton';
import { FormInput } from '@/components/forms/FormInput';
import { FormSwitch } from '@/components/forms/FormSwitch';
import { IconButton } from '@/components/IconButton';
import { Text } from '@/components/Text';
import { TextButton } from '@/components/TextButton';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useField } from '@/core/forms/useField';
import { isSameId } from '@/core/lists/isSameId';
import { flatCard } from '@/core/theme/cards';
import { makeStyles } from '@/core/theme/makeStyles';
import { ignoreSecondTap } from '@/platform/secondTap';
import { Chip } from '../parts/Chip';
import type { CalendarSlot } from '../records';
import { keepSlots, type Booking } from './choice';
import type { BookingForm } from './useBookingForm';

type Props = Booking & { form: BookingForm };

/** The chosen terms and, for a manager, whom they are for. */
export function ReservationFormSummary({ form, ...booking }: Props) {
  const styles = useStyles();
  // The form is taken out of the props, so the cards get the choice and change but not the form.
  const { choice, change } = booking;
  return (
    <>
      <View style={styles.header}>
        <TextSemiBold style={styles.heading}>Wybrane terminy</TextSemiBold>
        <TextButton
          label="Zmień"
          icon="chevron-forward"
          onPress={() => change({ step: 1 })}
          style={styles.back}
        />
      </View>
      {choice.selectedSlotsObj.map((slot) => (
        <FieldSelectedSlot key={slot.id} {...booking} slot={slot} />
      ))}
      {choice.step === 3 && <FieldClient form={form} />}
    </>
  );
}

/**
 * Shows one slot and can drop it. The whole booking is spread in, though info and change are all
 * it takes from there.
 */
function FieldSelectedSlot({ slot, info, change }: Booking & { slot: CalendarSlot }) {
  const styles = useStyles();
  const { id, ability, person, date, time, gender_label, level_label } = slot;
  // An ability that info doesn't list, or lists with an empty title, is shown by its key, so the
  // card and the label of its remove button always have a name to show.
  const title = info.abilities[ability]?.title || ability;
  const remove = () => {
    ignoreSecondTap(); // the next term takes its place
    // Passed as an update rather than a finished list, so it is applied to the choice as it stands
    // at the press. Once the last slot is gone the footer of ReservationForm closes, as its count
    // is 0.
    change(keepSlots((other) => !isSameId(other.id, id)));
  };
  // The chips for audience and level depend on the ability's key: 'group_yoga' contains 'group'
  // and gets them, 'training' doesn't.
  return (
    <View style={styles.slot}>
      <View style={styles.slotTexts}>
        <TextSemiBold style={styles.slotTitle}>{title}</TextSemiBold>
        <Text style={styles.text}>{person?.name || 'Imię prowadzącego'}</Text>
        <Text style={styles.text}>{`${date}, ${time}`}</Text>
        {ability.includes('group') && (
          <View style={styles.chips}>
            <Chip text={gender_label} />
            <Chip text={level_label} />
          </View>
        )}
      </View>
      <IconButton
        icon="close-outline"
        label={`Usuń termin: ${title}, ${date}, ${time}`}
        size={48}
        iconSize={26}
        action={remove}
      />
    </View>
  );
}

/**
 * One limit for name, surname and phone alike.
 */
const MAX_LENGTH = 36;

/**
 * Guest details, which belong to step 3. The footer is closed at that step, so the submit button
 * in here is the one a manager uses; pressed with empty names, it brings up the messages that they
 * are required.
 */
function FieldClient({ form }: { form: BookingForm }) {
  const styles = useStyles();
  // The inputs find their field by name, but the switch takes a plain value and callback, so its
  // field is bound here.
  const skip = useField(form, 'skipConsultationLimit');
  return (
    <View style={styles.guest}>
      <TextSemiBold style={styles.guestHeading}>Dane klienta</TextSemiBold>
      <FormInput form={form} name="name" label="Imię..." maxLength={MAX_LENGTH} />
      <FormInput form={form} name="surname" label="Nazwisko..." maxLength={MAX_LENGTH} />
      <FormInput
        form={form}
        name="phone"
        label="Numer telefonu..."
        keyboardType="phone-pad"
        phonePoland
        maxLength={MAX_LENGTH}
      />
      <FormSwitch
        label="Pomiń limit jednej konsultacji"
        value={skip.value}
        onSelect={skip.onChange}
        disabled={skip.disabled}
      />
      <SubmitButton form={form} label="Rezerwuj teraz!" disabled={false} />
      <Text style={styles.note}>
        W ciągu 5 minut klient dostanie sms z potwierdzeniem rezerwacji
      </Text>
    </View>
  );
}

/**
 * The guest block's -16 cancels the padding of 16 that ReservationForm gives its scroll content.
 * Change one and the other has to follow, or the fields shift sideways.
 */
const useStyles = makeStyles((theme) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: 4,
  },
  heading: { fontSize: 19, color: theme.colorPrimary },
  back: { gap: 0 },
  slot: {
    ...flatCard(theme),
    flexDirection: 'row',
    marginBottom: 10,
    paddingLeft: 16,
    borderRadius: 14,
  },
  slotTexts: { flex: 1, gap: 3, paddingVertical: 14 },
  slotTitle: { fontSize: 17, color: theme.colorPrimary },
  text: { fontSize: 15, color: theme.colorSecondary },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 4 },
  guest: { marginTop: 16, marginHorizontal: -16 }, // its fields have margins of their own
  guestHeading: { marginHorizontal: 25, fontSize: 19, color: theme.colorPrimary },
  note: {
    marginHorizontal: 25,
    marginBottom: 16,
    fontSize: 14,
    textAlign: 'center',
    color: theme.colorSecondary,
  },
}));
