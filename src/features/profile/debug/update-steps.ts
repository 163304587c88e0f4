/*
 * Describes the update actions as data: each step carries its button texts and the work itself,
 * which answers with the status to show. Steps let errors through, and `failed` is the caller's
 * fallback text.
 */
import type { AppUpdates } from '@/platform/app-updates';

export interface UpdateStep {
  label: string;
  running: string;
  begun: string;
  failed: string;
  // Answers how it ended.
  take: (updates: AppUpdates) => Promise<string>;
}

export const UPDATE_STEPS: readonly UpdateStep[] = [
  {
    label: 'Check',
    running: 'Checking...',
    begun: 'Checking for update...',
    failed: 'Unable to check for update.',
    async take(updates) {
      // An available update is reported before a rollback, and the reason appears only when there
      // is neither.
      const { isAvailable, isRollBackToEmbedded, reason } = await updates.check();
      if (isAvailable) return 'Update available.';
      if (isRollBackToEmbedded) return 'Rollback to embedded update is available.';
      return `No update available: ${reason ?? 'unknown'}`;
    },
  },
  {
    label: 'Download',
    running: 'Downloading...',
    begun: 'Downloading update...',
    failed: 'Unable to download update.',
    async take(updates) {
      // Downloading doesn't apply anything: the result takes effect with the reload step.
      const { isNew, isRollBackToEmbedded } = await updates.fetch();
      if (isNew) return 'New update downloaded. Reload to apply.';
      return isRollBackToEmbedded ? 'Rollback downloaded. Reload to apply.' : 'No new update downloaded.';
    },
  },
  {
    label: 'Reload',
    running: 'Reloading...',
    begun: 'Reloading...',
    failed: 'Unable to reload update.',
    async take(updates) {
      await updates.reload();
      // Same text as `begun`, so the status stays put if this is reached before the app restarts.
      return 'Reloading...';
    },
  },
];
