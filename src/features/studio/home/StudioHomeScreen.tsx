/*
 * Shows the studio's home once the terms are accepted, and sends everyone else to the consents.
 * The dashboard's data comes from one loader, which is asked again on return, on news about
 * visits, after a booking and from the header's button. A cancelled visit is also taken out of the
 * data on the spot, so the screen needn't wait for an answer. The parts below draw that data and
 * differ for staff and clients.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, View } from 'react-native';
import { HeaderBtnReloadAsync } from '@/components/header/HeaderBtnReloadAsync';
import { Loaded } from '@/components/Loaded';
import { MenuBasicList, type MenuBasicListItem } from '@/components/MenuBasicList';
import { Skeleton } from '@/components/Skeleton';
import { TextButton } from '@/components/TextButton';
import { TextSemiBold } from '@/components/TextSemiBold';
import { getSaidText } from '@/core/errors/getErrorText';
import { isSameId } from '@/core/lists/isSameId';
import { useOnReturn } from '@/core/loading/useOnReturn';
import { navigate, replace } from '@/core/navigation/navigate';
import { useHeader } from '@/core/navigation/useHeader';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import type { RecordId } from '@/core/RecordId';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { hasAcceptedTermsStudio, isEmployeeStudio } from '@/features/account/selectors';
import { useCurrent } from '../parts/useCurrent';
import type { StudioDashboardData } from '../records';
import { loadDashboardAPI } from '../requests';
import { visitsSeen } from '../store';
import { outdatedVisits, cancelledVisits } from '../visits/comingVisits';
import { EventItem } from '../visits/EventItem';
import { DashboardStudio } from './DashboardStudio';
import { Banner, BnrTickets, DashboardRoleInfo } from './banners';

/** The studio's first screen, for clients and staff. Who hasn't accepted its terms is asked to first. */
export default function StudioHomeScreen() {
  const styles = useStyles();
  const isFocused = useIsFocused();
  const hasAccepted = useAppSelector(hasAcceptedTermsStudio) === true;
  // Acts only in front, so that a home lying beneath other screens doesn't navigate. The consents
  // take its place, and their own effect leads back here once the terms are accepted.
  useEffect(() => {
    if (isFocused && !hasAccepted) replace('JoinLocalStudios');
  }, [isFocused, hasAccepted]);
  // Dashboard is mounted only after the acceptance, so nothing is requested for those still on
  // their way to the consents.
  return <View style={styles.screen}>{hasAccepted && <Dashboard />}</View>;
}

const clientMenu: MenuBasicListItem[] = [
  { id: 1, title: 'Umów spotkanie', navigate: { routeName: 'ReservationLocalStudios' } },
  { id: 2, title: 'Twoje spotkania', navigate: { routeName: 'ReservationsListLocalStudios' } },
  { id: 3, title: 'Historia płatności', navigate: { routeName: 'PaymentsHistoryLocalStudios' } },
];

function Dashboard() {
  const styles = useStyles();
  // Only the employee selector decides here. A manager who isn't an employee gets the client's
  // entries and menu.
  const isStaff = useAppSelector(isEmployeeStudio);
  const dashboard = useDashboardData();
  useHeader({ headerRight: () => <HeaderBtnReloadAsync handlePress={dashboard.reload} /> });

  return (
    <Loaded
      of={dashboard}
      errorText={getSaidText(dashboard.failure)}
      placeholder={<DashboardLoader />}
    >
      {(data) => (
        <ScrollView contentContainerStyle={styles.content}>
          <DashboardRoleInfo />
          {isStaff && (
            <>
              <Banner
                label="Skanuj kod"
                icon="qr-code"
                color="#267d28"
                onPress={() => navigate('TrainerScanQrLocalStudios')}
              />
              <Banner
                label="Twój grafik spotkań"
                icon="calendar"
                color="#7048c6"
                onPress={() => navigate('TrainerScheduleLocalStudios')}
              />
            </>
          )}
          <Banner
            label="Umów spotkanie"
            icon="add-circle"
            color="#0057ba"
            onPress={() => navigate('ReservationLocalStudios')}
          />
          {!isStaff && <BnrTickets availableTickets={data.availableTickets} />}
          <DashboardUpcomingEvents data={data} />
          {!isStaff && <MenuBasicList items={clientMenu} />}
          <DashboardStudio data={data} />
        </ScrollView>
      )}
    </Loaded>
  );
}

