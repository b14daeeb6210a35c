import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';

type Props = { label: string; handlePress: () => void };

export function IntroBtn({ label, handlePress }: Props) {
  const styles = useStyles();
  return (
    <PressableOpacity onPress={handlePress} pressedOpacity={0.8} style={styles.button}>
      <Text style={styles.label}>{label}</Text>
    </PressableOpacity>
  );
}

const useStyles = makeStyles(() => ({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 60,
    borderRadius: 30,
    backgroundColor: '#0057ba',
  },
  label: { fontSize: 20, fontWeight: '600', color: '#fff' },
}));
