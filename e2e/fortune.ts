import { type FortunePeriod, getBeijingDayKey } from '@orlavo/shared-types/fortune';
import { fortuneOf } from '../sandbox/home/fortunes/write-fortune';
import { PROFILES } from '../sandbox/profiles/seed';
import type { RunningSandbox } from '../sandbox/server';

/** What the home says to Lin. */
export function fortuneOfLin(sandbox: RunningSandbox, period: FortunePeriod = 'daily') {
  const [lin] = PROFILES;
  if (!lin) throw new Error('Lin has no profile');
  return fortuneOf(lin, period, getBeijingDayKey(new Date(sandbox.now())), 'en-us').info.fortune_description;
}
