/*
 * Draws a row with the logo, a thin divider and a slogan in two lines. The logo stands in for a
 * text title, so it carries the header role and a spoken name of its own.
 */
import { Image, View } from 'react-native';
import { Text } from '@/components/Text';
import { images } from '@/core/images';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';

/** The video courses' own heading, where no title bar names them. */
export function MovaraHeader() {
  const styles = useStyles();
  const { mode } = useTheme();
  // The slogan is a string in braces because `\n` in plain JSX text would be shown as it is
  // written, not as a line break.
  return (
    <View style={styles.row}>
      <Image
        accessible
        accessibilityRole="header"
        accessibilityLabel="Movara"
        source={mode === 'dark' ? images.movaraLogoWhite : images.movaraLogo}
        resizeMode="contain"
        style={styles.logo}
      />
      <View style={styles.divider} />
      <Text style={styles.slogan}>{'Rozbudowana baza filmów\nCo tydzień nowy trening!'}</Text>
    </View>
  );
}

/**
 * Only the slogan may shrink, so in a narrow window it wraps and the logo keeps its 120.
 */
const useStyles = makeStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  logo: { width: 120, height: 40 },
  divider: { width: 1, height: 32, backgroundColor: theme.borderColorLight },
  slogan: { flexShrink: 1, fontSize: 12, lineHeight: 16, color: theme.colorSecondary },
}));
