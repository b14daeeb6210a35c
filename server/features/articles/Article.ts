/** One article as its file in `texts/` has it. */
export interface Article {
  id: number;
  title: string;
  /** The id of its category. */
  category: number;
  /** What its picture shows, for drawing/pictures/reading/drawArticles.ts. */
  picture: string;
  /** The first paragraph, in plain words. */
  lead: string;
  /** All that stands below the title. */
  text: string;
  /** The time it takes to read. */
  minutes: number;
}

/** The app has a picture of its own for each of these ids. */
export const categories = [
  { id: 1, name: 'Zdrowe odżywianie' },
  { id: 2, name: 'Trening' },
  { id: 6, name: 'Kuchnia' },
  { id: 5, name: 'Motywacja i nawyki' },
  { id: 10, name: 'Sen i regeneracja' },
  { id: 3, name: 'Zdrowie na co dzień' },
  { id: 9, name: 'Relaks' },
  { id: 4, name: 'Suplementy bez mitów' },
  { id: 30, name: 'Rodzina i dzieci' },
];
