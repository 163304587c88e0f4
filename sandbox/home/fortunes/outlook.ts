import type { FortunePeriod } from '@orlavo/shared-types/fortune';

type Tides = [low: string[], middling: string[], high: string[]];

/** What a fortune says beside the insights that the talk's characters share with it. */
export interface Outlook {
  /** How a fortune opens, by its score. Days take turns. */
  tides: Record<FortunePeriod, Tides>;
  /** True of a day as of a year. */
  love: string[];
  work: string[];
  money: string[];
  health: string[];
}
