import type { AuthSession } from '@orlavo/shared-types/auth';
import { getErrorCode } from '@/core/failure';
import type { EndedSession, SignOutStep } from '@/store/sign-out-steps';

interface FailedRequestContext {
  // The token that the failed request was sent with.
  accessToken?: string | null;
}

type SessionAlert = 'expired' | 'disabled';

const ALERTS_BY_CODE: Record<string, SessionAlert | undefined> = {
  REFRESH_TOKEN_INVALID: 'expired',
  ACCOUNT_DISABLED: 'disabled',
};

// A failure ends only the session that its own request was sent under.
const isHeldSession = (session: AuthSession | null, context?: FailedRequestContext): boolean =>
  Boolean(session?.accessToken) && (!context || context.accessToken === session?.accessToken);

// In the next turn, when the screens have seen the session go, and never from under the next user.
export async function runStep({ run }: SignOutStep, ended: EndedSession) {
  await new Promise((resolve) => setTimeout(resolve));
  if (ended.isCurrent()) await run(ended);
}

interface SignOutSetup {
  getSession(): AuthSession | null;
  clearAuthSession(): Promise<unknown>;
  captureAuthGeneration(): { isCurrent(): boolean };
  pendingLogouts: { queue(refreshToken: string): void; retry(): Promise<unknown> };
  logout(refreshToken: string): Promise<unknown>;
  removeSessionRecords(): void;
  steps: Iterable<SignOutStep>;
  showAlert(alert: SessionAlert): void;
}

// Ends the session: for the user, or because a failed request says so. The session is gone when the call
// returns; whatever else it leaves behind goes in the background.
export function createSignOut(setup: SignOutSetup) {
  let readyForLogout: Promise<unknown> = Promise.resolve();

  function queueLogout(refreshToken: string): () => Promise<unknown> {
    try {
      setup.pendingLogouts.queue(refreshToken);
      return setup.pendingLogouts.retry;
    } catch {
      return () => setup.logout(refreshToken);
    }
  }

  async function clearAuthenticatedAppState(error?: unknown, context?: FailedRequestContext): Promise<void> {
    const session = setup.getSession();
    const isForced = error !== undefined && error !== null;
    if (isForced && !isHeldSession(session, context)) return;

    const logout = !isForced && session?.refreshToken ? queueLogout(session.refreshToken) : null;
    const deletion = setup.clearAuthSession();
    const { isCurrent } = setup.captureAuthGeneration();
    const ended = { userId: session?.user.id, accessToken: session?.accessToken, isCurrent };
    // Side by side, and each may fail alone.
    const start = (beforeLogout: boolean) =>
      Promise.allSettled(
        [...setup.steps]
          .filter((step) => Boolean(step.beforeLogout) === beforeLogout)
          .map((step) => runStep(step, ended)),
      );
    readyForLogout = start(true);
    const removeRecords = async () => setup.removeSessionRecords();
    void Promise.allSettled([deletion, removeRecords(), start(false), readyForLogout.then(logout)]);

    const alert = isForced && ALERTS_BY_CODE[getErrorCode(error) ?? ''];
    if (alert) setup.showAlert(alert);
  }

  /** Tells the server of sessions that have ended without its knowledge. */
  const sendUnheardLogouts = () => readyForLogout.then(setup.pendingLogouts.retry).catch(() => {});

  return { clearAuthenticatedAppState, sendUnheardLogouts };
}
