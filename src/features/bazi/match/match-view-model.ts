/*
 * Turns the match response and the two chosen profiles into plain texts, colours and numbers that
 * the cards can draw without further decisions. Pillar strings are split into single terms, and
 * the terms serve both the chart panels and the counts behind the percentages. Absent data doesn't
 * throw: terms drop out, scores and shares fall to 0, and empty texts become '--'. The lists of
 * elements, ten-god families and sections set the order of the rows, and percentages are matched
 * to rows by index.
 */
import type { BaziHepanProfile, BaziHepanResponse } from '@orlavo/shared-types/bazi';
import { getUserProfileDisplayName } from '@/features/user-profile/public/labels';
import type { RouteProfile } from '@/features/user-profile/public/route-pair';
import { PILLARS } from '../terms/chinese';
import {
  localizeBaziCompactBranch,
  localizeBaziCompactDisplayText,
  localizeBaziCompactStem,
} from '../terms/compact-form';
import { ELEMENTS, elementOfTerm, elementWithin, LABEL_INK } from '../terms/elements';
import { inLocale, normalizeBaziDisplayLocale } from '../terms/lookup';
import { MATCH_COPY, TEN_GOD_GROUPS } from './match-copy';

/**
 * Either side may be absent, as when there is no response yet, so the readers below use optional
 * access.
 */
type Side = BaziHepanProfile | null | undefined;

/**
 * key names the wording and section the field of the response. The maximums add up to 100, and
 * each is also the full scale of its row of stars.
 */
export const MATCH_SECTIONS = [
  { key: 'love', section: 'rigan', maxScore: 20, color: '#FF8B89', accentColor: '#FF8B89' },
  { key: 'fortune', section: 'tiangan', maxScore: 20, color: '#9C46F7', accentColor: '#BE8CFF' },
  { key: 'wealth', section: 'yueling', maxScore: 20, color: '#F7C846', accentColor: '#FFD766' },
  { key: 'health', section: 'jiankang', maxScore: 10, color: '#50D823', accentColor: '#6DE144' },
  { key: 'business', section: 'nianqitongzhi', maxScore: 20, color: '#4675F7', accentColor: '#6D94FF' },
  { key: 'cooperate', section: 'minggong', maxScore: 10, color: '#3BBDE9', accentColor: '#67D5EE' },
] as const;

/**
 * Must stay in descending order, because the first threshold reached wins: 30 misses 35, reaches
 * 25 and is 'strong'. A share of 0 reaches none and falls back to 'missing'.
 */
const HINTS = [
  [35, 'dominant'],
  [25, 'strong'],
  [15, 'steady'],
  [1, 'weak'],
] as const;

/** How much of each of the five stars is lit: all, half or nothing. */
export function buildStars(score: number, maximum: number) {
  // Rounds up to half stars, so a score above zero lights at least a half: 13 of 20 gives 6.5,
  // then 7, then 3.5 stars. The maximum must be above zero.
  const value = Math.ceil((score / maximum) * 10) * 0.5;
  // Clamping gives each star its own part: 3.5 becomes 1, 1, 1, 0.5, 0. A score above the maximum
  // still lights just five.
  return [0, 1, 2, 3, 4].map((place) => ({ place, lit: Math.max(0, Math.min(1, value - place)) }));
}

const elementForTerm = (term: string) => elementOfTerm(term, 'stems') ?? elementOfTerm(term, 'branches');

function splitPillarTerms(pillar = ''): string[] {
  const characters = [...pillar.trim()];
  // Chinese form: 甲子 gives 甲 and 子, provided both are known as a stem or a branch.
  if (characters.length === 2 && characters.every(elementForTerm)) return characters;
  // Latin form, two capitalised words run together: 'JiaZi' gives 'Jia' and 'Zi'. Anything else,
  // an empty pillar included, gives an empty list.
  return /^([A-Z][a-z]+)([A-Z][a-z]+)$/.exec(pillar.trim())?.slice(1) ?? [];
}

const splitHiddenStems = (text = '') => text.split(/[|,，、/\s]+/).filter((part) => part && part !== '--');

/**
 * Kinds are compared by identity, so found must hold the very objects listed in kinds.
 */
function toPercentages<Kind>(kinds: readonly Kind[], found: readonly (Kind | undefined)[]) {
  // Unrecognised terms don't count towards the total. With nothing recognised the divisor is 1,
  // which yields zeros instead of NaN.
  const total = found.filter(Boolean).length || 1;
  // Each share is rounded by itself, so the sum can miss 100: three kinds found once each give 33,
  // 33 and 33.
  return kinds.map((kind) => Math.round((100 * found.filter((one) => one === kind).length) / total));
}

