import type { Course } from './Course';

/** The newest first. */
export const courses: Course[] = [
  {
    id: 214,
    title: 'Mocne nogi i pośladki',
    level: 3,
    person: 'female',
    cover: 'bodyweight-lunge',
    description:
      'Pół godziny pracy nad dolną częścią ciała, bez sprzętu i bez skoków. Pilnuj, by kolano szło w tę samą stronę co palce stóp, a plecy pozostały długie. Jeśli ostatnie powtórzenia tracą płynność, zrób krótszą serię.',
    loads: [3, 1, 0, 0],
    chapters: [
      { name: 'Rozgrzewka', minutes: 4, moves: ['leg-swings', 'hip-circles', 'air-squat'] },
      { name: 'Przysiady', minutes: 8, moves: ['air-squat', 'sumo-squat', 'wall-sit'] },
      { name: 'Wykroki', minutes: 8, moves: ['bodyweight-lunge', 'side-lunge', 'step-up'] },
      { name: 'Pośladki', minutes: 7, moves: ['glute-bridge', 'single-leg-bridge', 'donkey-kick'] },
      { name: 'Rozciąganie', minutes: 3, moves: ['quad-stretch', 'pigeon', 'butterfly'] },
    ],
  },
  {
    id: 213,
    title: 'Poranny rozruch',
    level: 0,
    person: 'male',
    cover: 'side-reach',
    description:
      'Krótki zestaw na dobry początek dnia. Budzi kręgosłup, biodra i barki, zanim usiądziesz do pracy. Ruszaj się tylko w takim zakresie, w jakim jest ci wygodnie.',
    loads: [0, 0, 1, 0],
    chapters: [
      { name: 'Szyja i barki', minutes: 2, moves: ['neck-tilts', 'shoulder-rolls', 'arm-circles'] },
      { name: 'Kręgosłup', minutes: 4, moves: ['cat-cow', 'thread-the-needle', 'side-reach'] },
      { name: 'Biodra i kostki', minutes: 4, moves: ['hip-90-90', 'deep-squat', 'ankle-rocks'] },
    ],
  },
  {
    id: 212,
    title: 'Interwały bez sprzętu',
    level: 5,
    person: 'male',
    cover: 'mountain-climber',
    description:
      'Trening dla osób, które ćwiczą regularnie. Pracujesz 40 sekund i od razu przechodzisz do następnego ćwiczenia. Skoki możesz w każdej chwili zamienić na zwykłe przysiady.',
    loads: [3, 2, 2, 1],
    chapters: [
      { name: 'Rozgrzewka', minutes: 4, moves: ['jumping-jack', 'arm-circles', 'inchworm'] },
      { name: 'Pierwsza runda', minutes: 6, moves: ['burpee', 'high-knees', 'mountain-climber'] },
      { name: 'Druga runda', minutes: 6, moves: ['skater-jumps', 'push-up', 'bear-crawl'] },
      { name: 'Trzecia runda', minutes: 6, moves: ['burpee', 'air-squat', 'bicycle-crunch'] },
      { name: 'Wyciszenie', minutes: 3, moves: ['quad-stretch', 'hamstring-stretch'] },
    ],
  },
  {
    id: 211,
    title: 'Zdrowe plecy przy pracy siedzącej',
    level: 1,
    person: 'female',
    cover: 'cat-cow',
    description:
      'Dla każdego, kto spędza przy biurku długie godziny. Najpierw odzyskasz ruch w piersiowym odcinku kręgosłupa, potem wzmocnisz mięśnie, które trzymają cię prosto. Przy ostrym bólu pleców najpierw porozmawiaj z fizjoterapeutą.',
    loads: [0, 1, 1, 0],
    chapters: [
      { name: 'Rozluźnienie', minutes: 4, moves: ['cat-cow', 'child-pose', 'knee-drops'] },
      { name: 'Ruchomość', minutes: 6, moves: ['open-book', 'thread-the-needle', 'cobra'] },
      { name: 'Wzmocnienie', minutes: 7, moves: ['bird-dog', 'superman', 'dead-bug'] },
      { name: 'Oddech i koniec', minutes: 3, moves: ['child-pose', 'seated-twist'] },
    ],
  },
  {
    id: 210,
    title: 'Brzuch w kwadrans',
    level: 2,
    person: 'female',
    cover: 'plank',
    description:
      'Piętnaście minut dla całego tułowia: przodu, boków i głębokich mięśni. Podczas ćwiczeń na plecach odcinek lędźwiowy przylega do maty. Gdy się odrywa, ugnij mocniej kolana.',
    loads: [0, 2, 1, 1],
    chapters: [
      { name: 'Aktywacja', minutes: 2, moves: ['pelvic-tilts', 'dead-bug'] },
      { name: 'Mięsień prosty', minutes: 5, moves: ['crunch', 'reverse-crunch', 'scissor-kicks'] },
      { name: 'Mięśnie skośne', minutes: 4, moves: ['bicycle-crunch', 'russian-twist'] },
      { name: 'Deski', minutes: 4, moves: ['plank', 'side-plank', 'high-plank-shoulder-taps'] },
    ],
  },
  {
    id: 209,
    title: 'Siła z hantlami: góra',
    level: 4,
    person: 'male',
    cover: 'seated-dumbbell-press',
    description:
      'Potrzebujesz dwóch hantli i ławki lub krzesła. Dobierz ciężar tak, by dwa ostatnie powtórzenia wymagały wysiłku, ale nie zmieniały techniki.',
    loads: [0, 1, 2, 3],
    chapters: [
      { name: 'Rozgrzewka', minutes: 4, moves: ['arm-circles', 'wall-slides', 'scapular-push-up'] },
      { name: 'Klatka piersiowa', minutes: 9, moves: ['dumbbell-press', 'fly', 'push-up'] },
      { name: 'Plecy', minutes: 8, moves: ['dumbbell-row', 'pullover', 'rear-fly'] },
      { name: 'Barki', minutes: 8, moves: ['seated-dumbbell-press', 'lateral-raise'] },
      { name: 'Ramiona', minutes: 6, moves: ['dumbbell-curl', 'overhead-extension'] },
      { name: 'Rozciąganie', minutes: 3, moves: ['chest-stretch', 'triceps-stretch'] },
    ],
  },
  {
    id: 208,
    title: 'Ćwiczenia w domu z gumą oporową',
    level: 2,
    person: 'female',
    cover: 'band-row',
    description:
      'Jedna guma i trochę miejsca na podłodze wystarczą, by wzmocnić całe ciało. Guma ma stawiać opór od początku ruchu, a wracać powoli. Przed treningiem sprawdź, czy nie jest naderwana.',
    loads: [1, 1, 1, 1],
    chapters: [
      { name: 'Rozgrzewka', minutes: 3, moves: ['arm-circles', 'torso-turns', 'air-squat'] },
      { name: 'Nogi', minutes: 8, moves: ['band-squat', 'banded-walk', 'banded-bridge'] },
      { name: 'Plecy i barki', minutes: 8, moves: ['band-row', 'band-pull-apart', 'band-press'] },
      { name: 'Ramiona', minutes: 4, moves: ['band-curl', 'band-lateral-raise'] },
      { name: 'Rozciąganie', minutes: 2, moves: ['chest-stretch', 'seated-forward-fold'] },
    ],
  },
  {
    id: 207,
    title: 'Wieczorne rozciąganie',
    level: 1,
    person: 'female',
    cover: 'seated-forward-fold',
    description:
      'Spokojny zestaw przed snem. W każdej pozycji zostań na kilka oddechów i z każdym wydechem pozwól ciału opaść odrobinę niżej. Rozciąganie ma być przyjemne, nigdy bolesne.',
    loads: [1, 1, 0, 0],
    chapters: [
      { name: 'Nogi', minutes: 8, moves: ['lying-hamstring-stretch', 'quad-stretch', 'butterfly'] },
      { name: 'Biodra', minutes: 7, moves: ['pigeon', 'hip-flexor-stretch', 'knee-to-chest'] },
      { name: 'Plecy', minutes: 5, moves: ['child-pose', 'seated-forward-fold', 'seated-twist'] },
    ],
  },
  {
    id: 206,
    title: 'Całe ciało z kettlebellem',
    level: 5,
    person: 'male',
    cover: 'kettlebell-swing',
    description:
      'Wymachy, przysiady i przenoszenie ciężaru. To trening dla osób, które opanowały już zawias w biodrach: odważnik wprawiają w ruch pośladki, nie ramiona.',
    loads: [2, 3, 2, 1],
    chapters: [
      { name: 'Rozgrzewka', minutes: 5, moves: ['hip-hinge-stick', 'deep-squat', 'leg-swings'] },
      { name: 'Wymachy', minutes: 8, moves: ['kettlebell-swing', 'plank'] },
      { name: 'Przysiady', minutes: 8, moves: ['goblet-squat', 'cossack-squat'] },
      { name: 'Spacer farmera', minutes: 6, moves: ['farmer-walk', 'side-plank'] },
      { name: 'Wyciszenie', minutes: 3, moves: ['hip-flexor-stretch', 'child-pose-rocks'] },
    ],
  },
  {
    id: 205,
    title: 'Pierwsze kroki na siłowni',
    level: 1,
    person: 'male',
    cover: 'lat-pulldown',
    description:
      'Przewodnik po maszynach dla osób, które dopiero zaczynają. Zobaczysz, jak ustawić siedzisko, gdzie trzymać łokcie i w jakim tempie pracować. Zacznij od najmniejszego ciężaru.',
    loads: [1, 0, 0, 1],
    chapters: [
      { name: 'Rozgrzewka na rowerze', minutes: 5, moves: ['stationary-bike'] },
      { name: 'Nogi', minutes: 10, moves: ['leg-press', 'seated-leg-curl', 'calf-raise-machine'] },
      { name: 'Plecy', minutes: 8, moves: ['lat-pulldown', 'seated-row'] },
      { name: 'Klatka piersiowa', minutes: 8, moves: ['chest-press-machine', 'pec-deck'] },
      { name: 'Brzuch', minutes: 4, moves: ['crunch', 'plank'] },
    ],
  },
  {
    id: 204,
    title: 'Łagodny trening po przerwie',
    level: 0,
    person: 'female',
    cover: 'glute-bridge',
    description:
      'Wracasz do ruchu po chorobie lub dłuższej przerwie? Zacznij tutaj. Wszystkie ćwiczenia wykonasz powoli i bez obciążenia, a odpocząć możesz w każdej chwili.',
    loads: [1, 1, 0, 0],
    chapters: [
      { name: 'Oddech i miednica', minutes: 4, moves: ['pelvic-tilts', 'knee-drops'] },
      { name: 'Ćwiczenia na macie', minutes: 8, moves: ['glute-bridge', 'bird-dog', 'clamshell'] },
      { name: 'Ćwiczenia na stojąco', minutes: 6, moves: ['air-squat', 'incline-push-up'] },
    ],
  },
  {
    id: 203,
    title: 'Zdrowe kolana',
    level: 2,
    person: 'male',
    cover: 'wall-sit',
    description:
      'Silne uda i pośladki odciążają kolana. W tym treningu nie ma skoków ani głębokich przysiadów. Ból w stawie to znak, by skrócić ruch.',
    loads: [1, 0, 0, 0],
    hidesDuration: true,
    chapters: [
      { name: 'Kostki i biodra', minutes: 4, moves: ['ankle-rocks', 'hip-90-90'] },
      { name: 'Uda', minutes: 7, moves: ['wall-sit', 'step-up', 'tibialis-raise'] },
      { name: 'Pośladki', minutes: 5, moves: ['single-leg-bridge', 'figure-four'] },
    ],
  },
  {
    id: 202,
    title: 'Martwy ciąg od podstaw',
    level: 4,
    person: 'male',
    cover: 'deadlift',
    description:
      'Krok po kroku od zawiasu w biodrach z kijem do ciągu ze sztangą. Nie spiesz się z ciężarem: następny krążek dołóż dopiero wtedy, gdy plecy pozostają proste w każdym powtórzeniu.',
    loads: [1, 3, 1, 0],
    chapters: [
      { name: 'Zawias w biodrach', minutes: 6, moves: ['hip-hinge-stick', 'good-morning'] },
      {
        name: 'Ciąg rumuński',
        minutes: 8,
        moves: ['romanian-deadlift-dumbbells', 'romanian-deadlift'],
      },
      { name: 'Ciąg klasyczny', minutes: 10, moves: ['deadlift'] },
      { name: 'Rozciąganie', minutes: 4, moves: ['hamstring-stretch', 'child-pose-rocks'] },
    ],
  },
  {
    // Nobody has rated how hard it is.
    id: 201,
    title: 'Mobilność barków',
    person: 'male',
    cover: 'stick-pass-through',
    description:
      'Uzupełnienie każdego treningu siłowego. Potrzebujesz kija lub ręcznika. Prowadź ruch płynnie i zatrzymaj się tam, gdzie bark zaczyna uciekać do ucha.',
    loads: [0, 0, 1, 1],
    chapters: [
      { name: 'Krążenia', minutes: 3, moves: ['shoulder-rolls', 'arm-circles'] },
      { name: 'Praca z kijem', minutes: 5, moves: ['stick-pass-through', 'wall-slides'] },
      {
        name: 'Rozciąganie',
        minutes: 4,
        moves: ['shoulder-stretch', 'lat-stretch', 'chest-stretch'],
      },
    ],
  },
];

/** Not in the catalogue: the film that everybody gets this month. */
export const monthlyCourse: Course = {
  id: 301,
  title: 'Domowa forma',
  level: 3,
  person: 'female',
  cover: 'jumping-jack',
  description:
    'Co miesiąc jeden trening dla wszystkich. Tym razem rozgrzejesz się bez wychodzenia z domu: trochę kondycji, trochę siły i porządne rozciąganie na koniec.',
  loads: [2, 1, 1, 1],
  chapters: [
    { name: 'Rozgrzewka', minutes: 4, moves: ['jumping-jack', 'torso-turns', 'leg-swings'] },
    { name: 'Kondycja', minutes: 7, moves: ['high-knees', 'skater-jumps', 'butt-kicks'] },
    { name: 'Siła', minutes: 8, moves: ['air-squat', 'push-up', 'plank'] },
    { name: 'Rozciąganie', minutes: 4, moves: ['chest-stretch', 'quad-stretch', 'child-pose'] },
  ],
};

/** The first one stands largest. */
export const recommendedCourses = [213, 211, 210];
