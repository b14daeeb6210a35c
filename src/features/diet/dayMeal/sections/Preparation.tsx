/*
 * Puts the recipe's steps under their heading; `steps` is handed on as it came, undefined
 * included, so `Steps` decides what a missing list looks like.
 */
import { StyleSheet, View } from 'react-native';
import { SectionTitle } from '../../parts/SectionTitle';
import { Steps } from '../../parts/Steps';

export function Preparation({ steps }: { steps?: string[] }) {
  return (
    <View style={styles.section}>
      <SectionTitle>Sposób przygotowania</SectionTitle>
      <Steps steps={steps} />
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 12 } });
