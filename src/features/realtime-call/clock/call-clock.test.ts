/*
 * Checks the clock's pure functions against fixed times: what a report reads as some seconds
 * later, what is shown before there is a report, and when a stopped clock gives way to a live
 * reading.
 */
import { expect, test } from 'vitest';
import {
  holdClock,
  parseRealtimeCallClockInput,
  type RealtimeCallClockInput,
  readCallClock,
} from './call-clock';

const serverNow = '2030-01-01T10:00:00.000Z';
// An hour and a minute ahead of the server.
const deviceNow = Date.parse('2030-01-01T11:01:00.000Z');

// In the first row 5 of 120 seconds have passed: 115 remain, shown as 01:55, and 180 - 115 = 65
// seconds of the step are used, shown as 01:05. In the last row the server's time can't be read,
// so there is no anchor and the other numbers count for nothing.
test.each<[RealtimeCallClockInput, number, string | null, string]>([
  [{ remainingStepSeconds: 120, stepDurationSeconds: 180 }, 5, '01:55', '01:05'],
  [{ remainingStepSeconds: 120 }, 500, '00:00', '00:00'],
  [{ stepEndsAt: '2030-01-01T10:01:30.000Z' }, 0, '01:30', '00:00'],
  [{ billingVoiceDurationSeconds: 100 }, 0, null, '01:40'],
  [{ billingVoiceDurationSeconds: 6000 }, 5, null, '100:05'],
  [{ billingCallStartedAt: '2030-01-01T09:59:00.000Z' }, 2, null, '01:02'],
  [{ serverNow: 'soon', remainingStepSeconds: 9, billingVoiceDurationSeconds: 9 }, 2, null, '00:00'],
])('%j, %i seconds later', (report, seconds, billingCountdownValue, callTimerText) => {
  const anchor = parseRealtimeCallClockInput({ serverNow, ...report }, deviceNow);
  expect(readCallClock(anchor, null, deviceNow + seconds * 1000)).toMatchObject({
    billingCountdownValue,
    callTimerText,
  });
});

test('counts from the fallback start before the first report', () => {
  expect(readCallClock(null, deviceNow - 7000, deviceNow).callTimerText).toBe('00:07');
});

test('a stopped clock stays, until another session comes', () => {
  const read = (sessionId: string, callTimerText: string, billingCountdownValue: string | null) => ({
    sessionId,
    isAnchored: billingCountdownValue !== null,
    stepSecondsLeft: null,
    billingCountdownValue,
    callTimerText,
  });
  const held = read('a', '03:12', '01:48');
  // Identity is compared, not content: the held object itself has to come back.
  expect(holdClock(held, read('a', '03:20', '01:40'), false)).toBe(held);
  const fresh = read('b', '00:00', null);
  expect(holdClock(held, fresh, false)).toBe(fresh);
  const anchored = read('b', '00:04', '02:56');
  // Session b is already held, but without an anchor, so its first anchored reading replaces it
  // even on a stopped clock.
  expect(holdClock(fresh, anchored, false)).toBe(anchored);
});
