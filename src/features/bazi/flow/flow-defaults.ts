/*
 * Picks the entries to open with, given the present date, and works out where a selector row
 * should scroll. The first resolver goes from cycle to year to month; the second picks day and
 * hour once the days of a month are known. Searches return an index even for an empty list, so
 * callers must allow for an absent item.
 */
import type { FlowItem } from './flow-items';

export const SHICHEN_BRANCHES = [...'子丑寅卯辰巳午未申酉戌亥'];

/**
 * Tries an exact match, then the first number in list order that is at least target, then the last
 * place. With 1990, 2000 and 2010, the target 1995 gives 1.
 */
export function findIndexMatchOrNextGte(
  values: readonly (number | null | undefined)[],
  target: number,
): number {
  if (values.includes(target)) return values.indexOf(target);
  const next = values.findIndex((value) => typeof value === 'number' && value >= target);
  return next >= 0 ? next : Math.max(0, values.length - 1);
}

/**
 * Spans of two hours start at odd hours, so 23 and 0 share place 0: (23 + 25) % 24 is 0, and (0 +
 * 25) % 24 is 1, halved down to 0.
 */
const shichenOf = (hour: number) => Math.floor((((Math.floor(hour) % 24) + 25) % 24) / 2);

export const hourToShichenBranch = (hour: number) => SHICHEN_BRANCHES[shichenOf(hour)];

export function parseHourFromLiushiTitle(title: string): number | null {
  // No match gives NaN, which fails the comparison and so returns null, as '24:00' does.
  const hour = Number(/^(\d\d?):\d\d$/.exec(title.trim())?.[1]);
  return hour <= 23 ? hour : null;
}

const yearsOf = (cycle?: FlowItem) => cycle?.children?.map(({ requestYear }) => requestYear) ?? [];
const startOf = (cycle: FlowItem) =>
  cycle.requestYear ??
  yearsOf(cycle)
    .filter((year) => typeof year === 'number')
    .sort((one, other) => one - other)[0];

export function resolveFlowJingpanDefaults(cycles: readonly FlowItem[], now = new Date()) {
  const year = now.getFullYear();
  const running = cycles.findIndex((cycle) => yearsOf(cycle).includes(year));
  const dayunIndex = running >= 0 ? running : findIndexMatchOrNextGte(cycles.map(startOf), year);
  const liunianIndex = findIndexMatchOrNextGte(yearsOf(cycles[dayunIndex]), year);
  const months = cycles[dayunIndex]?.children?.[liunianIndex]?.children ?? [];
  return {
    dayunIndex,
    liunianIndex,
    liuyueIndex: findIndexMatchOrNextGte(
      months.map(({ requestMonth }) => requestMonth),
      now.getMonth() + 1,
    ),
  };
}

/**
 * The branch decides if the current one is listed or if no title reads as a clock time; otherwise
 * the clock hours do.
 */
function resolveLiushiIndex(hours: readonly FlowItem[], hour: number) {
  const places = hours.map(({ dz }) => SHICHEN_BRANCHES.indexOf(dz ?? ''));
  const clockHours = hours.map(({ title }) => parseHourFromLiushiTitle(title ?? ''));
  return places.includes(shichenOf(hour)) || clockHours.every((one) => one === null)
    ? findIndexMatchOrNextGte(places, shichenOf(hour))
    : findIndexMatchOrNextGte(clockHours, hour);
}

export function resolveFlowLiurishiDefaults(
  days: readonly FlowItem[],
  {
    selectedYear,
    selectedMonth,
    now = new Date(),
  }: { selectedYear?: number; selectedMonth?: number; now?: Date },
) {
  if (selectedYear !== now.getFullYear() || selectedMonth !== now.getMonth() + 1 || days.length === 0)
    return { liuriIndex: 0, liushiIndex: 0 };
  // Counts entries as days from the 1st; on the 31st a list of 30 gives index 29.
  const liuriIndex = Math.min(now.getDate(), days.length) - 1;
  return { liuriIndex, liushiIndex: resolveLiushiIndex(days[liuriIndex]?.children ?? [], now.getHours()) };
}

export function getCenteredScrollOffset({
  contentInsetStart = 0,
  itemCount,
  itemWidth,
  selectedIndex,
  viewportWidth,
}: { contentInsetStart?: number } & Record<
  'itemCount' | 'itemWidth' | 'selectedIndex' | 'viewportWidth',
  number
>) {
  if (Math.min(itemCount, itemWidth, viewportWidth) <= 0) return 0;
  const index = Math.max(0, Math.min(selectedIndex, itemCount - 1));
  // Negative when the row is narrower than the viewport; the outer Math.max then yields 0.
  const largest = 2 * contentInsetStart + itemCount * itemWidth - viewportWidth;
  return Math.max(0, Math.min(largest, contentInsetStart + (index + 0.5) * itemWidth - viewportWidth / 2));
}
