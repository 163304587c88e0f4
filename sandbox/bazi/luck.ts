/*
 * Lays out a life's luck as nested plain objects: decades that hold years, years that hold months,
 * and, separately, the days of one month with their hours. Each step yields a pillar, which is
 * read against the four pillars of the birth chart. The readings are kept per chart object, so the
 * same chart has to be handed down through a whole run for them to be reused.
 */
import { type SixtyCycle, SixtyCycleYear, SolarTerm } from 'tyme4ts';
import { type Chart, castChart, childhoodOf, luckStartOf, readPillar, writeTime } from './pillars';

const CYCLE_COUNT = 10;
// The place of 立春 among a year's solar terms.
const SPRING = 3;

const range = (length: number) => Array.from({ length }, (_, index) => index);

/**
 * Each relation is reported once, however many natal pillars match: 甲 over a chart with 己 and 庚
 * gives 甲己合、甲庚冲. The dashes in the clash row hold the places of 戊 and 己, so that 庚 at index 6
 * still finds 甲. No stem is named by a dash, so it matches nothing.
 */
function weighLuck(chart: Chart, pillar: SixtyCycle) {
  const [stem, branch] = [pillar.getHeavenStem(), pillar.getEarthBranch()];
  const stems = chart.pillars.map((one) => one.getHeavenStem().getName());
  const branches = chart.pillars.map((one) => one.getEarthBranch().getName());
  const meet = (own: string, natal: string[], others: Record<string, string | undefined>) =>
    Object.entries(others)
      .flatMap(([how, other]) => (other && natal.includes(other) ? `${own}${other}${how}` : []))
      .join('、') || '无合冲关系';
  // 戊 and 己 stand in the middle, and clash with nobody.
  const clash = '庚辛壬癸--甲乙丙丁'[stem.getIndex()];
  return {
    ...readPillar(chart, pillar),
    stemTip: meet(stem.getName(), stems, { 合: stem.getCombine().getName(), 冲: clash }),
    branchTip: meet(branch.getName(), branches, {
      合: branch.getCombine().getName(),
      冲: branch.getOpposite().getName(),
      害: branch.getHarm().getName(),
    }),
  };
}

// A life has some 1,300 months, but there are only 60 pillars.
const known = new WeakMap<Chart, ReturnType<typeof weighLuck>[]>();

/**
 * The pillar's index, 0 to 59, is its slot. The same chart and pillar give back the same object,
 * arrays included, so callers must not change a reading in place.
 */
function readLuck(chart: Chart, pillar: SixtyCycle) {
  const readings = known.get(chart) ?? [];
  const reading = readings[pillar.getIndex()] ?? weighLuck(chart, pillar);
  readings[pillar.getIndex()] = reading;
  known.set(chart, readings);
  return reading;
}

function luckYear(chart: Chart, year: number) {
  const cycleYear = SixtyCycleYear.fromYear(year);
  const luck = readLuck(chart, cycleYear.getSixtyCycle());
  // Months are counted from 寅, not from January: 2024 runs from 丙寅 to 丁丑.
  const firstMonth = cycleYear.getFirstMonth().getSixtyCycle();
  return {
    liunian_year: year,
    liunian_age: year - chart.time.getYear() + 1,
    liunian_shishen: luck.god,
    liunian_year_tg: luck.stem,
    liunian_year_dz: luck.branch,
    liunian_year_cg: luck.hidden,
    liunian_tg_god: luck.god,
    liunian_dz_god: luck.hiddenGods,
    liunian_dz_star_cs: luck.phase,
    liunian_dz_self_cs: luck.seat,
    liunian_tg_liuyi: luck.stemTip,
    liunian_dz_liuyi: luck.branchTip,
    liuyue_info: range(12).map((index) => {
      const month = readLuck(chart, firstMonth.next(index));
      return {
        liuyue_shishen: month.god,
        liuyue_month_tg: month.stem,
        liuyue_month_dz: month.branch,
        liuyue_month_cg: month.hidden,
        liuyue_month_tg_god: month.god,
        liuyue_month_dz_god: month.hiddenGods,
        liuyue_dz_star_cs: month.phase,
        liuyue_dz_self_cs: month.seat,
        liuyue_tg_liuyi: month.stemTip,
        liuyue_dz_liuyi: month.branchTip,
      };
    }),
    liunian_jieqi: range(12).map((index) => {
      // Every second term opens a month, so an entry here gives the start of the month at the same
      // index above. The twelfth, 3 + 22 = 25, lies past New Year and is the 小寒 of the following
      // January.
      const term = SolarTerm.fromIndex(year, SPRING).next(2 * index);
      return {
        jieqi_name: term.getName(),
        jieqi_solar_ymdhms: writeTime(term.getJulianDay().getSolarTime()),
      };
    }),
  };
}

