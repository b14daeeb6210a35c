/**
 * Describes one motivator, a short encouragement with a picture, and below it the list of them
 * all. The entries are plain data: the texts are Polish, the things name what the picture shows,
 * and the size is one of three shared formats. The id ties an entry to its image, which the test
 * beside this requests as /media/motivations/ followed by the id and .webp. A new entry therefore
 * needs an unused id, a place at the top of the list and a picture under that number.
 */
export interface Motivation {
  /**
   * Unique in the list, and falling by one from 724 at the top to 701 at the end, so the next new
   * entry would be 725. Changing the id of an existing entry parts it from its picture file.
   */
  id: number;
  /** Stands on the picture too. */
  title: string;
  /**
   * One or two short sentences that carry on from the title, as plain text without markup.
   */
  desc: string;
  /** The things on the picture, by the words of drawing/pictures/thing.ts. */
  things: string[];
  /** Its width and height. */
  size: readonly [width: number, height: number];
}

/**
 * Width to height is 4:3, the lowest of the three formats. All of them are 1080 wide, so only the
 * height differs from one entry to another. "as const" is needed here and below: without it the
 * type would be number[], which doesn't fit the pair that size asks for.
 */
const wide = [1080, 810] as const;
/**
 * The usual format; the other two are the exceptions in the list.
 */
const square = [1080, 1080] as const;
/**
 * Width to height is 4:5, so at the same width it takes 1350 / 1080 = 1.25 times the height of a
 * square. An entry's size has to agree with its picture file: moving an entry from one format to
 * another changes only the figures given here, not the image.
 */
const tall = [1080, 1350] as const;

