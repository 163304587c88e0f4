/*
 * Casts the skies that a chart is made of, then has each one told in words by a narrator and
 * written as tables by the provider format. Charts about one sky share a single builder. Synastry
 * and timed charts lay one sky over another, and the order of the two matters: the first person or
 * the moving sky comes first in the aspects, the owners and the tables alike.
 */
import type { AstrologyProviderLang } from '@orlavo/shared-types/astrology';
import { aspectsBetween, aspectsWithin, touchesAngle } from './aspects';
import type { Native } from './birth';
import { compositeSky, lastReturn, natalSky, progressedSky, solarArcSky } from './derived-skies';
import { createNarrator, type Narrative } from './narrator';
import { writeComparison, writeSky } from './provider-format';
import { type Sky, skyAt } from './sky';
import type { ChartKind, TimedKind } from './words';
import { showClock } from './zones';

type Lang = AstrologyProviderLang | undefined;

/**
 * Only the aspects are typed, because they are a plain list in all charts, while `houses` is a
 * list in some and a pair of lists in synastry. The tables are partial: a chart has the blocks of
 * one sky, those of a comparison, or, for a composite, both.
 */
export interface Chart {
  chart_description: { aspects: Narrative[] };
  chart_data: Partial<ReturnType<typeof writeSky> & ReturnType<typeof writeComparison>>;
}

function singleChart(kind: ChartKind, sky: Sky, lang: Lang, values: Record<string, string>) {
  const tell = createNarrator(lang);
  return {
    chart_description: {
      summary: [tell.summary(kind, values, [sky])],
      houses: tell.cusps(sky),
      planets: { sign: tell.signs(sky), house: tell.houses(sky) },
      aspects: tell.aspects(aspectsWithin(sky)),
      angles: tell.angles(sky),
    },
    chart_data: writeSky(sky),
  };
}

export const natalChart = (native: Native, lang: Lang) =>
  singleChart('natal', natalSky(native), lang, { name: native.name });

export function returnChart(light: 'Sun' | 'Moon', native: Native, target: Date, lang: Lang) {
  // The return is looked for before the target, so the chart covers the time that the target falls
  // in. Its houses are cast for the birth place.
  const moment = lastReturn(light, native, target);
  const kind = light === 'Sun' ? 'solarReturn' : 'lunarReturn';
  return singleChart(kind, skyAt(moment, native.place), lang, { date: showClock(moment, native.timeZone) });
}

const SYNASTRY_ORB = 6;

export function synastryChart(one: Native, other: Native, lang: Lang) {
  const tell = createNarrator(lang);
  const [a, b] = [natalSky(one), natalSky(other)];
  const aspects = aspectsBetween(a, b, SYNASTRY_ORB);
  // Sorted with the closest first, so the `slice(0, 1)` below repeats the closest aspect in the
  // summary, and adds nothing when there is none.
  const told = tell.aspects(aspects, one, other);
  return {
    chart_description: {
      summary: [
        tell.summary('synastry', { name: one.name, other: other.name }, [a, one], [b, other]),
        ...told.slice(0, 1),
      ],
      houses: { a_in_b: tell.houses(a, one, b, other.name), b_in_a: tell.houses(b, other, a, one.name) },
      aspects: told,
    },
    chart_data: writeComparison(a, b, aspects),
  };
}

export function compositeChart(one: Native, other: Native, lang: Lang) {
  const [a, b] = [natalSky(one), natalSky(other)];
  const chart = singleChart('composite', compositeSky(a, b), lang, { name: one.name, other: other.name });
  // The midpoint sky keeps its own tables at the top level, and the two natal skies are added
  // beside them under other keys.
  return {
    ...chart,
    chart_data: { ...chart.chart_data, ...writeComparison(a, b, aspectsBetween(a, b, SYNASTRY_ORB)) },
  };
}

// The slower a sky moves, the closer an aspect must be to mark a time.
const MOVING_SKIES = {
  transit: { cast: ({ place }: Native, target: Date) => skyAt(target, place), orb: 3 },
  progressed: { cast: progressedSky, orb: 1.5 },
  solarArc: { cast: solarArcSky, orb: 1.5 },
};

export function timedChart(kind: TimedKind, native: Native, target: Date, lang: Lang) {
  const tell = createNarrator(lang);
  const { cast, orb } = MOVING_SKIES[kind];
  const [sky, natal] = [cast(native, target), natalSky(native)];
  // A slow planet stays by its own place for a whole progressed life, which marks no time.
  const aspects = aspectsBetween(sky, natal, orb).filter(
    ({ one, other, type }) => kind !== 'progressed' || one.id !== other.id || type !== 'conjunction',
  );
  // Aspects that touch an angle are told under `angles`, the rest under `aspects`, and each list
  // has its own limit in the narrator. The tables below get both sorts.
  const told = tell.aspects(
    aspects.filter((aspect) => !touchesAngle(aspect)),
    kind,
    'natal',
  );
  return {
    chart_description: {
      summary: [
        tell.summary(kind, { date: showClock(target, native.timeZone) }, [sky, kind]),
        ...told.slice(0, 1),
      ],
      houses: tell.houses(sky, kind, natal),
      planets: { sign: tell.signs(sky, kind) },
      aspects: told,
      angles: [...tell.aspects(aspects.filter(touchesAngle), kind, 'natal'), ...tell.angles(sky, kind)],
    },
    chart_data: writeComparison(sky, natal, aspects),
  };
}
