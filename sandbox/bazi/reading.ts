/*
 * Composes the long reading of a chart: terms in Chinese, and sentences in the reader's language
 * around them. The shares of the elements are weighed once and feed the strength of the day
 * master, the percentages and the texts. The sentences are picked by the pillars' indexes, not at
 * random, so the same birth gets the same reading as long as the lists stay unchanged.
 */
import type { BaziLang } from '@orlavo/shared-types/bazi';
import type { AppLocale } from '@orlavo/shared-types/common';
import { OUTLOOKS } from '../home/fortunes/outlooks';
import { readIn } from '../languages';
import { fill } from '../talk/characters/describe';
import type { Subject } from '../talk/characters/language';
import { LANGUAGES } from '../talk/characters/languages';
import { ELEMENTS, extremesOf, weighElements, weighMaster } from './elements';
import { byPillar, type Chart, readPillar } from './pillars';
import { STAR_LEVELS, STAR_SHARE } from './stars';

const PATTERNS: Record<string, string> = { 比肩: '建禄格' };
// By the numbers of the nine palaces. Who falls on the middle takes 坤 as a man and 艮 as a woman.
const TRIGRAMS = '坎坤震巽中乾兑艮离';

function lifeTrigram({ time, eight }: Chart, isMale: boolean) {
  // The year turns in spring here. 2024 gives 2020 % 60 = 40, the index of 甲辰; a January birth
  // still has 癸卯, 39, and so counts as 2023.
  const isBeforeSpring = (time.getYear() - 4) % 60 !== eight.getYear().getIndex();
  const year = time.getYear() - Number(isBeforeSpring);
  // A man of 2024 gets (10 - 8) % 9 = 2, which is 震. A man of 2022 gets 4, the middle, and so 坤.
  const name = TRIGRAMS.charAt(isMale ? (10 - (year % 9)) % 9 : (year + 3) % 9).replace(
    '中',
    isMale ? '坤' : '艮',
  );
  return { minggua_name: name, minggua_fangwei: '坎离震巽'.includes(name) ? '东四命' : '西四命' };
}

// The readings are in the words that the characters use for the same birth.
function interpret({ master, pillars }: Chart, shares: number[], isMale: boolean, lang: BaziLang) {
  const language = lang === 'zh-cn' ? 'zh-CN' : lang === 'en-us' ? 'en' : lang;
  const { chart, characters, subjects } = LANGUAGES[language];
  const outlook = OUTLOOKS[language];
  const gap = lang === 'zh-cn' ? '' : ' ';
  const { most, least } = extremesOf(shares);
  const [element = '', masterMeaning = ''] = chart.elements[master.getElement().getIndex()] ?? [];
  const values = {
    master: fill(master.getIndex() % 2 === 0 ? chart.yang : chart.yin, { element, stem: master.getName() }),
    masterMeaning,
    animal: chart.animals[pillars[0]?.getEarthBranch().getIndex() ?? 0] ?? '',
    most: chart.elements[most]?.[0] ?? '',
    least: chart.elements[least]?.[0] ?? '',
  };
  /** Each pillar chooses a line, and none is chosen twice. */
  function choose(lines: readonly string[], places: number[]) {
    // Splicing the list itself would eat up the shared language tables.
    const left = [...lines];
    return places.flatMap((place) => left.splice((pillars[place]?.getIndex() ?? 0) % left.length, 1));
  }
  // The order matters, as lines are chosen by position: adding one changes what existing charts
  // are told.
  const insightsOn = (subject: Subject) => [
    ...(characters.bazi.says?.[subject] ?? []),
    ...subjects[subject].insights,
  ];
  /** Money is what the day master rules, work what presses on it; love is the one for a man, the other for a woman. */
  function tellStar(subject: 'work' | 'money' | 'love') {
    // Counted along the ring of elements: for a 木 master, 2 steps lead to 土, which it rules, and 3
    // to 金, which rules it.
    const steps = subject === 'money' || (subject === 'love' && isMale) ? 2 : 3;
    const star = (master.getElement().getIndex() + steps) % ELEMENTS.length;
    const share = shares[star] ?? 0;
    const values = {
      element: chart.elements[star]?.[0] ?? '',
      topic: subjects[subject].label.toLocaleLowerCase(language),
      share,
    };
    // Below 10 percent is the first level, 10 to 24 the second, 25 and above the third.
    const level = STAR_LEVELS[subject][share < 10 ? 0 : share < 25 ? 1 : 2];
    return [fill(readIn(STAR_SHARE, language), values), readIn(level, language)];
  }
  // Health has no star of its own and starts with the insights. Insights go by day and month, the
  // outlook by year and hour.
  const tell = (subject: 'work' | 'money' | 'love' | 'health') =>
    [
      ...(subject === 'health' ? [] : tellStar(subject)),
      ...choose(insightsOn(subject), [2, 1]),
      ...choose(outlook[subject], [0, 3]),
    ].join(gap);
  // Drawn in one call so that the two differ, though they end up in different parts of the
  // reading.
  const [nature = '', habit = ''] = choose(insightsOn('self'), [2, 1]);
  return {
    xingge: { rizhu: [fill(chart.facts.bazi, values), nature].join(gap) },
    wuxing: {
      detail_description: [habit, ...choose(subjects.self.steps, [3, 0])].join(gap),
      simple_description: tell('work'),
    },
    caiyun: { sanshishu_caiyun: { detail_desc: tell('money') } },
    yinyuan: { sanshishu_yinyuan: tell('love') },
    mingyun: { sanshishu_mingyun: [fill(chart.balance, values), tell('health')].join(gap) },
  };
}

