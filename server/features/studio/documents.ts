/*
 * Holds the two texts a client of the studio reads: the health statement and the rules. Both are
 * fixed pieces of HTML without a page around them, and nothing is filled in, so they are the same
 * for everybody.
 */
import { html } from 'hono/html';

export const healthStatement = html`
  <p>
    Oświadczam, że nie mam żadnych przeciwwskazań, w tym zdrowotnych, do udziału w zajęciach i
    konsultacjach organizowanych w studiu Tervanta.
  </p>
  <h2>Oświadczam w szczególności, że</h2>
  <ul>
    <li>lekarz nie zalecił mi ograniczenia wysiłku fizycznego,</li>
    <li>powiem prowadzącemu o urazach, ciąży i przyjmowanych lekach przed pierwszymi zajęciami,</li>
    <li>przerwę ćwiczenia, gdy poczuję ból, duszność lub zawroty głowy.</li>
  </ul>
  <p>
    Jeśli Twój stan zdrowia się zmieni, porozmawiaj z lekarzem, a potem daj nam znać przed kolejną
    wizytą.
  </p>
`;

/**
 * The twelve hours in the second section are also CANCEL_HOURS in registerClient.ts, where
 * cancelling is decided. The number stands in both places, so a change to one needs a change to
 * the other, or the app would refuse what the rules promise.
 */
export const studioRules = html`
  <h2>1. Rezerwacje</h2>
  <p>
    Termin rezerwujesz w aplikacji. Każda wizyta wykorzystuje jedno wejście. W jednej rezerwacji
    możesz wybrać kilka terminów.
  </p>
  <h2>2. Odwołanie wizyty</h2>
  <p>
    Wizytę odwołasz w aplikacji najpóźniej 12 godzin przed jej początkiem. Wejście wraca wtedy na
    Twoje konto.
  </p>
  <h2>3. Przyjście do studia</h2>
  <p>
    Pokaż w studiu kod rezerwacji. Przyjdź kilka minut wcześniej, w stroju sportowym i z czystym
    obuwiem na zmianę.
  </p>
  <h2>4. Bezpieczeństwo</h2>
  <p>Ćwicz zgodnie ze wskazówkami prowadzącego. Osoby niepełnoletnie potrzebują zgody opiekuna.</p>
`;
