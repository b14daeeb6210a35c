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
  link: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: 40 },
  text: { marginRight: 8, fontSize: 16, color: theme.accent },
}));
