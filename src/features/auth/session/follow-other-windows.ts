import { secureStore } from '@/platform/secure-store';
import { captureAuthGeneration } from '@/services/auth';
import { followStoredSession, getUserId } from '@/store/auth.store';
import { signOutSteps } from '@/store/sign-out-steps';
import { runStep } from '../sign-out/create-sign-out';

// A browser has one session, whichever of its windows signs in or out.
export function followOtherWindows(): void {
  let isClearing = false;

  async function follow() {
    const userId = getUserId();
    if (isClearing || followStoredSession() !== 'ended') return;
    isClearing = true;
    // The window that signed out sees to the server and to the stored records.
    const ended = { userId, isCurrent: captureAuthGeneration().isCurrent };
    const steps = [...signOutSteps].filter((step) => !step.beforeLogout);
    await Promise.allSettled(steps.map((step) => runStep(step, ended)));
    isClearing = false;
    await follow();
  }

  secureStore.subscribe(() => void follow());
}
