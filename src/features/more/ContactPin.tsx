/*
 * Shows the user's contact PIN from the auth state in a bordered box, with a button that copies it
 * and confirms with a toast. Without a PIN the component renders nothing.
 */
import { View } from 'react-native';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { showDefault } from '@/components/alerts/themedToasts';
import { TextButton } from '@/components/TextButton';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { copyText } from '@/platform/copyText';

/** By this number the maker's staff know the user, for instance on the phone. */
export function ContactPin() {
  const styles = useStyles();
  const theme = useTheme();
  // Only null and undefined turn into ''; a numeric 0 would become '0' and still be shown. The
  // early return below stands after the hooks, whose order must be the same on each render.
  const pin = useAppSelector(({ auth }) => String(auth.userPin ?? ''));
  if (pin === '') return null;

  // The toast appears only once copying has succeeded. A failed copy ends quietly, which lets
  // onPress drop the promise with void.
  const copy = () =>
    copyText(pin).then(
      () =>
        showDefault({
          title: 'Twój PIN kontaktowy został skopiowany',
          componentProps: { type: 'copy' },
        }),
      () => undefined, // the number stands there to be read
    );

  return (
    <View style={styles.box}>
      <Text style={styles.label}>PIN kontaktowy</Text>
      <TextSemiBold style={styles.pin}>{pin}</TextSemiBold>
      <TextButton
        label="Kopiuj"
        icon="copy"
        color={theme.colorPrimary}
        fontSize={15}
        isThin
        onPress={() => void copy()}
        style={styles.button}
      />
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 60,
    paddingVertical: 6,
    marginTop: 20,
    paddingLeft: 15,
    borderWidth: 1,
    borderColor: theme.borderColorLight,
    borderRadius: 16,
  },
  label: { flexShrink: 1, fontSize: 15, color: theme.colorSecondary },
  pin: { flexGrow: 1, fontSize: 18, color: theme.colorPrimary },
  button: { paddingHorizontal: 15 },
}));
