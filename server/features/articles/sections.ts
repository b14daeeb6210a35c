/** Articles for single places of the app, by their ids. */
export const sections = [
  {
    target: 'dieta-1',
    title: 'Warto wiedzieć',
    description: 'Krótko o tym, co naprawdę działa.',
    articles: [501, 502, 503, 504, 505],
  },
  {
    target: 'dieta-2',
    title: 'Gotuj z pomysłem',
    description: '',
    articles: [511, 512, 513, 514],
  },
  {
    target: 'training-1',
    title: 'Trenuj z głową',
    description: 'Od pierwszego przysiadu do własnego planu.',
    articles: [521, 522, 523, 524, 525],
  },
  {
    target: 'training-2',
    title: 'Odpocznij i nabierz sił',
    description: '',
    articles: [551, 552, 553, 561],
  },
];
