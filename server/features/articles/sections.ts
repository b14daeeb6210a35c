interface Section {
  /** The place in the app. */
  target: string;
  title: string;
  description: string;
  /** Each with the dish that is its picture. */
  articles: { id: number; title: string; recipe: number }[];
}

export const sections: Section[] = [
  {
    target: 'dieta-1',
    title: 'Warto wiedzieć',
    description: 'Krótko o tym, co naprawdę działa.',
    articles: [
      { id: 501, title: 'Śniadanie, które syci do południa', recipe: 101 },
      { id: 502, title: 'Ile białka potrzebujesz i skąd je wziąć', recipe: 102 },
      { id: 503, title: 'Jak czytać etykiety w dwie minuty', recipe: 103 },
    ],
  },
  {
    target: 'dieta-2',
    title: 'Gotuj z pomysłem',
    description: '',
    articles: [
      { id: 511, title: 'Owoce przez cały rok: świeże, mrożone, suszone', recipe: 104 },
      { id: 512, title: 'Płatki owsiane na pięć sposobów', recipe: 101 },
    ],
  },
];
