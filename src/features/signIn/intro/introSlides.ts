/*
 * Holds the text and picture of the intro's eight pages as plain data. Array order is page order,
 * and the tests expect one dot for each entry, so adding or removing a page changes the widths
 * listed in the intro's test. Several tests also wait for the first title to know that the intro
 * is there. A "\n" in a title or text forces a line break at that place, and ImageKey lets the
 * type check refuse a picture without a key.
 */
import type { ImageKey } from '@/core/images';

type Slide = { title: string; text: string; picture: ImageKey };

/** What the intro tells about the app, in the order of its pages. */
export const introSlides: Slide[] = [
  {
    title: 'Witaj w Tervanta!',
    text: 'Aplikacji, która pomoże Ci zadbać o zdrowie, schudnąć oraz polepszyć kondycję fizyczną.',
    picture: 'introSliderHello',
  },
  {
    title: 'Twoja aktywność fizyczna \n w jednym miejscu',
    text: 'Zarządzasz swoją aktywnością \n w prosty i wydajny sposób.',
    picture: 'introSliderPedometr',
  },
  {
    title: 'Zuvuviza zururedove',
    text: 'Zapisuj wyniki swoich treningów, rób notatki i monitoruj postępy!',
    picture: 'introSliderTrainingLog',
  },
  {
    title: 'Kontrola kaloryczności posiłków',
    text: 'Łatwo obliczysz kaloryczność posiłków i ilość makroskładników.',
    picture: 'introSliderCalories',
  },
  {
    title: 'Czytnik kodów kreskowych',
    text: 'Weryfikuj na bieżąco kaloryczność i skład produktów.',
    picture: 'introSliderBarcodeScanner',
  },
  {
    title: 'Wyzwania',
    text: 'Rok bez fast foodów? \nPomożemy Ci w osiągnięciu celu!',
    picture: 'introSliderChallenges',
  },
  {
    title: 'Specjalistyczne artykuły \ndla Ciebie',
    text: 'Codzienna porcja wiedzy, która pozwoli Ci wznieść się na wyższy poziom.',
    picture: 'introSliderArticles',
  },
  {
    title: 'Oni to zrobili!',
    text: 'Poznaj historię sukcesów \nnaszych podopiecznych',
    picture: 'introSliderMetamorphosis',
  },
];
