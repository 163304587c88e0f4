/*
 * Tests the API client against a server, session and clock that live in plain variables.
 * createWorld builds a fresh set before each test; a test picks the server's answers through the
 * transport mock, sends requests with get, and then checks what went out in sent and which hooks
 * were called.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { ApiError } from './api-error';
import { createApiClient } from './create-api-client';
import { type Transport, TransportFailure, type TransportRequest } from './transport';
import type { ApiClientHooks, ApiRequest } from './types';

const answer = (status: number, body: unknown = {}, headers: Record<string, string> = {}) => ({
  status,
  body,
  headers: new Headers(headers),
});

// A client whose server, session and clock a test controls.
function createWorld() {
  // The tests change these fields while requests are under way, and the hooks read them afresh
  // when called.
  const state = { now: 0, token: 'old', session: 1 };
  const sent: TransportRequest[] = [];
  const transport = vi.fn<Transport>(async () => answer(200));
  let requestCount = 0;
  const hooks = {
    getAuthToken: () => state.token,
    captureAuthSession: () => {
      // The session is copied at capture, so changing state.session later makes isCurrent answer
      // false for requests already under way.
      const { session } = state;
      return { isCurrent: () => session === state.session };
    },
    getRequestId: () => {
      requestCount += 1;
      return `request-${requestCount}`;
    },
    refreshAuthToken: vi.fn(async (): Promise<string | null> => {
      state.token = 'new';
      return 'new';
    }),
    onAuthFailure: vi.fn<NonNullable<ApiClientHooks['onAuthFailure']>>(),
    onUnhandledApiError: vi.fn(),
  };
  const client = createApiClient({
    baseUrl: 'https://server',
    now: () => state.now,
    transport: (request) => {
      // The headers are copied, so a later change to the same object can't alter the record of
      // what was sent.
      sent.push({ ...request, headers: new Headers(request.headers) });
      return transport(request);
    },
  });
  client.configure(hooks);
  const get = (options?: Partial<ApiRequest>) =>
    client.request({ method: 'GET', url: '/things', ...options });
  return { state, sent, transport, hooks, get };
}

let world: ReturnType<typeof createWorld>;
beforeEach(() => {
  world = createWorld();
});

/**
 * Refuses just the old token and otherwise answers with the request id, which lets a test see that
 * a repeat kept its id.
 */
const refuseOldToken: Transport = async ({ headers }) =>
  headers.get('Authorization') === 'Bearer old' ? answer(401) : answer(200, headers.get('x-request-id'));

