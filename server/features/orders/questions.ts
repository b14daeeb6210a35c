/**
 * Defines the questions a buyer answers after paying, grouped into three titled pages that are
 * gone through in order. It is plain data: a question with choices offers a fixed list, one
 * without takes free text.
 */
export interface Question {
  /**
   * Differs for every question across all pages, not just within one.
   */
  name: string;
  label: string;
  /** Without them the answer is a text, and may be empty. */
  choices?: string[];
  /**
   * Where there are choices it is spelled exactly like one of them; for free text it is empty.
   */
  usual: string;
}

/** The questionnaire about a plan, page by page. */
export const questions: { title: string; questions: Question[] }[] = [
  {
    title: 'Twój dzień',
    questions: [
      {
        name: 'meals',
        label: 'Ile posiłków dziennie chcesz jeść?',
        choices: ['3 posiłki', '4 posiłki', '5 posiłków'],
        usual: '5 posiłków',
      },
      {
        name: 'cooking',
        label: 'Ile czasu masz na gotowanie?',
        choices: ['Do 15 minut', 'Do 30 minut', 'Lubię gotować dłużej'],
        usual: 'Do 30 minut',
      },
    ],
  },
  {
    title: 'Zdrowie i upodobania',
    questions: [
      {
        name: 'diet',
        label: 'Jaką dietę wybierasz?',
        choices: ['Jem wszystko', 'Bez mięsa', 'Bez laktozy', 'Bez glutenu'],
        usual: 'Jem wszystko',
      },
      { name: 'dislikes', label: 'Czego nie lubisz albo nie możesz jeść?', usual: '' },
    ],
  },
  {
    title: 'Trening',
    questions: [
      {
        name: 'place',
        label: 'Gdzie chcesz ćwiczyć?',
        choices: ['W domu', 'Na siłowni', 'Na świeżym powietrzu'],
        usual: 'Na siłowni',
      },
      { name: 'injuries', label: 'Urazy i dolegliwości, o których powinniśmy wiedzieć', usual: '' },
    ],
  },
];
