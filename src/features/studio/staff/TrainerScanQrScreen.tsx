/*
 * Shows the camera until a QR code is read, then looks that code up and shows the reservation, its
 * client and a button that confirms the client's presence. The held `code` switches between the
 * two: null means the camera, a string means the preview, and `foundNext` sets it back to null.
 * The preview's data comes from `lookUp` by way of `useCurrent`. Confirming goes through
 * `markVisit`, whose answer replaces that data or, if it names no client, makes the preview load
 * again.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { BusyPressable } from '@/components/BusyPressable';
import { HeaderBtnReloadAsync } from '@/components/header/HeaderBtnReloadAsync';
import { Icon } from '@/components/Icon';
import { Loading } from '@/components/Loading';
import { LoadingError } from '@/components/LoadingError';
import { useCameraPermission } from '@/components/photo/cameraPermissions';
import { PillButton } from '@/components/PillButton';
import { CodeView } from '@/components/scanner/CodeView';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { isAnswerLost } from '@/core/api/client';
import { sendChange } from '@/core/api/sendChange';
import { getSaidText } from '@/core/errors/getErrorText';
import { useHeader } from '@/core/navigation/useHeader';
import { flatCard } from '@/core/theme/cards';
import { makeStyles } from '@/core/theme/makeStyles';
import { fullName, hours, longDay } from '../parts/inWords';
import { useCurrent } from '../parts/useCurrent';
import type { ScanAnswer, ScannedClient, ScannedReservation } from '../records';
import { trainerScanQrAPI, trainerScanQrCompletedAPI } from '../requests';
import { showFailure } from '../showFailure';
import { ClientPayment, ClientPresence } from './ClientStates';

/** Scans the codes that clients show at the door, one after another. */
export default function TrainerScanQrScreen() {
  const styles = useStyles();
  const isPermitted = useCameraPermission(true);
  const [code, setCode] = useState<string | null>(null);
  // With the camera on, the right side of the header renders nothing. Once a code is held no
  // options are given here, because the preview puts its own reload button there.
  useHeader(code === null ? { headerRight: () => null } : undefined);
  return (
    <View style={styles.screen}>
      {code !== null && <PreviewReservation code={code} foundNext={() => setCode(null)} />}
      {code === null && isPermitted && (
        <CodeView
          types={['qr']}
          hint="Zeskanuj kod rezerwacji"
          // Told many times a second; the first one counts.
          onCode={({ data }) => setCode((held) => held ?? data)}
        />
      )}
    </View>
  );
}

type PreviewProps = { code: string; foundNext: () => void };

/** Whose code it is and for what. */
function PreviewReservation({ code, foundNext }: PreviewProps) {
  const styles = useStyles();
  // The code can't change while this preview is mounted: a held code wins over later ones, and a
  // new one is taken only after null has removed the preview. That is why no key for the code is
  // passed here.
  const { data, failure, reload, change, status } = useCurrent(() => lookUp(code));
  // Becomes true when a marking got no answer and stays so until the next scan mounts a new
  // preview. From then on the visit may already be marked by our own press.
  const [wasLost, setWasLost] = useState(false);
  useHeader({ headerRight: () => <HeaderBtnReloadAsync handlePress={reload} /> });

  // The spinner and the error are for missing data only. As long as there is data it is shown,
  // whatever the status says.
  if (!data) {
    return status === 'error' ? (
      <LoadingError
        errorText={getSaidText(failure)}
        actionLabel="Powrót"
        handleAction={foundNext}
      />
    ) : (
      <Loading />
    );
  }
  // Failures of the marking and of the reload are caught and shown here, so they don't reject the
  // promise that the button is given.
  const markAsCompleted = async () => {
    try {
      const answer = await markVisit(data, code, wasLost);
      // The answer takes the place of the whole held record, so one without a client would empty
      // the client's card. In that case the record is fetched again instead.
      if (answer.client) change(() => answer);
      else await reload();
    } catch (failure) {
      // Must be remembered for the next press: if the service did mark the visit, it will refuse
      // the second request, and that refusal then has to be checked against the reservation.
      if (isAnswerLost(failure)) setWasLost(true);
      showFailure(failure);
    }
  };
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <ReservationInfo data={data.calendar ?? {}} />
      {data.client && <ReservationClient data={data.client} markAsCompleted={markAsCompleted} />}
      <View style={styles.next}>
        <PillButton label="Skanuj kolejny" icon="qr-code" color="#238636" onPress={foundNext} />
      </View>
    </ScrollView>
  );
}

