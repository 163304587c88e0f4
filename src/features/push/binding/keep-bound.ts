import { subscribeAppActivity } from '@/platform/app-state';
import { ensurePushNotificationPermission, hasSystemAsked } from '../device/permission';
import { registerTimPushLiveReminderForCurrentUser } from './binding';

const FIRST_RETRY_MS = 15_000;
const MAX_RETRIES = 5;

/** Binds the device now and on every return to the front. Gives back its own end. */
export function keepBound(locale: string, onNotificationsOff: () => void): () => void {
  let isRunning = true;
  let failures = 0;
  let retry: ReturnType<typeof setTimeout> | undefined;

  async function attempt() {
    clearTimeout(retry);
    try {
      const isBound = await registerTimPushLiveReminderForCurrentUser(locale);
      failures = 0;
      if (isBound) return;
    } catch {
      clearTimeout(retry);
      if (isRunning && failures < MAX_RETRIES) retry = setTimeout(attempt, FIRST_RETRY_MS * 2 ** failures++);
    }
    // The system may be asking at this moment.
    const isPermitted = await ensurePushNotificationPermission().catch(() => true);
    // Whoever has just said no to it isn't asked again before the next start.
    if (isRunning && !isPermitted && !hasSystemAsked()) onNotificationsOff();
  }

  void attempt();
  const unsubscribe = subscribeAppActivity((activity) => activity === 'active' && void attempt());
  return () => {
    isRunning = false;
    clearTimeout(retry);
    unsubscribe();
  };
}
