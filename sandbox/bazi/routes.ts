/*
 * Serves five POST endpoints that turn birth data into a chart and answer with what is computed
 * from it. A shared helper, `offer`, does the sign-in, the reading and the reply, so each endpoint
 * adds just a path, two schemas and a computation. Data goes one way: the request is parsed,
 * `castChart` makes a chart, a function of a neighbouring module works on it, and the answer goes
 * out through its own schema. Nothing is kept between requests.
 */
import {
  baziHepanRequestSchema,
  baziHepanResponseSchema,
  baziJingpanRequestSchema,
  baziJingpanResponseSchema,
  baziJingsuanRequestSchema,
  baziJingsuanResponseSchema,
  baziPaipanRequestSchema,
  baziPaipanResponseSchema,
  gongjuLiurishiRequestSchema,
  gongjuLiurishiResponseSchema,
} from '@orlavo/shared-types/bazi';
import { type AppLocale, appLocaleSchema } from '@orlavo/shared-types/common';
import type { z } from 'zod';
import { read, reply } from '../contract';
import type { Sandbox } from '../domain';
import { voiceOf } from '../reports/site/voice';
import { almanac, luckCycles } from './luck';
import { matchSections, matchSide } from './match';
import { natalTable } from './natal';
import { castChart } from './pillars';
import { refinedReading } from './reading';

/**
 * Year, month, day, hours and minute are passed by position and share one type, so the compiler
 * wouldn't notice two of them swapped.
 */
const chartOf = ({
  year,
  month,
  day,
  hours,
  minute,
}: Record<'year' | 'month' | 'day' | 'hours' | 'minute', number | string>) =>
  castChart(year, month, day, hours, minute);

export default function baziRoutes({ api, signedIn }: Sandbox) {
  // The two type parameters tie `compute` to its schemas: it receives what `asked` has parsed and
  // must return what `answer` accepts, so a mismatch fails to compile.
  function offer<Asked extends z.ZodType, Answer extends z.ZodType>(
    path: string,
    asked: Asked,
    answer: Answer,
    compute: (request: z.output<Asked>, reader: AppLocale) => z.input<Answer>,
  ) {
    api.post(path, async (c) => {
      // Called before the body is read. The person it returns isn't used, because the result
      // depends on the request and the language alone.
      signedIn(c);
      // A header that the schema refuses falls back to English instead of failing the request.
      const reader = appLocaleSchema.catch('en').parse(c.req.header('accept-language'));
      return reply(c, answer, compute(await read(c, asked), reader));
    });
  }

  // Two languages are in play: `birth.lang` comes with the request, while `reader` comes from the
  // header and also picks the disclaimer.
  offer('/bazi/jingsuan', baziJingsuanRequestSchema, baziJingsuanResponseSchema, (birth, reader) => ({
    notice: voiceOf(reader).words.disclaimer,
    data: refinedReading(chartOf(birth), birth.name, birth.sex === 0, birth.lang, reader),
  }));

  offer('/bazi/paipan', baziPaipanRequestSchema, baziPaipanResponseSchema, (birth) => ({
    data: natalTable(chartOf(birth), birth.sex === 0),
  }));

  // Here `sex` is a string, whereas the two endpoints above compare a number. The comparison is
  // strict, so the wrong kind of zero would never match.
  offer('/bazi/jingpan', baziJingpanRequestSchema, baziJingpanResponseSchema, (birth) => ({
    data: luckCycles(chartOf(birth), birth.sex === '0'),
  }));

  offer('/gongju/liurishi', gongjuLiurishiRequestSchema, gongjuLiurishiResponseSchema, (asked) => {
    // The `bazi_` fields are the birth and make the chart; the plain `year` and `month` are the
    // period that is asked about.
    const chart = castChart(
      asked.bazi_year,
      asked.bazi_month,
      asked.bazi_day,
      asked.bazi_hours,
      asked.bazi_minute,
    );
    return { data: { liurishi_info: almanac(chart, asked.year, asked.month) } };
  });

  offer('/bazi/hepan', baziHepanRequestSchema, baziHepanResponseSchema, (pair) => {
    // The side completes the field names: 'male' reads `male_year`, `male_month` and so on.
    const cast = (side: 'male' | 'female') =>
      castChart(
        pair[`${side}_year`],
        pair[`${side}_month`],
        pair[`${side}_day`],
        pair[`${side}_hours`],
        pair[`${side}_minute`],
      );
    const [first, second] = [cast('male'), cast('female')];
    return {
      data: {
        male: matchSide(first, pair.male_name),
        female: matchSide(second, pair.female_name),
        ...matchSections(first, second, pair.lang),
      },
    };
  });
}
