/*
 * Turns a named period into a range around the sandbox clock's time, and tests instants against a
 * range that includes its start but not its end.
 */
import {
  buildUserEarningsRange,
  type UserEarningsRange,
  type UserEarningsRangeOption,
} from '@orlavo/shared-types/user-earnings';
import type { Store } from '../store';

export const currentPeriod = (store: Store, option: UserEarningsRangeOption) =>
  buildUserEarningsRange(option, new Date(store.clock.now()));

export const isWithin = (instant: string, { startAt, endAt }: UserEarningsRange) =>
  Date.parse(instant) >= Date.parse(startAt) && Date.parse(instant) < Date.parse(endAt);
