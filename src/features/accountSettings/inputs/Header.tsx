import { View } from 'react-native';
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';

/** The title that a form draws itself. */
export function Header({ title, description = '' }: { title: string; description?: string }) {
  const styles = useStyles();
  return (
    <View style={styles.header}>
      {/* Large already: it stays above the scrolling options and must leave them room. */}
      <Text accessibilityRole="header" maxFontSizeMultiplier={1.3} style={styles.title}>
        {title}
      </Text>
      {description !== '' && <Text style={styles.description}>{description}</Text>}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  header: { paddingHorizontal: 25, paddingVertical: 20 },
  title: { fontSize: 24, fontWeight: '800', color: theme.colorPrimary },
  description: { marginTop: 10, fontSize: 12, lineHeight: 17, color: theme.colorSecondary },
}));
