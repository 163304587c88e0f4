/*
 * Turns clock digits into a chart and holds the readings that the other modules share. castChart
 * comes first; its result is passed to everything else, which reads pillars from the day master's
 * point of view. The order year, month, day, hour is relied on throughout: place 2 is the day.
 */
import { ChildLimit, Gender, type SixtyCycle, SolarTime } from 'tyme4ts';
import { hasCharts } from '../astrology/zones';
import { Refusal } from '../refusal';

/** The clock's digits as written: no zone, no solar time, and the day turns at 23:00. */
export function castChart(...digits: (number | string)[]) {
  // A missing hour or minute means midnight, but a missing month or day becomes 0 and is refused
  // as no such time.
  const [year = 0, month = 0, day = 0, hour = 0, minute = 0] = digits.map(Number);
  // Stands outside the try, so that its own message is not replaced by the one below.
  if (!hasCharts(year)) throw new Refusal(400, 'VALIDATION_ERROR', 'The year is too far away');
  try {
    const time = SolarTime.fromYmdHms(year, month, day, hour, minute, 0);
    const eight = time.getLunarHour().getEightChar();
    const pillars = [eight.getYear(), eight.getMonth(), eight.getDay(), eight.getHour()];
    return { time, eight, pillars, master: eight.getDay().getHeavenStem() };
  } catch {
    throw new Refusal(400, 'VALIDATION_ERROR', 'There is no such time');
  }
}

export type Chart = ReturnType<typeof castChart>;

/**
 * The main stem comes first. The weights of the elements and the naming of the pattern depend on
 * that order.
 */
export const hiddenStemsOf = (pillar: SixtyCycle) =>
  pillar
    .getEarthBranch()
    .getHideHeavenStems()
    .map((hidden) => hidden.getHeavenStem());

/** A pillar, as the chart's day master sees it. */
export function readPillar({ master }: Chart, pillar: SixtyCycle, isDay = false) {
  const [stem, branch, hidden] = [pillar.getHeavenStem(), pillar.getEarthBranch(), hiddenStemsOf(pillar)];
  // The day stem compared with itself would be 比肩, hence the label 日主. The phase sets the day
  // master on the branch, the seat the pillar's own stem; on the day pillar the two agree.
  return {
    stem: stem.getName(),
    branch: branch.getName(),
    god: isDay ? '日主' : master.getTenStar(stem).getName(),
    hidden: hidden.map((one) => one.getName()),
    hiddenGods: hidden.map((one) => master.getTenStar(one).getName()),
    phase: master.getTerrain(branch).getName(),
    seat: stem.getTerrain(branch).getName(),
    sound: pillar.getSound().getName(),
  };
}

export const readPillars = (chart: Chart) =>
  chart.pillars.map((pillar, place) => readPillar(chart, pillar, place === 2));

export function byPillar<Value>(
  chart: Chart,
  pick: (read: ReturnType<typeof readPillar>, pillar: SixtyCycle) => Value,
) {
  const [year, month, day, hour] = chart.pillars.map((pillar, place) =>
    pick(readPillar(chart, pillar, place === 2), pillar),
  );
  return { year, month, day, hour };
}

export const childhoodOf = ({ time }: Chart, isMale: boolean) =>
  ChildLimit.fromSolarTime(time, isMale ? Gender.MAN : Gender.WOMAN);

const pad = (value: number) => String(value).padStart(2, '0');

export const writeTime = (time: SolarTime) =>
  `${time.getYear()}-${pad(time.getMonth())}-${pad(time.getDay())} ${pad(time.getHour())}:${pad(time.getMinute())}:${pad(time.getSecond())}`;

/**
 * The first text is the time from birth to the start of luck, in years, months and days; the
 * second is the moment itself.
 */
export const luckStartOf = (childhood: ChildLimit) => ({
  qiyun: `${childhood.getYearCount()}年${childhood.getMonthCount()}个月${childhood.getDayCount()}天起运`,
  jiaoyun: `${writeTime(childhood.getEndTime())}后交运`,
});
