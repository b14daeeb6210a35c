/*
 * Renders a payment page out of fixed data: the ids listed below are looked up in exampleBooking,
 * and each one found becomes a card. The prices and the payment method are literal texts. The
 * button sends no request and just navigates to DashboardLocalStudios.
 */
import { ScrollView, View } from 'react-native';
import { FormButton } from '@/components/FormButton';
import { Text } from '@/components/Text';
import { TextLink } from '@/components/TextLink';
import { TextSemiBold } from '@/components/TextSemiBold';
import { formatDay } from '@/core/dates/formatDay';
import { navigate } from '@/core/navigation/navigate';
import { settings } from '@/core/settings';
import { makeStyles } from '@/core/theme/makeStyles';
import { exampleBooking } from './confirmationExample';

/**
 * Each id should be among the slots of exampleBooking. The heading counts this array, not the
 * cards, so an unknown id would still be counted while no card is drawn for it.
 */
const selected = ['5b21c0de', '5b21c0e3'];

/** How paying for a booking could look, with an example in it. No button leads here. */
export default function ReservationConfirmScreen() {
  // The amounts below don't depend on the selected ids; whoever changes the list has to change
  // both prices by hand.
  const styles = useStyles();
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <View style={styles.section}>
        <TextSemiBold style={styles.heading}>{`Wybrane terminy: ${selected.length}`}</TextSemiBold>
        {selected.map((id) => (
          <SelectedSlot key={id} id={id} />
        ))}
      </View>
      <View style={styles.section}>
        <TextSemiBold style={styles.heading}>Do zapłaty</TextSemiBold>
        <Text style={styles.oldPrice}>1064 zł</Text>
        <TextSemiBold style={styles.price}>1024 zł</TextSemiBold>
      </View>
      <View style={styles.section}>
        <TextSemiBold style={styles.heading}>Metoda płatności</TextSemiBold>
        <Text style={styles.text}>Płatność za pomocą payU</Text>
      </View>
      <FormButton label="Potwierdź i opłać" btnAction={() => navigate('DashboardLocalStudios')} />
      <Text style={styles.rules}>
        Kupując, potwierdzasz, że akceptujesz{' '}
        <TextLink address={`${settings.siteOrigin}/regulamin`}>
          regulamin usług stacjonarnych
        </TextLink>
      </Text>
    </ScrollView>
  );
}

/**
 * Puts one card together from four collections: the slot holds the keys under which its goal,
 * staff member and location are found. Each lookup may come back empty and has its own fallback
 * text, so a gap in the data costs one line and not the card.
 */
function SelectedSlot({ id }: { id: string }) {
  const styles = useStyles();
  const { slots, goals, staff, locations } = exampleBooking;
  const slot = slots.find((one) => one.id === id);
  // Without a slot there are no keys to look up, so the card is left out.
  if (!slot) return null;
  const location = locations[slot.location];
  // Each line falls back by itself. A location with a first line alone shows that line followed by
  // 'Brak danych (address 2)'. An empty text is kept, since `??` replaces just null and undefined.
  const address = [
    location?.addressFirstLine ?? 'Brak danych (address 1)',
    location?.addressSecondLine ?? 'Brak danych (address 2)',
  ];
  return (
    <View style={styles.slot}>
      <TextSemiBold style={styles.text}>{goals[slot.goal]?.label ?? 'Spotkanie'}</TextSemiBold>
      <Text style={styles.text}>{`${formatDay(slot.date, 'dd MMMM yyyy')}, ${slot.time}`}</Text>
      <Text style={styles.text}>
        {staff[slot.staff]?.fullName ?? 'Brak danych (Imię i nazwisko)'}
      </Text>
      <Text style={styles.text}>{address.join(', ')}</Text>
    </View>
  );
}

/**
 * Sections draw their own bottom border and padding, which is why the scroll content adds nothing
 * but room at the end.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  content: { paddingBottom: 32 },
  section: {
    gap: 8,
    padding: 16,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLight,
  },
  heading: { fontSize: 19, color: theme.colorPrimary },
  text: { fontSize: 16, color: theme.colorPrimary },
  oldPrice: { fontSize: 16, textDecorationLine: 'line-through', color: theme.colorThird },
  price: { fontSize: 28, color: theme.colorPrimary },
  rules: { marginHorizontal: 25, fontSize: 13, textAlign: 'center', color: theme.colorThird },
  slot: {
    gap: 3,
    padding: 14,
    borderWidth: 1,
    borderColor: theme.borderColorLight,
    borderRadius: 12,
  },
}));
