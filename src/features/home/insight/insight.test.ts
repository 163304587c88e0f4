/*
 * Checks the text, colour, date and request helpers behind the insight page. The API module is
 * mocked, so loadFortuneInsightContent runs its real schemas on an answer given by the test. Most
 * cases are pairs or tables that sit on either side of a rule.
 */
import { expect, it, vi } from 'vitest';
import { sanitizeDynamicText } from '@/i18n/khmer-text';
import { apiPost } from '@/services/api';
import { resolveLuckyColorTileStyles } from '../lucky/lucky-colors';
import {
  buildFortuneInsightContentFortune,
  loadFortuneInsightContent,
  resolveFortuneInsightBusinessDate,
} from './content/insight-content';
import { localizeLuckyBoostValue } from './lucky-boost/lucky-words';

// String stands in for buildApiUrl and returns the path as it is.
vi.mock('@/services/api', () => ({ apiPost: vi.fn(), buildApiUrl: String }));

/**
 * The blank status leaves the decision to the score, and 79 lies one below the limit for positive.
 */
const fortune = {
  overallScore: 79,
  overallStatus: ' ',
  summary: '',
  metrics: { love: 1, career: 2, wealth: 3, health: 4 },
};

// Where a value lists several names, the first one is shown, whether a Latin or a Chinese comma
// parts them.
it.each([
  ['km', 'Red', 'ក្រហម'],
  ['km', 'Navy', 'កំពុងបកប្រែ'],
  ['km', 'Scorpio 天蝎座', 'វិច្ឆិកា'],
  ['km', 'Dark Green', 'បៃតងចាស់'],
  ['th', 'Leo, Virgo', 'สิงห์'],
  ['th', 'Red', 'Red'],
  ['en', 'Red、Gold', 'Red'],
])('in %s shows the lucky value "%s" as "%s"', (locale, value, shown) => {
  expect(localizeLuckyBoostValue('luckyColor', value, locale)).toBe(shown);
});

// A digit beside Khmer passes, Latin letters don't. Text that passes keeps its spaces.
it('replaces half-translated text in Khmer only', () => {
  expect(sanitizeDynamicText('ល្អ day', 'km')).toBe('មាតិកាកំពុងបកប្រែ');
  expect([sanitizeDynamicText(' ល្អ 8', 'km'), sanitizeDynamicText('ល្អ day', 'th')]).toEqual([
    ' ល្អ 8',
    'ល្អ day',
  ]);
});

// 粉红色 contains 红色, the word for red, yet must come out pink. Turquoise shows the fallback colour.
it.each([
  ['Dark Blue', '#163D8F'],
  ['粉红色', '#E84A8A'],
  ['ខ្មៅ', '#0B0026'],
  ['Turquoise', '#FFD9A1'],
])('paints "%s" as %s', (name, color) => {
  expect(resolveLuckyColorTileStyles(name).backgroundColor).toBe(color);
});

it('turns the day at midnight in Kuala Lumpur', () => {
  // With eight hours added, 15:59Z is 23:59 on the same day and 16:00Z is 00:00 on the next, here
  // in a new year.
  const days = ['15:59', '16:00'].map((time) =>
    resolveFortuneInsightBusinessDate(new Date(`2026-12-31T${time}Z`)),
  );
  expect(days).toEqual(['2026-12-31', '2027-01-01']);
});

it('derives a missing status from the score that the tasks have raised', () => {
  expect(buildFortuneInsightContentFortune(fortune).overallStatus).toBe('balanced');
  expect(buildFortuneInsightContentFortune(fortune, { ...fortune, overallScore: 80 }).overallStatus).toBe(
    'positive',
  );
});

it('keeps only what the characters can be asked', async () => {
  // '7' is no UUID, 161 characters are one too many, the blank question trims to nothing, and 'd'
  // would be the fourth valid one.
  vi.mocked(apiPost).mockResolvedValue({
    generationId: '7',
    questions: ['a', 'x'.repeat(161), ' ', 'b', 'c', 'd'],
  });
  const content = await loadFortuneInsightContent({
    profileId: 'lin',
    fortuneMode: 'zodiac',
    period: 'daily',
    locale: 'en',
    businessDate: '2026-12-31',
    requestId: crypto.randomUUID(),
    refreshQuestions: false,
    previousQuestions: [],
    fortune: buildFortuneInsightContentFortune(fortune),
  });
  expect(content).toEqual({ generationId: undefined, questions: ['a', 'b', 'c'], dailySign: '' });
});
