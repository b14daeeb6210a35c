/*
 * Puts a client's payment and presence into an icon with words. Both components tell three cases
 * apart, true, false and not known, and draw nothing for the last.
 */
import { View } from 'react-native';
import { Icon, type IconName } from '@/components/Icon';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';

const GREEN = '#38a168';

type StateProps = { icon: IconName; text: string; color: string };

/**
 * Uses no theme; the caller gives the colour, and icon and words share it.
 */
const State = ({ icon, text, color }: StateProps) => (
  <View style={{ flexDirection: 'row', alignItems: 'center', gap: 6 }}>
    <Icon name={icon} size={20} color={color} />
    <TextSemiBold style={{ fontSize: 16, color }}>{text}</TextSemiBold>
  </View>
);

/** Whether a client's visit is paid for; nothing while the service doesn't say. */
export function ClientPayment({ paid }: { paid?: boolean }) {
  // Hooks have to run in the same order on every render, so this stands before the returns.
  const styles = useStyles();
  if (paid === true) return <State icon="thumbs-up" text="Rezerwacja opłacona" color={GREEN} />;
  // Compared with false on purpose: `!paid` would also catch undefined and claim a missing payment
  // that nobody reported.
  if (paid === false) {
    return <State icon="hourglass" text="Brak płatności" color={styles.unpaid.color} />;
  }
  return null;
}

/** Whether the client has come; nothing while the service doesn't say. */
export function ClientPresence({ completed }: { completed?: boolean }) {
  const styles = useStyles();
  if (completed === true)
    return <State icon="checkmark-circle" text="Klient obecny" color={GREEN} />;
  // Absence has a row of its own, in the lighter Text and a theme colour, so it stands out less
  // than the states drawn by State.
  if (completed === false) {
    return (
      <View style={styles.absent}>
        <Icon name="walk" size={20} color={styles.absentText.color} />
        <Text style={styles.absentText}>Klient nieobecny</Text>
      </View>
    );
  }
  return null;
}

const useStyles = makeStyles((theme) => ({
  unpaid: { color: theme.mode === 'light' ? '#cb1212' : theme.danger },
  absent: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  absentText: { fontSize: 16, color: theme.colorThird },
}));
