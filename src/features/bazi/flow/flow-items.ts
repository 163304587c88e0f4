/*
 * Maps the jingpan and liurishi answers onto one item shape, so selectors and matrix can treat the
 * levels alike. buildDayunItems nests cycles, years and months through children; buildLiuriItems
 * nests days and hours. useFlow picks one item per level from these trees, and buildFlowColumns
 * sets the picked items after the pillars taken from paipan.
 */
import type {
  BaziJingpanResponse,
  BaziPaipanResponse,
  GongjuLiurishiResponse,
} from '@orlavo/shared-types/bazi';
import type { Translate } from '@/i18n';
import { CHART_LOCALE, compact, type MaybeText, PILLARS } from '../terms/chinese';
import { localizeBaziAgeLabel } from '../terms/full-form';
import { CJK } from '../terms/lookup';

export interface FlowItem
  extends Partial<
    Record<
      | 'title'
      | 'subtitle'
      | 'mainStar'
      | 'tg'
      | 'dz'
      | 'phase'
      | 'selfSeat'
      | 'tgTip'
      | 'dzTip'
      | 'tgLabel'
      | 'dzLabel',
      MaybeText
    >
  > {
  /**
   * Serves as the React key and tells SelectorSection whether a row's content has changed, so it
   * must be unique within its row.
   */
  id: string;
  hiddenStems?: string[] | null;
  /**
   * Set on cycles and years: a cycle's is its start year, a year's goes into the almanac request.
   */
  requestYear?: number | null;
  requestMonth?: number;
  children?: FlowItem[];
}

/**
 * Runs from the longest period to the shortest. select slices this list to find the levels above,
 * and the flow tab assigns queries to columns by the same order.
 */
export const LEVELS = ['dayun', 'liunian', 'liuyue', 'liuri', 'liushi'] as const;
export type Level = (typeof LEVELS)[number];

const joined = (texts?: string[] | null) => texts?.filter(Boolean).join(' ');
/**
 * Age 0 is falsy but valid, hence the separate test; null and an empty text give no label.
 */
const ageLabel = (age?: number | string | null) =>
  age === 0 || age ? localizeBaziAgeLabel(age, CHART_LOCALE) : undefined;

/**
 * '2024-02-04 16:27:00' gives title '2.4' and requestMonth 2. Without a readable date requestMonth
 * stays unset, and useFlow then takes no almanac answer for that month.
 */
function monthMarker(start: MaybeText) {
  const [, month, day] = (/^\d{4}-(\d\d)-(\d\d)/.exec(start ?? '') ?? []).map(Number);
  return month && day ? { title: `${month}.${day}`, requestMonth: month } : {};
}

/**
 * Month n reads its title, subtitle and requestMonth from entry n of the year's liunian_jieqi, so
 * the two lists must run in step.
 */
export const buildDayunItems = (answer?: BaziJingpanResponse): FlowItem[] =>
  (answer?.data.detail_info?.dayun_info ?? []).map((cycle, index) => ({
    id: `dayun-${index}`,
    title: ageLabel(cycle.dayun_start_age),
    subtitle: cycle.dayun_start_year?.toString(),
    mainStar: cycle.dayun_shishen,
    tg: cycle.dayun_year_tg,
    dz: cycle.dayun_year_dz,
    hiddenStems: cycle.dayun_year_cg,
    phase: cycle.dayun_dz_star_cs,
    selfSeat: cycle.dayun_dz_self_cs,
    tgTip: cycle.dayun_tg_liuyi,
    dzTip: cycle.dayun_dz_liuyi,
    tgLabel: cycle.dayun_year_tg_god,
    dzLabel: joined(cycle.dayun_year_dz_god),
    requestYear: cycle.dayun_start_year,
    children: cycle.liunian_info?.map((year, index) => ({
      id: `liunian-${index}-${year.liunian_year ?? index}`,
      title: year.liunian_year?.toString(),
      subtitle: ageLabel(year.liunian_age),
      mainStar: year.liunian_shishen,
      tg: year.liunian_year_tg,
      dz: year.liunian_year_dz,
      hiddenStems: year.liunian_year_cg,
      phase: year.liunian_dz_star_cs,
      selfSeat: year.liunian_dz_self_cs,
      tgTip: year.liunian_tg_liuyi,
      dzTip: year.liunian_dz_liuyi,
      tgLabel: year.liunian_tg_god,
      dzLabel: joined(year.liunian_dz_god),
      requestYear: year.liunian_year,
      children: year.liuyue_info?.map((month, index) => ({
        id: `liuyue-${index}-${month.liuyue_month_tg ?? ''}${month.liuyue_month_dz ?? ''}`,
        ...monthMarker(year.liunian_jieqi?.[index]?.jieqi_solar_ymdhms),
        subtitle: year.liunian_jieqi?.[index]?.jieqi_name,
        mainStar: month.liuyue_shishen,
        tg: month.liuyue_month_tg,
        dz: month.liuyue_month_dz,
        hiddenStems: month.liuyue_month_cg,
        phase: month.liuyue_dz_star_cs,
        selfSeat: month.liuyue_dz_self_cs,
        tgTip: month.liuyue_tg_liuyi,
        dzTip: month.liuyue_dz_liuyi,
        tgLabel: month.liuyue_month_tg_god,
        dzLabel: joined(month.liuyue_month_dz_god),
      })),
    })),
  }));

