/*
 * Renders the supplement advice that suits one user, as cards with checkboxes and a running count.
 * The server filters the list; the script then counts the ticks in the browser, once at the start
 * and again on every change. It stores nothing itself.
 */
import { html } from 'hono/html';
import { appPage } from '../../../core/appPage';
import type { User } from '../../../core/User';
import { supplements } from './supplements';

/** Counts what has been ticked off today. */
const COUNT_TAKEN = `
  var boxes = document.querySelectorAll('input');
  function count() {
    var taken = document.querySelectorAll('input:checked').length;
    document.getElementById('taken').textContent = 'Dziś: ' + taken + ' z ' + boxes.length;
  }
  document.addEventListener('change', count);
  count();
`;

/**
 * The script counts every input in the document, so another input added to this page would raise
 * the total.
 */
export function supplementationPage(user: User, siteAddress: string): Promise<string> {
  // An entry without a suits function is meant for everybody; ?? replaces only undefined or null,
  // so an answer of false still leaves the entry out.
  const advice = supplements.filter(({ suits }) => suits?.(user) ?? true);
  // A path with a leading slash replaces any path in siteAddress.
  const site = (path: string) => new URL(path, siteAddress).href;
  return appPage(
    html`
      <p>
        Dobrze ułożona dieta pokrywa większość potrzeb organizmu. Poniższe zalecenia ją uzupełniają.
      </p>
      <p><small id="taken"></small></p>
      ${advice.map(
        ({ name, dose, why }) => html`
          <div class="card">
            <h2>
              <label><input type="checkbox" /> ${name}</label>
            </h2>
            <p><strong>${dose}</strong></p>
            <p>${why}</p>
          </div>
        `,
      )}
      <h2>Zanim zaczniesz</h2>
      <ul>
        <li>Przyjmujesz leki, jesteś w ciąży lub karmisz? Najpierw porozmawiaj z lekarzem.</li>
        <li>Wybieraj preparaty o prostym składzie i nie przekraczaj dawek z opakowania.</li>
        <li>
          Normy i źródła składników opisuje
          <a href="https://ncez.pzh.gov.pl/">Narodowe Centrum Edukacji Żywieniowej</a>.
        </li>
      </ul>
      <p>Masz pytanie do dietetyka? <a href="${site('/kontakt')}">Napisz do nas</a>.</p>
    `,
    { script: COUNT_TAKEN },
  );
}
