import { useAuthStore } from '@/store/auth.store';
import { forgetPendingAuthLogouts } from './pending-logout';
import { clearAuthenticatedAppState, sendUnheardLogouts } from './sign-out';

// Goes before a change to another server, which must never see a token of this one. Tokens that this
// server can't be asked to revoke now are dropped: sent later, they would reach the other.
export async function leaveServer(): Promise<void> {
  if (useAuthStore.getState().authSession) await clearAuthenticatedAppState();
  await sendUnheardLogouts();
  forgetPendingAuthLogouts();
}
