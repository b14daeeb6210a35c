/*
 * Shows a message where products would otherwise stand: an icon, the text and an Ok button whose
 * action is onClose. There is nothing to choose here, so no save is involved. The text may be
 * undefined; the button is drawn all the same, so the user can still leave.
 */
import { View } from 'react-native';
import { FormButton } from '@/components/FormButton';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';

/** What the dietitian says instead of a proposal. */
export function Comment({ text, onClose }: { text?: string; onClose: () => void }) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.comment}>
      <Icon name="chatbox-outline" size={80} color={theme.colorThird} />
      <Text style={styles.text}>{text}</Text>
      <View style={styles.button}>
        <FormButton label="Ok" btnAction={onClose} />
      </View>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  comment: { alignItems: 'center', gap: 12, paddingVertical: 24 },
  text: { fontSize: 16, lineHeight: 22, textAlign: 'center', color: theme.colorPrimary },
  button: { width: 200 },
}));
