export { followOtherWindows } from '../session/follow-other-windows';
export { leaveServer } from '../sign-out/leave-server';
export { clearAuthenticatedAppState, sendUnheardLogouts } from '../sign-out/sign-out';
