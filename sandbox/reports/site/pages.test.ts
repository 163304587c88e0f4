import { appLocaleSchema } from '@orlavo/shared-types/common';
import { expect, it } from 'vitest';
import { PROFILES } from '../../profiles/seed';
import { previewPage, wholeReportPage } from './pages';
import { voiceOf } from './voice';

it.each(appLocaleSchema.options)(
  'writes every chapter in %s without a gap, and takes a name as text',
  async (locale) => {
    const reportType = 'comprehensive_exploration_2026';
    const reading = {
      reportType,
      profiles: PROFILES.slice(0, 2),
      orderedAt: '2026-03-01T00:00:00Z',
    } as const;
    const report = String(await wholeReportPage(reading, voiceOf(locale), '<script>'));
    const preview = String(await previewPage(reportType, 'leo', voiceOf(locale)));
    expect(report).toContain('&lt;script&gt;');
    expect(report + preview).not.toMatch(/{{|undefined|NaN|<p[^>]*><\/p>/);
  },
);
