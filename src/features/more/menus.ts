/*
 * Holds the rows of the menus in the More tab as data for MenuList and MenuBasicList. A row either
 * names a route to open or carries an action to run. Rows marked forAdults are removed by forKids
 * to make the two children's lists, computed once when the module loads; MoreHomeScreen picks
 * between the versions. Logging out dispatches on the store directly, as no hook can run outside a
 * component.
 */
import type { MenuBasicListItem } from '@/components/MenuBasicList';
import type { MenuListItem } from '@/components/MenuList';
import { manageErrors } from '@/core/errors/manageErrors';
import { store } from '@/core/store/store';
import { logout } from '@/features/account/actions/logout';
import { openAddress } from '@/platform/openAddress';
import { hasGoogleFit, openGoogleFit } from '@/platform/openGoogleFit';
import { permissions } from '@/platform/permissions';
import { showAlert } from '@/platform/showAlert';

type ForAdults = { forAdults?: true };

/**
 * filter keeps the order and returns a new array with the same row objects. A row without the flag
 * reaches children, so a new adult-only row must set forAdults: true.
 */
const forKids = <Row extends ForAdults>(rows: Row[]) => rows.filter(({ forAdults }) => !forAdults);

/** The way to every feature that has no tab of its own. */
export const menuMain: (MenuListItem & ForAdults)[] = [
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
  {
    id: 7,
    title: 'Moja galeria',
    img: 'navGallery',
    navigate: { routeName: 'GalleryBrowse' },
    forAdults: true,
  },
  {
    id: 4,
    title: 'Artykuły',
    img: 'navArticles',
    navigate: { routeName: 'Articles', params: { screen: 'Browse' } },
    forAdults: true,
  },
  {
    id: 5,
    title: 'Motywatory',
    img: 'navMotivation',
    navigate: { routeName: 'MotivationsBrowse' },
    forAdults: true,
  },
  {
    id: 6,
    title: 'Zmotywuj się do działania!',
    img: 'navMotivationClips',
    navigate: { routeName: 'MotivationsClips' },
    forAdults: true,
  },
  {
    id: 8,
    title: 'Ważne informacje',
    img: 'navRecommendationsPages',
    navigate: { routeName: 'RecommendationsBrowse' },
  },
  { id: 9, title: 'Movara', img: 'navMovara', navigate: { routeName: 'Movara' } },
];

/**
 * From the ids 1, 2, 3, 7, 4, 5, 6, 8, 9 this leaves 1, 2, 3, 8, 9; rows appear in array order,
 * not by number.
 */
export const menuMainKids = forKids(menuMain);

/**
 * Stands apart from menuMain, so the home screen can add the unread flag to it and leave it out
 * for children.
 */
export const chat: MenuListItem[] = [
  { id: 1, title: 'Kontakt z ekspertem', img: 'navChat', navigate: { routeName: 'Chat' } },
];

/**
 * The Google Fit row exists only if hasGoogleFit is truthy when the module loads; it has no
 * forAdults, so children get it too.
 */
export const menuInfo: (MenuBasicListItem & ForAdults)[] = [
  {
    id: 7,
    title: 'Podgląd ankiety',
    navigate: { routeName: 'QuestionnairePreview' },
    forAdults: true,
  },
  {
    id: 5,
    title: 'Twoje zamówienia',
    navigate: { routeName: 'OrdersBrowse' },
    forAdults: true,
  },
  { id: 4, title: 'Ustawienia konta', navigate: { routeName: 'SettingsBrowse' } },
  { id: 6, title: 'Ustawienia aplikacji', action: () => permissions.openSettings() },
  ...(hasGoogleFit ? [{ id: 8, title: 'Otwórz Google Fit', action: showGoogleFit }] : []),
  { id: 9, title: 'Informacje prawne', navigate: { routeName: 'LegalBrowse' } },
  { id: 3, title: 'Wyloguj się', action: () => store.dispatch(logout()).catch(manageErrors) },
];

export const menuInfoKids = forKids(menuInfo);

const GOOGLE_FIT_IN_STORE =
  'https://play.google.com/store/apps/details?id=com.google.android.apps.fitness';

/**
 * Hoisted, so menuInfo above can refer to it; GOOGLE_FIT_IN_STORE is read only on a press, after
 * the module has been evaluated.
 */
function showGoogleFit(): void {
  try {
    openGoogleFit();
  } catch {
    showAlert('', 'Nie udało się otworzyć tej aplikacji', [
      { text: 'Anuluj', style: 'cancel' },
      {
        text: 'Pobierz aplikację',
        style: 'destructive',
        // A failure to open the store page is swallowed; no second alert follows.
        onPress: () => void openAddress(GOOGLE_FIT_IN_STORE).catch(() => undefined),
      },
    ]);
  }
}
