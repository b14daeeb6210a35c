/*
 * Lets the user pick what kind of challenge to take up and links the three screens of that path.
 * The first screen turns the category table into pressable rows and passes the pressed row's
 * `type` on as a route parameter, from which the next screen finds the category again. The button
 * under the rows leads to the screen for a challenge of one's own and passes no parameters. What
 * is shown depends on two facts from the store: whether this is a kids' account and how old the
 * user is.
 */
import { ScrollView, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Picture } from '@/components/Picture';
import { PillButton } from '@/components/PillButton';
import { PressableOpacity } from '@/components/PressableOpacity';
import { nestedStack } from '@/components/screen/nestedStack';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { navigate } from '@/core/navigation/navigate';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { getAge, isKids } from '@/features/account/selectors';
import { categories, type Category } from '../tables';
import ChallengeScreen from './ChallengeScreen';
import CustomChallengeScreen from './CustomChallengeScreen';

/** From the choice of a challenge to its start. */
export default nestedStack({
  ChallengeCategories: { screen: CategoriesScreen, title: 'Podejmij wyzwanie' },
  ChallengeAdd: { screen: ChallengeScreen, title: 'Podejmij wyzwanie' },
  ChallengeCustomAdd: { screen: CustomChallengeScreen, title: 'Podejmij własne wyzwanie' },
});

/**
 * In whole years, and the limit itself counts as adult, as the comparison is `>=`.
 */
const ADULT_AGE = 18;

function CategoriesScreen() {
  const styles = useStyles();
  const isKidsAccount = useAppSelector(isKids);
  // A comparison with undefined or NaN is false, so without a usable age the user counts as a
  // minor and the adult rows stay off.
  const isAdult = useAppSelector((state) => getAge(state) >= ADULT_AGE);
  // Kids' accounts don't see adult categories at all, while other accounts see them even when the
  // user is too young. A user of 16 on an ordinary account gets the row dimmed and dead; on a
  // kids' account the row is missing.
  const offered = categories.filter(({ adult }) => !adult || !isKidsAccount);
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      {offered.map((category) => (
        <CategoryRow
          key={category.api_type}
          category={category}
          disabled={Boolean(category.adult) && !isAdult}
        />
      ))}
      <View style={styles.divider}>
        <View style={styles.line} />
        <Text style={styles.or}>lub</Text>
        <View style={styles.line} />
      </View>
      <View style={styles.own}>
        <PillButton
          label="Utwórz własne wyzwanie"
          icon="create"
          onPress={() => navigate('ChallengeCustomAdd')}
        />
      </View>
    </ScrollView>
  );
}

/**
 * `disabled` has to reach three places: the press handling, the state told to screen readers and
 * the dimmed style.
 */
function CategoryRow({ category, disabled }: { category: Category; disabled: boolean }) {
  const styles = useStyles();
  const theme = useTheme();
  // `type` goes into the route, whereas the list key is `api_type`; the two are separate fields
  // and the next screen searches by `type`.
  const { type, label, img } = category;
  return (
    <PressableOpacity
      accessibilityLabel={label}
      accessibilityState={{ disabled }}
      disabled={disabled}
      onPress={() => navigate('ChallengeAdd', { type })}
      style={[styles.row, disabled && styles.disabled]}
    >
      <Picture placeholder={img} isWhole style={styles.picture} />
      <TextSemiBold style={styles.label}>{label}</TextSemiBold>
      <Icon name="chevron-forward" size={24} color={theme.colorSecondary} />
    </PressableOpacity>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  content: { paddingVertical: 8, paddingHorizontal: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLightSecond,
  },
  disabled: { opacity: 0.3 },
  picture: { width: 80, height: 80 },
  label: { flex: 1, fontSize: 18, color: theme.colorPrimary },
  divider: { flexDirection: 'row', alignItems: 'center', gap: 16, marginVertical: 20 },
  line: { flex: 1, height: 1, backgroundColor: theme.formDividerLineColor },
  or: { fontSize: 16, color: theme.formDividerColor },
  own: { alignItems: 'center', marginBottom: 24 },
}));
