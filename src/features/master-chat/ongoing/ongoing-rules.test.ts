/*
 * Checks the arithmetic of the time left and the choice of route for none, one and several
 * consultations.
 */
import type { OngoingConsultationItem } from '@orlavo/shared-types/order';
import { expect, it } from 'vitest';
import { formatConsultationTimeLeft, resolveOngoingConsultationsEntryRoute } from './ongoing-rules';

// The server's time is 10:00 and arrives at 5 ms on the device's clock. An end at 11:30 is thus
// 1:30 away, or 1:29 a minute later, and a past or unreadable end gives 0:00.
it.each([
  ['2026-05-01T11:30:00Z', 0, 1, 30],
  ['2026-05-01T11:30:00Z', 60_000, 1, 29],
  ['2026-05-01T09:00:00Z', 0, 0, 0],
  ['never', 0, 0, 0],
])('counts the time until %s, %i ms after the answer', (endsAt, elapsedMs, hours, minutes) => {
  expect(formatConsultationTimeLeft(endsAt, '2026-05-01T10:00:00Z', 5 + elapsedMs, 5)).toEqual({
    hours,
    minutes,
  });
});

it('leads into the only consultation, and to the list for more', () => {
  // The cast allows a partial item, which has just the fields the voice route reads.
  const call = { type: 'voice', voiceSessionId: 's' } as OngoingConsultationItem;
  expect([[], [call], [call, call]].map(resolveOngoingConsultationsEntryRoute)).toEqual([
    null,
    { pathname: '/realtime-call-room', params: { action: 'join', sessionId: 's' } },
    '/ongoing-consultations',
  ]);
});
