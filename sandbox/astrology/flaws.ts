import { shelf } from '../store';
import type { Chart } from './charts';

export const answerWith = (chart: object) => ({ errcode: 0, data: { detail_info: chart } });

/** The provider reports that it couldn't compute a chart with the status 200. */
export const failure = (errmsg: string) => ({ errcode: 1, errmsg });

/** The bad answers that the provider is known to give. */
export const FLAWS = {
  failed: () => failure('The calculation failed'),
  empty: () => ({ errcode: 0, data: null }),
  'no-narratives': ({ chart_data }: Chart) => answerWith({ chart_data }),
  'aspect-narratives-only': ({ chart_data, chart_description: { aspects } }: Chart) =>
    answerWith({ chart_data, chart_description: { aspects } }),
  'missing-cusp'(chart: Chart) {
    for (const block of [
      chart.chart_data,
      chart.chart_data.person_a_natal,
      chart.chart_data.person_b_natal,
    ]) {
      block?.housesData?.splice(1, 1);
    }
    return answerWith(chart);
  },
};

export type Flaw = keyof typeof FLAWS;

export const comingFlaws = shelf((): Flaw[] => []);
