/*
 * Decides from the build settings whether attribution may run, and wraps the SDK's start and its
 * on-off switch so that failures come back as false. initializeAdjustSdk builds the config first;
 * without one the SDK isn't called, and the optional callback hears why.
 */
import { buildSettings } from '@/core/build-settings';
import { appInfo } from '@/platform/app-info';
import { type AttributionCallbacks, type AttributionConfig, attribution } from '@/platform/attribution';

type AdjustInitializationFailure = 'missing-token' | 'disabled' | 'sdk-call-failed';

export interface AdjustSdkOptions extends AttributionCallbacks {
  onInitializationFailure?: (reason: AdjustInitializationFailure) => void;
}

const isSwitchedOn = () => buildSettings.adjustSwitch === '1';

export const isAdjustConfigured = (): boolean => isSwitchedOn() && buildSettings.adjustAppToken !== null;

/**
 * The null check matters when neither id is set: two nulls would otherwise count as a match.
 */
export const isAdjustGooglePlayApp = (): boolean =>
  appInfo.platform === 'android' &&
  appInfo.applicationId !== null &&
  appInfo.applicationId === buildSettings.googlePlayApplicationId;

export function createAdjustSdkConfig(callbacks: AttributionCallbacks = {}): AttributionConfig | null {
  const { adjustAppToken, adjustEnvironment } = buildSettings;
  if (!isSwitchedOn() || !adjustAppToken) return null;
  // Letter case doesn't matter, so PRODUCTION counts. A missing or different value means the
  // sandbox with verbose logs.
  const isProduction = adjustEnvironment?.toLowerCase() === 'production';
  return {
    ...callbacks,
    appToken: adjustAppToken,
    environment: isProduction ? 'production' : 'sandbox',
    logLevel: isProduction ? 'info' : 'verbose',
  };
}

// Answers whether the SDK started.
export function initializeAdjustSdk({
  onInitializationFailure,
  ...callbacks
}: AdjustSdkOptions = {}): boolean {
  const fail = (reason: AdjustInitializationFailure) => {
    // A throw in the callback is dropped, so the answer stays false.
    try {
      onInitializationFailure?.(reason);
    } catch {}
    return false;
  };
  try {
    const config = createAdjustSdkConfig(callbacks);
    // No config has two causes; with the switch on, what is missing must be the token.
    if (!config) return fail(isSwitchedOn() ? 'missing-token' : 'disabled');
    attribution.initialize(config);
    return true;
  } catch (error) {
    console.warn('Failed to initialize Adjust SDK', error);
    return fail('sdk-call-failed');
  }
}

export function setAdjustSdkEnabled(isEnabled: boolean): boolean {
  try {
    attribution.setEnabled(isEnabled);
    return true;
  } catch (error) {
    console.warn('Failed to update Adjust SDK enabled state', error);
    return false;
  }
}
