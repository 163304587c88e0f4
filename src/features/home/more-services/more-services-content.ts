import type { Translate } from '@/i18n';
import { homeAssets } from '@/ui/pictures/images/home';

const MODES = [
  ['natal', 'natal'],
  ['synastry', 'synastry'],
  ['composite', 'composite'],
  ['transit', 'transit'],
  ['progressed', 'progressed'],
  ['solarArc', 'solar-arc'],
  ['solarReturn', 'solar-return'],
  ['lunarReturn', 'lunar-return'],
] as const;
const TABS = [
  ['baziFlow', 'bazi-flow', 'flow'],
  ['baziChart', 'bazi-chart', 'chart'],
  ['birthCalendar', 'birth-calendar', 'birth-cal'],
  ['compatibility', 'compatibility', 'match'],
] as const;

export const getMoreServicesContent = (t: Translate<'home'>) => ({
  screenTitle: t('moreServices.screenTitle'),
  heading: t('moreServices.heading'),
  subtitle: t('moreServices.subtitle'),
  cards: [
    ...MODES.map(([name, mode]) => ({
      id: mode,
      title: t(`quickActions.${name}`),
      description: t(`moreServices.cards.${name}`),
      route: '/zodiac' as const,
      routeParams: { mode },
      iconSource: homeAssets.astrologyEntries[name],
    })),
    ...TABS.map(([name, id, tab]) => ({
      id,
      title: t(`chartEntries.${name}`),
      description: t(`moreServices.cards.${name}`),
      route: '/bazi' as const,
      routeParams: { tab },
      iconSource: homeAssets.chartEntries[name],
    })),
  ],
});
