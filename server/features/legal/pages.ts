/*
 * Holds the texts of the legal pages as HTML fragments: terms, privacy, health data, marketing
 * consents and licences. They are built once, when the module loads, and registerLegal wraps each
 * in a page and sends it with its id and title in the order of the array. The texts make promises,
 * such as 14 days to withdraw or 30 days to erase entries, and name menu entries like „Ustawienia
 * konta”, so a change of those rules or labels in the app needs a change here too.
 */
import { html } from 'hono/html';

/**
 * The contact block that closes the first four pages; the licences do without it. It is made with
 * the html tag because Hono escapes plain strings put into such a template: as an ordinary string,
 * its paragraph and line break would show up as visible tags. It also has to stand above the
 * pages, whose templates read it while the module loads; declared below them, it would throw a
 * ReferenceError.
 */
const owner = html`<p>
  Tervanta sp. z o.o., ul. Lipowa 1, 60-101 Poznań<br />
  kontakt@tervanta.example, +48 61 123 45 67
</p>`;

/** In the order the app lists them. */
export const legalPages = [
  {
    id: 1,
    title: 'Regulamin aplikacji',
    content: html`
      <h1>Regulamin aplikacji</h1>
      <p><small>Obowiązuje od 1 marca 2025 r.</small></p>
      <h2>1. O czym jest ten regulamin</h2>
      <p>
        Opisuje, jak korzystać z aplikacji Tervanta, z konta oraz z planów dietetycznych i
        treningowych. Zakładając konto, akceptujesz jego treść.
      </p>
      <h2>2. Konto</h2>
      <ul>
        <li>Konto jest bezpłatne. Potrzebne są imię, adres e-mail i hasło.</li>
        <li>Osoba, która nie ukończyła 18 lat, potrzebuje zgody rodzica lub opiekuna.</li>
        <li>Hasła nie udostępniaj nikomu. Nasi pracownicy nigdy o nie nie pytają.</li>
        <li>Konto usuniesz w każdej chwili: „Więcej”, „Ustawienia konta”, „Usuń konto”.</li>
      </ul>
      <h2>3. Plany</h2>
      <p>
        Plan przygotowują dietetycy i trenerzy na podstawie Twojej ankiety. Im dokładniejsze
        odpowiedzi, tym lepiej dopasowany plan. Gotowy plan znajdziesz w aplikacji w ciągu trzech
        dni roboczych od wypełnienia ankiety.
      </p>
      <div class="card">
        <h2>Zdrowie przede wszystkim</h2>
        <p>
          Plan nie zastępuje porady lekarskiej. W razie choroby, ciąży, karmienia piersią lub
          przyjmowania leków skonsultuj go z lekarzem, zanim zaczniesz.
        </p>
      </div>
      <h2>4. Płatność i odstąpienie od umowy</h2>
      <p>
        Ceny w aplikacji są cenami brutto. Od umowy możesz odstąpić w ciągu 14 dni bez podawania
        przyczyny. Jeśli poprosisz o przygotowanie planu przed upływem tego terminu, a plan zostanie
        w całości wykonany, prawo odstąpienia wygasa.
      </p>
      <h2>5. Reklamacje</h2>
      <p>
        Odpowiadamy w ciągu 14 dni. Jeśli nie dojdziemy do porozumienia, możesz skorzystać z pomocy
        <a href="https://uokik.gov.pl/">rzecznika konsumentów</a>.
      </p>
      ${owner}
    `,
  },
  {
    id: 2,
    title: 'Polityka prywatności',
    content: html`
      <h1>Polityka prywatności</h1>
      <p>Krótko: zbieramy tylko to, czego potrzebuje Twój plan, i nie sprzedajemy danych nikomu.</p>
      <h2>Jakie dane przetwarzamy</h2>
      <ul>
        <li><strong>Dane konta:</strong> imię, nazwisko, adres e-mail, numer telefonu.</li>
        <li><strong>Dane do planu:</strong> wiek, płeć, wzrost, masa ciała, cel, aktywność.</li>
        <li><strong>Twoje wpisy:</strong> posiłki, treningi, pomiary, zdjęcia i wiadomości.</li>
        <li><strong>Dane z telefonu:</strong> kroki, jeśli na to pozwolisz.</li>
      </ul>
      <h2>Jak długo</h2>
      <p>
        Dopóki masz konto. Po jego usunięciu kasujemy wpisy w ciągu 30 dni, a dokumenty sprzedaży
        przechowujemy przez pięć lat, bo wymaga tego prawo podatkowe.
      </p>
      <h2>Kto jeszcze je widzi</h2>
      <p>
        Eksperci, którzy układają Twój plan, oraz firmy, które utrzymują nasze serwery i obsługują
        płatności. W społeczności inni widzą tylko to, na co pozwalają Twoje ustawienia profilu.
      </p>
      <h2>Twoje prawa</h2>
      <p>
        Możesz zajrzeć do swoich danych, poprawić je, przenieść, ograniczyć ich przetwarzanie albo
        je usunąć. Możesz też złożyć skargę do
        <a href="https://uodo.gov.pl/">Prezesa Urzędu Ochrony Danych Osobowych</a>.
      </p>
      ${owner}
    `,
  },
  {
    id: 3,
    title: 'Dane o zdrowiu',
    content: html`
      <h1>Dane o zdrowiu</h1>
      <p>
        Masa ciała, obwody, alergie i choroby to dane szczególne. Przetwarzamy je wyłącznie za Twoją
        wyraźną zgodą i wyłącznie po to, by ułożyć i prowadzić plan.
      </p>
      <ul>
        <li>Zgodę wyrażasz, wypełniając ankietę.</li>
        <li>Możesz ją wycofać, pisząc do nas. Bez niej nie możemy prowadzić planu.</li>
        <li>Zdjęcia postępów widzisz tylko Ty, dopóki ich nie udostępnisz.</li>
        <li>Kroki i odległości czytamy z telefonu. Niczego w nim nie zapisujemy.</li>
      </ul>
      ${owner}
    `,
  },
  {
    id: 4,
    title: 'Zgody marketingowe',
    content: html`
      <h1>Zgody marketingowe</h1>
      <p>
        Za Twoją zgodą informujemy o nowościach i promocjach e-mailem lub telefonicznie. Zgody są
        dobrowolne, każda osobno, i nie wpływają na działanie planu.
      </p>
      <p>Obie zmienisz w aplikacji: „Więcej”, „Ustawienia konta”.</p>
      ${owner}
    `,
  },
  {
    id: 5,
    title: 'Licencje',
    content: html`
      <h1>Licencje</h1>
      <p>Dziękujemy autorom, z których pracy korzysta ta aplikacja:</p>
      <ul>
        <li>
          Rysunki powstały z użyciem
          <a href="https://github.com/microsoft/fluentui-emoji">Fluent Emoji</a>, licencja MIT.
        </li>
        <li>
          Krój pisma to <a href="https://github.com/adobe-fonts/source-sans">Source Sans</a>,
          licencja SIL Open Font License 1.1.
        </li>
      </ul>
    `,
  },
];
