/*
 * Loads one meeting by the id from the route and shows its details above a scrolling list of
 * clients. The screen owns the loading: useCurrent calls the request, Loaded chooses between the
 * failure and the content, and EventPreview gets the data once it is there. The parts below it
 * load nothing and keep no state, so a reload simply draws them anew.
 */
import { ScrollView, View } from 'react-native';
import { HeaderBtnReloadAsync } from '@/components/header/HeaderBtnReloadAsync';
import { Icon } from '@/components/Icon';
import { Loaded } from '@/components/Loaded';
import { Text } from '@/components/Text';
import { TextBlack } from '@/components/TextBlack';
import { TextSemiBold } from '@/components/TextSemiBold';
import { getSaidText } from '@/core/errors/getErrorText';
import { useHeader } from '@/core/navigation/useHeader';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { flatCard } from '@/core/theme/cards';
import { makeStyles } from '@/core/theme/makeStyles';
import { Chip } from '../parts/Chip';
import { fullName, longDay } from '../parts/inWords';
import { useCurrent } from '../parts/useCurrent';
import type { StudioEvent, StudioEventClient } from '../records';
import { trainerLoadEventDataAPI } from '../requests';
import { ClientPayment, ClientPresence } from './ClientStates';

/** One meeting or class of the staff, with who comes to it. */
export default function TrainerEventScreen() {
  const styles = useStyles();
  const { id } = useRouteParams('TrainerEventLocalStudios');
  // The id goes into the request and also, as `of`, on to useLoaded; both have to name the same
  // meeting.
  const event = useCurrent(() => trainerLoadEventDataAPI(id), { of: id });
  // When a reload from this button fails, useCurrent withholds the earlier data, so the staff see
  // the failure and not a list of clients that may be out of date.
  useHeader({ headerRight: () => <HeaderBtnReloadAsync handlePress={event.reload} /> });
  return (
    <View style={styles.screen}>
      <Loaded of={event} errorText={getSaidText(event.failure)}>
        {(data) => <EventPreview eventData={data} />}
      </Loaded>
    </View>
  );
}

function EventPreview({ eventData }: { eventData: StudioEvent }) {
  const styles = useStyles();
  // Apart from `clients`, each of these may be missing. A room of "-" means none, so it is hidden
  // like an empty one; Boolean() keeps an empty text from becoming a child of View, as React
  // Native wants texts inside Text. Without a date, longDay falls back to an empty text.
  const {
    room_label,
    time,
    date,
    ability_name,
    group,
    gender_label,
    level_label,
    hidden,
    clients,
  } = eventData;
  // The details stay in place while the clients scroll. A client without an id is keyed by
  // position, so the third becomes "at 2"; the word in front keeps it from clashing with a client
  // whose id is 2. `clients` needs no check, since trainerLoadEventDataAPI makes it a list even
  // when the service sends none.
  return (
    <>
      <View style={styles.event}>
        {Boolean(room_label) && room_label !== '-' && (
          <Text style={styles.room}>{`Miejsce: ${room_label}`}</Text>
        )}
        <View style={styles.when}>
          <TextBlack style={styles.time}>{time}</TextBlack>
          <Text style={styles.date}>{longDay(date)}</Text>
        </View>
        <Text style={styles.title}>{ability_name}</Text>
        {group === true && (
          <View style={styles.chips}>
            <Chip text={gender_label} />
            <Chip text={level_label} />
          </View>
        )}
        {hidden === true && (
          <View style={styles.hidden}>
            <Icon name="eye-off" size={16} color={styles.hiddenText.color} />
            <TextSemiBold style={styles.hiddenText}>Ukryte spotkanie</TextSemiBold>
          </View>
        )}
      </View>
      <ScrollView contentContainerStyle={styles.clients}>
        {clients.map((client, position) => (
          <EventClient key={client.id ?? `at ${position}`} data={client} />
        ))}
        {clients.length === 0 && (
          <Text style={styles.empty}>Brak klientów przypisanych do tego spotkania.</Text>
        )}
      </ScrollView>
    </>
  );
}

/**
 * paid and completed are handed on as they came, undefined included; turned into booleans, an
 * unknown presence would read as "Klient nieobecny". A client with neither name nor surname shows
 * as "Brak nazwy".
 */
function EventClient({ data }: { data: StudioEventClient }) {
  const styles = useStyles();
  return (
    <View style={styles.client}>
      <TextSemiBold style={styles.name}>{fullName(data)}</TextSemiBold>
      <View style={styles.payment}>
        <Text style={styles.label}>Płatność:</Text>
        <ClientPayment paid={data.paid} />
      </View>
      <ClientPresence completed={data.completed} />
    </View>
  );
}

/**
 * In `client` the shared card is spread first, so the gap, padding and radius after it win. The
 * mark of a hidden meeting swaps the screen's colours, with the background's colour on the primary
 * one, and its icon reads that colour from hiddenText so the two match.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  event: {
    gap: 8,
    padding: 16,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLight,
  },
  room: {
    paddingBottom: 8,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLightSecond,
    fontSize: 14,
    color: theme.colorSecondary,
  },
  when: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  time: { fontSize: 26, color: theme.colorPrimary },
  date: { flex: 1, fontSize: 16, color: theme.colorPrimary },
  title: { fontSize: 22, color: theme.colorPrimary },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  hidden: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 6,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 8,
    backgroundColor: theme.colorPrimary,
  },
  hiddenText: { fontSize: 14, color: theme.bg },
  clients: { gap: 10, padding: 16 },
  empty: { marginTop: 32, fontSize: 16, textAlign: 'center', color: theme.colorSecondary },
  client: { ...flatCard(theme), gap: 8, padding: 16, borderRadius: 14 },
  name: { fontSize: 18, color: theme.colorPrimary },
  payment: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  label: { fontSize: 15, color: theme.colorSecondary },
}));
