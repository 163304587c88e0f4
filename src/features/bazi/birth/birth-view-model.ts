/*
 * Turns the bazi result into all that the birth tab draws: texts, colours, bar heights and places
 * on the board. The builder first gathers the optional fields, then fills gaps, in most places
 * with the loading text while a request runs and with a fallback after that. Facts about the chart
 * come from the main result, while the longer readings prefer the localized one. The figures type
 * their props by the returned shape, so a changed key shows up there at compile time.
 */
import type { BaziJingsuanResponse } from '@orlavo/shared-types/bazi';
import type { Translate } from '@/i18n';
import { type MaybeText, PILLARS } from '../terms/chinese';
import { colorForElementToken, ELEMENTS } from '../terms/elements';
import { normalizeBaziTenGodKey } from '../terms/lookup';

/**
 * The bar's style uses the same number, so a fill of this height covers the whole track.
 */
export const TRACK_HEIGHT = 132;
/**
 * A god that makes up a quarter of those counted fills its bar; a larger share is drawn no higher.
 */
const FULL_BAR_PERCENT = 25;

/**
 * Places are offsets on the 293 by 293 board in the figures, whose paths are drawn to fit these
 * nodes, so moving a node means redrawing them. The field is the start of a key in the response:
 * huo reads huo_score_percent.
 */
const BOARD = [
  {
    key: 'fire',
    label: '火',
    field: 'huo',
    position: { top: 36, left: 122 },
    tagsPosition: { top: -10, left: 122, width: 50, alignItems: 'center' },
  },
  {
    key: 'wood',
    label: '木',
    field: 'mu',
    position: { top: 90, left: 44 },
    tagsPosition: { top: 90, left: -16, width: 58, alignItems: 'flex-end' },
  },
  {
    key: 'water',
    label: '水',
    field: 'shui',
    position: { top: 186, left: 72 },
    tagsPosition: { top: 186, left: 10, width: 60, alignItems: 'flex-end' },
  },
  {
    key: 'metal',
    label: '金',
    field: 'jin',
    position: { top: 186, left: 172 },
    tagsPosition: { top: 186, left: 225 },
  },
  {
    key: 'earth',
    label: '土',
    field: 'tu',
    position: { top: 90, left: 200 },
    tagsPosition: { top: 90, left: 253 },
  },
] as const;

/** From the day master's own element on, each element feeding the next. */
const GOD_PAIRS = [
  ['比肩', '劫财'],
  ['食神', '伤官'],
  ['偏财', '正财'],
  ['七杀', '正官'],
  ['正印', '偏印'],
];

/** The two gods that an element stands for, as the day master sees it. */
function godsOf(element: string, dayStem: MaybeText): string[] {
  const own = ELEMENTS.findIndex(({ stems }) => stems.includes(dayStem?.trim() ?? ''));
  // Counts the places from the day master's element to this one, which fits the pairs only while
  // ELEMENTS keeps the feeding order. The count may be negative, and at() then reads from the end:
  // from place 3 to place 1 is -2, which picks the fourth pair, the same as three steps forward.
  const steps = ELEMENTS.findIndex(({ name }) => name === element) - own;
  return (own >= 0 && GOD_PAIRS.at(steps % ELEMENTS.length)) || [];
}

/**
 * The order of the entries is the order of the bars. A god is counted only if its normalized key
 * is spelled like one of these.
 */
const BAR_COLORS = {
  比肩: '#2F80ED',
  劫财: '#56CCF2',
  食神: '#6FCF97',
  伤官: '#27AE60',
  偏印: '#BB6BD9',
  正印: '#9B51E0',
  七杀: '#EB5757',
  正官: '#F2994A',
  偏财: '#F2C94C',
  正财: '#997A55',
};

const SKETCHES = [
  ['正官格', 'zhengguan'],
  ['七杀格', 'qisha'],
  ['正印格', 'zhengyin'],
  ['偏印格', 'pianyin'],
  ['正财格', 'zhengcai'],
  ['偏财格', 'piancai'],
  ['食神格', 'shishen'],
  ['伤官格', 'shangguan'],
  ['建禄格', 'jianlu'],
  ['劫财格', 'jiecai'],
  ['未入格', 'weiruge'],
] as const;

