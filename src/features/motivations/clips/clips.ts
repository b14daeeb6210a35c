/**
 * Supplies the data for the clip cards: the shape of an entry, two builders for film addresses and
 * the list itself. BrowseClipsScreen reads the list backwards, so array order alone decides what
 * is shown first, and a newer entry belongs at the end. Nothing sorts by id, yet it must be
 * unique, as it is the React key and completes the picture key motivationClips_; renumbering an
 * entry would detach it from its picture. The ids rise with gaps, for example from 4 to 6 and from
 * 15 to 18, so they can't serve as array positions.
 */
export type MotivationClip = {
  /** Names the card's picture too. */
  id: number;
  /**
   * Shown on one line and cut off if longer; the accessibility label has it in full. It is not
   * unique: entries 19 and 20 share a first name, as do 22 and 24, so it can't serve as a key, nor
   * can a film's file name be derived from it.
   */
  name: string;
  /**
   * No text is inflected from this: progress already holds 'Schudł' or 'Schudła', so the two have
   * to be kept in step by hand. Entry 12 is about two people and still carries 'male', as the type
   * allows just one value.
   */
  gender: 'female' | 'male';
  /** What was reached, "" if the months alone tell it. */
  progress: string;
  /**
   * Carries its own preposition, as in 'w 8 miesięcy', because the card merely joins progress and
   * period with a space. Where progress is empty the period opens the line and so starts with a
   * capital: 'W 5 miesięcy' in entry 24. Entries 20, 26 and 30 leave it out; an entry needs at
   * least one of the two, or its result line is blank.
   */
  period?: string;
  /** In kilograms. */
  weightDiff?: string;
  /**
   * Shown in full, without a limit on lines, so its length sets the height of the card. The card
   * adds no quotation marks.
   */
  quote: string;
  /** The poster has the same address with ".jpg" behind it. */
  video_url: string;
};

/**
 * Puts the file name between a fixed prefix and '.mp4': film('basen') ends in
 * metamorfoza_basen.mp4. The argument goes in unencoded, so it has to be spelt exactly as in the
 * address; the calls below use plain letters without Polish accents. A suffix tells clips with the
 * same first name apart, as in entries 20, 22 and 24.
 */
const film = (name: string) =>
  `https://static.tervanta.example/video/metamorphosis/metamorfoza_${name}.mp4`;
/**
 * Same path and file pattern as film, on another host. Entries 6, 8, 9, 10, 12 and 15 use it and
 * the rest use film. The choice has to match the place where the film lies, and since the poster's
 * address is built from the film's, the poster has to lie there too.
 */
const filmOnSite = (name: string) =>
  `https://tervanta.example/video/metamorphosis/metamorfoza_${name}.mp4`;

