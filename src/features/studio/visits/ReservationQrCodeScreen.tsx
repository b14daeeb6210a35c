/*
 * Shows a reservation's QR code large, with the visit's name, day and hours under it and a button
 * that closes the screen. All of it comes from the route's params, so nothing is loaded here.
 */
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { PillButton } from '@/components/PillButton';
import { QrCode } from '@/components/QrCode';
import { Text } from '@/components/Text';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { makeStyles } from '@/core/theme/makeStyles';
import { hours, longDay } from '../parts/inWords';

/** The code of one visit, for the staff to scan at the door. */
export default function ReservationQrCodeScreen() {
  const styles = useStyles();
  // The code is 100 narrower than the window but at most 300: a width of 360 gives 260, and from
  // 400 on it stays 300. The paddings of content and card take 80 of those 100.
  const { width } = useWindowDimensions();
  // `when` gathers the remaining params, among them timeStart and timeEnd, for hours().
  const { qr, name, date, ...when } = useRouteParams('ReservationQrCodeLocalStudios');
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <View style={styles.card}>
        <QrCode text={qr} size={Math.min(300, width - 100)} />
      </View>
      <Text style={styles.name}>{name}</Text>
      <Text style={styles.when}>{`${longDay(date)}, ${hours(when, '-')}`}</Text>
      <PillButton label="Zamknij" color="#0057ba" onPress={useCloseScreen()} />
    </ScrollView>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  content: { alignItems: 'center', gap: 12, padding: 24 },
  card: { padding: 16, borderRadius: 16, backgroundColor: '#fff' }, // also on a dark ground
  name: { marginTop: 8, fontSize: 24, textAlign: 'center', color: theme.colorPrimary },
  when: { marginBottom: 16, fontSize: 16, textAlign: 'center', color: theme.colorSecondary },
}));
