export { followOtherWindows } from '../session/follow-other-windows';
export { leaveServer } from '../sign-out/leave-server';
export { retryPendingAuthLogout } from '../sign-out/pending-logout';
export { clearAuthenticatedAppState } from '../sign-out/sign-out';