/**
 * Visible stems, branches and hidden stems weigh the same, one count each.
 */
const buildWuxingDistribution = (side: Side) =>
  toPercentages(
    ELEMENTS,
    [...(side?.bazi ?? []).flatMap(splitPillarTerms), ...(side?.dz_cg ?? []).flatMap(splitHiddenStems)].map(
      elementForTerm,
    ),
  );

/**
 * The gods of the hidden stems come as one string per entry, joined with '|'. Those of the visible
 * stems are already single.
 */
const buildTenGodDistribution = (side: Side) =>
  toPercentages(
    TEN_GOD_GROUPS,
    [...(side?.tg_cg_god ?? []), ...(side?.dz_cg_god ?? []).flatMap((gods) => gods.split('|'))].map((god) =>
      TEN_GOD_GROUPS.find(({ marks }) => marks.test(god)),
    ),
  );

function buildProfileCard(side: Side, profile: RouteProfile | undefined, locale: string) {
  const compact = (text?: string) => localizeBaziCompactDisplayText(text, locale) || '--';
  const coloured = (text: string, element?: { color: string }) => ({
    text: text || '--',
    color: element?.color ?? LABEL_INK,
  });
  // The name from the chosen profile goes before the one in the response.
  return {
    name: getUserProfileDisplayName(profile) || side?.name || '--',
    pillars: PILLARS.map((key, place) => {
      const [stem = '', branch = ''] = splitPillarTerms(side?.bazi?.[place]);
      const hidden = splitHiddenStems(side?.dz_cg?.[place]);
      // The strip shows the name of the element found in the na yin phrase, not the phrase itself.
      const sound = elementWithin(side?.na_yin?.[place] ?? '', 'words');
      // Single texts are wrapped in lists too, so the panel can treat all strips alike.
      return {
        key,
        label: [coloured(compact(side?.tg_cg_god?.[place]))],
        bazi: [
          coloured(localizeBaziCompactStem(stem, locale), elementOfTerm(stem, 'stems')),
          coloured(localizeBaziCompactBranch(branch, locale), elementOfTerm(branch, 'branches')),
        ],
        hiddenStems: (hidden.length ? hidden : ['--']).map((one) =>
          coloured(
            `${localizeBaziCompactStem(one, locale)}·${compact(elementForTerm(one)?.name)}`,
            elementForTerm(one),
          ),
        ),
        phase: [coloured(compact(side?.day_cs?.[place]))],
        naYin: [coloured(compact(sound?.name), sound)],
      };
    }),
  };
}

export function buildMatchViewModel(
  response: BaziHepanResponse | undefined,
  profiles: readonly RouteProfile[],
  locale: string,
) {
  const { male: first, female: second } = response?.data ?? {};
  const displayLocale = normalizeBaziDisplayLocale(locale);
  const copy = (key: keyof typeof MATCH_COPY) => inLocale(MATCH_COPY[key], displayLocale);
  const share = (percent = 0) => ({
    percent,
    hint: copy(HINTS.find(([from]) => percent >= from)?.[1] ?? 'missing'),
  });
  // rows and distribute must come from the same list, since row and share are joined by index
  // alone.
  function compare(rows: { label: string; color: string }[], distribute: (side: Side) => number[]) {
    const [left, right] = [distribute(first), distribute(second)];
    return rows.map((row, index) => ({ ...row, left: share(left[index]), right: share(right[index]) }));
  }

  return {
    copy,
    profiles: [
      buildProfileCard(first, profiles[0], locale),
      buildProfileCard(second, profiles[1], locale),
    ] as const,
    scores: MATCH_SECTIONS.map(({ key, section, maxScore, color }) => {
      // An absent score turns into NaN here and into 0 on the next line; a numeric string becomes
      // a number.
      const score = Number(response?.data[section]?.score);
      return { title: copy(key), score: Number.isFinite(score) ? score : 0, maxScore, color };
    }),
    wuxingItems: compare(
      ELEMENTS.map(({ name, color }) => ({ label: localizeBaziCompactDisplayText(name, locale), color })),
      buildWuxingDistribution,
    ),
    tenGodItems: compare(
      TEN_GOD_GROUPS.map(({ label, color }) => ({ label: inLocale(label, displayLocale), color })),
      buildTenGodDistribution,
    ),
  };
}

/**
 * Derived from the builder, so a changed field shows up as a type error in the components that
 * read it.
 */
export type MatchViewModel = ReturnType<typeof buildMatchViewModel>;
