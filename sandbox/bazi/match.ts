import type { EarthBranch, HeavenStem } from 'tyme4ts';
import { type Chart, readPillars } from './pillars';

const BONDS = {
  joined: { share: 1, name: '相合', says: '你们天然合拍，许多事不必多说就能想到一处。' },
  feeding: { share: 0.8, name: '相生', says: '一方乐于付出，一方因此受益，记得让这份照顾有来有往。' },
  alike: { share: 0.6, name: '比和', says: '你们的步调相近，容易彼此理解，也容易在同一处固执。' },
  checking: { share: 0.4, name: '相克', says: '你们的做法不同，难免互相牵制，磨合得好便是互补。' },
};

function bondOf(one: HeavenStem | EarthBranch, other: HeavenStem | EarthBranch) {
  if (one.getCombine().getName() === other.getName()) return BONDS.joined;
  const distance = Math.abs(one.getElement().getIndex() - other.getElement().getIndex());
  if (distance === 0) return BONDS.alike;
  return distance === 1 || distance === 4 ? BONDS.feeding : BONDS.checking;
}

export function matchSide(chart: Chart, name: string) {
  const pillars = readPillars(chart);
  return {
    name,
    bazi: pillars.map(({ stem, branch }) => stem + branch),
    tg_cg_god: pillars.map(({ god }) => god),
    dz_cg: pillars.map(({ hidden }) => hidden.join('|')),
    dz_cg_god: pillars.map(({ hiddenGods }) => hiddenGods.join('|')),
    day_cs: pillars.map(({ phase }) => phase),
    na_yin: pillars.map(({ sound }) => sound),
  };
}

export function matchSections(first: Chart, second: Chart) {
  function compare(
    place: string,
    maximum: number,
    pick: (eight: Chart['eight']) => HeavenStem | EarthBranch,
    advice: string,
  ) {
    const [one, other] = [pick(first.eight), pick(second.eight)];
    const { share, name, says } = bondOf(one, other);
    const description = `两人的${place}为${one.getName()}与${other.getName()}，彼此${name}。`;
    return { score: share * maximum, description, detail_description: `${description}${says}\n${advice}` };
  }
  return {
    rigan: compare(
      '日干',
      20,
      (eight) => eight.getDay().getHeavenStem(),
      '日干代表各自的本心，看的是两人最亲近时的相处。把在意的事早些说出口，别等对方来猜；争执之后先照顾心情，再讨论对错，感情才经得起日常的琐碎。',
    ),
    tiangan: compare(
      '年干',
      20,
      (eight) => eight.getYear().getHeavenStem(),
      '年干关乎各自的来处与大方向。每年一起定一个共同的目标，顺境时互相提醒，逆境时轮流做对方的依靠。',
    ),
    yueling: compare(
      '月令',
      20,
      (eight) => eight.getMonth().getEarthBranch(),
      '月令主持家与用度。大额开支先商量，各自也留一份可以自由支配的钱。',
    ),
    jiankang: compare(
      '日支',
      10,
      (eight) => eight.getDay().getEarthBranch(),
      '日支是朝夕相处之所。作息尽量同步，一起散步、好好吃饭，胜过任何补品。',
    ),
    nianqitongzhi: compare(
      '年支',
      20,
      (eight) => eight.getYear().getEarthBranch(),
      '年支看对外的人脉与根基。若一同经营，先把分工和账目写清楚，再谈情分。',
    ),
    minggong: compare(
      '命宫',
      10,
      (eight) => eight.getOwnSign().getEarthBranch(),
      '命宫看做事的志趣。让擅长开头的人开头，擅长收尾的人收尾，功劳一起分享。',
    ),
  };
}
