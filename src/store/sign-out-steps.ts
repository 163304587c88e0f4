export interface EndedSession {
  userId?: string;
  accessToken?: string;
  /** False once somebody has signed in again: a step that waits asks before it clears anything. */
  isCurrent(): boolean;
}

export interface SignOutStep {
  run(ended: EndedSession): unknown;
  /** The server hears of the logout only when this step has settled, so the access token still works in it. */
  beforeLogout?: boolean;
}

export const signOutSteps = new Set<SignOutStep>();

/** Called beside the state that a sign-out must clear. Gives back its own end. */
export function onSignOut(run: SignOutStep['run'], options?: Omit<SignOutStep, 'run'>): () => void {
  const step = { run, ...options };
  signOutSteps.add(step);
  return () => void signOutSteps.delete(step);
}
