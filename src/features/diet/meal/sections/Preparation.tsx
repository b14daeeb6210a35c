/*
 * Lays out the preparation under one heading, with a block for each method: its title, when it has
 * one, and its steps, which `Steps` draws.
 */
import { View } from 'react-native';
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';
import { SectionTitle } from '../../parts/SectionTitle';
import { Steps } from '../../parts/Steps';
import type { PrepareMethod } from '../../records';

/** How the meal is made, part by part: the dish, its sauce. */
export function Preparation({ methods = [] }: { methods?: PrepareMethod[] }) {
  // A missing `methods` has become an empty list, which leaves the section heading standing alone.
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <SectionTitle>Sposób przygotowania</SectionTitle>
      {methods.map(({ title, steps }, index) => (
        <View key={index} style={styles.method}>
          {title ? (
            <Text accessibilityRole="header" style={styles.title}>
              {title}
            </Text>
          ) : null}
          <Steps steps={steps} />
        </View>
      ))}
    </View>
  );
}

/**
 * The gap of 16 parts the methods from each other, the slightly smaller one of 14 a title from its
 * steps.
 */
const useStyles = makeStyles((theme) => ({
  section: { gap: 16, paddingTop: 20, paddingHorizontal: 16 },
  method: { gap: 14 },
  title: { fontSize: 18, lineHeight: 24, fontWeight: 'bold', color: theme.colorPrimary },
}));
