/*
 * Combines two queries with the user's choices. The jingpan answer gives cycles, years and months;
 * the chosen year and month drive the almanac query, whose answer gives days and hours. One state
 * value holds the indexes together with the cycles they were made for, and each index is clamped
 * to its row. Once a month's days are there, a layout effect fills in the day and the hour.
 */
import { useLayoutEffect, useMemo, useState } from 'react';
import type { RouteProfile } from '@/features/user-profile/public/route-pair';
import { useBaziJingpan, useBaziLiurishi } from '../server/queries';
import { CHART_LOCALE } from '../terms/chinese';
import { resolveFlowJingpanDefaults, resolveFlowLiurishiDefaults } from './flow-defaults';
import { buildDayunItems, buildLiuriItems, type FlowItem, LEVELS, type Level } from './flow-items';

/**
 * An empty row gives index 0 and no item: min yields -1 and max lifts it.
 */
function choose(items: FlowItem[] = [], wanted = 0) {
  const index = Math.max(0, Math.min(wanted, items.length - 1));
  return { items, index, item: items[index] };
}

/** The five rows of luck, each narrowed by the choice in the row above. */
export function useFlow(profile: RouteProfile | null) {
  const jingpan = useBaziJingpan(profile, CHART_LOCALE);
  // choice is compared with this array by reference, so without the memo each render would discard
  // the user's choice.
  const cycles = useMemo(() => buildDayunItems(jingpan.data), [jingpan.data]);
  const present = useMemo(() => {
    const { dayunIndex, liunianIndex, liuyueIndex } = resolveFlowJingpanDefaults(cycles);
    return [dayunIndex, liunianIndex, liuyueIndex];
  }, [cycles]);
  // A choice belongs to the cycles in which it was made. A row without an index is at its first entry.
  const [choice, setChoice] = useState({ cycles, indexes: present });
  const indexes = choice.cycles === cycles ? choice.indexes : present;

  const dayun = choose(cycles, indexes[0]);
  const liunian = choose(dayun.item?.children, indexes[1]);
  const liuyue = choose(liunian.item?.children, indexes[2]);
  const selectedYear = liunian.item?.requestYear ?? undefined;
  const selectedMonth = liuyue.item?.requestMonth;
  const almanac = useBaziLiurishi(profile, selectedYear, selectedMonth, CHART_LOCALE);
  const answer = selectedYear && selectedMonth ? almanac.data : undefined;
  const days = useMemo(() => buildLiuriItems(answer), [answer]);
  const liuri = choose(days, indexes[3]);
  const rows = { dayun, liunian, liuyue, liuri, liushi: choose(liuri.item?.children, indexes[4]) };

  // Runs before paint, and waits while the data still belongs to the previous request. The day and
  // hour indexes are not dependencies, so picking one of them is not undone.
  useLayoutEffect(() => {
    if (almanac.isPlaceholderData) return;
    const { liuriIndex, liushiIndex } = resolveFlowLiurishiDefaults(days, { selectedYear, selectedMonth });
    setChoice({ cycles, indexes: [dayun.index, liunian.index, liuyue.index, liuriIndex, liushiIndex] });
  }, [
    cycles,
    days,
    almanac.isPlaceholderData,
    selectedYear,
    selectedMonth,
    dayun.index,
    liunian.index,
    liuyue.index,
  ]);

  // Indexes below the level are dropped: pressing a year keeps [cycle, year], and the month falls
  // to 0.
  function select(level: Level, index: number) {
    const above = LEVELS.slice(0, LEVELS.indexOf(level)).map((one) => rows[one].index);
    setChoice({ cycles, indexes: [...above, index] });
  }

  return { jingpan, almanac, rows, select };
}
