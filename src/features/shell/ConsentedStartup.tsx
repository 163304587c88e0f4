/*
 * Draws nothing and runs its work in effects, keyed to the consented session. Crash reporting
 * starts first; the push and attribution code is imported only after consent, so neither is loaded
 * from here without it.
 */
import { useEffect } from 'react';
import { buildSettings } from '@/core/build-settings';
import * as crashReporting from '@/core/crash-reporting';
import { getInstallReferrer } from '@/platform/install-referrer';
import { useAdjustTrackingLifecycle } from '@/services/adjust/use-adjust-tracking-lifecycle';
import { useConsentedPersonalInformationAuthSession } from '@/store/personal-information-consent';

const PROD_LIKE_PROFILES = ['production', 'preview-production-android'];

// Starts what waits for the user's consent: crash reports, push messages and attribution.
export function ConsentedStartup({ visibleOwnerUserId }: { visibleOwnerUserId: string | null }): null {
  const user = useConsentedPersonalInformationAuthSession()?.user;
  const isConsented = user !== undefined;
  const userEmail = user?.email ?? null;
  const provider = user?.provider ?? null;

  // Called in every render, as a hook must be, and switched by its argument: the pages in view
  // must belong to the consented user. A null owner turns it off.
  useAdjustTrackingLifecycle(isConsented && visibleOwnerUserId === user.id);

  // Keyed to consent alone, so a change from one consented user to another doesn't start it again.
  useEffect(() => {
    if (isConsented) startCrashReporting();
  }, [isConsented]);

  useEffect(() => {
    if (!isConsented) return;
    // An import can't be called off. The flag lets a late one end without effect after the
    // consent, the e-mail address or the provider has changed.
    let isCancelled = false;
    Promise.all([import('@/features/push/public/push-platform'), import('@/services/adjust')])
      .then(([push, adjust]) => {
        if (isCancelled) return;
        push.registerPushNotificationBackgroundHandler();
        // Not awaited and caught by itself, so a push failure doesn't keep attribution from
        // starting.
        push.initializePushNotificationPlatform().catch(() => {});
        // The build on Google Play reports through a runtime of its own.
        if (adjust.isAdjustGooglePlayApp() || !adjust.initializeAdjustSdk()) return;
        void adjust.trackAdjustAppActivated({ userEmail, provider });
      })
      .catch(() => {});
    return () => {
      isCancelled = true;
    };
  }, [isConsented, userEmail, provider]);

  return null;
}

function startCrashReporting() {
  const { buildProfile } = buildSettings;
  crashReporting.initializeSentry();
  crashReporting.captureStartupSentrySmokeTest();
  crashReporting.captureAndroidStartupDiagnostics({
    buildProfile,
    installSource: null,
    isProdLikeBuild: PROD_LIKE_PROFILES.includes(buildProfile ?? ''),
  });
  // The source arrives later than the diagnostics above, which go out with null, and is reported
  // by itself.
  getInstallReferrer().then(crashReporting.captureAndroidInstallSource, () => {});
}
