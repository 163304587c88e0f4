/*
 * Checks the room's rules without opening a room: which state wins, what the progress shows, how
 * rows and day labels come out, and when a chart, a question or a review is offered. States come
 * from stateOf and message contexts from about, so each test names just the values that its rule
 * depends on.
 */
import type { MasterChatMessageContext } from '@orlavo/shared-types/master-chat';
import { expect, it } from 'vitest';
import { buildMessageChartRoute } from '@/features/message-context/public/context';
import { fitDetails, invitesReview, needsEndConfirmation } from './flows/flow-rules';
import { buildRows, formatDateDivider } from './list/rows';
import { readProgress } from './progress';
import { chooseConsultationState } from './state/consultation-state';
import { stateOf } from './testing/consultation';

/**
 * Each letter becomes one profile, so 'BC' is a context about two people, B and C.
 */
const about = (people: string, analysisMode = 'natal') =>
  ({ analysisMode, profiles: [...people].map((id) => ({ id })) }) as MasterChatMessageContext;

it('never revives an order, and never takes an older state', () => {
  const ended = stateOf('ENDED');
  const another = stateOf('ACTIVE', { orderId: 'B', at: 1 });
  expect(chooseConsultationState(ended, stateOf('ACTIVE', { at: 1 }))).toBe(ended);
  // Equal content has to give back the held object itself, because toBe compares identity.
  expect(chooseConsultationState(ended, stateOf('ENDED'))).toBe(ended);
  expect(chooseConsultationState(ended, another)).toBe(another);
  expect(chooseConsultationState(another, stateOf('ENDED', { orderId: 'B', at: -1 }))).toBe(another);
});

it('counts down to the first reply, then to the end', () => {
  expect(readProgress(stateOf('ACTIVE')).timeLeft?.totalSeconds).toBe(90);
  expect(readProgress(stateOf('ACTIVE', { at: 2 })).timeLeft?.totalSeconds).toBe(0);
  // From the first reply on, the current step's end is the deadline. Two replies making 40 percent
  // means a maximum of five.
  expect(readProgress(stateOf('ACTIVE', { replies: 2 }))).toMatchObject({
    percent: 40,
    timeLeft: { hours: 2, minutes: 5 },
  });
});

it('shows a card where the person changes, whatever pair comes between', () => {
  const rows = buildRows(
    ['A', 'BC', 'A', 'B', 'A'].map((people, timestamp) => ({
      id: `${timestamp}`,
      text: '',
      sender: 'self',
      status: 'sent',
      timestamp,
      context: about(people),
    })),
  );
  // The pair at index 1 gets no card and doesn't count as a change, so the A after it gets none
  // either. B and the last A do.
  expect(rows.map(({ cardProfile }) => cardProfile?.id ?? '-').join('')).toBe('A--BA');
  expect(rows.filter(({ isLatestCard }) => isLatestCard)).toEqual([rows[4]]);
});

it('names a day as briefly as it can', () => {
  const labelOf = (year: number, day: number) =>
    formatDateDivider(+new Date(year, 2, day), new Date(2024, 2, 8, 23));
  expect([labelOf(2024, 8), labelOf(2024, 7), labelOf(2023, 8)]).toEqual(['Today', '03-07', '2023-03-08']);
});

it('opens a chart only with the people that it takes', () => {
  expect(buildMessageChartRoute({ context: about('A', 'synastry') })).toBeNull();
  expect(buildMessageChartRoute({ context: about('AB', 'hepan') })).toMatchObject({
    pathname: '/bazi',
    params: { tab: 'match', consultationScope: 'pair' },
  });
});

it.each([
  [0, false, false],
  [2, true, true],
  [5, false, true],
])('after %i replies, asks before the end: %s, and for a review: %s', (replies, confirms, reviews) => {
  expect(needsEndConfirmation(stateOf('ACTIVE', { replies }))).toBe(confirms);
  expect(invitesReview(stateOf('ENDED', { replies }))).toBe(reviews);
});

it("cuts a report's details between characters", () => {
  // The emoji is two UTF-16 units long, so a cut after 500 units would leave half of it.
  expect(fitDetails(`${'a'.repeat(499)}🙂`)).toBe('a'.repeat(499));
});
