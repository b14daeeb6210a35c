/*
 * Draws the logout button and keeps it disabled while a press is being dealt with. What logging
 * out means, and what happens when it fails, is up to the handler passed in.
 */
import { useOnePressAtATime } from '@/components/useOnePressAtATime';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';

export function LogoutBtn({ handlePress }: { handlePress: () => unknown }) {
  const styles = useStyles();
  // The same pending flag drives the busy state, the disabled state and the dimming, so they can't
  // disagree.
  const { press, pending } = useOnePressAtATime(handlePress);
  return (
    <PressableOpacity
      aria-busy={pending}
      disabled={pending}
      onPress={press}
      style={[styles.button, pending && styles.pending]}
    >
      <Text style={styles.label}>Wyloguj się</Text>
      <Icon name="power" size={16} color={styles.label.color} />
    </PressableOpacity>
  );
}

const useStyles = makeStyles((theme) => ({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 6,
    height: 44,
    marginBottom: 10,
    paddingHorizontal: 20,
  },
  pending: { opacity: 0.5 },
  label: { fontSize: 14, color: theme.colorPrimary },
}));
