/*
 * Runs the ticket hook against a mocked service to show that a result belongs to one pair of user
 * and ticket. One test changes the ticket after a refusal, the other changes the user while an
 * answer is still open.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { createElement } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { queryClient } from '@/core/query-client';
import { renderHook } from '@/core/testing/render-hook';
import { signInAs } from '@/store/testing/device';
import { useWebLoginTicket } from './use-web-login-ticket';

const FIRST = `wlt_${'a'.repeat(32)}`;
const SECOND = `wlt_${'b'.repeat(32)}`;

/**
 * Hoisted because vi.mock is moved above the imports and its factory needs this object.
 */
const server = vi.hoisted(() => ({
  scanWebLoginTicket: vi.fn(),
  confirmWebLoginTicket: vi.fn(),
  cancelWebLoginTicket: vi.fn(),
}));
vi.mock('./web-login.service', () => server);

beforeEach(() => {
  vi.useFakeTimers();
  signInAs('lin');
  // Each scan expires 60 seconds from the fake clock's present, so the ticket is still open when a
  // test submits.
  server.scanWebLoginTicket.mockReset().mockImplementation(async (ticketId: string) => ({
    ticketId,
    expiresAt: new Date(Date.now() + 60_000).toISOString(),
  }));
});
afterEach(() => void vi.useRealTimers());

async function scan(ticketId: string) {
  const hook = renderHook(useWebLoginTicket, (children) =>
    createElement(QueryClientProvider, { client: queryClient }, children),
  );
  await hook.render(ticketId);
  // Lets the scan's answer arrive, without which submit would do nothing.
  await hook.wait(1);
  return hook;
}

test('keeps a refusal to the ticket that was refused', async () => {
  const hook = await scan(FIRST);
  const refusal = { code: 'WEB_LOGIN_TICKET_STATE_CONFLICT' };
  server.confirmWebLoginTicket.mockRejectedValueOnce(refusal);
  // Rendered again for a submit that has seen the ticket: each render makes a new one that closes
  // over its own values.
  const { submit } = await hook.render(FIRST);
  expect(await hook.act(() => submit('confirm'))).toMatchObject({ error: refusal, outcome: undefined });

  await hook.render(SECOND);
  expect(await hook.wait(1)).toMatchObject({ error: null, ticket: { ticketId: SECOND } });
});

test('shows nobody else what came of a sign-in, and scans anew for them', async () => {
  const hook = await scan(FIRST);
  let answer = () => {};
  server.confirmWebLoginTicket.mockReturnValueOnce(new Promise<void>((resolve) => (answer = resolve)));
  const { submit } = await hook.render(FIRST);
  await hook.act(() => submit('confirm'));
  await hook.act(() => signInAs('chen'));
  // The answer for the first user arrives after the second has signed in, so it is stored under a
  // pair that no longer matches. The second scan comes from the user id in the query key.
  await hook.act(() => answer());
  expect(await hook.wait(1)).toMatchObject({ outcome: undefined, isSubmitting: false });
  expect(server.scanWebLoginTicket).toHaveBeenCalledTimes(2);
});
