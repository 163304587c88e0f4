/*
 * Turns the context stored with a message into what the master needs to open its chart: a route
 * with the people packed into its params, and the text of the button. The two are independent, so
 * a label can be had for a context that gives no route.
 */
import type { MasterChatMessageContext } from '@orlavo/shared-types/master-chat';
import type { Href } from 'expo-router';
import { isPairChatAnalysisMode } from '@/features/ai-talk/public/analysis-modes';
import type { Translate } from '@/i18n';
import type { ContextMode } from './message-context';

/**
 * Entries with a tab share one page and differ by tab alone. The presence of tab also decides
 * below whether profiles are required.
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
  liupan: { pathname: '/bazi', tab: 'flow' },
  hepan: { pathname: '/bazi', tab: 'match' },
  paipan: { pathname: '/bazi', tab: 'chart' },
} as const satisfies Record<ContextMode, { pathname: Href; tab?: string }>;

/** Where the master sees the chart that a message is about. */
export function buildMessageChartRoute({ context }: { context?: MasterChatMessageContext | null }) {
  // A message may carry a mode that this table lacks, whatever its type says. Object.hasOwn also
  // keeps out inherited names such as "toString".
  if (!context || !Object.hasOwn(CHARTS, context.analysisMode)) return null;
  const chart = CHARTS[context.analysisMode];
  const isPair = isPairChatAnalysisMode(context.analysisMode);
  // Pages without a tab need their people: a pair mode with one profile gives null. Pages with a
  // tab open even with none.
  if (!('tab' in chart) && context.profiles.length < (isPair ? 2 : 1)) return null;
  // Picked field by field, so nothing else in a profile gets into the route.
  const people = context.profiles.map(({ id, name, gender, birthTime, birthPlace }) => ({
    id,
    name,
    gender,
    birthTime,
    birthPlace,
  }));
  return {
    pathname: chart.pathname,
    params: {
      consultationScope: isPair ? 'pair' : 'single',
      lockProfiles: 'true',
      ...('tab' in chart && { tab: chart.tab }),
      selectedProfiles: encodeURIComponent(JSON.stringify(people)),
    },
  };
}

export function formatMessageChartButtonLabel(context: MasterChatMessageContext, t: Translate<'party'>) {
  // Blank names are dropped, so a pair with one blank name is labelled with the other alone.
  const names = context.profiles.map(({ name }) => name.trim()).filter(Boolean);
  if (names.length === 0) return t('detail.textChat.openChart');
  return t('detail.textChat.openChartLabel', {
    mode: t(`detail.textChat.composer.chartModes.${context.analysisMode}`),
    names: names.join(t('detail.textChat.openChartProfileSeparator')),
  });
}
