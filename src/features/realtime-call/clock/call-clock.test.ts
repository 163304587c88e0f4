import { expect, test } from 'vitest';
import {
  holdTimer,
  parseRealtimeCallClockInput,
  type RealtimeCallClockInput,
  readCallClock,
} from './call-clock';

const serverNow = '2030-01-01T10:00:00.000Z';
// An hour and a minute ahead of the server.
const deviceNow = Date.parse('2030-01-01T11:01:00.000Z');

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

test('a stopped timer stays, until another session comes', () => {
  const held = { sessionId: 'a', isAnchored: true, text: '03:12' };
  expect(holdTimer(held, { ...held, text: '03:20' }, false).text).toBe('03:12');
  const fresh = holdTimer(held, { sessionId: 'b', isAnchored: false, text: '00:00' }, false);
  expect(fresh.text).toBe('00:00');
  expect(holdTimer(fresh, { sessionId: 'b', isAnchored: true, text: '00:04' }, false).text).toBe('00:04');
});
