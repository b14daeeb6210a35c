/*
 * Wraps a piece of markup in a complete HTML document and returns it as a string. The chosen
 * colours go on the root element as custom properties, which the shared style rules read, and the
 * script comes last in the body, when the content is already there to work on.
 */
import { html, raw } from 'hono/html';
import { fontFaces } from './fonts';

type Markup = ReturnType<typeof html>;

const STYLE = `
  * { box-sizing: border-box; }
  body {
    margin: 0 auto; padding: 20px 16px 40px; max-width: 640px;
    font: 16px/1.5 'Source Sans Pro', system-ui, sans-serif;
    color: var(--text); background: var(--page);
    -webkit-text-size-adjust: 100%;
  }
  h1 { font-size: 24px; line-height: 1.2; margin: 0 0 12px; }
  h2 { font-size: 18px; line-height: 1.3; margin: 28px 0 8px; }
  p, ul, ol { margin: 0 0 12px; }
  ul, ol { padding-left: 22px; }
  li { margin-bottom: 6px; }
  a { color: var(--link); }
  label { display: flex; align-items: center; gap: 12px; min-height: 44px; }
  input[type='checkbox'], input[type='radio'] {
    flex: none; width: 26px; height: 26px; margin: 0; accent-color: #0057ba;
  }
  small { color: var(--faint); font-size: 14px; }
  .card { background: var(--card); border-radius: 12px; padding: 14px 16px; margin: 0 0 12px; }
  .card h2 { margin-top: 0; }
  .card > :last-child { margin-bottom: 0; }
`;

/**
 * Both sets must define the same five properties, since `STYLE` reads each of them without a
 * fallback.
 */
const COLOURS = {
  light: '--text: #1d2433; --page: #fff; --card: #f3f5f8; --faint: #5f6e86; --link: #0057ba',
  // The app lays the page on its own dark background.
  dark: '--text: #f2f4f8; --page: transparent; --card: #2a2d35; --faint: #a9b2c3; --link: #7db5ff',
};

/**
 * A whole document for the app to show between its own bars. It has no address of its own, so
 * links in it must be complete.
 */
export async function appPage(
  content: Markup,
  { mode = 'light', script = '' }: { mode?: 'light' | 'dark'; script?: string } = {},
): Promise<string> {
  // The template escapes plain strings, so styles and script pass through `raw`: quotes turned
  // into entities would stay so inside these elements and break them.
  const page = await html`<!doctype html>
    <html lang="pl" style="${COLOURS[mode]}">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <style>
          ${raw(fontFaces() + STYLE)}
        </style>
      </head>
      <body>
        ${content}
        <script>
          ${raw(script)};
        </script>
      </body>
    </html>`;
  // Turns the marked string object of the template into a plain string.
  return String(page);
}
