/*
 * Holds ready-made conversations between demo people and experts, along with small helpers for
 * writing them down. A question becomes a plain line, and an answer is put together from one or
 * more parts, which may be bold or a link. Times are given as days before today and an hour, so
 * the talks stay equally old whenever the demo runs. Nothing here sorts the lines: a new one must
 * be put in its place by hand, by falling daysAgo and then by rising time.
 */
import type { Part } from './expertAnswer';

/** One message of a conversation that began before today. */
export interface TalkLine {
  /**
   * Whole days back from today. The talks use 1 at the least, so none of their lines can lie in
   * the future.
   */
  daysAgo: number;
  /** "HH:mm" */
  time: string;
  /** Written by an expert. */
  expert?: boolean;
  /**
   * The complete message for readers without rich text: a link appears here by its words, without
   * its address.
   */
  text: string;
  /** The same with links and bold words. */
  parts?: Part[];
}

/**
 * Leaves expert unset, which is what marks a line as the person's own.
 */
const asks = (daysAgo: number, time: string, text: string): TalkLine => ({ daysAgo, time, text });
/**
 * Takes strings and parts in any mixture and keeps their order. It uses plain, which is declared
 * further down; that works because the first call comes from demoTalks, after all the helpers
 * exist. Moving the talks above them would fail on loading.
 */
const answers = (daysAgo: number, time: string, ...parts: (Part | string)[]): TalkLine => {
  // Strings become plain parts, so the steps below deal with one form.
  const all = parts.map((part) => (typeof part === 'string' ? plain(part) : part));
  // Three parts give a text of three paragraphs with blank lines between them, and the same three
  // as parts. A single part gives the text alone, and the key parts is then absent. A bold or link
  // part therefore needs a second part beside it, or its style or address is lost.
  return {
    daysAgo,
    time,
    expert: true,
    text: all.map(({ body }) => body).join('\n\n'),
    // An answer in one piece has no rich form.
    ...(all.length > 1 && { parts: all }),
  };
};

/**
 * Has no style at all, unlike the bold form, which is otherwise the same.
 */
const plain = (body: string): Part => ({ type: 'text', body });
const bold = (body: string): Part => ({ type: 'text', body, style: 'bold' });
/**
 * The address is a path without a host, such as /artykuly/504, which registerArticles answers with
 * that article's page. The number has to be the id of an existing article.
 */
const link = (body: string, address: string): Part => ({ type: 'link', body, link: address });