export function getBaziPatternCopy(pattern: MaybeText, t: Translate<'bazi'>) {
  // Compares the whole name, so a pattern that isn't listed, or is missing, gives null and leaves
  // the fallback to the caller.
  const key = SKETCHES.find(([name]) => name === pattern)?.[1];
  return key
    ? { title: t(`birth.patternCopy.${key}.title`), description: t(`birth.patternCopy.${key}.description`) }
    : null;
}

/**
 * Splits at Chinese and Western commas, the mark 、 and white space, taking a run of them as one
 * break. Missing text gives an empty list.
 */
const splitTagValues = (text: MaybeText) => text?.split(/[，,、\s]+/).filter(Boolean) ?? [];
/**
 * Takes apart pieces made only of element characters and keeps others whole: 木火、土 becomes "木, 火,
 * 土".
 */
const formatElementPhrase = (text: MaybeText) =>
  splitTagValues(text)
    .flatMap((piece) => (/^[金木水火土]+$/.test(piece) ? [...piece] : piece))
    .join(', ');

export function buildTenGodBars(gods: readonly string[]) {
  // Gods without a normalized key drop out here, so the percentages are shares of the remaining
  // ones.
  const keys = gods.map(normalizeBaziTenGodKey).filter(Boolean);
  return Object.entries(BAR_COLORS).map(([key, color]) => {
    // One god of eight is 12.5, rounded to 13 percent. Each share is rounded by itself, so the
    // bars needn't add up to 100. Dividing by at least 1 gives 0 instead of NaN for an empty list.
    const percent = Math.round((100 * keys.filter((one) => one === key).length) / (keys.length || 1));
    // The two digits added to the colour are its opacity, so the colours above must keep six hex
    // digits. The height follows the rounded share: 13 / 25 of 132 gives 69, and anything from 25
    // percent up gives 132.
    return {
      key,
      percent,
      color,
      trackColor: color + (key === '偏财' ? '2E' : '1F'),
      fillHeight: Math.round(Math.min(1, percent / FULL_BAR_PERCENT) * TRACK_HEIGHT),
    };
  });
}

function describeStar(text: MaybeText) {
  // This notice is kept whole, as the split below would cut it after two letters.
  if (text && /available in Chinese version only/i.test(text)) return { summary: text.trim(), detail: '--' };
  // The first two characters are the summary and the rest is the detail; dashes stand in for
  // whichever is empty.
  return { summary: text?.slice(0, 2) || '--', detail: text?.slice(2) || '--' };
}

export interface BirthInputs {
  profile?: { name: string } | null;
  result?: BaziJingsuanResponse;
  localizedResult?: BaziJingsuanResponse;
  isLoading?: boolean;
  localizedIsLoading?: boolean;
}

/**
 * localizedIsLoading defaults to isLoading, which therefore has to come before it in this pattern.
 */
