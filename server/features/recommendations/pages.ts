/*
 * Holds the advice pages as data: each has an id, a title, the people it is meant for and a
 * function that renders its body with Hono's html tag. The body is a function because a link to
 * the web site depends on the request and is known only when the page is rendered.
 * registerRecommendations renders every page on each call and turns its position in the array into
 * the order number, so moving a page here moves it in the app.
 */
import { html } from 'hono/html';

type Gender = 'female' | 'male';
/**
 * Every page below lists 'all' next to the narrower packages it belongs to.
 */
type Package = 'all' | 'diet' | 'training';

interface RecommendationPage {
  id: number;
  /**
   * Gender and package are sent along as acl and filter nothing on the server.
   */
  title: string;
  /** Whom it is for. */
  gender: Gender[];
  package: Package[];
  /** `site` completes an address of the maker's web site. */
  content: (site: (path: string) => string) => ReturnType<typeof html>;
}

/**
 * Several pages share this one array, so changing it in place would change them all.
 */
const everybody: Gender[] = ['female', 'male'];

/** In the order the app lists them. */
export const recommendationPages: RecommendationPage[] = [
  {
    id: 11,
    title: 'Jak zacząć z dietą',
    gender: everybody,
    package: ['all', 'diet'],
    // The path starts with a slash, so it replaces the whole path of the request's address and
    // keeps only its origin.
    content: (site) => html`
      <p>Pierwszy tydzień jest najtrudniejszy. Te cztery nawyki go ułatwią.</p>
      <ol>
        <li>
          <strong>Zrób zakupy na trzy dni.</strong> Listę ułożysz w aplikacji z posiłków planu.
        </li>
        <li><strong>Gotuj dwie porcje obiadu.</strong> Drugą zjesz jutro albo zamrozisz.</li>
        <li>
          <strong>Waż produkty na sucho.</strong> Kasza i makaron po ugotowaniu ważą trzy razy tyle.
        </li>
        <li>
          <strong>Wymień to, czego nie lubisz.</strong> Zamienniki mają zbliżoną kaloryczność.
        </li>
      </ol>
      <p>
        Coś nie pasuje do Twojego trybu dnia? <a href="${site('/kontakt')}">Napisz do eksperta</a>.
      </p>
    `,
  },
  {
    id: 12,
    title: 'Jedzenie poza domem',
    gender: everybody,
    package: ['all', 'diet'],
    // This body needs no site function: its one link is a full address of another site.
    content: () => html`
      <p>
        Restauracja nie przekreśla planu. Wybieraj rozsądnie i wróć do diety przy następnym posiłku.
      </p>
      <div class="card">
        <h2>Dobry wybór</h2>
        <ul>
          <li>grillowana ryba lub mięso z warzywami</li>
          <li>zupa na wywarze warzywnym, bez śmietany</li>
          <li>sałatka z sosem podanym osobno</li>
        </ul>
      </div>
      <div class="card">
        <h2>Lepiej rzadziej</h2>
        <ul>
          <li>dania panierowane i smażone w głębokim tłuszczu</li>
          <li>słodkie napoje: szklanka to około 100 kcal</li>
        </ul>
      </div>
      <p>
        Kaloryczność gotowych produktów sprawdzisz w tabelach kalorii, a skład na
        <a href="https://pl.openfoodfacts.org/">Open Food Facts</a>.
      </p>
    `,
  },
  {
    id: 13,
    title: 'Woda, kawa i herbata',
    gender: everybody,
    package: ['all', 'diet', 'training'],
    content: () => html`
      <p>Pij 30–35 ml wody na każdy kilogram masy ciała. W dni treningowe dodaj pół litra.</p>
      <ul>
        <li>Zacznij dzień od szklanki wody.</li>
        <li>Kawa i herbata bez cukru też się liczą, do trzech filiżanek dziennie.</li>
        <li>Ciemny kolor moczu to znak, że pijesz za mało.</li>
      </ul>
    `,
  },
  {
    id: 14,
    title: 'Posiłki w dniu treningu',
    gender: everybody,
    package: ['all', 'training'],
    // The package list lacks 'diet', so in the acl this page belongs to training and 'all' only.
    content: () => html`
      <h2>Przed treningiem</h2>
      <p>Zjedz posiłek z planu 2–3 godziny wcześniej. Krótko przed wysiłkiem wystarczy banan.</p>
      <h2>Po treningu</h2>
      <p>W ciągu dwóch godzin zjedz posiłek z białkiem: jajka, twaróg, rybę, mięso lub tofu.</p>
      <h2>Regeneracja</h2>
      <p>
        Mięśnie rosną w czasie snu. Śpij 7–8 godzin i zostaw jeden dzień w tygodniu na odpoczynek.
      </p>
    `,
  },
  {
    id: 15,
    title: 'Dieta a cykl menstruacyjny',
    gender: ['female'],
    package: ['all', 'diet', 'training'],
    // The only page for one gender. It is still sent to everyone, with ['female'] in its acl for
    // the app to go by.
    content: () => html`
      <p>
        Przed miesiączką organizm zatrzymuje wodę, a waga może wzrosnąć nawet o 2 kg. To nie
        tłuszcz.
      </p>
      <ul>
        <li>Waż się raz w tygodniu i porównuj te same dni cyklu.</li>
        <li>Większy apetyt? Dołóż warzyw i sięgnij po przekąskę z planu.</li>
        <li>Przy obfitych miesiączkach sprawdź poziom żelaza i ferrytyny.</li>
      </ul>
    `,
  },
];
