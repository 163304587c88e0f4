import { type FortunePeriod, getBeijingDayKey } from '@orlavo/shared-types/fortune';
import { writeFortune } from '../sandbox/home/fortunes/write-fortune';
import type { RunningSandbox } from '../sandbox/server';

/** What the home says to Lin, who was born on 18 April. */
export const fortuneOfLin = (sandbox: RunningSandbox, period: FortunePeriod = 'daily') =>
  writeFortune('4-18', period, getBeijingDayKey(new Date(sandbox.now())), 'en-us').info.fortune_description;
