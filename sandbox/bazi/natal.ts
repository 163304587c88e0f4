/*
 * Builds the table of a birth chart: the date in both calendars, the start of luck, and one row
 * per property with a value for each of the four pillars. Most rows come straight from the shared
 * pillar reading, while the stars are looked up here by day stem and by trine.
 */
import type { SixtyCycle } from 'tyme4ts';
import { byPillar, type Chart, childhoodOf, luckStartOf } from './pillars';

// The branches that carry a star, for each day stem from 甲 on.
const STEM_STARS = {
  天乙贵人: '丑未 子申 亥酉 亥酉 丑未 子申 丑未 寅午 卯巳 卯巳',
  太极贵人: '子午 子午 卯酉 卯酉 辰戌丑未 辰戌丑未 寅亥 寅亥 巳申 巳申',
  文昌: '巳 午 申 酉 申 酉 亥 子 寅 卯',
  禄神: '寅 卯 巳 午 巳 午 申 酉 亥 子',
  羊刃: '卯 寅 午 巳 午 巳 酉 申 子 亥',
  金舆: '辰 巳 未 申 未 申 戌 亥 丑 寅',
};
// The same for the trine of the year's or the day's branch: 申子辰, 巳酉丑, 寅午戌, 亥卯未.
const TRINE_STARS = { 桃花: '酉午卯子', 驿马: '寅亥申巳', 华盖: '辰丑戌未', 将星: '子酉午卯' };

function starsOf({ master, eight }: Chart, pillar: SixtyCycle): string {
  const branch = pillar.getEarthBranch().getName();
  // A pillar is not measured by its own trine, or a 子 year would earn 将星 from itself. The
  // comparison is by object, so it relies on eight handing out the very pillars that the chart
  // holds. The remainder by 4 gives the trine: 申 (8), 子 (0) and 辰 (4) all give 0, the first sign
  // in each row.
  const trines = [eight.getYear(), eight.getDay()]
    .filter((one) => one !== pillar)
    .map((one) => one.getEarthBranch().getIndex() % 4);
  return [
    ...Object.entries(STEM_STARS).filter(([, row]) => row.split(' ')[master.getIndex()]?.includes(branch)),
    ...Object.entries(TRINE_STARS).filter(([, row]) => trines.some((trine) => row[trine] === branch)),
  ]
    .map(([name]) => name)
    .join(' ');
}

export function natalTable(chart: Chart, isMale: boolean) {
  const { time, eight, pillars } = chart;
  // The lunar date follows its own calendar, not the pillars. On 5 February 2024 it still belongs
  // to 癸卯, while the year pillar is already 甲辰.
  const day = time.getSolarDay().getLunarDay();
  const month = day.getLunarMonth();
  return {
    base_info: {
      gongli: `${time.getYear()}年${time.getMonth()}月${time.getDay()}日 ${time.getHour()}时${time.getMinute()}分`,
      nongli: `${month.getLunarYear().getSixtyCycle().getName()}年 ${month.getName()}${day.getName()}日 ${eight.getHour().getEarthBranch().getName()}时`,
      ...luckStartOf(childhoodOf(chart, isMale)),
    },
    bazi_info: { bazi: pillars.map((pillar) => pillar.getName()) },
    detail_info: {
      sizhu: byPillar(chart, ({ stem, branch }) => ({ tg: stem, dz: branch })),
      zhuxing: byPillar(chart, ({ god }) => god),
      canggan: byPillar(chart, ({ hidden }) => hidden),
      fuxing: byPillar(chart, ({ hiddenGods }) => hiddenGods),
      nayin: byPillar(chart, ({ sound }) => sound),
      kongwang: byPillar(chart, (_, pillar) =>
        pillar
          .getExtraEarthBranches()
          .map((one) => one.getName())
          .join(''),
      ),
      xingyun: byPillar(chart, ({ phase }) => phase),
      zizuo: byPillar(chart, ({ seat }) => seat),
      shensha: byPillar(chart, (_, pillar) => starsOf(chart, pillar)),
    },
  };
}
