import { circle, colors, stroke } from '../shapes';
import { thing } from '../thing';
import { card, dish, ground, heading, MIDDLE, tick, words, wrap, type Section } from './layout';

const RED = '#e20231';

const safe: Section = {
  height: 995,
  svg:
    ground(995, RED, '#b00026') +
    heading(['Spokojnie,', 'wszystko jasne'], 112, '#fff') +
    (
      [
        ['Płacisz raz', 'Za cały okres z góry. Nic nie odnawia się samo.', 'credit-card'],
        ['Rozmyślisz się?', 'Zamówienie anulujesz w aplikacji, dopóki go nie opłacisz.', 'ok-hand'],
        ['Twoje dane', 'Zna je tylko Twój zespół ekspertów.', 'locked'],
      ] as const
    )
      .map(([title, about, icon], index) => {
        const y = 232 + index * 240;
        return (
          card(50, y, 650, 212) +
          thing(icon, 140, y + 106, 116) +
          words(title, 234, y + 72, { size: 38, weight: 900, anchor: 'start' }) +
          words(wrap(about, 31), 234, y + 118, { size: 29, anchor: 'start', color: '#3d4a63' })
        );
      })
      .join(''),
};

const payment: Section = {
  height: 706,
  svg:
    ground(706, '#f1f2f3') +
    heading(['Płacisz tak,', 'jak lubisz'], 104) +
    (
      [
        ['Online', 'Od razu, w minutę', 'mobile-phone', '#cfe4ff'],
        ['Przelewem', 'Na zwykłe konto', 'bank', '#ffe2a3'],
      ] as const
    )
      .map(([title, about, icon, color], index) => {
        const x = 50 + index * 335;
        return (
          card(x, 232, 315, 392) +
          circle(x + 157, 374, 98, color) +
          thing(icon, x + 157, 374, 128) +
          words(title, x + 157, 534, { size: 40, weight: 900 }) +
          words(about, x + 157, 580, { size: 29, color: '#3d4a63' })
        );
      })
      .join(''),
};

const questions = [
  ['Kiedy dostanę plan?', 'Zwykle w trzy dni od wypełnienia ankiety. Powiadomimy Cię w aplikacji.'],
  [
    'Nie jem mięsa. Czy to problem?',
    'Żaden. W ankiecie zaznaczasz dietę, alergie i to, czego nie lubisz.',
  ],
  [
    'Nigdy nie ćwiczyłam. Dam radę?',
    'Tak. Trener zaczyna od Twojej kondycji, a każde ćwiczenie ma film.',
  ],
  [
    'Co, gdy wyjadę albo zachoruję?',
    'Napisz do nas na czacie. Eksperci dopasują plan do nowej sytuacji.',
  ],
  ['Czy mogę przedłużyć plan?', 'W każdej chwili. Nowy plan zacznie się, gdy skończy się obecny.'],
  [
    'Mam mniej niż 18 lat',
    'Od 15 lat możesz zamówić plan za zgodą rodzica. Wzór jest w formularzu.',
  ],
] as const;

const faq: Section = {
  height: 1783,
  svg:
    ground(1783, '#ffffff') +
    heading(['Najczęstsze', 'pytania'], 120) +
    questions
      .map(([question, answer], index) => {
        const y = 238 + index * 250;
        return (
          card(50, y, 650, 222, '#f0f5fc') +
          words(question, 84, y + 66, { size: 35, weight: 900, anchor: 'start' }) +
          words(wrap(answer, 46), 84, y + 118, { size: 29, anchor: 'start', color: '#3d4a63' })
        );
      })
      .join(''),
};

const help: Section = {
  height: 671,
  svg:
    ground(671, '#eaf3ff') +
    heading(['Masz inne pytanie?'], 110) +
    card(60, 186, 470, 132, '#ffffff', 40) +
    words(['Dzień dobry! Czy plan uwzględni', 'pracę na zmiany?'], 96, 242, {
      size: 28,
      anchor: 'start',
    }) +
    card(190, 356, 500, 132, colors.brand, 40) +
    words(['Oczywiście. Ustalimy godziny', 'posiłków dla każdej zmiany.'], 226, 412, {
      size: 28,
      anchor: 'start',
      color: '#fff',
    }) +
    thing('speech-balloon', 624, 250, 116) +
    thing('woman-health-worker', 112, 424, 116) +
    words('Napisz na czacie albo na kontakt@tervanta.example', MIDDLE, 580, {
      size: 29,
      weight: 600,
    }),
};

const last: Section = {
  height: 735,
  svg:
    ground(735, '#e8f8f0', '#ffffff') +
    heading(['Twój stół czeka'], 104, colors.ink, 64) +
    dish(501, 50, 160, 316, 220, 30) +
    dish(307, 384, 160, 316, 220, 30) +
    ['Plan tylko dla Ciebie', 'Opieka ekspertów', 'Wszystko w jednej aplikacji']
      .map(
        (line, index) =>
          tick(180, 440 + index * 58, '#1fa56c') +
          words(line, 218, 451 + index * 58, { size: 34, weight: 600, anchor: 'start' }),
      )
      .join('') +
    stroke(`M${MIDDLE - 34} 652l34 32 34-32`, 12, colors.brand),
};

export const answers = { s18: safe, s19: payment, s20: faq, s21: help, s22: last };
