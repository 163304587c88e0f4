/*
 * Sends funnel events straight to the attribution SDK, without a ledger or a retry, and copies
 * those that were taken to the crash reporter. An event passes through track, which looks up its
 * token and turns a missing token or a throw into false, and then through mirrorToCrashReporter,
 * whose own failures stay in the console. A login is the exception: it goes to the crash reporter
 * alone.
 */
import type { AuthSession } from '@orlavo/shared-types/auth';
import { attribution } from '@/platform/attribution';
import { crashReporter } from '@/platform/crash-reporter';
import { getAuthDeviceContext } from '@/services/auth';
import { ADJUST_EVENT_NAMES, type AdjustEventKey, getAdjustEventToken } from './event-tokens';

// The events of builds that aren't published on Google Play. Each answers whether the SDK took it.
export async function trackAdjustAppActivated({
  provider,
}: {
  userEmail?: string | null;
  provider?: string | null;
} = {}): Promise<boolean> {
  return trackAndMirror('appActivated', { provider });
}

export async function trackAdjustLoginSucceeded(session: AuthSession): Promise<true> {
  await mirrorToCrashReporter('loginSucceeded', session.user.provider);
  return true;
}

export async function trackAdjustRegistrationCompleted(session: AuthSession): Promise<boolean> {
  // Any other onboarding entry sends nothing and answers false.
  if (session.onboardingEntry !== 'new_user_onboarding') return false;
  // Both events are tried whatever becomes of the first. If just the non-unique one is taken, the
  // crash reporter still hears of the registration, yet the answer is false, since it speaks for
  // the unique event.
  const isUniqueTaken = track('registrationCompleted');
  const isNonUniqueTaken = track('registrationCompletedNonUnique');
  if (isUniqueTaken || isNonUniqueTaken) {
    await mirrorToCrashReporter('registrationCompleted', session.user.provider);
  }
  return isUniqueTaken;
}

export const trackAdjustRegistrationProfileEntrySubmitted = ({
  deduplicationId,
}: {
  deduplicationId: string;
}): Promise<boolean> => trackAndMirror('registrationProfileEntrySubmitted', { deduplicationId });

async function trackAndMirror(
  event: AdjustEventKey,
  { provider, deduplicationId }: { provider?: string | null; deduplicationId?: string },
): Promise<boolean> {
  const isTaken = track(event, deduplicationId);
  if (isTaken) await mirrorToCrashReporter(event, provider);
  return isTaken;
}

function track(event: AdjustEventKey, deduplicationId?: string): boolean {
  const eventToken = getAdjustEventToken(event);
  if (!eventToken) return false;
  try {
    // Without an id the key is left out altogether rather than passed as undefined.
    attribution.trackEvent({ eventToken, ...(deduplicationId && { deduplicationId }) });
    return true;
  } catch (error) {
    console.warn(`Failed to track Adjust event: ${event}`, error);
    return false;
  }
}

async function mirrorToCrashReporter(event: AdjustEventKey, provider?: string | null): Promise<void> {
  // Collecting the device context can fail too. Catching it here keeps the caller's answer about
  // the SDK intact.
  try {
    const { deviceId, platform, appVersion, buildVersion } = await getAuthDeviceContext();
    const name = ADJUST_EVENT_NAMES[event];
    const eventToken = getAdjustEventToken(event);
    crashReporter.captureEvent({
      message: `adjust.${name}`,
      level: 'info',
      tags: {
        service: 'app',
        surface: 'adjust',
        adjust_event: name,
        adjust_provider: provider ?? 'unknown',
      },
      contexts: {
        adjust_event: { eventToken },
        auth_device: { deviceId, platform, appVersion, buildVersion },
      },
      extra: { eventToken, provider },
    });
  } catch (error) {
    console.warn(`Failed to report Adjust event to Sentry: ${event}`, error);
  }
}
