/*
 * Sends a visit at once and then every 60 seconds while a signed-in user is being reported, and
 * one event for a page that counts.
 */
import type { UserBehaviorKind } from '@orlavo/shared-types/behavior';
import { usePathname } from 'expo-router';
import { useEffect } from 'react';
import { startPolling } from '@/core/time/polling';
import { flushUserBehavior, sendUserBehaviorEvent, setUserBehaviorEnabled } from '@/services/behavior';
import { useUserId } from '@/store/auth.store';

const VISIT_INTERVAL = 60_000;

const KINDS_BY_PATH: Record<string, UserBehaviorKind> = {
  '/report-preview': 'report_preview',
  '/soulmate-portrait': 'report_preview',
  '/master-chat/consult': 'master_consultation',
  '/master-voice-call-consult': 'master_consultation',
};

function sendVisit() {
  sendUserBehaviorEvent('visit');
  flushUserBehavior();
}

// While it is enabled, the signed-in user's visits and the pages that count are reported.
export function useUserBehaviorLifecycle(enabled: boolean): void {
  const userId = useUserId();
  // Undefined when disabled as well as when signed out, so one value gates both effects, and a
  // change of user restarts them.
  const reportedUserId = enabled ? userId : undefined;
  const pathname = usePathname();

  useEffect(() => {
    if (!reportedUserId) return;
    setUserBehaviorEnabled(true);
    const stop = startPolling({ intervalMs: VISIT_INTERVAL, immediately: true, run: sendVisit });
    return () => {
      stop();
      setUserBehaviorEnabled(false);
    };
  }, [reportedUserId]);

  // Runs after the effect above, so sending is already enabled. Paths match exactly, and one that
  // isn't in the table sends nothing.
  useEffect(() => {
    const kind = KINDS_BY_PATH[pathname];
    if (reportedUserId && kind) sendUserBehaviorEvent(kind);
  }, [reportedUserId, pathname]);
}
