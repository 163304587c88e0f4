/*
 * Puts the legal documents on the web site as HTML pages. Each entry of `LEGAL_DOCUMENTS` gets a
 * route of its own, and the locale in the path picks the language.
 */
import { html } from 'hono/html';
import type { Sandbox } from '../domain';
import { page } from '../web-page';
import { LEGAL_DOCUMENTS } from './documents';

/** The web site's documents, such as /site/user-agreement/en-sg/?entity=overseas */
export default function legalPages({ site }: Sandbox) {
  for (const [slug, readIn] of Object.entries(LEGAL_DOCUMENTS)) {
    site.get(`/${slug}/:locale/`, (c) => {
      const locale = c.req.param('locale');
      const { title, updatedAt, intro, sections } = readIn(locale);
      // `html` escapes plain strings, so the texts can't bring markup of their own.
      const body = html`<p><small>${updatedAt}</small></p>
        <p>${intro}</p>
        ${sections.map(({ title, body }) => html`<h2>${title}</h2>${body.map((text) => html`<p>${text}</p>`)}`)}`;
      return c.html(page(title, body, locale));
    });
  }
}
