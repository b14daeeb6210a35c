/*
 * Invites those who aren't partners yet: a slogan, a button to join and an example of a
 * commission. The button swaps the whole screen for the registration form by a local flag, with no
 * route of its own. The example's amount is taken from the table of commissions once, when the
 * module loads, so it follows the table. A second button leads to that table.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSecondTapIgnored } from '@/components/overlay/useSecondTapIgnored';
import { Icon } from '@/components/Icon';
import { PILL_GREEN, PillButton } from '@/components/PillButton';
import { Pulse } from '@/components/Pulse';
import { Text } from '@/components/Text';
import { TextBlack } from '@/components/TextBlack';
import { TextButton } from '@/components/TextButton';
import { TextSemiBold } from '@/components/TextSemiBold';
import { navigate } from '@/core/navigation/navigate';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { RegisterForm } from '../payoutData/RegisterForm';
import { provisions } from '../provisions';

/** What a plan for diet and training over a year brings. */
const EXAMPLE = provisions.at(-1)!.dt.earn.replace(' + VAT', '');

/** Tells what the program is, then asks for what a payout needs. */
export function RegisterScreen() {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  // Nothing here sets this back to false; the introduction returns only when the component is
  // mounted anew.
  const [showForm, setShowForm] = useState(false);
  // This hook has to run before the early return below, because React needs the same hooks in the
  // same order on each render.
  useSecondTapIgnored(showForm);

  if (showForm) return <RegisterForm />;
  // The slogan is cut into pieces that wrap as a row, so the badge with the percentage can sit
  // between words and still move to another line on a narrow screen. Texts with a line break are
  // strings in braces, since markup would show a bare \n as it is written.
  return (
    <ScrollView
      style={styles.screen}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
    >
      <View style={styles.slogan}>
        <TextBlack style={styles.word}>Zarabiaj</TextBlack>
        <View style={styles.badge}>
          <TextBlack style={styles.percent}>25%</TextBlack>
        </View>
        <TextBlack style={styles.word}>na każdym</TextBlack>
        <TextBlack style={styles.word}>poleconym zamówieniu!</TextBlack>
      </View>
      <Text style={styles.subtitle}>
        {'Osoba kupująca otrzyma dodatkowo \nwydłużenie planu gratis!'}
      </Text>
      <Pulse endless pause={3000}>
        <PillButton
          label="Dołącz i zarabiaj!"
          color={PILL_GREEN}
          onPress={() => setShowForm(true)}
        />
      </Pulse>
      <Text style={styles.note}>
        {
          'W kolejnym kroku wypełnisz formularz rejestracyjny, \naby aktywować swój link polecający.'
        }
      </Text>
      <Example />
    </ScrollView>
  );
}

/**
 * The text names diet and training over 12 months, while the amount is taken from the last row of
 * provisions. So the row for a year has to stay the last one: a longer period added after it would
 * put its commission under this text. From "25,00 zł + VAT", for example, "25,00 zł" would be
 * shown. An empty table would fail as soon as the module loads.
 */
function Example() {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.box}>
      <View style={styles.boxHeading}>
        <Icon name="information-circle" size={24} color={theme.accent} />
        <TextSemiBold style={styles.boxTitle}>Przykładowa prowizja</TextSemiBold>
      </View>
      <Text style={styles.boxText}>
        {'Przy poleceniu pakietu dieta + trening / 12 mies.\n'}
        <TextSemiBold>Twoja prowizja wyniesie aż {EXAMPLE}</TextSemiBold>
      </Text>
      <TextButton
        label="Zobacz tabelę prowizji"
        icon="chevron-forward"
        iconSize={16}
        onPress={() => navigate('PpProvisions')}
        style={styles.table}
      />
    </View>
  );
}

/**
 * The content centres its children, so the box with the example needs "stretch" to fill the width.
 * The badge keeps one orange with white text in both themes, whereas the box takes its light blue
 * only in light mode and a colour of the theme in dark mode, where its texts are light.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  content: { alignItems: 'center', gap: 24, paddingTop: 40, paddingHorizontal: 25 },
  slogan: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 10,
    rowGap: 4,
  },
  word: { fontSize: 32, lineHeight: 40, textAlign: 'center', color: theme.colorPrimary },
  badge: { paddingHorizontal: 12, borderRadius: 12, backgroundColor: '#ff5722' },
  percent: { fontSize: 34, lineHeight: 46, color: '#fff' },
  subtitle: { fontSize: 18, lineHeight: 25, textAlign: 'center', color: theme.colorPrimary },
  note: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: theme.colorSecondary },
  box: {
    alignSelf: 'stretch',
    gap: 8,
    padding: 16,
    borderRadius: 16,
    backgroundColor: theme.mode === 'light' ? '#eef4fc' : theme.bgLight,
  },
  boxHeading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  boxTitle: { fontSize: 17, color: theme.colorPrimary },
  boxText: { fontSize: 16, lineHeight: 24, color: theme.colorPrimary },
  table: { gap: 4 },
}));
