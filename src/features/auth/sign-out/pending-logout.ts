import { secureStore } from '@/platform/secure-store';
import { logoutAuthSession } from '@/services/auth';
import { createPendingLogouts } from './create-pending-logouts';

export const {
  queue: queuePendingAuthLogout,
  retry: retryPendingAuthLogout,
  forget: forgetPendingAuthLogouts,
} = createPendingLogouts({
  storage: secureStore,
  async logout(refreshToken) {
    // Taking this device back from the first user's pushes needs the session that the logout ends.
    await import('@/features/push/public/push-platform')
      .then((push) => push.retryPendingTimPushLiveReminderUnbinds())
      .catch(() => {});
    return logoutAuthSession(refreshToken);
  },
});
