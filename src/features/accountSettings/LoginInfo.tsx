/*
 * Shows a fixed notice that the user name can be changed only once and that the referral link
 * changes with it. It checks nothing itself; whether a change is left is decided from
 * `canChangeLogin` elsewhere.
 */
import { View } from 'react-native';
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';

/** What to know before changing one's login. */
export function LoginInfo() {
  const styles = useStyles();
  return (
    <View style={styles.info}>
      <Text style={styles.warning}>
        Pamiętaj! Tylko jeden raz możesz zmienić nazwę użytkownika.
      </Text>
      <Text style={styles.detail}>
        Zmianie ulegnie również Twój link polecający w programie partnerskim.
      </Text>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  info: { gap: 5, paddingHorizontal: 25, paddingBottom: 10 },
  warning: { fontSize: 16, fontWeight: 'bold', color: theme.colorPrimary },
  detail: { fontSize: 12, color: theme.colorPrimary },
}));
