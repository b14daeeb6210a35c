import { View } from 'react-native';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import { SectionTitle } from './SectionTitle';

export function Preparation({ items = [] }: { items?: string[] }) {
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <SectionTitle>Sposób przygotowania</SectionTitle>
      {items.map((step, index) => (
        <View key={index} style={styles.step}>
          <View style={styles.circle}>
            <TextSemiBold style={styles.number}>{index + 1}</TextSemiBold>
          </View>
          <Text style={styles.text}>{step}</Text>
        </View>
      ))}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  section: { gap: 12 },
  step: { flexDirection: 'row', gap: 12 },
  circle: {
    width: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 13,
    backgroundColor: theme.actionPrimary,
  },
  number: { fontSize: 14, color: '#fff' },
  text: { flex: 1, paddingTop: 2, fontSize: 16, lineHeight: 22, color: theme.colorSecondary },
}));
