/*
 * Offers one POST route for each kind of chart, and all of them pass through `offer`: check the
 * sign-in, read the request by its schema, cast the chart, wrap it as the provider would. A flaw
 * queued in the store spoils the answer to one request.
 */
import {
  astrologyCompositeRequestSchema,
  astrologyNatalRequestSchema,
  astrologyTransitRequestSchema,
} from '@orlavo/shared-types/astrology';
import type { z } from 'zod';
import { read } from '../contract';
import type { Sandbox } from '../domain';
import { NoChart, readNative, readTarget } from './birth';
import { type Chart, compositeChart, natalChart, returnChart, synastryChart, timedChart } from './charts';
import { answerWith, comingFlaws, FLAWS, failure } from './flaws';

const PAIR_CHARTS = { synastry: synastryChart, composite: compositeChart };
/**
 * Binding the first argument leaves the same three for each: native, target and language. That
 * lets one loop offer them all.
 */
const TIMED_CHARTS = {
  transit: timedChart.bind(null, 'transit'),
  'secondary-progression': timedChart.bind(null, 'progressed'),
  'solar-arc': timedChart.bind(null, 'solarArc'),
  'solar-return': returnChart.bind(null, 'Sun'),
  'lunar-return': returnChart.bind(null, 'Moon'),
};

export default function astrologyRoutes({ api, store, signedIn }: Sandbox) {
  function offer<S extends z.ZodType>(name: string, schema: S, cast: (request: z.output<S>) => Chart) {
    api.post(`/astrology/${name}`, async (c) => {
      signedIn(c);
      const request = await read(c, schema);
      // Taken before the chart is cast, so a request that ends in `NoChart` uses up its flaw too.
      const flaw = store.get(comingFlaws).shift();
      try {
        return c.json((flaw ? FLAWS[flaw] : answerWith)(cast(request)) as object);
      } catch (error) {
        if (error instanceof NoChart) return c.json(failure(error.message));
        throw error;
      }
    });
  }

  offer('natal', astrologyNatalRequestSchema, (request) => natalChart(readNative(request), request.lang));

  for (const [name, cast] of Object.entries(PAIR_CHARTS)) {
    offer(name, astrologyCompositeRequestSchema, ({ personA, personB, lang }) =>
      cast(readNative(personA), readNative(personB), lang),
    );
  }

  for (const [name, cast] of Object.entries(TIMED_CHARTS)) {
    offer(name, astrologyTransitRequestSchema, (request) => {
      // Read first, because the target is understood in the native's time zone.
      const native = readNative(request);
      return cast(native, readTarget(request, native), request.lang);
    });
  }
}