/** What the demo people and the experts have written to each other, the oldest first. */
export const demoTalks = {
  anna: [
    answers(
      105,
      '09:05',
      'Dzień dobry, Pani Anno!',
      'Tu Marta, od dziś Pani dietetyczka. Nowy plan jest już w aplikacji. Proszę go przejrzeć i napisać, czego Pani nie lubi, a od razu to zmienię.',
    ),
    asks(105, '19:42', 'Dzień dobry! Wygląda smakowicie. Nie przepadam tylko za wątróbką.'),
    answers(
      104,
      '08:20',
      'Wątróbka znika z planu. W jej miejsce wejdzie indyk albo ciecierzyca, do wyboru.',
    ),
    asks(104, '08:31', 'Super, dziękuję!'),
    asks(
      97,
      '20:15',
      'Pierwszy tydzień z nowym planem za mną. Wieczorem jestem głodna, szczególnie między 21 a 22. Co robić?',
    ),
    answers(
      96,
      '10:02',
      'Gratuluję! Kolacja wypada u Pani o 17:30, a zasypia Pani koło północy, więc głód jest całkiem naturalny.',
      bold('Przesunęłam kolację na 19:00.'),
      'Do podwieczorku proszę dołożyć garść orzechów. Po trzech dniach proszę dać znać.',
    ),
    asks(92, '21:10', 'Pomogło! Wczoraj nawet nie zajrzałam do lodówki.'),
    answers(91, '08:45', 'Bardzo się cieszę. Tak trzymać!'),
    asks(
      71,
      '12:24',
      'Jadę na trzy dni do Gdańska na szkolenie. Hotel ze śniadaniem, obiady na mieście. Jak to ugryźć?',
    ),
    answers(
      71,
      '15:50',
      'Śniadanie: jajka, warzywa i pieczywo, bez dosiadania się drugi raz do stołu z ciastem. Obiad: ryba, ziemniaki i surówka, w Gdańsku o to nietrudno.',
      link('Jedzenie poza domem bez wyrzutów sumienia', '/artykuly/504'),
      'Trzy dni niczego nie zepsują. Dobrego wyjazdu!',
    ),
    asks(67, '18:05', 'Wróciłam. Dorsz był wspaniały, a waga taka sama jak przed wyjazdem :)'),
    answers(66, '09:12', 'I o to chodzi. Dorsz wpisuję do planu na piątek.'),
    asks(
      47,
      '07:48',
      'Od dwóch tygodni waga stoi w miejscu. Robię wszystko tak samo. Trochę mnie to martwi.',
    ),
    answers(
      47,
      '11:30',
      'Zajrzałam do Pani pomiarów: w pasie ubywa z miesiąca na miesiąc. Ciało się zmienia, tylko waga jeszcze o tym nie wie.',
      link('Dlaczego waga stoi, choć robisz wszystko dobrze', '/artykuly/541'),
      'Proszę poczekać do końca przyszłego tygodnia. Jeśli nic się nie ruszy, przeliczę plan.',
    ),
    asks(34, '08:02', 'Ruszyło! Minus 0,8 kg.'),
    answers(34, '09:15', 'Brawo! Cierpliwość też jest częścią planu.'),
    asks(
      30,
      '20:33',
      'Pytanie do trenera: przy bieganiu ciągnie mnie w lewym kolanie. Mam przerwać?',
    ),
    answers(
      29,
      '10:40',
      'Dzień dobry, tu Kuba. Na dwa tygodnie zamieniamy bieganie na spacery i basen. Przysiady zostają, bo nie bolą.',
      bold('Jeśli kolano spuchnie albo będzie bolało w nocy, proszę iść do lekarza.'),
    ),
    asks(15, '18:20', 'Kolano ma się dobrze, basen polubiłam. Mogę wrócić do biegania?'),
    answers(
      14,
      '09:30',
      'Świetnie! Proszę zacząć od marszobiegu: minuta biegu, dwie minuty marszu, osiem razy. Za tydzień wydłużymy bieg.',
    ),
    asks(6, '13:05', 'Czy partner może jeść to samo co ja? Marek marudzi, że gotujemy osobno.'),
    answers(
      5,
      '08:55',
      'Jak najbardziej. Po połączeniu planów w aplikacji zobaczą Państwo wspólne posiłki z osobnymi porcjami dla każdego.',
      'Pan Marek dostanie większą porcję, więc powinien przestać marudzić.',
    ),
    asks(5, '17:44', 'Przestał :) Dziękujemy!'),
    answers(
      1,
      '10:10',
      'Pani Anno, minęły trzy miesiące. Jak ocenia Pani naszą współpracę? Ankieta zajmie dwie minuty, a nam bardzo pomoże.',
      link('Oceń nasze usługi', '/ocen-uslugi'),
    ),
  ],
  marek: [
    answers(
      22,
      '09:00',
      'Cześć, tu Kuba. Plan na masę jest gotowy: trzy treningi w tygodniu, na zmianę A i B. Pytania? Pisz śmiało.',
    ),
    asks(19, '21:15', 'Ile odpoczywać między seriami przysiadów?'),
    answers(18, '08:30', 'Dwie do trzech minut. Przy ćwiczeniach na ramiona wystarczy minuta.'),
    asks(12, '07:55', 'Mogę przełożyć piątkowy trening na sobotę?'),
    answers(12, '10:05', 'Możesz. Niedziela na odpoczynek i w poniedziałek wracasz do rytmu.'),
  ],
  piotr: [
    asks(210, '12:00', 'Dzień dobry, myślę o planie. Czy już teraz mogę zapytać o coś dietetyka?'),
    answers(
      209,
      '09:20',
      'Dzień dobry! Na pytania odpowiadamy w czasie trwania planu. Wszystkie artykuły i motywatory są dla Pana otwarte już teraz. Zapraszamy!',
    ),
  ],
};