/**
 * Hour ids include the day's index, so another day's hours count as a new row in SelectorSection
 * and the strip jumps instead of gliding.
 */
export const buildLiuriItems = (answer?: GongjuLiurishiResponse): FlowItem[] =>
  (answer?.data.liurishi_info ?? []).map((day, dayIndex) => ({
    id: `liuri-${dayIndex}-${day.liuri_day ?? ''}`,
    title: compact(day.liuri_day),
    mainStar: day.liuri_tg_god,
    tg: day.liuri_day_gan,
    dz: day.liuri_day_zhi,
    hiddenStems: day.liuri_dz_cg,
    phase: day.liuri_dz_star_cs,
    selfSeat: day.liuri_dz_self_cs,
    tgTip: day.liuri_tg_liuyi,
    dzTip: day.liuri_dz_liuyi,
    tgLabel: day.liuri_tg_god,
    dzLabel: joined(day.liuri_dz_god),
    children: day.liushi_info?.map((hour, index) => ({
      id: `liushi-${dayIndex}-${index}-${hour.liushi_hour ?? ''}`,
      title: compact(hour.liushi_hour),
      mainStar: hour.liushi_tg_god,
      tg: hour.liushi_hour_gan,
      dz: hour.liushi_hour_zhi,
      hiddenStems: hour.liushi_dz_cg,
      phase: hour.liushi_dz_star_cs,
      selfSeat: hour.liushi_dz_self_cs,
      tgTip: hour.liushi_tg_liuyi,
      dzTip: hour.liushi_dz_liuyi,
      tgLabel: hour.liushi_tg_god,
      dzLabel: joined(hour.liushi_dz_god),
    })),
  }));

export interface FlowColumn {
  key: string;
  label: string;
  item: FlowItem | null;
}

/**
 * Without a paipan answer the pillar items are null, and so is a level with nothing chosen; the
 * columns themselves remain, so their positions hold during loading.
 */
export function buildFlowColumns({
  t,
  paipan,
  ...chosen
}: { t: Translate<'bazi'>; paipan?: BaziPaipanResponse } & Partial<Record<Level, FlowItem>>): FlowColumn[] {
  const chart = paipan?.data.detail_info;
  return [
    ...PILLARS.map((key) => ({
      key,
      item: chart
        ? {
            id: key,
            ...chart.sizhu?.[key],
            mainStar: chart.zhuxing?.[key],
            hiddenStems: chart.canggan?.[key],
            phase: chart.xingyun?.[key],
            selfSeat: chart.zizuo?.[key],
          }
        : null,
    })),
    ...LEVELS.map((key) => ({ key, item: chosen[key] ?? null })),
  ].map((column) => ({ ...column, label: t(`flow.columns.${column.key}`) }));
}

/**
 * 'Direct Officer' becomes 'DO', while a text that matches CJK keeps one sign. Spreading the word
 * takes a whole code point, so a surrogate pair is not split. A blank text gives an empty string.
 */
export function toCompactSelectorLabel(text: string): string {
  const initials = text
    .trim()
    .split(/\s+/)
    .map((word) => [...word][0]);
  return initials.slice(0, CJK.test(text) ? 1 : 2).join('');
}
