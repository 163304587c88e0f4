/*
 * Checks whether a wallet is still stored when the session changes while its request is under way.
 * The mocked apiPost runs `server.meanwhile` before it answers, so each case makes its change
 * while refreshBillingSnapshot is waiting.
 */
import type { AuthSession } from '@orlavo/shared-types/auth';
import { expect, test, vi } from 'vitest';
import { clearAuthSession, setAuthSession, updateAuthSession } from '@/store/auth.store';
import { clearBillingState, useBillingStore } from '@/store/billing.store';
import { refreshBillingSnapshot } from './billing.service';

/**
 * vi.mock is moved above the imports, so what its factory uses has to be created by vi.hoisted.
 */
const server = vi.hoisted(() => ({ meanwhile: async (): Promise<unknown> => null }));

vi.mock('@/services/api', async (original) => ({
  ...(await original()),
  apiPost: () => server.meanwhile().then(() => ({ walletSnapshot: {} })),
}));
vi.mock('@orlavo/shared-types/billing', async (original) => ({
  ...(await original()),
  appBootstrapResponseSchema: { parse: (answer: unknown) => answer },
}));

const sessionOf = (id: string) => ({ user: { id }, accessToken: 'a', refreshToken: 'r' }) as AuthSession;
const signIn = (id: string) => setAuthSession(sessionOf(id));

// The user id alone doesn't decide: lin with new tokens keeps the wallet, lin after a new sign-in
// doesn't.
test.each([
  ['the tokens were replaced', true, () => updateAuthSession(sessionOf('lin'))],
  ['its owner signed out', false, () => clearAuthSession()],
  ['somebody else signed in', false, () => signIn('chen')],
  ['its owner signed in anew', false, () => signIn('lin')],
])('a wallet that arrives after %s is stored: %s', async (_, isStored, meanwhile) => {
  await signIn('lin');
  // Starts from null, so that bootstrapData shows whether this refresh stored anything.
  clearBillingState();
  server.meanwhile = async () => meanwhile();
  await refreshBillingSnapshot();
  expect(useBillingStore.getState().bootstrapData !== null).toBe(isStored);
});
