import { isAnotherWindow, markWindow } from '@/platform/window-lock';

const IN_CALL = 'in-call';

/** Lets the browser's other windows know that this one shows a call's room. Gives back its own end. */
export const markCallRoom = (sessionId?: string | null): (() => void) =>
  markWindow(`${IN_CALL}.${sessionId}`);

/** In that session's room, or in any. */
export const isInCallInAnotherWindow = (sessionId?: string): Promise<boolean> =>
  isAnotherWindow(sessionId ? `${IN_CALL}.${sessionId}` : IN_CALL);
