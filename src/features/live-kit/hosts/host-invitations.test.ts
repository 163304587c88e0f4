/*
 * Checks when the host hears about an invitation that could not be sent or withdrawn. The co-host
 * store is filled by hand, the native bridge is a fake, and the toast store shows what was said.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { loadLiveTexts } from '@/i18n';
import { useToastStore } from '@/store/toast.store';
import { holdNextCall, nativeCalls } from '../testing/native';
import { clearToasts } from '../toasts';
import { coHostStore } from './co-host-state';
import { inviteHost, withdrawInvitation } from './host-invitations';

vi.mock('@/platform/live-bridge', () => import('../testing/native'));

beforeAll(loadLiveTexts);

const LINA = { liveID: 'lina', userID: 'lina' };
const toast = () => useToastStore.getState().toast?.message;

// Every case starts with one pending invitation to Lina and no toast left from the case before.
beforeEach(() => {
  vi.clearAllMocks();
  clearToasts();
  coHostStore.setState('own', { invitees: [LINA], connected: [] });
});

test.each([
  ['is still pending', [], 'Could not withdraw the invitation. Try again.'],
  ['was accepted meanwhile', [LINA], undefined],
])('a refused withdrawal of an invitation that %s', async (_case, connected, told) => {
  // Holds the native answer back, so the connection can change between the withdrawal's sending
  // and its refusal. Lina stays among the invitees in both cases; being connected as well is what
  // silences the toast.
  const answer = holdNextCall();
  const withdrawal = withdrawInvitation('own', 'lina', () => true);
  coHostStore.setState('own', { connected });
  answer({ code: 1, message: 'Refused' });
  await withdrawal;
  expect(toast()).toBe(told);
});

test('invites nobody while viewers wait for a seat', () => {
  expect(inviteHost('own', 'lina', true)).toBe(false);
  expect([toast(), nativeCalls()]).toEqual(['Host is busy, try later', []]);
});
