/*
 * Renders whole pages and checks the finished HTML, so that chapters, words and outlines are
 * tested together. The seed profiles serve as readers, and fixed order dates keep the sky the same
 * on each run. The checks cover gaps in any language, agreement with the bazi chart, repetition
 * between reports, sentences that explain a thing by itself, and births without a known place.
 */
import { appLocaleSchema } from '@orlavo/shared-types/common';
import { expect, it } from 'vitest';
import { castChart } from '../../bazi/pillars';
import { refinedReading } from '../../bazi/reading';
import { PROFILES } from '../../profiles/seed';
import { createWriter } from './chapters';
import { previewPage, wholeReportPage } from './pages';
import { voiceOf } from './voice';

it.each(appLocaleSchema.options)(
  'writes every chapter in %s without a gap, and takes a name as text',
  async (locale) => {
    // The type with the longest outline: seven chapters, and the second profile adds the
    // comparison.
    const reportType = 'comprehensive_exploration_2026';
    const reading = {
      reportType,
      profiles: PROFILES.slice(0, 2),
      orderedAt: '2026-03-01T00:00:00Z',
    } as const;
    const report = String(await wholeReportPage(reading, voiceOf(locale), '<script>'));
    const preview = String(await previewPage(reportType, 'leo', voiceOf(locale)));
    expect(report).toContain('&lt;script&gt;');
    // Catches a placeholder left unfilled, a missing value or number turned into text, and an
    // empty paragraph.
    expect(report + preview).not.toMatch(/{{|undefined|NaN|<p[^>]*><\/p>/);
  },
);

it('weighs the elements as the bazi chart does', () => {
  for (const profile of PROFILES) {
    const chart = String(createWriter(profile, new Date('2026-03-01'), voiceOf('en')).write('pillars'));
    const digits = profile.birthTime.match(/\d+/g) ?? [];
    const { base_info, detail_info } = refinedReading(
      castChart(...digits),
      profile.name,
      true,
      'en-us',
      'en',
    );
    const { xiyongshen: shares } = base_info;
    // Takes the percentages that stand right before a closing span, in page order, so the chapter
    // must list mu, huo, tu, jin and shui in this order.
    expect(chart.match(/\d+%(?=<\/span>)/g)).toEqual([
      shares.mu_score_percent,
      shares.huo_score_percent,
      shares.tu_score_percent,
      shares.jin_score_percent,
      shares.shui_score_percent,
    ]);
    const [balance = 'none'] = detail_info.sizhu_info.sizhu_indication.mingyun.sanshishu_mingyun.split('. ');
    expect(chart).toContain(balance);
  }
});

it('repeats no chapter of one report in the next', async () => {
  const reports = [
    'love_2026',
    'career_2026',
    'wealth_2026',
    'personal_growth_2026',
    'current_status_2026',
  ] as const;
  for (const profile of PROFILES) {
    const reading = { profiles: [profile], orderedAt: '2026-03-01T00:00:00Z' };
    const pages = await Promise.all(
      reports.map((reportType) => wholeReportPage({ ...reading, reportType }, voiceOf('en'))),
    );
    // Headings are left out, since another title or number would hide a repeated body. The s flag
    // lets a body span several lines.
    const chapters = pages.flatMap((page) => String(page).match(/(?<=<\/h2>).+?(?=<\/section>)/gs) ?? []);
    // Four reports with sky, lead and now make 12, and current_status_2026 adds 2. A single
    // profile brings no comparison.
    expect(chapters).toHaveLength(14);
    expect(new Set(chapters).size).toBe(chapters.length);
  }
});

it('explains nothing by itself', async () => {
  const reading = { profiles: PROFILES.slice(0, 2), orderedAt: '2026-03-01T00:00:00Z' };
  const report = String(await wholeReportPage({ ...reading, reportType: 'love_2026' }, voiceOf('en')));
  expect(report).toContain('House 7 in');
  // The backreferences find the same words on both sides, as in "is about love, and this ties it
  // to love."
  expect(report).not.toMatch(/is about ([^,<]+),[^<]* ties it to \1\.|: ([^<]+) on one side, \2 on/);
});

it('names no rising sign and no house for a birth whose place is unknown', async () => {
  const profiles = PROFILES.slice(0, 2).map((profile) => ({
    ...profile,
    birthPlace: { address: 'Ulu Tiram' },
  }));
  const reading = { profiles, orderedAt: '2026-03-01T00:00:00Z' };
  for (const reportType of ['love_2026', 'comprehensive_exploration_2026'] as const) {
    const report = String(await wholeReportPage({ ...reading, reportType }, voiceOf('en')));
    // Shows that the chapters were still written; an empty report would pass the next check too.
    expect(report).toContain('Venus in');
    expect(report).not.toMatch(/rising|ascendant|midheaven|\bhouse\b/i);
  }
});