/** The newest first. */
export const motivations: Motivation[] = [
  {
    id: 724,
    title: 'Zacznij od sznurówek',
    desc: 'Nikt nie musi mieć siły na cały trening. Wystarczy jej na zawiązanie butów.',
    things: ['running-shoe'],
    size: square,
  },
  {
    id: 723,
    title: 'Małe kroki też idą do przodu',
    desc: 'Dziesięć minut spaceru dziennie to ponad sześćdziesiąt godzin w roku.',
    things: ['footprints', 'deciduous-tree'],
    size: tall,
  },
  {
    id: 722,
    title: 'Nie musi być idealnie. Wróć następnym razem',
    desc: 'Wygrywa ten, kto wraca na matę, a nie ten, kto raz dał z siebie wszystko.',
    things: ['person-lifting-weights'],
    size: square,
  },
  {
    id: 721,
    title: 'Jutro podziękujesz sobie za dzisiejsze pudełko',
    desc: 'Obiad ugotowany wieczorem to pół godziny wolnego w południe.',
    things: ['bento-box', 'broccoli'],
    size: square,
  },
  {
    id: 720,
    title: 'Waga to liczba, nie ocena',
    desc: 'Pokazuje, ile ważysz. O tym, ile masz już za sobą, nie wie nic.',
    things: ['balance-scale'],
    size: square,
  },
  {
    id: 719,
    title: 'Pada? Świetnie, bieżnia będzie wolna',
    desc: 'Na każdą wymówkę jest plan B. Zapisz swój, zanim będzie potrzebny.',
    things: ['umbrella-with-rain-drops'],
    size: tall,
  },
  {
    id: 718,
    title: 'Jeden gorszy posiłek nie psuje tygodnia',
    desc: 'Tak jak jedna sałatka go nie ratuje. Liczy się to, co robisz najczęściej.',
    things: ['pizza', 'green-salad'],
    size: square,
  },
  {
    id: 717,
    title: 'Szklanka wody i do przodu',
    desc: 'Najprostszy nawyk świata. Zrób go teraz, zanim przewiniesz dalej.',
    things: ['glass-of-milk', 'droplet'],
    size: square,
  },
  {
    id: 716,
    title: 'Kondycja rośnie po cichu',
    desc: 'Któregoś dnia wejdziesz na czwarte piętro i zorientujesz się dopiero pod drzwiami.',
    things: ['ladder', 'house'],
    size: tall,
  },
  {
    id: 715,
    title: 'Odpoczynek jest częścią planu',
    desc: 'Mięśnie rosną, kiedy śpisz. Gaś światło z czystym sumieniem.',
    things: ['crescent-moon', 'bed'],
    size: square,
  },
  {
    id: 714,
    title: 'Powiedz to komuś',
    desc: 'Cel, o którym wie przyjaciel, trudniej odłożyć na półkę.',
    things: ['speech-balloon', 'people-hugging'],
    size: wide,
  },
  {
    id: 713,
    title: 'Nie szukaj czasu. Wpisz go',
    desc: 'Wtorek, 18:00, trening. Brzmi jak spotkanie, bo nim jest.',
    things: ['spiral-calendar'],
    size: square,
  },
  {
    id: 712,
    title: 'Trzy kolory na talerzu',
    desc: 'Jedz oczami: im więcej barw, tym więcej dobrego.',
    things: ['bell-pepper', 'carrot', 'eggplant'],
    size: tall,
  },
  {
    id: 711,
    title: 'Dzisiejsza rozgrzewka to jutrzejszy rekord',
    desc: 'Pięć minut na początek. Kolana i barki pamiętają.',
    things: ['stopwatch', 'fire'],
    size: square,
  },
  {
    id: 710,
    title: 'Zrób to dla schodów',
    desc: 'I dla wnuków, gór, rowerów i dwóch walizek naraz.',
    things: ['mountain', 'hiking-boot'],
    size: square,
  },
  {
    id: 709,
    title: 'Nie licz dni. Licz powroty',
    desc: 'Każdy czasem przerywa. Sztuka polega na tym, żeby przerwa była krótka.',
    things: ['counterclockwise-arrows-button'],
    size: square,
  },
  {
    id: 708,
    title: 'Pomidor smakuje lepiej z własnej deski',
    desc: 'Gotowanie to też trening. Tylko pachnie ładniej.',
    things: ['tomato', 'kitchen-knife'],
    size: tall,
  },
  {
    id: 707,
    title: 'Porównuj się ze sobą sprzed miesiąca',
    desc: 'To jedyny przeciwnik w twojej kategorii.',
    things: ['mirror'],
    size: square,
  },
  {
    id: 706,
    title: 'Muzyka głośniej, wymówki ciszej',
    desc: 'Ułóż listę utworów na trzydzieści minut. Trening skończy się razem z nią.',
    things: ['headphone', 'musical-notes'],
    size: wide,
  },
  {
    id: 705,
    title: 'Prośba o pomoc to też siła',
    desc: 'Pytaj ekspertów, ćwicz z sąsiadką, proś o asekurację.',
    things: ['handshake', 'flexed-biceps'],
    size: square,
  },
  {
    id: 704,
    title: 'Wstań od biurka na jedną piosenkę',
    desc: 'Trzy minuty ruchu co godzinę i wieczorem plecy mówią dziękuję.',
    things: ['laptop', 'woman-dancing'],
    size: tall,
  },
  {
    id: 703,
    title: 'Nagradzaj się czymś, co zostaje',
    desc: 'Nowa koszulka, dłuższa kąpiel, bilet do kina. Ciastko kończy się po minucie.',
    things: ['wrapped-gift'],
    size: square,
  },
  {
    id: 702,
    title: 'Wolniej to wciąż szybciej niż na kanapie',
    desc: 'Truchtaj, maszeruj, człap. Byle przed siebie.',
    things: ['snail', 'couch-and-lamp'],
    size: square,
  },
  {
    id: 701,
    title: 'Dziś jest dobry dzień',
    desc: 'Lepszego na początek nie będzie. Ten już tu jest.',
    things: ['sun-with-face', 'sunflower'],
    size: square,
  },
];
