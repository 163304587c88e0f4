/*
 * Describes how each kind of chart differs in the fields it reads and the texts it writes, so that
 * one row reader can serve them all. The forms build on each other by spreading: natal, pair,
 * timed, solar arc, return. A member changed in one therefore reaches all the later ones, up to
 * the form that sets it again.
 */
import { twoDigits } from '@/core/time/duration';
import {
  extractInteger,
  extractStrictInteger,
  type Paths,
  readCandidate,
  readStringCandidate,
  readUntrimmedStringCandidate,
  type TextReader,
} from './provider-value';

export type LocalizedPaths = readonly [chinese: Paths, english: Paths];

/** How one kind of chart reads and writes its rows. The kinds differ in small ways, and all of them stand here. */
export interface ReaderForm {
  /**
   * Besides finding a text, this decides whether the spaces around it are kept.
   */
  readText: TextReader;
  extractInteger(value: unknown): number | undefined;
  extractRetrograde(entry: unknown): boolean;
  formatDms(degrees: number, minutes: number, seconds: number): string;
  /** A place within a sign. */
  formatPosition(degrees: number, minutes: number, seconds: number): string;
  /** Where a house's ruler stands. What is unknown is the empty text. */
  formatHouseFlyInto(house: string, sign: string): string;
  /**
   * Both languages are given, and the locale decides which is tried first.
   */
  rulerPaths: LocalizedPaths;
  fallSignPaths: LocalizedPaths;
  fallHousePaths: Paths;
  /** Where an object lists its aspects. */
  aspectListPaths: Paths;
  /** The name of an aspect between two skies. */
  crossAspectPaths: LocalizedPaths;
  overlaysShowRetrograde: boolean;
  ownAspectsShowDirection: boolean;
}

const plainDms: ReaderForm['formatDms'] = (degrees, minutes, seconds) => `${degrees}°${minutes}'${seconds}"`;

export const NATAL_FORM: ReaderForm = {
  readText: readStringCandidate,
  extractInteger,
  extractRetrograde(entry) {
    const flag = readCandidate(entry, ['is_retrograde', 'isRetrograde', 'retrograde', 'Retrograde']);
    // As a text, 'true', '1', 'R' and 'Rx' count in any case; otherwise only the boolean true
    // does, not the number 1.
    return typeof flag === 'string' ? /^(true|1|rx?)$/i.test(flag) : flag === true;
  },
  formatDms: plainDms,
  formatPosition: plainDms,
  // Needs both parts: '5宫' and '白羊' give '白羊 5宫', and if either is empty the result is empty.
  formatHouseFlyInto: (house, sign) => house && sign && `${sign} ${house}`,
  rulerPaths: [
    ['main_planet.0.planet_chinese', 'mainPlanet.0.planetChinese'],
    ['main_planet.0.planet_english'],
  ],
  fallSignPaths: [['fall_sign_chinese', 'fallSignChinese'], ['fall_sign_english']],
  fallHousePaths: ['fall_house_id', 'fallHouseId'],
  aspectListPaths: ['planet_allow_degree', 'planetAllowDegree'],
  crossAspectPaths: [['aspect.aspect_chinese'], ['aspect.aspect_english', 'aspect.aspectEnglish']],
  overlaysShowRetrograde: false,
  ownAspectsShowDirection: false,
};

const STRICT_YES: unknown[] = [true, 'true', 1, '1'];

/**
 * Numbers are read strictly from here on: a null or blank one is unknown, where the natal form
 * takes it as 0.
 */
export const PAIR_FORM: ReaderForm = {
  ...NATAL_FORM,
  extractInteger: extractStrictInteger,
  // Compares exactly, so the number 1 counts here, but 'R' and 'True' do not.
  extractRetrograde: (entry) => STRICT_YES.includes(readCandidate(entry, ['is_retrograde', 'isRetrograde'])),
  formatDms: (degrees, minutes, seconds) => `${degrees}°${twoDigits(minutes)}'${twoDigits(seconds)}"`,
  // Seconds are dropped, not rounded, so 59 of them leave the minutes unchanged.
  formatPosition: (degrees, minutes) => `${degrees}°${twoDigits(minutes)}`,
  // Puts the house first and shows whichever part is known, so a sign alone still gives a text.
  formatHouseFlyInto: (house, sign) => [house, sign].filter(Boolean).join(' '),
  fallSignPaths: [['fall_sign_chinese'], ['fall_sign_english']],
  fallHousePaths: ['fall_house_id'],
  aspectListPaths: ['planet_allow_degree'],
};

/** Transits and progressions. */
export const TIMED_FORM: ReaderForm = {
  ...PAIR_FORM,
  readText: readUntrimmedStringCandidate,
  crossAspectPaths: [['aspect.aspect_chinese'], ['aspect.aspect_english']],
  overlaysShowRetrograde: true,
};

export const SOLAR_ARC_FORM: ReaderForm = {
  ...TIMED_FORM,
  // A sign without a house gives the empty text, while a house without a sign is still shown.
  formatHouseFlyInto: (house, sign) => house && TIMED_FORM.formatHouseFlyInto(house, sign),
};

/**
 * Inherits the untrimmed texts and strict numbers, but takes back the natal form's second spelling
 * of the aspect list.
 */
export const RETURN_FORM: ReaderForm = {
  ...SOLAR_ARC_FORM,
  rulerPaths: [['main_planet.0.planet_chinese'], ['main_planet.0.planet_english']],
  aspectListPaths: NATAL_FORM.aspectListPaths,
  ownAspectsShowDirection: true,
};
