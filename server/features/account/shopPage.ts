/*
 * Renders the shop page with a greeting and a fixed list of goods. The html tag escapes the values
 * put in, so a customer's name cannot break the markup.
 */
import { html } from 'hono/html';

/**
 * Prices are finished text with a decimal comma, printed as they stand.
 */
const goods = [
  { name: 'Mata do ćwiczeń, 6 mm', price: '79,00' },
  { name: 'Gumy oporowe, zestaw 5 sztuk', price: '49,00' },
  { name: 'Shaker 600 ml', price: '29,00' },
  { name: 'Pojemniki na posiłki, 4 sztuki', price: '59,00' },
  { name: 'Książka „Kolacje w 15 minut”', price: '44,90' },
];

/** The maker's shop, for a customer who is signed in or for anybody. */
export const shop = (name?: string) => html`
  <p>
    ${
      name
        ? `Dzień dobry, ${name}! Jesteś w sklepie na swoim koncie.`
        : 'Dzień dobry! Zaloguj się przy kasie, aby kupować na swoje konto.'
    }
  </p>
  <h2>Do treningu i do kuchni</h2>
  <ul>
    ${goods.map((item) => html`<li>${item.name}: <strong>${item.price} zł</strong></li>`)}
  </ul>
  <p>Dostawa od 99 zł bez opłat.</p>
`;
