/**
 * Prints the form by which parents allow a plan, as the order form offers it:
 *
 *   node drawing/pictures/landing/printConsent.mjs
 */
import { chromium } from '@playwright/test';
import { chromiumPath } from '../../../scripts/lib/chromiumPath.mjs';

/**
 * The empty span becomes the rule to write on, but just through the form's styles, which make it a
 * block with a bottom border. The caption goes in as raw HTML.
 */
const line = (caption) => `<p class="line"><span></span><small>${caption}</small></p>`;

/**
 * Styles are inline, so the page loads no other file. The font has to be installed on the machine;
 * otherwise the browser falls back to its sans-serif.
 */
const form = `<!doctype html><html lang="pl"><meta charset="utf-8">
<style>
  body { font: 12pt/1.5 'Source Sans Pro', sans-serif; margin: 0; }
  h1 { font-size: 18pt; text-align: center; margin: 0 0 24pt; }
  .line { margin: 18pt 0 0; } .line span { display: block; border-bottom: 1px solid #000; height: 16pt; }
  small { color: #444; } .two { display: flex; gap: 30pt; } .two > * { flex: 1; }
</style>
<h1>Zgoda rodzica lub opiekuna prawnego</h1>
${line('Imię i nazwisko rodzica lub opiekuna')}
${line('Numer telefonu rodzica lub opiekuna')}
<p style="margin-top:24pt">Wyrażam zgodę na korzystanie z indywidualnego planu dietetycznego i treningowego Tervanta przez:</p>
${line('Imię i nazwisko dziecka')}
${line('Data urodzenia dziecka')}
<p style="margin-top:24pt">Oświadczam, że dziecko ukończyło 15 lat, a jego stan zdrowia pozwala na stosowanie diety i na trening. Zapoznałam/em się z regulaminem usług i akceptuję jego warunki.</p>
<div class="two" style="margin-top:30pt">${line('Miejscowość i data')}${line('Podpis rodzica lub opiekuna')}</div>
</html>`;

const browser = await chromium.launch({ executablePath: chromiumPath() });
const page = await browser.newPage();
await page.setContent(form);
// The path is relative to the working directory, so the script has to be started from the
// project's root. The margins leave 166 × 247 mm of the A4 sheet for the form.
await page.pdf({
  path: 'server/features/orders/consent/zgoda_rodzicow_wzor.pdf',
  format: 'A4',
  margin: { top: '25mm', right: '22mm', bottom: '25mm', left: '22mm' },
});
// The browser is a separate process, and while it is open it can keep the script from ending.
await browser.close();
