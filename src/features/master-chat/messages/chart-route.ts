/*
 * Turns the chart context of a message into a route with its parameters, and into the label of the
 * button that opens it. Both work from the analysis mode and the profiles in the context, and a
 * context that can't be shown gives no route.
 */
import { getChatAnalysisProfileCount } from '@orlavo/shared-types/chat';
import type { MasterChatMessageContext } from '@orlavo/shared-types/master-chat';
import type { Translate } from '@/i18n';

/**
 * The satisfies clause makes a new analysis mode a type error until it has a route here.
 */
const CHARTS = {
  natal: { pathname: '/zodiac/natal' },
  synastry: { pathname: '/zodiac/synastry' },
  composite: { pathname: '/zodiac/composite' },
  transit: { pathname: '/zodiac/transit' },
  progressed: { pathname: '/zodiac/progressed' },
  'solar-arc': { pathname: '/zodiac/solar-arc' },
  'solar-return': { pathname: '/zodiac/solar-return' },
  'lunar-return': { pathname: '/zodiac/lunar-return' },
  'birth-cal': { pathname: '/bazi', tab: 'birth-cal' },
  paipan: { pathname: '/bazi', tab: 'chart' },
  liupan: { pathname: '/bazi', tab: 'flow' },
  hepan: { pathname: '/bazi', tab: 'match' },
} as const satisfies Record<MasterChatMessageContext['analysisMode'], object>;

/** The chart of the people whom a message is about, who can't be changed there. */
export function buildMessageChartRoute({ context }: { context?: MasterChatMessageContext }) {
  // A mode outside the table, which data from a server may hold despite the types, gives null
  // here; otherwise the destructuring below would throw on undefined.
  if (!context || !Object.hasOwn(CHARTS, context.analysisMode)) return null;
  // The rest object is empty for the zodiac charts and holds the tab for the others, for example {
  // tab: 'flow' } for liupan.
  const { pathname, ...tab } = CHARTS[context.analysisMode];
  const needed = getChatAnalysisProfileCount(context.analysisMode);
  // A zodiac mode that needs 2 profiles and has 1 gets no route, while a /bazi mode is linked
  // however few there are.
  if (pathname !== '/bazi' && context.profiles.length < needed) return null;
  // Picks five fields by name, so nothing else a profile carries ends up in the route.
  const profiles = context.profiles.map(({ id, name, gender, birthTime, birthPlace }) => ({
    id,
    name,
    gender,
    birthTime,
    birthPlace,
  }));
  const params = {
    consultationScope: needed === 2 ? 'pair' : 'single',
    lockProfiles: 'true',
    ...tab,
    selectedProfiles: encodeURIComponent(JSON.stringify(profiles)),
  };
  return { pathname, params };
}

/**
 * Blank names are dropped first; if none is left, the label is the plain text without mode or
 * names.
 */
export function formatMessageChartButtonLabel(context: MasterChatMessageContext, t: Translate<'party'>): string {
  const names = context.profiles.map(({ name }) => name.trim()).filter(Boolean);
  if (names.length === 0) return t('detail.textChat.openChart');
  return t('detail.textChat.openChartLabel', {
    mode: t(`detail.textChat.composer.chartModes.${context.analysisMode}`),
    names: names.join(t('detail.textChat.openChartProfileSeparator')),
  });
}
