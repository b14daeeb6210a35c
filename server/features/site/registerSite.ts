import type { DemoService } from '../../core/DemoService';
import { sitePage } from '../../core/sitePage';
import { appPage, contact, privacyPolicy, terms } from './pages';

/** The plain pages of the maker's web site that the app links to. */
export function registerSite({ app }: DemoService): void {
  app.get('/regulamin', (context) => context.html(sitePage('Regulamin', terms)));
  app.get('/polityka-prywatnosci', (context) =>
    context.html(sitePage('Polityka prywatności', privacyPolicy)),
  );
  app.get('/aplikacja', (context) => context.html(sitePage('Aplikacja Tervanta', appPage)));
  app.get('/kontakt', (context) => context.html(sitePage('Kontakt', contact)));
}
