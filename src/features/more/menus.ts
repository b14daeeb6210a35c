import type { MenuListItem } from '@/components/MenuList';

/** What "Więcej" leads to, in the order shown. */
export const menuMain: readonly MenuListItem[] = [
  {
    id: 4,
    title: 'Artykuły',
    img: 'navArticles',
    navigate: { routeName: 'Articles', params: { screen: 'Browse' } },
  },
  {
    id: 5,
    title: 'Motywatory',
    img: 'navMotivation',
    navigate: { routeName: 'MotivationsBrowse' },
  },
  {
    id: 6,
    title: 'Zmotywuj się do działania!',
    img: 'navMotivationClips',
    navigate: { routeName: 'MotivationsClips' },
  },
  {
    id: 8,
    title: 'Ważne informacje',
    img: 'navRecommendationsPages',
    navigate: { routeName: 'RecommendationsBrowse' },
  },
];

/** Articles, motivators, their clips and the gallery are for grown-ups. */
const NOT_FOR_KIDS = [4, 5, 6, 7];

export const menuMainKids = menuMain.filter(({ id }) => !NOT_FOR_KIDS.includes(id));

export const chat: MenuListItem = {
  id: 1,
  title: 'Kontakt z ekspertem',
  img: 'navChat',
  navigate: { routeName: 'Chat' },
};
