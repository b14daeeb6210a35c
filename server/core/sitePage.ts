/*
 * Wraps a title and some content in a complete HTML page with its own styles. Hono's html helper
 * escapes plain strings and leaves values already marked as HTML alone, so the content has to come
 * as Markup while the title can be plain text. A page shown inside a frame also tells the window
 * around it its address, once for each page that loads there.
 */
import { html, raw } from 'hono/html';
import type { HtmlEscapedString } from 'hono/utils/html';
import { fontFaces } from './fonts';

/**
 * The html helper gives a promise when something put into a template is itself a promise, so
 * whoever takes a page has to reckon with both.
 */
type Markup = HtmlEscapedString | Promise<HtmlEscapedString>;

/** A page of the maker's web site, as the app shows it inside or opens it outside. */
export function sitePage(title: string, content: Markup): Markup {
  // The font rules go in raw, since escaping would turn quotes in them into entities, which
  // browsers don't decode inside a style element.
  return html`<!doctype html>
    <html lang="pl">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title} | Tervanta</title>
        <style>
          ${raw(fontFaces())} :root {
            color-scheme: light dark;
            font:
              17px/1.55 'Source Sans Pro',
              system-ui,
              sans-serif;
          }
          body {
            max-width: 40rem;
            margin: 0 auto;
            padding: 1.25rem;
          }
          h1 {
            font-size: 1.6rem;
            line-height: 1.2;
          }
          h2 {
            font-size: 1.15rem;
            margin-top: 2rem;
          }
          a {
            color: #0a7cff;
          }
          fieldset {
            border: 0;
            padding: 0;
            margin: 0 0 1.5rem;
          }
          legend {
            font-weight: 600;
            padding: 0;
          }
          fieldset label {
            display: flex;
            align-items: center;
            gap: 0.75rem;
            min-height: 2.75rem;
          }
          input[type='radio'],
          input[type='checkbox'] {
            flex: none;
            width: 1.6rem;
            height: 1.6rem;
            margin: 0;
            accent-color: #0057ba;
          }
          textarea {
            box-sizing: border-box;
            width: 100%;
            min-height: 6rem;
            font: inherit;
          }
          button {
            width: 100%;
            padding: 0.9rem;
            border: 0;
            border-radius: 2rem;
            background: #0057ba;
            color: #fff;
            font: inherit;
            font-weight: 600;
          }
        </style>
      </head>
      <body>
        <h1>${title}</h1>
        ${content}
        <script>
          // For an app that is served from elsewhere and can't see where its frame has gone.
          if (parent !== window) parent.postMessage({ address: location.href }, '*');
        </script>
      </body>
    </html>`;
}
