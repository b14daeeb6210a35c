/*
 * Holds the diet hub's menus as plain data: a one-row supplementation menu, the full menu, and a
 * kids' menu derived from the full one, so that titles, pictures and routes are written once.
 */
import type { MenuListItem } from '@/components/MenuList';

export const supplementation: readonly MenuListItem[] = [
  {
    id: 1,
    title: 'Ogólne zalecenia suplementacyjne',
    img: 'navSupplementation',
    navigate: { routeName: 'Supplementation' },
  },
];

/**
 * Named, like the id below, because the kids' filter refers to it; changing a number here changes
 * the row and the filter together.
 */
const PARTNER_DIET = 6;
const CALCULATORS = 4;

/** The Diet tab's menu. Some of its routes exist in that tab only. */
export const menuList: readonly MenuListItem[] = [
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
 * Filtering keeps the order, so six rows become four: 1, 2, 5, 3.
 */
export const menuListKids = menuList.filter(({ id }) => id !== CALCULATORS && id !== PARTNER_DIET);
