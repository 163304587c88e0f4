import type { FortunePeriod } from '@orlavo/shared-types/fortune';

type Tides = [low: string[], middling: string[], high: string[]];

/**
 * What a fortune says beside the insights that the talk's characters share with it. Nothing names its time.
 * The same thought has the same place in every language.
 */
export interface Outlook {
  /** How a fortune opens, by its score. */
  tides: Record<FortunePeriod, Tides>;
  /** True of a day as of a year. */
  love: string[];
  work: string[];
  money: string[];
  health: string[];
  /** For one day. */
  days: Record<'whole' | 'love' | 'work' | 'money' | 'health', string[]>;
}
