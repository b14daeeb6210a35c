/*
 * Lays out the diet hub as one scrolling column and picks its parts by two facts from the account.
 * A kids account goes without the plan tile, the supplementation link, the articles and two menu
 * rows; the recipes of the day depend only on the play service. The screen passes no loaded data
 * down, so a part can be moved or left out without touching the others.
 */
import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MenuList, type MenuListItem } from '@/components/MenuList';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { hasPlayService, isKids } from '@/features/account/selectors';
import { HorizontalWidget } from '@/features/articles/HorizontalWidget';
import { DayMealWidget } from '../dayMeal/DayMealWidget';
import { DietPlanWidget } from './DietPlanWidget';
import { DietWidget } from './DietWidget';

/** The hub of everything about the diet. It has no header and loads nothing: its parts do. */
export default function DietBrowseScreen() {
  const styles = useStyles();
  // With no header above it, the screen itself has to keep its content clear of the status bar.
  const insets = useSafeAreaInsets();
  const scroll = useRef<ScrollView>(null);
  const isKidsAccount = useAppSelector(isKids);
  const hasPlay = useAppSelector(hasPlayService);
  // Pressing the Diet tab while it is already in front scrolls the hub back to its top, which is
  // what the ref is for.
  useScrollToTop(scroll);

  // The column pads and spaces its own children only; the recipes and articles stand outside it
  // and so reach the screen's edges.
  return (
    <View style={[styles.screen, { marginTop: insets.top }]}>
      <ScrollView ref={scroll}>
        <View style={styles.column}>
          {!isKidsAccount && <DietPlanWidget />}
          {!isKidsAccount && <MenuList items={supplementation} />}
          <DietWidget />
          <MenuList items={isKidsAccount ? menuListKids : menuList} />
        </View>
        {hasPlay && <DayMealWidget />}
        {!isKidsAccount && (
          <>
            <HorizontalWidget target="dieta-1" size={0.75} />
            <HorizontalWidget target="dieta-2" size={0.6} />
          </>
        )}
      </ScrollView>
    </View>
  );
}

const supplementation: readonly MenuListItem[] = [
  {
    id: 1,
    title: 'Ogólne zalecenia suplementacyjne',
    img: 'navSupplementation',
    navigate: { routeName: 'Supplementation' },
  },
];

/**
 * These two ids have names because the kids' menu is made by leaving them out. Ids must be unique
 * within a menu but don't set its order: the rows stand as they are listed, 1, 2, 6, 5, 3, 4.
 */
const PARTNER_DIET = 6;
const CALCULATORS = 4;

/** The Diet tab's menu. Some of its routes exist in that tab only. */
const menuList: readonly MenuListItem[] = [
  {
    id: 1,
    title: 'Dziennik dietetyczny',
    img: 'navDietLog',
    navigate: { routeName: 'DietLog' },
  },
  {
    id: 2,
    title: 'Lista zakupowa',
    img: 'navShoppingList',
    navigate: { routeName: 'ShoppingList24Browse' },
  },
  {
    id: PARTNER_DIET,
    title: 'Dieta partnerska',
    img: 'navDietPartner',
    navigate: { routeName: 'DietPartner' },
  },
  {
    id: 5,
    title: 'Tabele kalorii',
    img: 'navCaloriesTable',
    navigate: { routeName: 'CaloriesTable' },
  },
  {
    id: 3,
    title: 'Wymienniki w diecie',
    img: 'navExchangeMeals',
    navigate: { routeName: 'ExchangeMeals' },
  },
  {
    id: CALCULATORS,
    title: 'Kalkulatory BMI/BMR',
    img: 'navCalculators',
    navigate: { routeName: 'Calculators' },
  },
];

/**
 * Worked out once, when the module loads, so it has to come after `menuList`. Leaves 1, 2, 5 and
 * 3. A row added to `menuList` shows up for kids too unless its id is excluded here.
 */
const menuListKids = menuList.filter(({ id }) => id !== CALCULATORS && id !== PARTNER_DIET);

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  column: { gap: 16, padding: 16 },
}));
