import { secureStore } from '@/platform/secure-store';
import { logoutAuthSession } from '@/services/auth';
import { createPendingLogouts } from './create-pending-logouts';

export const {
  queue: queuePendingAuthLogout,
  retry: retryPendingAuthLogout,
  forget: forgetPendingAuthLogouts,
} = createPendingLogouts({
  storage: secureStore,
  logout: logoutAuthSession,
});
