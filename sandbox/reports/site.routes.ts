/*
 * Serves the web pages of reports: two preview paths and one detail path. The type in the path
 * must be a known report, or the answer is a 404 page. The detail path shows a sample for
 * `demo=1`. Otherwise it looks for a stored document and shows a waiting page until its generation
 * has succeeded.
 */
import { appLocaleSchema } from '@orlavo/shared-types/common';
import type { Context } from 'hono';
import type { Sandbox } from '../domain';
import { PROFILES } from '../profiles/seed';
import { page } from '../web-page';
import { REPORTS } from './catalog';
import { reportDocuments } from './documents';
import { previewPage, waitingPage, wholeReportPage } from './site/pages';
import { voiceOf } from './site/voice';

/**
 * It searches the fixed `REPORTS` and not the shop, so the pages of a report that was taken off
 * sale still open.
 */
const typeAt = (c: Context) => REPORTS.find(({ type }) => type === c.req.param('type'))?.type;
/**
 * A missing or unknown locale falls back to English instead of failing the request.
 */
const voiceAt = (c: Context) => voiceOf(appLocaleSchema.catch('en').parse(c.req.query('locale')));
const missing = (c: Context) => c.html(page('There is no such report', ''), 404);

/** Nobody signs in here: a document's id or code, which can't be guessed, is the key to it. */
export default function reportSite({ site, store, clock }: Sandbox) {
  for (const version of ['preview', 'preview-v2']) {
    site.get(`/reports/${version}/:type/`, (c) => {
      const type = typeAt(c);
      return type ? c.html(previewPage(type, c.req.query('zodiac'), voiceAt(c))) : missing(c);
    });
  }

  site.get('/reports/detail/:type/', (c) => {
    const { reportDocumentId, reportDocumentCode, demo, profileName } = c.req.query();
    const reportType = typeAt(c);
    if (!reportType) return missing(c);
    // The same address first gives the waiting page and later the report, so a cached answer would
    // hide the change.
    c.header('cache-control', 'no-store');
    if (demo === '1') {
      const sample = { reportType, profiles: PROFILES.slice(0, 1), orderedAt: clock.iso() };
      return c.html(wholeReportPage(sample, voiceAt(c), profileName));
    }
    const document = [...store.get(reportDocuments).values()].find(
      ({ id, code }) => id === reportDocumentId || code === reportDocumentCode,
    );
    // This also covers a document that wasn't found. A document opened under another report's path
    // counts as missing, so the page and its content can't disagree.
    if (document?.reportType !== reportType || document.generationStatus === 'failed') return missing(c);
    // The 202 tells a client that the report exists but isn't written yet.
    if (document.generationStatus !== 'succeeded') return c.html(waitingPage(reportType, voiceAt(c)), 202);
    return c.html(wholeReportPage(document, voiceAt(c), profileName));
  });
}
