/*
 * Ties the subjects and lucky things of a talk to the field names of a fortune, so that callers
 * can index a fortune by them.
 */
import type { FortuneYunshiLang } from '@orlavo/shared-types/fortune';
import type { TranslationLanguage } from '@orlavo/shared-types/translation';
import type { Area } from '../../../home/fortunes/months';
import type { Subject } from '../language';

/** Where a fortune keeps what it says of a subject. */
export const SCORES = {
  love: 'love_score',
  work: 'career_score',
  money: 'wealth_score',
  health: 'health_score',
} as const;
export const DESCRIPTIONS = {
  love: 'love_description',
  work: 'career_description',
  money: 'wealth_description',
  health: 'health_description',
} as const;
export const LUCKY_THINGS = {
  colour: 'lucky_color',
  number: 'lucky_number',
  direction: 'lucky_directions',
  food: 'lucky_foods',
  jewel: 'lucky_accessory',
} as const;

export const toFortuneLang = (language: TranslationLanguage): FortuneYunshiLang =>
  language === 'en' ? 'en-us' : language === 'zh-CN' ? 'zh-cn' : language;

/**
 * DESCRIPTIONS has the same four keys as SCORES, so a subject that passes may index either. For
 * "self" this is false, and callers read the whole fortune instead.
 */
export const isScored = (subject: Subject): subject is Area => subject in SCORES;
