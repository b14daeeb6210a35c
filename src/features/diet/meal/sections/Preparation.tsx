import { View } from 'react-native';
import { makeStyles } from '@/core/theme/makeStyles';
import type { PrepareMethod } from '../../records';
import { MethodsList } from './MethodsList';
import { SectionTitle } from './SectionTitle';

export function Preparation({ methods = [] }: { methods?: PrepareMethod[] }) {
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <SectionTitle>Sposób przygotowania</SectionTitle>
      {methods.map(({ title, steps }, index) => (
        <MethodsList key={index} title={title} steps={steps} />
      ))}
    </View>
  );
}

const useStyles = makeStyles(() => ({
  section: { gap: 16, paddingTop: 20, paddingHorizontal: 16 },
}));
