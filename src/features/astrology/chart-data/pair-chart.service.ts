/*
 * Fetches the chart of two people, as a synastry or a composite. The mode picks a row of
 * PAIR_CHARTS, the answer becomes one shared reading, and the reader of that mode adds its details
 * and tables to the base chart. Both readers take the tables of each person from readSides, so the
 * two modes differ only in what they put beside them.
 */
import { isolateText } from '@/core/text/isolate-text';
import { getUserProfileDisplayName } from '@/features/user-profile/public/labels';
import type { PairMode } from '../modes';
import { buildPairChartRequest, requestChart } from './chart-requests';
import type { ChartLocale, ChartPair, PairChartData } from './models';
import type { PairParameters } from './parameter-models';
import { type ChartReading, readChart } from './read-chart';
import { chartDataPaths, readChartArrayFromNatal, readComparison } from './readers/chart-answer';
import { readCandidate } from './readers/provider-value';
import { PAIR_FORM } from './readers/reader-forms';
import { extractChartRing, extractCrossAspects, extractNatalChartWheelData } from './readers/wheel';

/**
 * A mode needs its endpoint, the ending of its fallback title and its reader. The readers can be
 * named here before they appear because function declarations are hoisted.
 */
const PAIR_CHARTS = {
  synastry: { path: '/astrology/synastry', title: '比较盘', read: readSynastry },
  composite: { path: '/astrology/composite', title: '组合盘', read: readComposite },
};

export async function fetchPairChart(
  mode: PairMode,
  profiles: ChartPair,
  locale: ChartLocale,
  signal?: AbortSignal,
): Promise<PairChartData> {
  const { path, title, read } = PAIR_CHARTS[mode];
  const answer = await requestChart(path, buildPairChartRequest(profiles, locale), signal);
  // The base chart has one birth info, that of the first profile, so the order of the pair
  // matters.
  const reading = readChart(answer, PAIR_FORM, profiles[0], locale);
  // The mode's parts are spread last, so that a composite's own wheel replaces the one read for
  // the base.
  return {
    ...reading.base,
    summaryTitle:
      reading.base.summaryTitle ??
      profiles.map((profile) => isolateText(getUserProfileDisplayName(profile))).join(' 与 ') + title,
    ...read(reading),
  };
}

type PairParts = Pick<PairChartData, 'pairDetails' | 'pairParameters'>;

function readSynastry(reading: ChartReading): PairParts {
  const { payload, narratives } = reading;
  const skies = readComparison(payload);
  return {
    pairDetails: {
      mode: 'synastry',
      summary: narratives('summary'),
      housesAInB: narratives('houses.a_in_b'),
      housesBInA: narratives('houses.b_in_a'),
      aspectsNarrative: narratives('aspects'),
      synastryChart: {
        a: extractChartRing(skies.a),
        b: extractChartRing(skies.b),
        aspects: extractCrossAspects(skies.aspects).map(({ a, b, type }) => ({
          planetA: a,
          planetB: b,
          type,
        })),
      },
    },
    pairParameters: readSides(reading),
  };
}

function readComposite(reading: ChartReading): PairParts {
  const { payload, narratives, rows } = reading;
  // Called without a path, chartDataPaths points at the chart data itself. If that is missing, the
  // base keeps its wheel and the composite tables are empty.
  const block = readCandidate(payload, chartDataPaths());
  return {
    ...(block ? extractNatalChartWheelData(block) : {}),
    pairDetails: {
      mode: 'composite',
      summary: narratives('summary'),
      housesAInB: narratives('houses'),
      housesBInA: [],
      aspectsNarrative: narratives('aspects'),
    },
    pairParameters: {
      ...readSides(reading),
      composite: {
        ...rows.placements(block),
        aspects: rows.ownAspects(readChartArrayFromNatal(block, 'planetData')),
      },
    },
  };
}

/** Each side shows a person's own chart, and what the other's planets do in it. */
function readSides({ payload, rows }: ChartReading): PairParameters {
  const { a, b, aInB, bInA, aspects } = readComparison(payload);
  // The sides are crossed on purpose: A gets bInA, and 'b' puts B's planets in the first column of
  // A's aspects. Both sides read the same list of aspects.
  return {
    a: { ...rows.placements(a), overlays: rows.overlays(bInA), aspects: rows.crossAspects(aspects, 'b') },
    b: { ...rows.placements(b), overlays: rows.overlays(aInB), aspects: rows.crossAspects(aspects, 'a') },
  };
}
