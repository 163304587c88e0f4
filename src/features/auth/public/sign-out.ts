export { leaveServer } from '../services/leave-server';
export { retryPendingAuthLogout } from '../services/pending-logout';
export { clearAuthenticatedAppState } from '../services/sign-out';