describe('an expired session', () => {
  it('is refreshed once for all requests, which go out again as they were', async () => {
    world.transport.mockImplementation(refuseOldToken);
    const bodies = await Promise.all([1, 2, 3, 4, 5].map(() => world.get()));

    expect(world.hooks.refreshAuthToken).toHaveBeenCalledOnce();
    expect(bodies).toEqual(['request-1', 'request-2', 'request-3', 'request-4', 'request-5']);
    // Five requests are refused with the old token and go out again with the new one: 5 + 5 = 10.
    expect(world.sent).toHaveLength(10);
  });

  it('is not refreshed again for a refusal that was still on its way', async () => {
    let refuseLate = () => {};
    const late = new Promise<ReturnType<typeof answer>>((resolve) => {
      refuseLate = () => resolve(answer(401));
    });
    // The first request gets the answer that hangs; the second is refused, refreshes and succeeds.
    // By the time the late 401 arrives, the token is already new.
    world.transport.mockReturnValueOnce(late).mockImplementation(refuseOldToken);
    const slow = world.get();
    await world.get();
    refuseLate();
    await slow;

    expect(world.hooks.refreshAuthToken).toHaveBeenCalledOnce();
  });

  it('goes on with the token of another window, whose refresh has overtaken its own', async () => {
    world.transport.mockImplementation(refuseOldToken);
    world.hooks.refreshAuthToken.mockImplementation(async () => {
      // The refresh gives null, yet the stored token is no longer the refused one, so the client
      // has something to try again with.
      world.state.token = 'theirs';
      return null;
    });
    await world.get();

    expect(world.sent.at(-1)?.headers.get('Authorization')).toBe('Bearer theirs');
    expect(world.hooks.onAuthFailure).not.toHaveBeenCalled();
  });

  it('never joins the refresh of a session that has ended', async () => {
    world.transport.mockImplementation(refuseOldToken);
    // This refresh never settles, so a request of session 2 that joined it would hang as well.
    world.hooks.refreshAuthToken.mockReturnValueOnce(new Promise(() => {}));
    void world.get();
    await expect.poll(() => world.hooks.refreshAuthToken).toHaveBeenCalledOnce();

    world.state.session = 2;
    await world.get();
    expect(world.hooks.refreshAuthToken).toHaveBeenCalledTimes(2);
  });

  it('is refreshed only once for a request that stays refused', async () => {
    world.transport.mockResolvedValue(answer(401));
    await expect(world.get()).rejects.toMatchObject({ status: 401 });
    // The first try and one repeat after the refresh; the second 401 ends it.
    expect(world.sent).toHaveLength(2);

    // Screens ask again with each new token.
    await expect(world.get()).rejects.toMatchObject({ status: 401 });
    expect(world.hooks.refreshAuthToken).toHaveBeenCalledOnce();
    // The one refresh so far ran with the clock at 0; at 60,000 ms another is allowed.
    world.state.now = 60_000;
    await expect(world.get()).rejects.toMatchObject({ status: 401 });
    expect(world.hooks.refreshAuthToken).toHaveBeenCalledTimes(2);
    expect(world.hooks.onAuthFailure).not.toHaveBeenCalled();
  });

  // This refusal of the refresh ends the session, while the error without a status or code in the
  // third case leaves it alone.
  const refused = new ApiError('Refused', { status: 401, code: 'REFRESH_TOKEN_INVALID' });
  it.each([
    ['ends when the refresh gives nothing', async () => null, 'EXPIRED'],
    ['ends when the refresh is refused', () => Promise.reject(refused), 'REFRESH_TOKEN_INVALID'],
    ['goes on when the refresh fails otherwise', () => Promise.reject(new ApiError('Offline')), null],
  ])('%s', async (_, refresh, reportedCode) => {
    world.transport.mockResolvedValue(answer(401, { code: 'EXPIRED' }));
    world.hooks.refreshAuthToken.mockImplementation(refresh);
    await expect(world.get()).rejects.toMatchObject({ code: 'EXPIRED' });
    // The request fails with its own EXPIRED in all three cases; what differs is the error that
    // onAuthFailure hears, if it is called.
    expect(world.hooks.onAuthFailure.mock.calls.map(([error, context]) => [error.code, context])).toEqual(
      reportedCode ? [[reportedCode, { accessToken: 'old' }]] : [],
    );
  });

  it('ends at once when another device has taken over', async () => {
    world.transport.mockResolvedValue(answer(401, { code: 'DEVICE_SESSION_REPLACED' }));
    await expect(world.get()).rejects.toMatchObject({ status: 401 });
    expect(world.hooks.refreshAuthToken).not.toHaveBeenCalled();
    expect(world.hooks.onAuthFailure).toHaveBeenCalledExactlyOnceWith(expect.any(ApiError), {
      accessToken: 'old',
    });
  });
});

it.each([
  ['with a result', answer(200)],
  ['with a failure', answer(500)],
])('drops an answer %s that arrives after the sign-out', async (_, late) => {
  world.transport.mockImplementation(async () => {
    // The session changes while the request is under way, so the answer belongs to a session that
    // has ended.
    world.state.session = 2;
    return late;
  });
  await expect(world.get()).rejects.toMatchObject({
    name: 'ApiError',
    code: 'AUTH_SESSION_CHANGED',
    status: undefined,
  });
});

