/*
 * Turns the log into HTML for the web diary, showing the first 20 items and so relying on a list
 * with the latest first. `html` escapes titles and bodies, so markup typed into a note appears as
 * text.
 */
import { html } from 'hono/html';
import type { ClassicLogState } from './records';

const SHOWN = 20;

/** What somebody has logged lately, to be read on the web. */
export const diaryPage = (items: ClassicLogState['items']) =>
  items.length === 0
    ? html`<p>Nie ma tu jeszcze żadnego treningu ani notatki.</p>`
    : html`${items.slice(0, SHOWN).map((item) =>
        item.type === 'note'
          ? html`<h2>${item.date}</h2>
              <p>${item.body}</p>`
          : html`<h2>${item.date}: ${item.title}</h2>
              <p>Czas: ${item.duration}, ćwiczenia: ${item.exercisesList.length}</p>`,
      )}`;
