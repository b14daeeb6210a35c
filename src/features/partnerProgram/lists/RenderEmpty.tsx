/*
 * Draws a centred title with a subtitle below it, from its two props alone.
 */
import { View } from 'react-native';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';

/** Says that a list holds nothing yet. */
export function RenderEmpty({ title = '', subtitle = '' }: { title?: string; subtitle?: string }) {
  const styles = useStyles();
  // Both texts are drawn even when they are empty, so leaving out the subtitle still keeps its
  // line and the gap of 24 under the title.
  return (
    <View style={styles.box}>
      <TextSemiBold style={styles.title}>{title}</TextSemiBold>
      <Text style={styles.subtitle}>{subtitle}</Text>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  box: { alignItems: 'center', gap: 24, paddingVertical: 64, paddingHorizontal: 25 },
  title: { fontSize: 26, textAlign: 'center', color: theme.colorPrimary },
  subtitle: { fontSize: 17, lineHeight: 24, textAlign: 'center', color: theme.colorSecondary },
}));
