/*
 * Builds the home's content from a translate function, anew on each call, so that the labels
 * follow the language passed in. Small tables and builders below supply the metrics and the chart
 * entries. The same keys run through labels, pictures and routes, so renaming one means renaming
 * it in each of those places.
 */
import type { ImageSourcePropType } from 'react-native';
import type { Translate } from '@/i18n';
import { homeAssets, homePlaceholderColors } from '@/ui/pictures/images/home';
import type { FortuneMetrics } from '../../fortune/fortune-payload';

export interface HomeFortuneMetric {
  /**
   * Also the key by which the day's score is found in the fortune's metrics, hence the borrowed
   * type.
   */
  key: keyof FortuneMetrics;
  label: string;
  /**
   * The number as drawn. The bar has its own value, so a caller that changes the score must work
   * out progress again.
   */
  score: number;
  /** The length of its bar, from 0 to 1. */
  progress: number;
  accentColor: string;
}

export interface HomeChartEntry {
  id: string;
  label: string;
  iconSource: ImageSourcePropType;
  iconSize?: number;
  labelSize?: number;
  /**
   * A closed list, so an entry can't point at a route that isn't named here.
   */
  route: '/bazi' | '/zodiac' | '/reports' | '/more-services';
  routeParams?: Record<string, string>;
}

/**
 * Taken from the function's result, so a change to the content changes the type with it.
 */
export type HomeFortuneData = ReturnType<typeof getHomeFortuneData>;

/**
 * The order is the order on screen, two to a row: love and career, then health and wealth. The
 * const assertion keeps each key literal, so the label keys built from it can be type-checked.
 */
const METRICS = [
  { key: 'love', score: 88, progress: 0.86, accentColor: '#FF8E89' },
  { key: 'career', score: 92, progress: 0.91, accentColor: '#4A78F7' },
  { key: 'health', score: 100, progress: 1, accentColor: '#53D829' },
  { key: 'wealth', score: 89, progress: 0.88, accentColor: '#F6C84A' },
] as const;

/** The home's fixed content. Its scores are placeholders, over which the screen lays the day's fortune. */
export const getHomeFortuneData = (t: Translate<'home'>) => ({
  header: { avatarSource: homeAssets.headerAvatar, name: t('userName'), subtitle: t('header.subtitle') },
  hero: {
    greeting: t('greeting'),
    userName: t('userName'),
    overallScore: 88,
    overallLabel: t('hero.overallLabel'),
    summary: t('hero.summary'),
    illustrationSource: homeAssets.heroIllustration,
    metrics: METRICS.map((metric): HomeFortuneMetric => ({ ...metric, label: t(`metrics.${metric.key}`) })),
  },
  banners: [
    { id: 'banner-1', imgURL: homeAssets.banners.first, sortedOrder: 1 },
    { id: 'banner-2', backgroundColor: homePlaceholderColors.banners.second, sortedOrder: 2 },
  ],
  chartEntrySets: {
    bazi: [...buildBaziChartEntries(t), ...buildSharedEntries(t)],
    astrology: [...buildAstroChartEntries(t), ...buildSharedEntries(t)],
  },
});

/**
 * Each row holds the entry's id, the name that finds both its label and its icon, and the tab
 * passed to the route. The table may stand below getHomeFortuneData because it is read only when
 * that function is called, after the module has loaded.
 */
const BAZI_ENTRIES = [
  ['birth-calendar', 'birthCalendar', 'birth-cal'],
  ['bazi-chart', 'baziChart', 'chart'],
  ['bazi-flow', 'baziFlow', 'flow'],
  ['compatibility', 'compatibility', 'match'],
] as const;

const buildBaziChartEntries = (t: Translate<'home'>) =>
  BAZI_ENTRIES.map(
    ([id, name, tab]): HomeChartEntry => ({
      id,
      label: t(`chartEntries.${name}`),
      iconSource: homeAssets.chartEntries[name],
      route: '/bazi',
      routeParams: { tab },
    }),
  );

type ChartName = 'natal' | 'synastry' | 'composite' | 'transit' | 'progressed' | 'solarArc';

/**
 * The mode doubles as the id. It equals the name unless given, as for solarArc, whose id and mode
 * are `solar-arc` while its label and icon still go by `solarArc`.
 */
const chartEntry = (t: Translate<'home'>, name: ChartName, mode: string = name): HomeChartEntry => ({
  id: mode,
  label: t(`quickActions.${name}`),
  iconSource: homeAssets.astrologyEntries[name],
  iconSize: 50,
  route: '/zodiac',
  routeParams: { mode },
});

const buildAstroChartEntries = (t: Translate<'home'>) =>
  (['natal', 'synastry', 'composite', 'transit'] as const).map((name) => chartEntry(t, name));

/**
 * Closes both sets, bringing each to 4 + 4 = 8 entries; the ids here must therefore differ from
 * those in either set.
 */
const buildSharedEntries = (t: Translate<'home'>): HomeChartEntry[] => [
  chartEntry(t, 'progressed'),
  { ...chartEntry(t, 'solarArc', 'solar-arc'), labelSize: 14 },
  {
    id: 'reports',
    label: t('quickActions.reports'),
    iconSource: homeAssets.astrologyEntries.reports,
    iconSize: 50,
    route: '/reports',
  },
  {
    id: 'more',
    label: t('quickActions.more'),
    iconSource: homeAssets.astrologyEntries.more,
    iconSize: 56,
    route: '/more-services',
  },
];
