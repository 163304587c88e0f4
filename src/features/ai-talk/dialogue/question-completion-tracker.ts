/*
 * Ties both reports of a question to the account signed in when the tracker was made, and drops
 * them once that session is no longer current.
 */
import { captureAuthGeneration } from '@/services/auth';
import { sendUserBehaviorEvent } from '@/services/behavior';

/** Reports one answered question, once. Nobody signed in: no tracker. */
export function createAdjustQuestionCompletionTracker(): ((sid: string) => void) | undefined {
  const generation = captureAuthGeneration();
  const { ownerUserId } = generation;
  if (!ownerUserId) return undefined;
  let isUsed = false;

  return (sid) => {
    if (isUsed || !sid.trim() || !generation.isCurrent()) return;
    // Set before the import, so a second call during loading reports nothing.
    isUsed = true;
    sendUserBehaviorEvent('ai_message');
    import('@/services/adjust')
      .then(({ trackAdjustConfirmedAiQuestion }) => {
        if (generation.isCurrent()) trackAdjustConfirmedAiQuestion({ ownerUserId, sid });
      })
      .catch(() => {});
  };
}
