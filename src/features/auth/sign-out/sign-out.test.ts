/*
 * Tests the queue of refresh tokens and the sign-out that fills it, joined through a storage kept
 * in memory. The first group drives createPendingLogouts alone, with a logout that refuses chosen
 * tokens. The second runs createSignOut on a real queue and reads the order of its effects from
 * one list of events, while a slow step holds until the test lets it finish.
 */
import type { AuthSession } from '@orlavo/shared-types/auth';
import { authLogoutRequestSchema } from '@orlavo/shared-types/auth';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { createPendingLogouts } from './create-pending-logouts';
import { createSignOut } from './create-sign-out';

const session = (token: string) =>
  ({ accessToken: `access-${token}`, refreshToken: token, user: { id: 'user-1' } }) as AuthSession;

let stored: Map<string, string>;
const storage = {
  get: (key: string) => stored.get(key) ?? null,
  set: (key: string, value: string) => void stored.set(key, value),
  remove: (key: string) => void stored.delete(key),
};
/**
 * The raw stored text, or undefined once the queue is empty, since an empty list removes the key.
 */
const queued = () => stored.get('auth.pending-logout');

beforeEach(() => {
  stored = new Map();
});

describe('the queue of sessions to revoke', () => {
  it('passes over tokens that are refused for good and stops where waiting helps', async () => {
    // Too long for the request schema, so parse throws a ZodError before anything is sent. The
    // queue takes that as final and drops the token.
    const tooLong = 'x'.repeat(4097);
    // 401 is final, so "dead" leaves the queue. 503 may pass, so the run stops at "busy" and keeps
    // it together with "last" behind it.
    const answers: Record<string, unknown> = { dead: { status: 401 }, busy: { status: 503 } };
    const logout = vi.fn(async (refreshToken: string) => {
      authLogoutRequestSchema.parse({ refreshToken });
      if (answers[refreshToken]) throw answers[refreshToken];
    });
    const logouts = createPendingLogouts({ storage, logout });
    for (const token of ['dead', tooLong, 'good', 'busy', 'last']) logouts.queue(token);

    await expect(logouts.retry()).rejects.toEqual({ status: 503 });
    expect(queued()).toBe('["busy","last"]');
    answers.busy = undefined;
    expect(await logouts.retry()).toBe(true);
    expect(queued()).toBeUndefined();
  });

  it('sends what is queued during a run once, in the same run', async () => {
    const sent: string[] = [];
    const logouts = createPendingLogouts({
      storage,
      logout: async (token) => {
        // Queued while "old" is still being sent. The run reads the storage again after each
        // token, so it finds "new" without another retry.
        if (token === 'old') logouts.queue('new');
        sent.push(token);
      },
    });
    // Plain text instead of a JSON list, which the queue reads as a single token.
    stored.set('auth.pending-logout', 'old');
    // The second call gets the promise of the first, so no token goes out twice.
    await Promise.all([logouts.retry(), logouts.retry()]);
    expect(sent).toEqual(['old', 'new']);
  });
});

describe('ending the session', () => {
  function signedIn({ beforeLogout = false } = {}) {
    let current: AuthSession | null = session('t3');
    const events: string[] = [];
    // Replaced at once by the resolver of loading. Until a test calls it, the clean-up step stays
    // unfinished.
    let finishLoading = () => {};
    const loading = new Promise<void>((resolve) => {
      finishLoading = resolve;
    });
    const { clearAuthenticatedAppState: signOut } = createSignOut({
      getSession: () => current,
      clearAuthSession: async () => {
        // Records the queue at the moment of clearing, which shows whether the token was stored
        // before the session went.
        events.push(`cleared with ${queued()} queued`);
        current = null;
      },
      // True while nobody is signed in. After signInAgain it turns false, and steps that haven't
      // started yet are skipped.
      captureAuthGeneration: () => ({ isCurrent: () => current === null }),
      pendingLogouts: createPendingLogouts({
        storage,
        logout: async (token) => void events.push(`logout ${token}`),
      }),
      logout: async () => {},
      removeSessionRecords: () => {},
      steps: [
        { run: () => Promise.reject(new Error('no such chunk')), beforeLogout },
        {
          beforeLogout,
          async run({ userId }) {
            events.push(`clean up ${userId}`);
            await loading;
          },
        },
      ],
      showAlert: (alert) => events.push(`alert ${alert}`),
    });
    const signInAgain = () => {
      current = session('t4');
    };
    return { signOut, events, signInAgain, finishLoading };
  }

  it('queues the token before the session is gone, then revokes all in order', async () => {
    stored.set('auth.pending-logout', '["t1","t2"]');
    const { signOut, events, finishLoading } = signedIn();
    void signOut();
    finishLoading();
    // Readable without waiting, because signOut queues and clears before its first await.
    expect(events[0]).toBe('cleared with ["t1","t2","t3"] queued');
    await expect.poll(() => queued()).toBeUndefined();
    expect(events.filter((event) => event.startsWith('logout'))).toEqual([
      'logout t1',
      'logout t2',
      'logout t3',
    ]);
    await expect.poll(() => events).toContain('clean up user-1');
  });

  it.each([
    [true, []],
    [false, ['logout t3']],
  ])('holds the logout for a slow step if it asks for that (%s)', async (beforeLogout, sent) => {
    // The other step always rejects, so this also shows that a failed step doesn't keep the logout
    // from going out.
    const { signOut, events, finishLoading } = signedIn({ beforeLogout });
    await signOut();
    await expect.poll(() => events).toContain('clean up user-1');
    expect(events.filter((event) => event.startsWith('logout'))).toEqual(sent);
    finishLoading();
    await expect.poll(() => events).toContain('logout t3');
  });

  it('ends a session once on the word of its own request, and tells why', async () => {
    const { signOut, events, signInAgain, finishLoading } = signedIn();
    const refusal = { code: 'REFRESH_TOKEN_INVALID' };
    // Neither call names the held token access-t3: one carries an older token, the other none.
    // Both must leave the session alone.
    await signOut(refusal, { accessToken: 'access-t2' });
    await signOut(refusal, {});
    expect(events).toEqual([]);

    await signOut(refusal, { accessToken: 'access-t3' });
    signInAgain();
    finishLoading();
    await signOut(refusal, { accessToken: 'access-t3' });
    // The steps' turn, in which they find the next user.
    await new Promise((resolve) => setTimeout(resolve));
    // No logout and nothing queued, as a forced end doesn't send the refresh token. No clean-up
    // either, as t4 had signed in before the steps' turn, and the late refusal for t3 adds no
    // second alert.
    expect(events).toEqual(['cleared with undefined queued', 'alert expired']);
  });
});
