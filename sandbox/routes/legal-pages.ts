/*
 * Shows the app's own legal texts as web pages, with one route per document.
 */
import { html } from 'hono/html';
import { auth as english } from '../../src/i18n/catalogs/en/auth';
import { auth as chinese } from '../../src/i18n/catalogs/zh-CN/auth';
import type { Sandbox } from '../server';
import { page } from '../web-page';

/** The web site's documents, such as /site/user-agreement/en-sg/?entity=overseas */
export default function legalPages({ site }: Sandbox) {
  const documents = { 'user-agreement': 'termsPage', 'privacy-policy': 'privacyPage' } as const;

  // The cast says `termsPage` for both documents so that one type fits; `privacyPage` must
  // therefore keep the same title, date, intro and sections.
  for (const [slug, name] of Object.entries(documents) as [keyof typeof documents, 'termsPage'][]) {
    site.get(`/${slug}/:locale/`, (c) => {
      const locale = c.req.param('locale');
      // Only the exact `zh-cn` gives Chinese; `en-sg` and any other locale give English.
      const { title, updatedAt, intro, sections } = (locale === 'zh-cn' ? chinese : english)[name];
      const body = html`<small>${updatedAt}</small>
        <p>${intro}</p>
        ${sections.map(({ title, body }) => html`<h2>${title}</h2>${body.map((text) => html`<p>${text}</p>`)}`)}`;
      return c.html(page(title, body, locale));
    });
  }
}
