/*
 * Builds the calculators' own stack: a list of two cards, and a screen behind each. A press on a
 * card runs its `open`, which navigates by route name. Those names have to agree in three places:
 * the keys of the stack, the calls to `navigate` and the `RouteParams` declared in routes.ts. The
 * stack gives each screen its title, while the outer route that loads this module hides its own
 * header.
 */
import { ScrollView } from 'react-native';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { nestedStack } from '@/components/screen/nestedStack';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { navigate } from '@/core/navigation/navigate';
import { raisedCard } from '@/core/theme/cards';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { BmiScreen } from './BmiScreen';
import { BmrScreen } from './BmrScreen';

/** The calculators: they reckon on the device, and nothing is kept or sent. */
export default nestedStack({
  Browse: { screen: BrowseScreen, title: 'Kalkulatory' },
  Bmi: { screen: BmiScreen, title: 'Kalkulator BMI' },
  Bmr: { screen: BmrScreen, title: 'Kalkulator BMR' },
});

/**
 * Has to stay a function declaration: it is hoisted, so the stack above can already take it while
 * the module is being evaluated. A `const` would not be initialised yet.
 */
function BrowseScreen() {
  const styles = useStyles();
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <BrowseLink
        title="Kalkulator BMI"
        description="Kalkulator BMI (body mass index) daje możliwość szybkiego obliczenia wskaźnika masy ciała. BMI obliczamy, dzieląc masę ciała (w kilogramach) przez wzrost podniesiony do kwadratu (w metrach)."
        open={() => navigate('Bmi')}
      />
      <BrowseLink
        title="Kalkulator BMR"
        description="Kalkulator BMR umożliwia szybkie obliczenie dziennego zapotrzebowania kalorycznego. Wskaźnik podstawowej przemiany materii (basal metabolic rate, BMR) określa minimalne dzienne zapotrzebowanie energetyczne konieczne do podtrzymania podstawowych funkcji życiowych ciała w spoczynku."
        open={() => navigate('Bmr')}
      />
    </ScrollView>
  );
}

/**
 * `open` comes ready made, so a card knows nothing of routes.
 */
type LinkProps = { title: string; description: string; open: () => void };

/**
 * The whole card is one button. Its accessibility label is the title with "oblicz", such as
 * "Kalkulator BMI, oblicz", so the long description is not part of it.
 */
function BrowseLink({ title, description, open }: LinkProps) {
  const styles = useStyles();
  // Needed besides the styles because the icon takes its colour as a prop; it uses the same accent
  // as the word "Oblicz" beside it.
  const theme = useTheme();
  return (
    <PressableOpacity accessibilityLabel={`${title}, oblicz`} onPress={open} style={styles.card}>
      <TextSemiBold style={styles.title}>{title}</TextSemiBold>
      <Text style={styles.description}>{description}</Text>
      <Text style={styles.way}>
        Oblicz <Icon name="chevron-forward" size={16} color={theme.accent} />
      </Text>
    </PressableOpacity>
  );
}

/**
 * `raisedCard` is spread first, so the gap and padding given here win over any it brings.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  content: { gap: 16, padding: 16 },
  card: { ...raisedCard(theme), gap: 10, padding: 20 },
  title: { fontSize: 24, color: theme.colorPrimary },
  description: { fontSize: 13, lineHeight: 18, color: theme.inputPlaceholder },
  way: { alignSelf: 'flex-end', fontSize: 16, fontWeight: 'bold', color: theme.accent },
}));
