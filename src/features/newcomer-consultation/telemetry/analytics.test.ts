/*
 * Checks what reaches the analytics call once names are mapped and filtered.
 */
import { expect, it, vi } from 'vitest';
import { trackAnalyticsEvent } from '@/core/analytics';
import { trackNewcomerConsultation } from './analytics';

vi.mock('@/core/analytics', () => ({ trackAnalyticsEvent: vi.fn() }));

// Both spellings become master_id, so the entry written last remains. The action among the
// parameters isn't an allowed name and can't replace 'call_end'.
it('sends the allowed parameters alone, the later of two spellings winning', () => {
  trackNewcomerConsultation('call_end', {
    masterId: 'first',
    master_id: 'second',
    sessionId: 's',
    action: 'other',
    phone: '+60',
  });
  expect(trackAnalyticsEvent).toHaveBeenCalledWith('newcomer_consultation', {
    action: 'call_end',
    master_id: 'second',
    session_id: 's',
  });
});