/** The app asks for the terms in Chinese. The sentences between them are for the reader. */
export function refinedReading(
  chart: Chart,
  name: string,
  isMale: boolean,
  lang: BaziLang,
  reader: AppLocale,
) {
  const shares = weighElements(chart);
  const own = chart.master.getElement().getName();
  const { isStrong, ...sides } = weighMaster(chart, shares);
  const nameAll = (elements: number[], between = '') =>
    elements.map((element) => ELEMENTS[element]).join(between);
  // These two follow the app's locale, whereas the longer interpretation follows lang.
  const { strength, elements } = LANGUAGES[reader].chart;
  // In the order of ELEMENTS. Each share is rounded by itself, so the five need not add up to 100.
  const [mu, huo, tu, jin, shui] = shares.map((share) => `${share}%`);
  // The main hidden stem of the month's branch names the pattern: 正官 becomes 正官格, while 比肩 has its
  // own name, 建禄格.
  const [seasonGod = ''] = readPillar(chart, chart.eight.getMonth()).hiddenGods;
  // This is the civil date. After 23:00 the mansion and the ruling stem still belong to the ending
  // day, though the day pillar has moved on.
  const day = chart.time.getSolarDay();
  const mansion = day.getLunarDay().getTwentyEightStar();
  return {
    base_info: {
      name,
      zhengge: PATTERNS[seasonGod] ?? `${seasonGod}格`,
      xingxiu: `${mansion.getName()}宿${mansion.getZone().getName()}方${mansion.getZone().getBeast().getName()}`,
      siling: day.getHideHeavenStemDay().getHideHeavenStem().getName(),
      minggua: lifeTrigram(chart, isMale),
      xiyongshen: {
        rizhu_tiangan: own,
        tonglei: nameAll(sides.allies),
        yilei: nameAll(sides.others),
        qiangruo: isStrong ? '身强' : '身弱',
        xiyongshen: nameAll(sides.helpful, '，'),
        jishen: nameAll(sides.harmful, '，'),
        xiyongshen_desc: fill(strength[isStrong ? 1 : 0], {
          helpful: sides.helpful.map((element) => elements[element]?.[0]).join('\u00a0· '),
        }),
        mu_score_percent: mu,
        huo_score_percent: huo,
        tu_score_percent: tu,
        jin_score_percent: jin,
        shui_score_percent: shui,
      },
    },
    detail_info: {
      sizhu_info: {
        ...byPillar(chart, ({ stem, branch, god, hiddenGods, sound }) => ({
          tg: stem,
          dz: branch,
          tg_god: god,
          dz_god: hiddenGods,
          ny: sound,
        })),
        sizhu_indication: interpret(chart, shares, isMale, lang),
      },
    },
  };
}
