/*
 * Checks what a master reads when their own connection failed but a settlement exists: a
 * customer's hang-up is named with its length, while another reason falls back to the failure
 * notice.
 */
import { expect, it, vi } from 'vitest';
import { showDialog } from '@/platform/dialogs';
import type { CallEnd } from '../session/dependencies';
import { INITIAL_CALL_STATE } from '../session/state';
import { tellHowItEnded } from './tell-how-it-ended';

vi.mock('expo-router', () => ({ router: {} }));
vi.mock('@/platform/dialogs', () => ({ showDialog: vi.fn() }));

it.each([
  ['USER_HANGUP', 'summary.endedBy.customer', 'summary.rows.connectedTime 00:04'],
  ['MASTER_HANGUP', 'room.failure.gone', undefined],
] as const)(
  'tells a master whose connection broke of a call that ended by %s',
  (endReason, title, message) => {
    // Both rows last 4 seconds, yet only the first shows 00:04: the set failure hides the length
    // unless the customer ended the call.
    const settlement = {
      order: { startedAt: '2026-01-01T00:00:00Z', endReason },
      settlementSnapshot: { voiceDurationSec: 4 },
    } as CallEnd['settlement'];
    const call = {
      ...INITIAL_CALL_STATE,
      failure: 'connection',
      counterpart: { name: 'Lin' },
    } as CallEnd['call'];
    tellHowItEnded({ isOwnEnd: false, settlement, call });
    expect(showDialog).toHaveBeenCalledWith(expect.objectContaining({ title, message }));
  },
);
