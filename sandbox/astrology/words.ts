import type { Meaning } from '../talk/characters/language';
import { LANGUAGES } from '../talk/characters/languages';
import type { AspectType } from './aspects';
import type { PointId } from './sky';

export type TimedKind = 'transit' | 'progressed' | 'solarArc';
export type ChartKind = 'natal' | 'synastry' | 'composite' | TimedKind | 'solarReturn' | 'lunarReturn';

/** A heading, and the text under it. */
type Passage = readonly [target: string, description: string];

/** What the narratives of one language are made of. `{{words}}` are filled in. */
export interface Words {
  /** What stands between two sentences. */
  gap: string;
  /** Each with its theme. */
  points: Record<PointId, Meaning>;
  /** From Aries on, each with its manner. */
  signs: Meaning[];
  /** The area of life of each house. */
  houses: string[];
  aspects: Record<AspectType, Meaning>;
  /** Says whose point it is. */
  of: Record<TimedKind | 'natal' | 'person', string>;
  inSign: Passage;
  retrograde: string;
  inHouse: Passage;
  inHouseOf: string;
  cusp: Passage;
  /** The ruler stands in its own house. */
  cuspAtHome: string;
  aspect: Passage;
  /** The same point of two skies. */
  aspectAlike: string;
  lights: string;
  /** The Sun and the Moon in one sign. */
  lightsAlike: string;
  kinds: Record<ChartKind, Passage>;
}

/** The signs go by the names that the characters of the talk use. */
export const withManners = (language: keyof typeof LANGUAGES, manners: string[]): Meaning[] =>
  LANGUAGES[language].chart.signs.map(([name], index) => [name, manners[index] ?? '']);
