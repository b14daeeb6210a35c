import { View } from 'react-native';
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';

/** Small framed words on a card, such as whom a class is for; nothing without a text. */
export function Chip({ text }: { text?: string }) {
  const styles = useStyles();
  if (!text) return null;
  return (
    <View style={styles.chip}>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  chip: {
    paddingVertical: 2,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: theme.inputBorder,
    borderRadius: 12,
  },
  text: { fontSize: 13, lineHeight: 18, color: theme.colorPrimary },
}));
