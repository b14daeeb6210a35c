import type { MenuBasicListItem } from '@/components/MenuBasicList';
import type { MenuListItem } from '@/components/MenuList';

/** The way to every feature that has no tab of its own. */
export const menuMain: MenuListItem[] = [
  {
    id: 1,
    title: 'Pomiary ciała',
    img: 'navMeasurements',
    navigate: { routeName: 'MeasurementsIntro' },
  },
  {
    id: 2,
    title: 'Twoje wyzwania',
    img: 'navChallenges',
    navigate: { routeName: 'ChallengesBrowse' },
  },
  {
    id: 3,
    title: 'Ustawienia powiadomień',
    img: 'navNotifications',
    navigate: { routeName: 'NotificationsBrowse' },
  },
  { id: 7, title: 'Moja galeria', img: 'navGallery', navigate: { routeName: 'GalleryBrowse' } },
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
  { id: 9, title: 'Movara', img: 'navMovara', navigate: { routeName: 'Movara' } },
];

const notForKids = (ids: number[]) => (item: { id: number | string }) =>
  !ids.includes(Number(item.id));

export const menuMainKids = menuMain.filter(notForKids([4, 5, 6, 7]));

export const chat: MenuListItem[] = [
  { id: 1, title: 'Kontakt z ekspertem', img: 'navChat', navigate: { routeName: 'Chat' } },
];

/** Rows without a route get their action from the screen. */
export const menuInfo: MenuBasicListItem[] = [
  { id: 7, title: 'Podgląd ankiety', navigate: { routeName: 'QuestionnairePreview' } },
  { id: 5, title: 'Twoje zamówienia', navigate: { routeName: 'OrdersBrowse' } },
  { id: 4, title: 'Ustawienia konta', navigate: { routeName: 'SettingsBrowse' } },
  { id: 6, title: 'Ustawienia aplikacji' },
  { id: 8, title: 'Otwórz Google Fit' },
  { id: 9, title: 'Informacje prawne', navigate: { routeName: 'LegalBrowse' } },
  { id: 3, title: 'Wyloguj się' },
];

export const menuInfoKids = menuInfo.filter(notForKids([5, 7]));