function useDashboardData() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // Each successful load also reports its visits to the store, before the data reaches the screen.
  // A failed one throws first and reports nothing.
  const dashboard = useCurrent(async () => {
    const data = await loadDashboardAPI();
    dispatch(visitsSeen(data.upcomingEvents));
    return data;
  });

  // Whoever comes back has booked or cancelled something, or was just scanned at the door.
  useOnReturn(() => {
    // After a failure it asks again by itself.
    if (dashboard.isKnown && dashboard.failure === undefined) void dashboard.reloadQuietly();
  });
  // In the background it asks nothing, since useOnReturn catches up when the user comes back.
  const reloadInFront = () => navigation.isFocused() && void dashboard.reloadQuietly();
  outdatedVisits.useNews(reloadInFront);
  // The visit goes at once, even from a home in the background, so it isn't there on return while
  // the next answer is slow.
  cancelledVisits.useNews((id) => {
    dashboard.change((data) => withoutVisit(data, id));
    reloadInFront(); // its entry may be there again
  });
  // The effect below has to run for a new refreshDate only. As an effect event, reload uses the
  // current function without becoming a dependency.
  const reload = useEffectEvent(dashboard.reloadQuietly);
  // The screen can be opened without params, hence the empty object.
  const { refreshDate } = useRouteParams('DashboardLocalStudios') ?? {};
  // The booking passes Date.now(), so every booking brings a new value and one more reload.
  // Without a date the effect does nothing.
  useEffect(() => {
    if (refreshDate) void reload();
  }, [refreshDate]);

  return dashboard;
}

/**
 * Builds new data instead of changing the old. Cancelling 1 out of 1, 2, 3 leaves 2, 3 and lowers
 * the count from 3 to 2. The count drops whether or not the filter finds the visit, so the id must
 * belong to a counted one.
 */
const withoutVisit = (data: StudioDashboardData, id: RecordId): StudioDashboardData => ({
  ...data,
  upcomingEvents: data.upcomingEvents.filter((visit) => !isSameId(visit.id, id)),
  upcomingEventsCount: data.upcomingEventsCount - 1,
});

/**
 * The two grey bars form a single accessible element, announced as loading.
 */
function DashboardLoader() {
  const styles = useStyles();
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel="Ładowanie"
      style={styles.loader}
    >
      <Skeleton style={{ height: 60, borderRadius: 8 }} />
      <Skeleton style={{ height: 42, borderRadius: 8, opacity: 0.8 }} />
    </View>
  );
}

function DashboardUpcomingEvents({ data }: { data: StudioDashboardData }) {
  const styles = useStyles();
  const { upcomingEvents, upcomingEventsCount: count } = data;
  // Nothing is sorted here: the first entry counts as the nearest, so the order has to come with
  // the data. With no visits the whole section is left out.
  const next = upcomingEvents[0];
  if (!next) return null;
  // The key ties EventItem to its visit. When the first one is cancelled, the next gets a fresh
  // item, and an open question about the old visit doesn't carry over to it. The link to the list
  // needs a count above 1, as a single visit is already shown.
  return (
    <View style={styles.upcoming}>
      <TextSemiBold style={styles.heading}>Najbliższe spotkanie</TextSemiBold>
      <EventItem key={String(next.id)} data={next} />
      {count > 1 && (
        <TextButton
          label={`Zobacz wszystkie (${count})`}
          icon="chevron-forward"
          onPress={() => navigate('ReservationsListLocalStudios')}
          style={styles.all}
        />
      )}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  loader: { gap: 8, padding: 16 },
  content: { gap: 12, padding: 16 },
  upcoming: { gap: 10, marginTop: 8 },
  heading: { fontSize: 19, color: theme.colorPrimary },
  all: { alignSelf: 'flex-end', gap: 2 },
}));
