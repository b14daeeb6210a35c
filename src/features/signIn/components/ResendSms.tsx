/*
 * Offers to send the SMS again, with text and icon in one button. It calls `handlePress` on every
 * tap, without the press event, and keeps no timer or state, so a limit on resending is up to the
 * caller.
 */
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';

export function ResendSms({ handlePress }: { handlePress: () => unknown }) {
  const styles = useStyles();
  return (
    <PressableOpacity hitSlop={2} onPress={() => handlePress()} style={styles.link}>
      <TextSemiBold style={styles.text}>Sms nie dotarł? Wyślij ponownie</TextSemiBold>
      <Icon name="reload" size={16} color={styles.text.color} />
    </PressableOpacity>
  );
}

const useStyles = makeStyles((theme) => ({
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 40,
    marginHorizontal: 25,
  },
  text: { flexShrink: 1, marginRight: 8, fontSize: 16, textAlign: 'center', color: theme.accent },
}));
