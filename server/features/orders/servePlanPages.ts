import { html } from 'hono/html';
import type { DemoService } from '../../core/DemoService';
import { sitePage } from '../../core/sitePage';

const pictures = ['s2', 's3', 's6', 's9', 's14', 's20'];

/** The site's own pages about the plans, for a service that serves no app under these addresses. */
export function servePlanPages({ app }: DemoService): void {
  for (const address of ['/plany_treningowe', '/kobieta']) {
    app.get(address, (context) =>
      context.html(
        sitePage(
          'Plany dietetyczne i treningowe',
          html`<p>Plan zamówisz w aplikacji Tervanta. Ten link otwiera ją na telefonie.</p>
            ${pictures.map(
              (name) => html`<img src="/app/lp/${name}.jpg" alt="" style="width: 100%" />`,
            )}`,
        ),
      ),
    );
  }
}
