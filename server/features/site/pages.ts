/*
 * Holds the Polish texts of four plain pages as HTML fragments, which `registerSite` wraps with
 * `sitePage` and serves. Hono's `html` marks its result as markup, so another `html` template can
 * take it in without escaping the tags.
 */
import { html } from 'hono/html';

/**
 * Headings start at h2, as the page's title is given to `sitePage` apart from the text.
 */
export const terms = html`
  <h2>1. Postanowienia ogólne</h2>
  <p>
    Regulamin określa zasady korzystania z konta w aplikacji Tervanta oraz z planów dietetycznych i
    treningowych przygotowywanych przez naszych ekspertów.
  </p>
  <h2>2. Konto</h2>
  <p>
    Konto zakłada się bezpłatnie, podając imię, adres e-mail i hasło. Konto można w każdej chwili
    usunąć w ustawieniach aplikacji.
  </p>
  <h2>3. Plany</h2>
  <p>
    Plan powstaje na podstawie ankiety. Nie zastępuje porady lekarskiej: w razie choroby, ciąży lub
    przyjmowania leków skonsultuj go z lekarzem.
  </p>
  <h2>4. Reklamacje</h2>
  <p>
    Na reklamacje odpowiadamy w ciągu 14 dni. Napisz do nas przez
    <a href="/kontakt">stronę kontaktową</a>.
  </p>
`;

/**
 * Like the terms, it links to the contact page by its path, so a change of that route in
 * `registerSite` has to be made in both texts.
 */
export const privacyPolicy = html`
  <h2>Jakie dane przetwarzamy</h2>
  <p>
    Dane konta (imię, adres e-mail, numer telefonu), dane potrzebne do ułożenia planu (wiek, wzrost,
    masa ciała, cel) oraz wpisy, które dodajesz w aplikacji.
  </p>
  <h2>Po co</h2>
  <p>
    Aby przygotować i prowadzić Twój plan, a za Twoją zgodą także informować Cię o nowościach i
    promocjach. Zgodę możesz wycofać w ustawieniach konta.
  </p>
  <h2>Twoje prawa</h2>
  <p>
    Możesz zajrzeć do swoich danych, poprawić je, przenieść albo usunąć. Wystarczy wiadomość przez
    <a href="/kontakt">stronę kontaktową</a>.
  </p>
`;

/**
 * The page that the links in the two texts above lead to.
 */
export const contact = html`
  <p>Odpowiadamy od poniedziałku do piątku w godzinach 8:00–16:00.</p>
  <p>
    E-mail: <a href="mailto:kontakt@tervanta.example">kontakt@tervanta.example</a><br />
    Telefon: <a href="tel:+48611234567">+48 61 123 45 67</a>
  </p>
  <p>Masz aktywny plan? Najszybciej pomoże Ci ekspert na czacie w aplikacji.</p>
`;

export const appPage = html`
  <p>Plan dietetyczny, treningi, dziennik posiłków i wsparcie ekspertów w jednym miejscu.</p>
  <p>Aplikację znajdziesz w sklepie Google Play i w App Store pod nazwą „Tervanta”.</p>
`;
