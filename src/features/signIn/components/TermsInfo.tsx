/*
 * Shows one sentence with two links, each of which opens its page in the `StaticWebviewModal`
 * screen. The links are texts nested in the sentence rather than buttons, so they wrap with it
 * like ordinary words.
 */
import { Keyboard } from 'react-native';
import { Text } from '@/components/Text';
import { navigate } from '@/core/navigation/navigate';
import { settings } from '@/core/settings';
import { makeStyles } from '@/core/theme/makeStyles';

/**
 * `path` must start with a slash, since it is appended to the origin as it is.
 */
function openUrl(title: string, path: string): void {
  // A form field may still have the focus here; the keyboard is closed before the page opens.
  Keyboard.dismiss();
  navigate('StaticWebviewModal', { title, url: `${settings.siteOrigin}${path}` });
}

/** Whoever creates an account accepts these pages. */
export function TermsInfo() {
  const styles = useStyles();
  return (
    <Text style={styles.text}>
      Zakładając konto, akceptujesz{' '}
      <Text
        accessibilityRole="link"
        onPress={() => openUrl('regulamin', '/regulamin')}
        style={styles.link}
      >
        Regulamin
      </Text>{' '}
      oraz{' '}
      <Text
        accessibilityRole="link"
        onPress={() => openUrl('Polityka prywatności', '/polityka-prywatnosci')}
        style={styles.link}
      >
        Politykę prywatności
      </Text>{' '}
      Tervanta.
    </Text>
  );
}

const useStyles = makeStyles((theme) => ({
  text: {
    marginHorizontal: 25,
    marginVertical: 10,
    fontSize: 13,
    lineHeight: 18,
    textAlign: 'center',
    color: theme.colorSecondary,
  },
  link: { textDecorationLine: 'underline' },
}));