it.each([
  [200, '\n<html>', undefined],
  [401, '<html>', undefined],
  [403, '<html>', undefined],
  [404, '', undefined],
  [404, {}, 404],
  [429, '<html>', 429],
  [502, '<html>', 502],
])('takes an answer for the server’s only in its own words: %i with %j', async (status, body, known) => {
  world.transport.mockResolvedValue(answer(status, body));
  // For a page that isn't the server's own, the status moves to gatewayStatus and the error counts
  // as a network failure. A 401 page therefore starts no refresh, while 429 and 502 keep their
  // status even with HTML.
  const code = known ? undefined : 'ERR_NETWORK';
  const gatewayStatus = known ? undefined : status;
  const error = { name: 'ApiError', status: known, code, gatewayStatus };
  await expect(world.get()).rejects.toMatchObject(error);
  expect(world.hooks.refreshAuthToken).not.toHaveBeenCalled();
});

it("keeps a caller's own headers and options", async () => {
  // Writing to a frozen object throws in a module, so a client that added its own headers to the
  // caller's would fail here.
  const options = Object.freeze({
    headers: Object.freeze({ authorization: 'Bearer mine' }),
    skipAuthRefresh: true,
    params: { q: 'a&b', page: 2, none: undefined },
  });
  world.transport.mockResolvedValue(answer(401));
  await expect(world.get(options)).rejects.toMatchObject({ status: 401 });
  expect(world.sent).toHaveLength(1);
  expect(world.sent[0]?.headers.get('Authorization')).toBe('Bearer mine');
  // The undefined parameter is left out, and the ampersand in the value is encoded so that it
  // doesn't begin another one.
  expect(world.sent[0]?.url).toBe('https://server/things?q=a%26b&page=2');
});

it('tells the app of opted-in server failures, the same one once in three seconds', async () => {
  const fail = async (now: number, url: string, status = 503) => {
    world.state.now = now;
    world.transport.mockResolvedValue(answer(status));
    await world.get({ url, showGlobalErrorToast: true }).catch(() => {});
    return world.hooks.onUnhandledApiError.mock.calls.length;
  };
  expect(await fail(0, '/a')).toBe(1);
  // 2,999 ms after the first notice is still too soon; 3,000 is enough.
  expect(await fail(2999, '/a')).toBe(1);
  expect(await fail(3000, '/a')).toBe(2);
  expect(await fail(3001, '/b')).toBe(3);
  // Just 2 ms after the last notice for /a, but the one for /b came between, so it counts as new.
  expect(await fail(3002, '/a')).toBe(4);
  expect(await fail(9000, '/a', 404)).toBe(4);
});

it.each([
  ['seconds', ' 7 ', { code: 'SLOW' }, 7],
  ['a date', new Date(30_500).toUTCString(), {}, 30],
  ['a past date', new Date(0).toUTCString(), {}, 0],
  ['the header over the body', '120', { retryAfterSeconds: 5 }, 120],
  ['nothing from an unreadable value', 'soon', {}, undefined],
  ['nothing into a text', '7', 'Too many', undefined],
])('reads from Retry-After %s', async (_, header, body, seconds) => {
  // With the clock at 0, a date at 30,500 ms loses its half second in the header text and gives 30
  // seconds.
  world.state.now = 0;
  world.transport.mockResolvedValue(answer(429, body, { 'Retry-After': header }));
  const error = (await world.get().catch((failure: unknown) => failure)) as ApiError;
  expect((error.data as { retryAfterSeconds?: number }).retryAfterSeconds).toBe(seconds);
});

it('tells a time-out from a lost connection', async () => {
  // The code of the transport's failure has to survive in the ApiError, since there is no status
  // to go by.
  world.transport.mockRejectedValueOnce(new TransportFailure('ECONNABORTED', 'timeout of 1ms exceeded'));
  await expect(world.get()).rejects.toMatchObject({ name: 'ApiError', code: 'ECONNABORTED' });
});
