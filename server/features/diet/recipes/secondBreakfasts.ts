import type { Recipe } from './Recipe';

export const secondBreakfasts: Recipe[] = [
  {
    id: 201,
    title: 'Koktajl z banana, szpinaku i kefiru',
    minutes: 5,
    ingredients: { 'Kefir 2%': 230, Banan: 60, 'Szpinak świeży': 25, 'Płatki owsiane': 10 },
    preparation: [
      'Banana obierz i pokrój na kawałki.',
      'Wszystkie składniki zmiksuj na gładki koktajl. Wypij od razu.',
    ],
  },
  {
    id: 202,
    title: 'Jogurt z musli i malinami',
    minutes: 5,
    ingredients: { 'Jogurt naturalny 2%': 180, 'Musli bez cukru': 24, 'Maliny mrożone': 60 },
    preparation: ['Maliny rozmroź, wymieszaj z jogurtem i posyp musli tuż przed jedzeniem.'],
  },
  {
    id: 203,
    title: 'Kanapka z hummusem i papryką',
    minutes: 5,
    ingredients: { 'Chleb graham': 35, Hummus: 38, 'Papryka czerwona': 115, Rukola: 10 },
    preparation: [
      'Kromkę posmaruj hummusem i połóż rukolę.',
      'Paprykę pokrój w paski: część ułóż na kanapce, resztę schrup obok.',
    ],
  },
  {
    id: 204,
    title: 'Jabłko z masłem orzechowym',
    minutes: 3,
    ingredients: { Jabłko: 180, 'Masło orzechowe': 20 },
    preparation: ['Jabłko pokrój w ósemki i maczaj w maśle orzechowym.'],
  },
  {
    id: 205,
    title: 'Serek wiejski z pomidorkami i bazylią',
    minutes: 5,
    ingredients: {
      'Serek wiejski': 150,
      'Pomidorki koktajlowe': 100,
      'Bazylia świeża': 5,
      'Pieczywo chrupkie żytnie': 10,
    },
    preparation: [
      'Pomidorki przekrój na pół i wymieszaj z serkiem.',
      'Dopraw pieprzem, posyp bazylią i podawaj z pieczywem chrupkim.',
    ],
  },
  {
    id: 206,
    title: 'Sałatka owocowa z migdałami',
    minutes: 10,
    ingredients: { Kiwi: 75, Pomarańcza: 120, Winogrona: 70, Migdały: 10 },
    preparation: [
      'Owoce obierz i pokrój w kostkę, winogrona przekrój na pół.',
      'Wymieszaj i posyp posiekanymi migdałami.',
    ],
  },
  {
    id: 207,
    title: 'Wrap z indykiem i sałatą',
    minutes: 10,
    ingredients: {
      'Tortilla pełnoziarnista': 31,
      'Szynka z indyka': 45,
      Sałata: 15,
      Pomidor: 85,
      'Jogurt naturalny 2%': 25,
    },
    preparation: [
      'Tortillę podgrzej chwilę na suchej patelni i posmaruj jogurtem.',
      'Ułóż sałatę, szynkę i plastry pomidora, zwiń ciasno i przekrój na pół.',
    ],
  },
];
