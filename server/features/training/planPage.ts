/*
 * Renders one training plan as a full HTML page. Each routine becomes a heading with a hidden
 * block behind it, and the page's script shows or hides that block on a click. Plans hold exercise
 * ids only, so names, pictures and links are looked up in the atlas while the page is built, and
 * an id the atlas lacks makes the whole page fail.
 */
import { html, raw } from 'hono/html';
import atlas from '../../../src/features/exercisesAtlas/exercises.json';
import { appPage } from '../../core/appPage';
import type { Exercise, Group } from '../trainingLog23/records';
import type { TrainingPlan } from './plans';

/**
 * The sign at the right of a heading depends on `aria-expanded` alone, so the script has to set
 * that attribute together with `hidden`.
 */
const STYLE = `
  .grid-title-collapse {
    display: flex; align-items: center; gap: 12px; min-height: 56px; padding: 8px 16px;
    margin-top: 12px; border-radius: 12px; background: var(--card); color: var(--text);
    font-size: 18px; font-weight: 700; line-height: 1.25; text-decoration: none;
  }
  .grid-title-collapse::after { content: '+'; margin-left: auto; font-size: 26px; color: var(--link); }
  .grid-title-collapse[aria-expanded='true']::after { content: '–'; }
  .routine { padding: 12px 4px 8px; }
  .routine h2 { margin: 20px 0 6px; font-size: 16px; }
  .item-exercise {
    display: flex; align-items: center; gap: 12px; min-height: 64px; padding: 6px 0;
    color: var(--text); text-decoration: none;
  }
  .item-exercise img { flex: none; width: 84px; height: 64px; border-radius: 8px; object-fit: cover; }
  .item-exercise strong { display: block; line-height: 1.25; color: var(--link); }
  .group { margin: 8px 0; padding-left: 12px; border-left: 3px solid var(--link); }
`;

/** A pressed heading opens its routine, or closes it. */
const OPEN_ROUTINES = `
  document.addEventListener('click', function (event) {
    var heading = event.target.closest('.grid-title-collapse');
    if (!heading) return;
    event.preventDefault();
    var routine = heading.nextElementSibling;
    routine.hidden = !routine.hidden;
    heading.setAttribute('aria-expanded', String(!routine.hidden));
  });
`;

/** The plan as the trainer wrote it; its exercises link to their pages on the maker's site. */
export function planPage(
  { goal, advice, routines }: TrainingPlan,
  mode: 'light' | 'dark',
  serviceAddress: string,
): Promise<string> {
  // Serves warm-ups and stretching as well as exercises, which is why it asks for no `type`.
  const item = ({ exerciseId, seriesNote, note }: Omit<Exercise, 'type'>) => {
    const { url, title, image } = exerciseOf(exerciseId);
    // Only the path of the picture's address is kept and resolved against `serviceAddress`. A path
    // such as /img/1.jpg replaces the path and query there, so the address of the current request
    // will do as a base.
    return html`
      <a class="item-exercise" href="${url}">
        <img src="${new URL(new URL(image).pathname, serviceAddress)}" alt="" />
        <span
          ><strong>${title}</strong>${seriesNote}${note && html`<br /><small>${note}</small>`}</span
        >
      </a>
    `;
  };
  // Any type other than 'circuit' gets the heading for joined series.
  const group = ({ type, note, items }: Group) => html`
    <div class="group">
      <strong>${type === 'circuit' ? 'Obwód' : 'Seria łączona'}</strong>
      <br /><small>${note}</small>
      ${items.map(item)}
    </div>
  `;
  // `raw` keeps the quotes in the CSS from being escaped. The block with the routine must stay
  // right behind its heading, because the script finds it by `nextElementSibling`. With `cardio`
  // 20, '%cardio% minut' reads '20 minut'; only the first placeholder is replaced.
  return appPage(
    html`
      <style>
        ${raw(STYLE)}
      </style>
      <div class="screen-extended">
        <h1>${goal}</h1>
        <p>${advice}</p>
        ${routines.map(
          ({
            id,
            title,
            information,
            warmUp,
            items,
            cardio,
            cardioDescription,
            stretching,
          }) => html`
            <a class="grid-title-collapse" href="#${id}" role="button" aria-expanded="false">
              ${title}
            </a>
            <div class="routine" hidden>
              ${information && html`<p>${information}</p>`}
              ${
                warmUp &&
                html`<h2>Rozgrzewka</h2>
                  ${warmUp.items.map(item)}`
              }
              <h2>Ćwiczenia</h2>
              ${items.map((part) => (part.type === 'exercise' ? item(part) : group(part)))}
              ${
                cardio &&
                html`<h2>Kardio</h2>
                  <p>${cardioDescription?.replace('%cardio%', String(cardio))}</p>`
              }
              ${
                stretching &&
                html`<h2>Rozciąganie</h2>
                  ${stretching.items.map(item)}`
              }
            </div>
          `,
        )}
      </div>
    `,
    { mode, script: OPEN_ROUTINES },
  );
}

/**
 * The women's categories come last, so for an id found in both atlases their entry replaces the
 * men's.
 */
const exercises = new Map(
  [...atlas.male.categories, ...atlas.female.categories]
    .flatMap(({ articles }) => articles)
    .map((exercise) => [exercise.id, exercise]),
);

/**
 * Throws instead of leaving a gap, so a mistyped id in a plan shows up as soon as its page is
 * asked for.
 */
function exerciseOf(id: number) {
  const exercise = exercises.get(id);
  if (!exercise) throw new Error(`The atlas has no exercise ${id}.`);
  return exercise;
}
