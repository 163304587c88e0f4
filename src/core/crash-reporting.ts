/*
 * Starts the crash reporter from the build settings and attaches facts about the device and the
 * installation to its reports. Without a DSN it is not started. Flags at module level keep
 * repeated calls from doing their work again. The install source may come with the startup
 * diagnostics or later, on its own.
 */
import { appInfo } from '@/platform/app-info';
import { type CrashReporterOptions, crashReporter } from '@/platform/crash-reporter';
import { deviceDetails } from '@/platform/device-details';
import { buildSettings } from './build-settings';

interface StartupDiagnostics {
  buildProfile: string | null;
  installSource: string | null;
  isProdLikeBuild: boolean;
}

let hasStarted = false;
let hasSentSmokeTest = false;
let hasCapturedStartup = false;
let hasInstallSource = false;

const isOn = (setting: string | null) => ['1', 'true', 'yes', 'on'].includes(setting?.toLowerCase() ?? '');

/**
 * Returns null without a DSN, which the initializer takes as a reason not to start.
 */
export function getAppSentryInitOptions(): CrashReporterOptions | null {
  const { sentryDsn, sentryEnvironment, appEnvironment, appVariant, sentryRelease, sentryDist } =
    buildSettings;
  const { applicationId, version, buildNumber } = appInfo;
  if (!sentryDsn) return null;

  const versionName = applicationId && version ? `${applicationId}@${version}` : undefined;
  const release =
    sentryRelease ?? (versionName && buildNumber ? `${versionName}+${buildNumber}` : versionName);
  const dist = sentryDist ?? buildNumber;
  return {
    dsn: sentryDsn,
    environment: sentryEnvironment ?? appEnvironment ?? appVariant ?? 'development',
    ...(release && { release }),
    ...(dist && { dist }),
    tracesSampleRate: 0,
    tags: {
      service: 'app',
      ...(appVariant && { 'app.variant': appVariant }),
      ...(version && { 'app.version': version }),
      ...(buildNumber && { 'app.build': buildNumber }),
    },
  };
}

// Call it only once the user has consented.
export function initializeSentry(): void {
  const options = hasStarted ? null : getAppSentryInitOptions();
  if (!options) return;
  crashReporter.start(options);
  // Set only after the start has returned, so a start that throws can be tried again.
  hasStarted = true;
}

// Proves, in a build that asks for it, that reports arrive.
export function captureStartupSentrySmokeTest(): void {
  if (hasSentSmokeTest || !isOn(buildSettings.sentrySmokeTest) || !buildSettings.sentryDsn) return;
  hasSentSmokeTest = true;
  const triggeredAt = new Date().toISOString();
  const error = new Error(`Startup Sentry smoke test ${triggeredAt}`);
  // The name and the time in the message tell this error apart from real crashes and from other
  // runs.
  error.name = 'StartupSentrySmokeTestError';
  crashReporter.captureException(error, {
    tags: { surface: 'startup-smoke-test', service: 'app' },
    extra: { source: 'startup', triggeredAt },
  });
}

export function captureAndroidStartupDiagnostics({
  buildProfile,
  installSource,
  isProdLikeBuild,
}: StartupDiagnostics): void {
  if (hasCapturedStartup) return;
  // Set before anything is read, so the first call decides, even if it has no install source yet.
  hasCapturedStartup = true;
  // The first architecture listed is taken as the primary one; an empty list gives null and no
  // tag.
  const primaryAbi = deviceDetails.supportedCpuArchitectures[0] ?? null;
  if (installSource) {
    hasInstallSource = true;
    crashReporter.setTag('android.install_source', installSource);
  }
  if (buildProfile) crashReporter.setTag('android.build_profile', buildProfile);
  if (primaryAbi) crashReporter.setTag('android.primary_abi', primaryAbi);
  crashReporter.setTag('android.is_prod_like_build', String(isProdLikeBuild));
  // The device details are spread last, so a field of the same name there would replace one given
  // above.
  crashReporter.setContext('android_startup', {
    appVariant: buildSettings.appVariant,
    buildProfile,
    installSource,
    isProdLikeBuild,
    primaryAbi,
    ...deviceDetails,
  });
}

export function captureAndroidInstallSource(installSource: string | null): void {
  // Does nothing once a source is known, also from the startup diagnostics. A null leaves the flag
  // unset, so a later call can still deliver the source.
  if (hasInstallSource || !installSource) return;
  hasInstallSource = true;
  crashReporter.setTag('android.install_source', installSource);
  crashReporter.setContext('android_install_source', { installSource });
}
