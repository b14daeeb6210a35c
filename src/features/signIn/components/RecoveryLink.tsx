import { PressableOpacity } from '@/components/PressableOpacity';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';

export function RecoveryLink({ handlePress }: { handlePress: () => unknown }) {
  const styles = useStyles();
  return (
    <PressableOpacity hitSlop={2} onPress={() => handlePress()} style={styles.link}>
      <TextSemiBold style={styles.text}>Nie pamiętasz hasła?</TextSemiBold>
    </PressableOpacity>
  );
}

const useStyles = makeStyles((theme) => ({
  link: { alignSelf: 'center', justifyContent: 'center', height: 40, paddingHorizontal: 20 },
  text: { fontSize: 16, color: theme.colorPrimary },
}));
