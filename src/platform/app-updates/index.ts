import { restartApp } from '../restart';

/** What is known of the script bundle that runs. */
export interface RunningUpdate {
  runtimeVersion: string | null;
  channel: string | null;
  updateId: string | null;
  isEmbeddedLaunch: boolean;
  isEnabled: boolean;
  isEmergencyLaunch: boolean;
  emergencyLaunchReason: string | null;
  createdAt: Date | null;
  checkAutomatically: string | null;
  launchDuration: number | null;
}

export interface AppUpdates {
  running: RunningUpdate;
  check(): Promise<{ isAvailable: boolean; isRollBackToEmbedded: boolean; reason?: string }>;
  fetch(): Promise<{ isNew: boolean; isRollBackToEmbedded: boolean }>;
  /** Starts the newest bundle that was fetched. */
  reload(): Promise<void>;
}

// The app comes whole from its store or its site, and no service delivers bundles to it. One that does must check
// a bundle's signature before it runs.
export const appUpdates: AppUpdates = {
  running: {
    runtimeVersion: null,
    channel: null,
    updateId: null,
    isEmbeddedLaunch: true,
    isEnabled: false,
    isEmergencyLaunch: false,
    emergencyLaunchReason: null,
    createdAt: null,
    checkAutomatically: null,
    launchDuration: null,
  },
  check: async () => ({
    isAvailable: false,
    isRollBackToEmbedded: false,
    reason: 'This build takes no updates.',
  }),
  fetch: async () => ({ isNew: false, isRollBackToEmbedded: false }),
  reload: async () => restartApp(),
};
