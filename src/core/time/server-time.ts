import { createListeners } from '../listeners';
import { systemClock } from './clock';

/** The server names its time to the second only. What differs by less says nothing of the device's clock. */
export const CLOCK_TOLERANCE_MS = 3000;

let deviceAheadMs = 0;

const corrections = createListeners();
/** Tells when the device's clock has turned out to be wrong, or right again. */
export const onClockCorrected = corrections.add;

/** Given the `Date` of each answer as it arrives. */
export function learnServerTime(date: string | null): void {
  const found = systemClock.now() - Date.parse(date ?? '');
  if (!(Math.abs(found - deviceAheadMs) > CLOCK_TOLERANCE_MS)) return;
  deviceAheadMs = Math.abs(found) > CLOCK_TOLERANCE_MS ? found : 0;
  corrections.tell();
}

/** What the time is at the server, also on a device whose clock is wrong. Or was, at a time by that clock. */
export const getServerTime = (deviceTime = systemClock.now()): number => deviceTime - deviceAheadMs;

/** When a time that the server has named comes, by the device's clock. */
export const toDeviceClock = (time: string | number | null | undefined): number =>
  (typeof time === 'number' ? time : Date.parse(time ?? '')) + deviceAheadMs;