/**
 * Marks by `resId`, which comes from the looked-up calendar, but checks by `code`. After a lost
 * answer `find` looks the code up again, and a client found completed counts as success.
 */
async function markVisit(
  { calendar }: ScanAnswer,
  code: string,
  wasLost: boolean,
): Promise<ScanAnswer> {
  const resId = calendar?.resId;
  // Nothing is sent without an id. The thrown object carries no text of its own, so the user gets
  // the general error message.
  if (!resId) throw {}; // who knows whom the service would mark
  return sendChange({
    send: () => trainerScanQrCompletedAPI(resId),
    find: async () => {
      const found = await lookUp(code);
      // Undefined means that the marking isn't visible yet, so a client who is still not completed
      // is not taken for a success.
      return found.client?.completed ? found : undefined;
    },
    // Somebody else may have got in with this code, unless it was an earlier press that got no answer.
    isRefusalFinal: !wasLost,
  });
}

/**
 * Used for the preview and for checking a marking. An answer whose status isn't OK is turned into
 * a failure, so callers get only reservations that were found; the text in `error` is what the
 * error view shows.
 */
async function lookUp(code: string): Promise<ScanAnswer> {
  const answer = await trainerScanQrAPI(code);
  if (answer.status !== 'OK') throw { error: 'Kod rezerwacji nie został znaleziony' };
  return answer;
}

/**
 * Gets an empty object when the answer has no calendar, so each field here may be undefined.
 */
function ReservationInfo({ data }: { data: ScannedReservation }) {
  const styles = useStyles();
  const { name, date, staffName } = data;
  return (
    <>
      <TextSemiBold style={styles.heading}>Podgląd rezerwacji</TextSemiBold>
      <View style={styles.card}>
        <Text style={styles.title}>{name}</Text>
        <Text style={styles.text}>{longDay(date)}</Text>
        <Text style={styles.text}>{hours(data)}</Text>
        <Text style={styles.text}>
          prowadzący zajęcia: <TextSemiBold>{staffName}</TextSemiBold>
        </Text>
      </View>
    </>
  );
}

type ClientProps = { data: ScannedClient; markAsCompleted: () => Promise<void> };

/**
 * The comparisons with false are strict on purpose of the data: a `paid` or `completed` that the
 * service left out gives neither note nor button. Once a marking has changed `completed` to true,
 * the button is gone.
 */
function ReservationClient({ data, markAsCompleted }: ClientProps) {
  const styles = useStyles();
  const { type, paid, paidMessage, completed } = data;
  return (
    <View style={styles.card}>
      <Text style={styles.text}>
        {`Przypisany Klient (${type === 'user' ? 'Użytkownik' : 'Gość'})`}
      </Text>
      <TextSemiBold style={styles.title}>{fullName(data)}</TextSemiBold>
      <View style={styles.divider} />
      <Text style={styles.label}>Status płatności:</Text>
      <ClientPayment paid={paid} />
      {paid === false && paidMessage ? <Text style={styles.note}>{paidMessage}</Text> : null}
      <View style={styles.divider} />
      <ClientPresence completed={completed} />
      {completed === false && (
        <BusyPressable
          accessibilityLabel="Potwierdź obecność"
          action={markAsCompleted}
          spinnerColor="#fff"
          style={styles.presence}
        >
          {(spinner) => (
            <>
              <Icon name="checkmark-circle" size={24} color="#fff" />
              {spinner ?? (
                <TextSemiBold style={styles.presenceText}>Potwierdź obecność</TextSemiBold>
              )}
            </>
          )}
        </BusyPressable>
      )}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  content: { gap: 12, padding: 16 },
  heading: { fontSize: 19, color: theme.colorPrimary },
  card: { ...flatCard(theme), gap: 6, padding: 16, borderRadius: 14 },
  title: { fontSize: 22, color: theme.colorPrimary },
  text: { fontSize: 16, color: theme.colorPrimary },
  label: { fontSize: 15, color: theme.colorSecondary },
  note: { fontSize: 15, color: theme.colorThird },
  divider: { height: 1, marginVertical: 6, backgroundColor: theme.borderColorLight },
  presence: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    minHeight: 52,
    marginTop: 8,
    borderRadius: 26,
    backgroundColor: '#2a7d50',
  },
  presenceText: { fontSize: 17, color: '#fff' },
  next: { alignItems: 'center', marginVertical: 12 },
}));
