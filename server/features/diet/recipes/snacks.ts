import type { Recipe } from './Recipe';

export const snacks: Recipe[] = [
  {
    id: 401,
    title: 'Pieczone jabłko z cynamonem i orzechami',
    minutes: 25,
    ingredients: { Jabłko: 180, 'Orzechy włoskie': 10, Miód: 6 },
    preparation: [
      'Z jabłka wydrąż gniazdo nasienne i napełnij je orzechami z miodem i cynamonem.',
      'Piecz 20 minut w 180°C.',
    ],
  },
  {
    id: 402,
    title: 'Skyr z truskawkami i gorzką czekoladą',
    minutes: 5,
    ingredients: { 'Skyr naturalny': 150, Truskawki: 140, 'Czekolada gorzka 70%': 6 },
    preparation: ['Truskawki pokrój, ułóż na skyrze i posyp startą czekoladą.'],
  },
  {
    id: 403,
    title: 'Warzywa do chrupania z hummusem',
    minutes: 10,
    ingredients: { Marchew: 90, 'Papryka czerwona': 115, 'Ogórek zielony': 90, Hummus: 50 },
    preparation: ['Warzywa pokrój w słupki i maczaj w hummusie.'],
  },
  {
    id: 404,
    title: 'Budyń jaglany z kakao',
    minutes: 15,
    ingredients: { 'Płatki jaglane': 20, 'Mleko 2%': 172, 'Kakao naturalne': 8, Banan: 30 },
    preparation: [
      'Płatki ugotuj w mleku, dodaj kakao i banana.',
      'Zmiksuj na gładki krem i zjedz na ciepło albo schłodź.',
    ],
  },
  {
    id: 405,
    title: 'Garść migdałów i brzoskwinie',
    minutes: 2,
    ingredients: { Brzoskwinia: 170, Migdały: 15 },
    preparation: ['Umyj brzoskwinie i zjedz je z migdałami.'],
  },
  {
    id: 406,
    title: 'Pudding chia z malinami',
    minutes: 10,
    ingredients: { 'Nasiona chia': 20, 'Napój owsiany': 115, 'Maliny mrożone': 90 },
    preparation: [
      'Chia zalej napojem owsianym, wymieszaj i po 10 minutach zamieszaj jeszcze raz.',
      'Odstaw do lodówki na co najmniej 3 godziny. Podawaj z rozmrożonymi malinami.',
    ],
  },
  {
    id: 407,
    title: 'Koktajl truskawkowy na kefirze',
    minutes: 5,
    ingredients: { 'Kefir 2%': 230, Truskawki: 140, 'Płatki owsiane': 10 },
    preparation: ['Wszystko zmiksuj na gładko i podawaj schłodzone.'],
  },
];
