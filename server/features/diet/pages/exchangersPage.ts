/*
 * Renders the table of food exchangers, one card per group, with a search box that filters it in
 * the browser. Each entry of the local table names a reference product and a weight; the product
 * also decides which exchange group fills the card. That weight is first rounded to a household
 * measure, and the rounded portion is the base for both the heading and the other rows. Groups
 * without an entry, 'jaja' and 'dodatki', do not appear. The search script depends on the markup:
 * the id of the input, a section per group and a list item per product.
 */
import { html } from 'hono/html';
import { appPage } from '../../../core/appPage';
import { foodNamed } from '../../food/catalogue';
import { exchangeGroupOf, exchangeGroups, type IngredientName } from '../exchangeGroups';
import { exchangePortion } from '../exchanges';
import { measurePortion, sumNutritions } from '../portion';

/** One portion of each group is as much as this. */
const groups: { title: string; product: IngredientName; grams: number }[] = [
  { title: 'Pieczywo', product: 'Chleb żytni razowy', grams: 35 },
  { title: 'Płatki i musli', product: 'Płatki owsiane', grams: 30 },
  { title: 'Kasze, ryż, makarony i ziemniaki', product: 'Kasza gryczana', grams: 50 },
  { title: 'Warzywa', product: 'Pomidor', grams: 170 },
  { title: 'Owoce', product: 'Jabłko', grams: 180 },
  { title: 'Mięso', product: 'Pierś z kurczaka', grams: 100 },
  { title: 'Wędliny', product: 'Szynka z indyka', grams: 45 },
  { title: 'Ryby i owoce morza', product: 'Dorsz', grams: 150 },
  { title: 'Sery', product: 'Twaróg półtłusty', grams: 60 },
  { title: 'Mleko i napoje mleczne', product: 'Mleko 2%', grams: 230 },
  { title: 'Tłuszcze', product: 'Oliwa z oliwek', grams: 10 },
  { title: 'Orzechy i nasiona', product: 'Orzechy włoskie', grams: 20 },
  { title: 'Strączkowe', product: 'Ciecierzyca', grams: 100 },
];

/** Shows only products that contain what was typed, and only groups that hold one. */
const SEARCH = `
  document.getElementById('search').addEventListener('input', function (event) {
    var wanted = event.target.value.trim().toLowerCase();
    document.querySelectorAll('section').forEach(function (group) {
      var found = 0;
      group.querySelectorAll('li').forEach(function (row) {
        row.hidden = row.textContent.toLowerCase().indexOf(wanted) < 0;
        if (!row.hidden) found += 1;
      });
      group.hidden = found === 0;
    });
  });
`;

/**
 * Rows go by equal energy, except vegetables, which go by equal weight. With rye bread at 229 kcal
 * and a tortilla at 290 kcal and 62 g a piece, 35 g of bread matches 27.6 g of tortilla; that is
 * 0.45 of a piece, rounded to half, so the row reads "0,5 × sztuka (31 g)".
 */
export function exchangersPage(mode: 'light' | 'dark'): Promise<string> {
  // The rule for li[hidden] is needed because display: flex on the rows would otherwise override
  // the browser's own hiding, and the search would seem to do nothing. The html tag escapes
  // interpolated text but leaves nested html templates as markup.
  return appPage(
    html`
      <style>
        #search {
          width: 100%;
          padding: 12px 14px;
          border: 0;
          border-radius: 12px;
          font: inherit;
          color: var(--text);
          background: var(--card);
        }
        section ul {
          list-style: none;
          padding: 0;
        }
        section li {
          display: flex;
          justify-content: space-between;
          gap: 16px;
        }
        section li[hidden] {
          display: none;
        }
        section li span {
          color: var(--faint);
        }
        section li span,
        h2 small {
          white-space: nowrap;
        }
      </style>
      <p>
        Produkty z jednej grupy możesz zamieniać między sobą. Podane ilości zastępują się nawzajem.
      </p>
      <p><input id="search" type="search" placeholder="Szukaj produktu" /></p>
      ${groups.map(({ title, product, grams }) => {
        const base = measurePortion(foodNamed(product), grams);
        // Vegetables go by weight: their energy hardly counts.
        const group = exchangeGroupOf(base.product)!;
        const size =
          group === 'warzywa' ? `${base.grams} g` : `${sumNutritions([base]).energy} kcal`;
        return html`
          <section class="card">
            <h2>${title} <small>ok. ${size}</small></h2>
            <ul>
              ${exchangeGroups[group].map(foodNamed).map((other) => {
                const portion = other === base.product ? base : exchangePortion(base, other);
                const weight = `${String(portion.grams).replace('.', ',')} g`;
                return html`<li>
                  ${other.name}
                  <span>${portion.measure} (${weight})</span>
                </li>`;
              })}
            </ul>
          </section>
        `;
      })}
    `,
    { mode, script: SEARCH },
  );
}
