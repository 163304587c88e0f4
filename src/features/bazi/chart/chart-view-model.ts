/*
 * Turns the paipan answer and the profile's birth time into the texts the chart tab draws. Table
 * values go through fallbackValue, which is told whether loading is under way, and then through
 * compact or full. buildCell does this for one cell and also serves the flow matrix.
 */
import type { BaziPaipanResponse } from '@orlavo/shared-types/bazi';
import type { Translate } from '@/i18n';
import { compact, fallbackValue, full, type MaybeText, PILLARS, type Pillar } from '../terms/chinese';
import type { Tone } from '../terms/elements';

export interface BaziCellValue {
  lines: string[];
  fullLines: string[];
  /**
   * Matched to lines by index; CellLines colours a line by its own text where the hint is null or
   * absent.
   */
  colorHints?: readonly string[] | null;
}

export interface ChartInputs {
  profile?: { birthTime: string } | null;
  result?: BaziPaipanResponse;
  isLoading?: boolean;
}

export function buildCell(
  value: MaybeText | readonly string[],
  isLoading: boolean,
  t: Translate<'bazi'>,
  form = compact,
): BaziCellValue {
  // A single string becomes one entry, an array keeps its entries and null gives none. The next
  // step puts one empty entry in place of none, so a cell has at least one line.
  const entries = [value ?? []].flat();
  const shown = (entries.length ? entries : ['']).map((entry) => fallbackValue(entry, isLoading, t));
  return { lines: shown.map(form), fullLines: shown.map(full), colorHints: entries };
}

function writeBirthTime(time?: string) {
  if (!time) return '----/--/-- --:--';
  // '1990-05-06T07:08:00' becomes '1990-05-06 07:08'; a text under 16 characters is shown as it
  // came.
  return time.length < 16 ? time : `${time.slice(0, 10)} ${time.slice(11, 16)}`;
}

export function buildBaziChartViewModel({
  profile,
  result,
  isLoading = false,
  t,
}: ChartInputs & { t: Translate<'bazi'> }) {
  const { base_info: base, bazi_info: eight, detail_info: detail } = result?.data ?? {};
  const cell = (value: MaybeText | string[], form = compact) => buildCell(value, isLoading, t, form);
  const ruled = (value: MaybeText) => full(fallbackValue(value, isLoading, t));
  const pillarColumns = PILLARS.map((key) => ({
    key,
    label: t(`chart.rows.${key}`),
    tg: full(detail?.sizhu?.[key]?.tg),
    dz: full(detail?.sizhu?.[key]?.dz),
  }));
  // The answer's own list wins. Otherwise stem and branch are joined per pillar, and a pillar
  // lacking either is dropped, since flatMap removes the empty array.
  const pillars = eight?.bazi?.length
    ? eight.bazi
    : pillarColumns.flatMap(({ tg, dz }) => (tg && dz ? tg + dz : []));
  const row = <Key extends string>(key: Key, tone: Tone, cellOf: (pillar: Pillar) => BaziCellValue) => ({
    key,
    tone,
    values: PILLARS.map(cellOf),
  });

  // secondaryStar takes its colours from the hidden stem at the same index. shensha is one text
  // split at whitespace into lines, and as it uses full for both forms, its cells have no longer
  // text to open.
  return {
    solarLabel: t('chart.solarLabel', { value: full(base?.gongli) || writeBirthTime(profile?.birthTime) }),
    lunarLabel: t('chart.lunarLabel', { value: ruled(base?.nongli) }),
    birthPillarsLabel: t('chart.birthPillarsLabel', { value: pillars.map(compact).join(' ') || '--' }),
    pillarColumns,
    pillarRows: [
      row('mainStar', 'default', (key) => cell(detail?.zhuxing?.[key])),
      row('heavenlyStem', 'stem', (key) => cell(detail?.sizhu?.[key]?.tg)),
      row('earthlyBranch', 'branch', (key) => cell(detail?.sizhu?.[key]?.dz)),
      row('hiddenStem', 'element', (key) => cell(detail?.canggan?.[key])),
      row('secondaryStar', 'element', (key) => ({
        ...cell(detail?.fuxing?.[key]),
        colorHints: detail?.canggan?.[key],
      })),
      row('nayin', 'element', (key) => cell(detail?.nayin?.[key])),
      row('void', 'default', (key) => cell(detail?.kongwang?.[key])),
      row('phase', 'default', (key) => cell(detail?.xingyun?.[key])),
      row('selfSeat', 'default', (key) => cell(detail?.zizuo?.[key])),
      row('shensha', 'default', (key) => cell(detail?.shensha?.[key]?.trim().split(/\s+/), full)),
    ].map((one) => ({ ...one, label: t(`chart.rows.${one.key}`) })),
    notes: (['qiyun', 'jiaoyun'] as const).map((key) => ({
      key,
      title: t(`chart.notes.${key}`),
      value: ruled(base?.[key]),
    })),
    emptyState: detail ? null : t(isLoading ? 'chart.emptyState.loading' : 'chart.emptyState.empty'),
  };
}