export function buildBirthViewModel({
  profile,
  result,
  localizedResult,
  isLoading = false,
  localizedIsLoading = isLoading,
  t,
  uiT,
}: BirthInputs & Record<'t' | 'uiT', Translate<'bazi'>>) {
  const base = result?.data.base_info;
  const balance = base?.xiyongshen;
  const pillars = result?.data.detail_info?.sizhu_info;
  // Chosen as one block: once the localized result has readings, a part missing from them isn't
  // filled from the main result.
  const readings =
    localizedResult?.data.detail_info?.sizhu_info?.sizhu_indication ?? pillars?.sizhu_indication;
  // Lists each pillar's stem god and then its branch gods. The bars normalize these names, while
  // the board's tags compare them as they come.
  const gods = PILLARS.flatMap((key) => [pillars?.[key]?.tg_god ?? '', ...(pillars?.[key]?.dz_god ?? [])]);
  // Empty when nothing is loading, so the || chains below move on to their fallbacks.
  const loading = isLoading ? t('birth.loading') : '';
  const uiLoading = localizedIsLoading ? uiT('birth.loading') : '';
  const empty = t('common.empty');

  const name = base?.name ?? profile?.name ?? t('titleFallback');
  // Needs both halves of the day pillar; otherwise the title without a label is used.
  const dayLabel = pillars?.day?.tg && pillars.day.dz && (pillars.day.tg + pillars.day.dz).trim();
  const dayMaster = balance?.rizhu_tiangan?.trim();
  const tonglei = formatElementPhrase(balance?.tonglei);
  const yilei = formatElementPhrase(balance?.yilei);
  const sketch = getBaziPatternCopy(base?.zhengge, uiT);
  const gua = base?.minggua?.minggua_name?.trim();
  const direction = base?.minggua?.minggua_fangwei?.trim();
  const wealth = readings?.caiyun?.sanshishu_caiyun;
  // Missing text still gives one tag, so the banner shows that it is loading or empty.
  const tagsOf = (text: MaybeText) => (text ? splitTagValues(text) : [loading || empty]);
  // A summary has no fallback and may stay undefined. The detail always gets one, and fiveElements
  // alone looks its up under another name, destinyFallback.
  const card = (
    key: 'dayMaster' | 'personality' | 'financial' | 'marriage' | 'fortune' | 'fiveElements',
    text: MaybeText,
    summary?: MaybeText,
  ) => ({
    key,
    title: uiT(`birth.analysis.${key}`),
    summary: summary?.trim(),
    detail:
      text?.trim() || uiLoading || uiT(`birth.analysis.${key === 'fiveElements' ? 'destiny' : key}Fallback`),
  });

  // The board tags an element only with those of its two gods that occur in the chart. The day
  // master may be given as the Chinese character or as the English key in any letter case. A
  // trigram's name standing alone gets a suffix, 乾 becoming 乾卦, while a longer name stays as it
  // is; the glyph uses the first trigram character found in either.
  return {
    title: dayLabel
      ? t('birth.titleWithDayLabel', { dayLabel, name })
      : t('birth.titleWithoutDayLabel', { name }),
    subtitle:
      dayMaster && tonglei && yilei
        ? t('birth.subtitle.summary', { dayMaster, tonglei, yilei })
        : loading || t('birth.subtitle.empty'),
    patternTitle: base?.zhengge?.trim() || t('birth.patternFallbackTitle'),
    patternSummary: sketch?.title || uiLoading || uiT('birth.patternSummaryFallback'),
    patternDetail: sketch?.description || uiLoading || uiT('birth.patternDetailFallback'),
    constitutionTitle: balance?.qiangruo?.trim() || t('birth.constitutionFallbackTitle'),
    constitutionDetail: balance?.xiyongshen_desc?.trim() || loading || t('birth.constitutionDetailFallback'),
    wuxingItems: BOARD.map(({ field, ...item }) => ({
      ...item,
      color: colorForElementToken(item.label),
      score: balance?.[`${field}_score_percent`] ?? '--',
      tags: godsOf(item.label, pillars?.day?.tg).filter((god) => gods.includes(god)),
      isPrimary: dayMaster === item.label || dayMaster?.toLowerCase() === item.key,
    })),
    likes: tagsOf(balance?.xiyongshen),
    dislikes: tagsOf(balance?.jishen),
    smallFacts: [
      { title: t('birth.smallFacts.starSign'), ...describeStar(base?.xingxiu), guaName: undefined },
      {
        title: t('birth.smallFacts.yearNaYin'),
        summary: pillars?.year?.ny?.trim() || empty,
        detail: base?.siling ? t('birth.smallFacts.siLingDetail', { value: base.siling.trim() }) : empty,
        guaName: undefined,
      },
      {
        title: t('birth.smallFacts.lifeGua'),
        summary: gua?.replace(/^[乾坤震巽坎离艮兑]$/, '$&卦') || empty,
        detail: direction ? `(${direction})` : empty,
        guaName: gua?.match(/[乾坤震巽坎离艮兑]/)?.[0],
      },
    ],
    tenGodsTitle: t('birth.tenGodsTitle'),
    tenGodBars: buildTenGodBars(gods),
    notice: result?.notice?.trim() || t('birth.noticeFallback'),
    analysisCards: [
      card('dayMaster', readings?.xingge?.rizhu),
      card('personality', readings?.wuxing?.detail_description),
      card('financial', wealth?.detail_desc, wealth?.simple_desc),
      card('marriage', readings?.yinyuan?.sanshishu_yinyuan),
      card('fortune', readings?.wuxing?.simple_description),
      card('fiveElements', readings?.mingyun?.sanshishu_mingyun),
    ],
    expandLabel: uiT('birth.expand'),
    collapseLabel: uiT('birth.collapse'),
    dayMasterBadge: t('birth.dayMasterBadge'),
  };
}

/**
 * Derived from the builder, so there is no second list of fields to keep in step.
 */
export type BirthViewModel = ReturnType<typeof buildBirthViewModel>;
