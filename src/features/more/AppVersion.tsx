/*
 * Prints the version from deviceFacts as one centred line; the number is a Text nested in the
 * sentence, so it flows inline and can be bold.
 */
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';
import { deviceFacts } from '@/platform/deviceFacts';

export function AppVersion() {
  const styles = useStyles();
  return (
    <Text style={styles.text}>
      Wersja aplikacji <Text style={styles.version}>{deviceFacts.appVersion}</Text>
    </Text>
  );
}

const useStyles = makeStyles((theme) => ({
  text: { marginVertical: 20, fontSize: 14, textAlign: 'center', color: theme.colorThird },
  version: { fontWeight: 'bold' },
}));
