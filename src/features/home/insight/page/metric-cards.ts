/*
 * Holds the look, order and labels of the four metrics for the mood bars, the category cards and
 * the skeleton.
 */
import type { Translate } from '@/i18n';
import { fortuneAssets } from '../fortune-assets';

/**
 * Being const, the object also defines MetricKey, so a new entry here becomes a valid key
 * everywhere.
 */
export const METRIC_CARDS = {
  love: { key: 'love', picture: fortuneAssets.love, accent: '#EC4899', bar: ['#FF9DCD', '#EE5EA5'] },
  career: { key: 'career', picture: fortuneAssets.career, accent: '#3B82F6', bar: ['#6CD2FF', '#2DBEFF'] },
  wealth: {
    key: 'wealth',
    picture: fortuneAssets.wealth,
    accent: '#F59E0B',
    bar: ['rgba(255, 233, 121, 0.80)', '#F7C846'],
  },
  health: { key: 'health', picture: fortuneAssets.health, accent: '#10B981', bar: ['#46F1A4', '#00E880'] },
} as const;

export type MetricKey = keyof typeof METRIC_CARDS;
export type MetricCard = (typeof METRIC_CARDS)[MetricKey];

export const METRIC_CATEGORY_CARDS = Object.values(METRIC_CARDS);
/**
 * Wealth comes before career here, unlike in the category cards, which follow the object above.
 */
export const MOOD_METRIC_ORDER = ['love', 'wealth', 'career', 'health'] as const;

export const getMetricLabel = (t: Translate<'home'>, key: MetricKey) => t(`fortuneInsight.${key}Fortune`);
/**
 * "Love Fortune" becomes "Love"; a label without that ending passes unchanged.
 */
export const shortenMetricLabel = (label: string) => label.replace(' Fortune', '');

export const MOOD_TRACK_HEIGHT = 55;

/**
 * A score of 73 gives 40. Scores above 100 fill the track, and zero or less leaves a stub of 2.
 */
export const getMoodFillHeight = (score: number) =>
  Math.max(2, Math.round((MOOD_TRACK_HEIGHT * Math.min(100, score)) / 100));