export function luckCycles(chart: Chart, isMale: boolean) {
  const childhood = childhoodOf(chart, isMale);
  const born = chart.time.getYear();
  // Cycles are cut by whole calendar years. With a birth in 2024 and a start in 2028, childhood
  // covers 2024 to 2027 and the first decade 2028 to 2037, beginning at age 5 because the birth
  // year counts as 1.
  const start = childhood.getEndTime().getYear();
  const first = childhood.getStartDecadeFortune();
  // Until the first cycle starts, a child stands under the month of its birth.
  const spans = [
    { pillar: chart.eight.getMonth(), from: born, years: start - born },
    ...range(CYCLE_COUNT).map((index) => ({
      pillar: first.next(index).getSixtyCycle(),
      from: start + 10 * index,
      years: 10,
    })),
  ];
  // When luck starts in the birth year itself, childhood has 0 years and is dropped. The first
  // decade is then entry 0 instead of entry 1.
  const cycles = spans
    .filter(({ years }) => years > 0)
    .map(({ pillar, from, years }) => {
      const luck = readLuck(chart, pillar);
      return {
        dayun_start_year: from,
        dayun_start_age: from - born + 1,
        dayun_shishen: luck.god,
        dayun_year_tg: luck.stem,
        dayun_year_dz: luck.branch,
        dayun_year_cg: luck.hidden,
        dayun_year_tg_god: luck.god,
        dayun_year_dz_god: luck.hiddenGods,
        dayun_dz_star_cs: luck.phase,
        dayun_dz_self_cs: luck.seat,
        dayun_tg_liuyi: luck.stemTip,
        dayun_dz_liuyi: luck.branchTip,
        liunian_info: range(years).map((index) => luckYear(chart, from + index)),
      };
    });
  return { base_info: luckStartOf(childhood), detail_info: { dayun_info: cycles } };
}

export function almanac(chart: Chart, year: string, month: string) {
  const days = castChart(year, month, 1).time.getSolarDay().getSolarMonth().getDays();
  return days.map((solarDay) => {
    // Without an hour the cast is for 00:00, which lies in the day's own 子 hour. That makes the
    // hour pillar the right one to count the other eleven from.
    const { eight } = castChart(year, month, solarDay.getDay());
    // Read against the birth chart, not the day's own, so all days share one set of kept readings.
    const day = readLuck(chart, eight.getDay());
    return {
      liuri_day: `${solarDay.getDay()}日`,
      liuri_day_gan: day.stem,
      liuri_day_zhi: day.branch,
      liuri_tg_god: day.god,
      liuri_dz_god: day.hiddenGods,
      liuri_dz_cg: day.hidden,
      liuri_dz_star_cs: day.phase,
      liuri_dz_self_cs: day.seat,
      liuri_tg_liuyi: day.stemTip,
      liuri_dz_liuyi: day.branchTip,
      liushi_info: range(12).map((index) => {
        const hour = readLuck(chart, eight.getHour().next(index));
        // The label is the hour at which the double hour begins: index 0 gives 23, on the evening
        // before, index 1 gives 1 and index 11 gives 45 % 24 = 21.
        return {
          liushi_hour: `${(2 * index + 23) % 24}时`,
          liushi_hour_gan: hour.stem,
          liushi_hour_zhi: hour.branch,
          liushi_tg_god: hour.god,
          liushi_dz_god: hour.hiddenGods,
          liushi_dz_cg: hour.hidden,
          liushi_dz_star_cs: hour.phase,
          liushi_dz_self_cs: hour.seat,
          liushi_tg_liuyi: hour.stemTip,
          liushi_dz_liuyi: hour.branchTip,
        };
      }),
    };
  });
}
