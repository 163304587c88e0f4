export { followOtherWindows } from '../services/follow-other-windows';
export { leaveServer } from '../services/leave-server';
export { retryPendingAuthLogout } from '../services/pending-logout';
export { clearAuthenticatedAppState } from '../services/sign-out';
