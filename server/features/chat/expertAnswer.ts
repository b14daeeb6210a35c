/*
 * Picks a ready-made Polish answer to a question by the keywords found in it. The question is
 * normalized first and then tried against the topics from top to bottom; the first pattern that
 * matches decides, and a general reply stands in when none does. The answers are built once, when
 * the module loads, and the same arrays are handed out on each call, so a caller must copy a part
 * before changing it.
 */
import { stringNormalize } from '../../../src/core/searchWords';

export interface Part {
  type: 'text' | 'link';
  body: string;
  /**
   * A path such as /artykuly/541, without a host; registerChat.ts makes it absolute for each
   * request.
   */
  link?: string;
  style?: 'bold';
}

const text = (body: string): Part => ({ type: 'text', body });
const article = (id: number, title: string): Part => ({
  type: 'link',
  body: title,
  link: `/artykuly/${id}`,
});

/**
 * The signatures are parts of their own, so they become the last paragraph when the bodies are
 * joined.
 */
const DIETICIAN = text('Pozdrawiam serdecznie,\nMarta, dietetyczka');
const TRAINER = text('Do usłyszenia,\nKuba, trener');

/** What the experts know to say, by words of the question without Polish letters. */
const topics: { about: RegExp; answer: Part[] }[] = [
  {
    about: /boli|bol |kontuz|kolan|kregoslup|plecy/,
    answer: [
      { type: 'text', body: 'Z bólem nie ćwiczymy na siłę.', style: 'bold' },
      text(
        'Odłóż na kilka dni ćwiczenie, przy którym się pojawia, i zostaw w planie tylko to, co robisz swobodnie. Jeśli ból nie mija po tygodniu, wraca w nocy albo promieniuje, pokaż się lekarzowi lub fizjoterapeucie. Napisz mi, co powiedział, a zmienię Ci plan.',
      ),
      TRAINER,
    ],
  },
  {
    about: /nie lubi|zamien|wymien|zamiast|alergi|uczul/,
    answer: [
      text(
        'Śmiało, każdy posiłek i każdy składnik możesz wymienić. Otwórz posiłek w planie i wybierz „Wymień”: zobaczysz zamienniki o zbliżonej kaloryczności. Jeśli czegoś nie możesz jeść z powodu alergii, napisz mi dokładnie czego, a usunę to z całego planu.',
      ),
      DIETICIAN,
    ],
  },
  {
    about: /waga|wazy|kilogram| kg|schud|stoi/,
    answer: [
      text(
        'Waga potrafi stać w miejscu przez dwa tygodnie, choć ciało się zmienia. Zmierz obwód pasa i porównaj z poprzednim pomiarem. Waż się raz w tygodniu, rano, przed śniadaniem. Jeśli po trzech tygodniach nic się nie ruszy, przeliczę Twój plan.',
      ),
      article(541, 'Dlaczego waga stoi, choć robisz wszystko dobrze'),
      DIETICIAN,
    ],
  },
  {
    about: /slodycz|czekolad|ciast|podjad|glod/,
    answer: [
      text(
        'To najczęstsze pytanie, jakie dostaję. Zwykle pomaga większe śniadanie i stała pora podwieczorku. Zaplanuj coś słodkiego dwa razy w tygodniu i zjedz to przy stole, bez telefonu.',
      ),
      article(505, 'Ochota na słodycze: skąd się bierze i co z nią zrobić'),
      DIETICIAN,
    ],
  },
  {
    about: /trening|cwicz|silown|bieg|przysiad/,
    answer: [
      text(
        'Zacznij od dwóch treningów w tygodniu i zostaw między nimi dzień przerwy. Ciężar jest dobry, gdy po ostatnim powtórzeniu czujesz, że zrobisz jeszcze dwa. Jeśli któreś ćwiczenie Ci nie leży, napisz które, a dobiorę inne.',
      ),
      TRAINER,
    ],
  },
];

const GENERAL: Part[] = [
  text(
    'Dziękuję za wiadomość! Zajrzałam do Twojego planu i dziennika, wszystko idzie w dobrą stronę. Napisz, proszę, kilka słów więcej: kiedy to się pojawia i jakie zmiany masz już za sobą. Wtedy odpowiem konkretnie.',
  ),
  DIETICIAN,
];

export function expertAnswer(question: string): Part[] {
  const words = stringNormalize(question);
  // Order settles a question that fits several topics: one with both "kolano" and "trening" gets
  // the answer about pain, as that topic stands before training. The patterns must stay without
  // the g flag, or test() would carry its position over from one question to the next.
  return topics.find(({ about }) => about.test(words))?.answer ?? GENERAL;
}