/** Customers and what they have changed. */
export const clips: readonly MotivationClip[] = [
  {
    id: 1,
    name: 'Grzegorz',
    gender: 'male',
    progress: 'Schudł 24 kg',
    period: 'w 8 miesięcy',
    weightDiff: '-24',
    quote:
      'Zacząłem od jednego: przestałem jeść kolację przed telewizorem. Po miesiącu miałem już pięć takich drobiazgów i pasek zapinany o dwie dziurki dalej.',
    video_url: film('grzegorz'),
  },
  {
    id: 2,
    name: 'Łukasz',
    gender: 'male',
    progress: 'Schudł 17 kg',
    period: 'w 6 miesięcy',
    weightDiff: '-17',
    quote:
      'Nie czekaj na poniedziałek. Mój pierwszy trening wypadł w czwartek, po pracy, w deszczu.',
    video_url: film('lukasz'),
  },
  {
    id: 3,
    name: 'Beata',
    gender: 'female',
    progress: 'Schudła 21 kg',
    period: 'w 10 miesięcy',
    weightDiff: '-21',
    quote:
      'Bałam się, że będę gotować osobno dla siebie i osobno dla dzieci. Dziś cała rodzina je z mojego planu, a najmłodszy prosi o dokładkę brokułów.',
    video_url: film('beata'),
  },
  {
    id: 4,
    name: 'Kamil',
    gender: 'male',
    progress: 'Schudł i zbudował sylwetkę',
    period: 'w 12 miesięcy',
    weightDiff: '-9',
    quote:
      'Waga pokazuje tylko 9 kg mniej, ale koszule kupuję o dwa rozmiary mniejsze. Dlatego mierzę się centymetrem, a nie tylko ważę.',
    video_url: film('kamil'),
  },
  {
    id: 6,
    name: 'Robert',
    gender: 'male',
    progress: 'Schudł 31 kg',
    period: 'w 14 miesięcy',
    weightDiff: '-31',
    quote:
      'Jeżdżę ciężarówką i myślałem, że to nie dla mnie. Pudełka z obiadem mieszczą się w kabinie, a na każdym postoju da się zrobić dwadzieścia przysiadów.',
    video_url: filmOnSite('robert'),
  },
  {
    id: 8,
    name: 'Magda',
    gender: 'female',
    progress: 'Schudła 13 kg',
    period: 'w 5 miesięcy',
    weightDiff: '-13',
    quote: 'Najtrudniejsze było wyjście z domu. Kiedy już zawiązałam buty, reszta szła sama.',
    video_url: filmOnSite('magda'),
  },
  {
    id: 9,
    name: 'Paweł',
    gender: 'male',
    progress: 'Schudł 19 kg',
    period: 'w 7 miesięcy',
    weightDiff: '-19',
    quote:
      'Trzy razy wracałem do starych nawyków i trzy razy zaczynałem od nowa. Za czwartym razem nie przestałem po jednym gorszym dniu.',
    video_url: filmOnSite('pawel'),
  },
  {
    id: 10,
    name: 'Zbigniew',
    gender: 'male',
    progress: 'Schudł 15 kg',
    period: 'w 9 miesięcy',
    weightDiff: '-15',
    quote:
      'Mam 61 lat i wnuka, który biega szybciej ode mnie. Jeszcze biega szybciej, ale już nie o tyle co rok temu.',
    video_url: filmOnSite('dziadek'),
  },
  {
    id: 12,
    name: 'Bartek i Ola',
    gender: 'male',
    progress: '',
    period: 'Razem w 6 miesięcy',
    weightDiff: '',
    quote:
      'Gdy jednemu się nie chciało, drugie stało już w drzwiach w butach do biegania. We dwoje trudniej o wymówki.',
    video_url: filmOnSite('para'),
  },
  {
    id: 15,
    name: 'Renata',
    gender: 'female',
    progress: 'Schudła 18 kg',
    period: 'w 8 miesięcy',
    weightDiff: '-18',
    quote:
      'Pracuję na zmiany i nie mam stałych godzin posiłków. Okazało się, że wystarczy mieć stałą kolejność i pełne pudełko w torbie.',
    video_url: filmOnSite('renata'),
  },
  {
    id: 18,
    name: 'Damian',
    gender: 'male',
    progress: 'Schudł 12 kg',
    period: 'w 4 miesiące',
    weightDiff: '-12',
    quote:
      'Odstawiłem słodkie napoje i nic więcej nie zmieniałem przez miesiąc. Od tego się zaczęło.',
    video_url: film('damian'),
  },
  {
    id: 19,
    name: 'Tomek',
    gender: 'male',
    progress: 'Schudł 22 kg',
    period: 'w 11 miesięcy',
    weightDiff: '-22',
    quote:
      'Zapisywałem wszystko, także te trzy pączki w tłusty czwartek. Bez wyrzutów, po prostu żeby wiedzieć. To dało mi spokój.',
    video_url: film('tomek'),
  },
  {
    id: 20,
    name: 'Tomek',
    gender: 'male',
    progress: 'Schudł 16 kg',
    weightDiff: '-16',
    quote: 'Kiedyś sapałem na drugim piętrze. Teraz wnoszę zakupy na czwarte i wracam po resztę.',
    video_url: film('tomek-2'),
  },
  {
    id: 21,
    name: 'Iza',
    gender: 'female',
    progress: 'Schudła i zbudowała sylwetkę',
    period: 'w 10 miesięcy',
    quote:
      'Przyszłam schudnąć, a zostałam dla sztangi. Pierwsze podciągnięcie na drążku świętowałam głośniej niż urodziny.',
    video_url: film('iza'),
  },
  {
    id: 22,
    name: 'Marcin',
    gender: 'male',
    progress: 'Schudł 27 kg',
    period: 'w 13 miesięcy',
    weightDiff: '-27',
    quote:
      'Przez dwa tygodnie waga stała w miejscu i chciałem rzucić wszystko. Ekspert napisał: poczekaj jeszcze siedem dni. Poczekałem.',
    video_url: film('marcin_1'),
  },
  {
    id: 23,
    name: 'Andrzej',
    gender: 'male',
    progress: 'Schudł 14 kg',
    period: 'w 6 miesięcy',
    weightDiff: '-14',
    quote: 'Spacer z psem trwał dziesięć minut, dziś trwa godzinę. Pies też schudł.',
    video_url: film('andrzej'),
  },
  {
    id: 24,
    name: 'Marcin',
    gender: 'male',
    progress: '',
    period: 'W 5 miesięcy',
    weightDiff: '',
    quote:
      'Nie pokażę wagi, bo nie o nią mi chodziło. Chciałem wejść na Rysy bez zadyszki i zjeść na górze kanapkę z uśmiechem. Zjadłem dwie.',
    video_url: film('marcin_2'),
  },
  {
    id: 25,
    name: 'Sylwia',
    gender: 'female',
    progress: 'Schudła 25 kg',
    period: 'w 12 miesięcy',
    weightDiff: '-25',
    quote:
      'Najpierw nauczyłam się jeść śniadania. Dopiero potem ćwiczyć. Jedna zmiana naraz, ale taka, która zostaje.',
    video_url: film('sylwia'),
  },
  {
    id: 26,
    name: 'Kuba',
    gender: 'male',
    progress: 'Schudł 11 kg',
    weightDiff: '-11',
    quote: 'Koledzy śmiali się z moich pudełek. Po trzech miesiącach zaczęli pytać o przepisy.',
    video_url: film('kuba-k'),
  },
  {
    id: 27,
    name: 'Michał',
    gender: 'male',
    progress: 'Schudł 20 kg',
    period: 'w 9 miesięcy',
    weightDiff: '-20',
    quote:
      'Trening wpisałem w kalendarz jak spotkanie z szefem. Takich spotkań się nie odwołuje, najwyżej przekłada na wieczór.',
    video_url: film('michal_m'),
  },
  {
    id: 28,
    name: 'Adam',
    gender: 'male',
    progress: 'Schudł 29 kg',
    period: 'w 15 miesięcy',
    weightDiff: '-29',
    quote:
      'Syn zapytał, czy pójdę z nim na basen. Wcześniej zawsze miałem wymówkę. Teraz mam karnet.',
    video_url: film('basen'),
  },
  {
    id: 29,
    name: 'Danuta',
    gender: 'female',
    progress: 'Schudła 10 kg',
    period: 'w 7 miesięcy',
    weightDiff: '-10',
    quote:
      'Mam 58 lat i pierwszy raz w życiu lubię swoje zdjęcia z wakacji. Żałuję tylko, że nie zaczęłam rok wcześniej.',
    video_url: film('danuta'),
  },
  {
    id: 30,
    name: 'Krzysiek',
    gender: 'male',
    progress: 'Schudł 18 kg',
    quote:
      'Pierwszy kilometr przeszedłem. Drugi też. W czerwcu przebiegłem dziesięć bez zatrzymania i płakałem na mecie jak dziecko.',
    video_url: film('krzysiek-x'),
  },
];
