import { AUTH_FLOW_ID_HEADER, REQUEST_ID_HEADER } from '@orlavo/shared-types/auth-constants';
import { ApiError } from './api-error';
import { errorFromAnswer, errorFromFailure, isWebPage } from './failures';
import type { Transport } from './transport';
import type { ApiClientHooks, ApiRequest, AuthScope, FailedRequestContext } from './types';

const DEFAULT_TIMEOUT = 15_000;
const NOTIFICATION_WINDOW = 3_000;
const RENEWS_AGAIN_AFTER = 60_000;
const SESSION_ENDING_CODES = ['DEVICE_SESSION_REPLACED', 'ACCOUNT_DISABLED'];

interface PendingRequest {
  options: ApiRequest;
  headers: Headers;
  scope?: AuthScope;
  isResend: boolean;
}

interface ApiClientSetup {
  baseUrl: string;
  transport: Transport;
  now?: () => number;
}

// Sends every request under the session it was asked for, and repairs an expired session once.
export function createApiClient({ baseUrl, transport, now = Date.now }: ApiClientSetup) {
  let hooks: ApiClientHooks = {};
  let refresh: { scope?: AuthScope; token: Promise<string | null | undefined> } | null = null;
  // When an address last refused a token that had just been renewed for it.
  const refusedAnyway = new Map<string, number>();
  let lastNotification: { key: string; time: number } | null = null;

  async function request(options: ApiRequest): Promise<unknown> {
    return run({
      options,
      headers: new Headers(options.headers),
      scope: options._authSessionScope ?? hooks.captureAuthSession?.(),
      isResend: false,
    });
  }

  async function run(pending: PendingRequest): Promise<unknown> {
    try {
      return await attempt(pending);
    } catch (failure) {
      if (isSessionChange(failure)) throw failure;
      assertSameSession(pending);
      const error = errorFromFailure(failure);
      if (
        error.status === 401 &&
        !pending.isResend &&
        !pending.options.skipAuthRefresh &&
        hooks.refreshAuthToken
      ) {
        return recover(pending, error);
      }
      if (error.status === 401 && pending.isResend) refusedAnyway.set(pending.options.url, now());
      await notify(pending.options, error);
      throw error;
    }
  }

  async function attempt(pending: PendingRequest): Promise<unknown> {
    assertSameSession(pending);
    await addHeaders(pending.headers);
    assertSameSession(pending);
    const answer = await transport(toTransportRequest(pending));
    assertSameSession(pending);
    if (answer.status < 200 || answer.status > 299 || isWebPage(answer)) throw errorFromAnswer(answer, now());
    return answer.body;
  }

  async function addHeaders(headers: Headers) {
    const add = async (name: string, ask?: () => unknown, prefix = '') => {
      const value = headers.has(name) ? null : await ask?.();
      if (value) headers.set(name, `${prefix}${value}`);
    };
    await add('Authorization', hooks.getAuthToken, 'Bearer ');
    await add('Accept-Language', hooks.getLocale);
    await add(REQUEST_ID_HEADER, hooks.getRequestId);
    await add(AUTH_FLOW_ID_HEADER, hooks.getAuthFlowId);
  }

  function toTransportRequest({ options, headers }: PendingRequest) {
    const { method, url, params, data, timeout = DEFAULT_TIMEOUT, signal } = options;
    if (!headers.has('Accept')) headers.set('Accept', 'application/json');
    if (data !== undefined && !headers.has('Content-Type')) headers.set('Content-Type', 'application/json');
    return {
      method,
      url: withParams(/^https?:/i.test(url) ? url : baseUrl + url, params),
      headers,
      body: data === undefined ? undefined : JSON.stringify(data),
      timeout,
      signal,
    };
  }

  async function recover(pending: PendingRequest, error: ApiError): Promise<unknown> {
    const context = failedRequestContext(pending.headers);
    if (error.code && SESSION_ENDING_CODES.includes(error.code)) {
      await hooks.onAuthFailure?.(error, context);
      throw error;
    }

    let token = await findReplacement(context);
    if (!token && isRefusedAnyway(pending.options)) throw error;
    try {
      token ??= await refreshToken(pending.scope);
      // Another window's refresh may have overtaken ours.
      token ??= await findReplacement(context);
      assertSameSession(pending);
    } catch (refreshError) {
      assertSameSession(pending);
      if (refreshError instanceof ApiError && refreshError.status === 401) {
        await hooks.onAuthFailure?.(refreshError, context);
      }
      throw error;
    }

    if (!token) {
      await hooks.onAuthFailure?.(error, context);
      throw error;
    }
    pending.headers.set('Authorization', `Bearer ${token}`);
    return run({ ...pending, isResend: true });
  }

  // A refresh may have finished while this refusal of the old token was on its way.
  async function findReplacement({ accessToken }: FailedRequestContext) {
    const current = await hooks.getAuthToken?.();
    return accessToken && current !== accessToken ? current : null;
  }

  // Whoever asks again with each new token would otherwise renew the session for ever.
  const isRefusedAnyway = ({ url }: ApiRequest) =>
    Math.abs(now() - (refusedAnyway.get(url) ?? Number.NEGATIVE_INFINITY)) < RENEWS_AGAIN_AFTER;

  // All requests of one session share a refresh; one that began under an ended session is never joined.
  function refreshToken(scope?: AuthScope) {
    if (refresh && refresh.scope?.isCurrent() !== false) return refresh.token;
    const started = { scope, token: Promise.resolve(hooks.refreshAuthToken?.()) };
    const forget = () => {
      if (refresh === started) refresh = null;
    };
    started.token.then(forget, forget);
    refresh = started;
    return started.token;
  }

  async function notify(
    { method, url, showGlobalErrorToast, skipGlobalErrorToast }: ApiRequest,
    error: ApiError,
  ) {
    if (!hooks.onUnhandledApiError || !showGlobalErrorToast || skipGlobalErrorToast) return;
    if (error.status !== undefined && error.status < 500) return;
    const context = { method: method.toLowerCase(), url };
    const key = JSON.stringify([error.code, error.status, context]);
    const time = now();
    if (lastNotification?.key === key && time - lastNotification.time < NOTIFICATION_WINDOW) return;
    lastNotification = { key, time };
    await hooks.onUnhandledApiError(error, context);
  }

  return {
    request,
    configure(next: ApiClientHooks) {
      hooks = next;
      refresh = null;
      refusedAnyway.clear();
      lastNotification = null;
    },
    setBaseUrl(next: string) {
      baseUrl = next;
    },
  };
}

const SESSION_CHANGED = 'AUTH_SESSION_CHANGED';

function assertSameSession({ scope }: PendingRequest) {
  if (scope?.isCurrent() === false) {
    throw new ApiError('Authentication session changed', { code: SESSION_CHANGED });
  }
}

const isSessionChange = (failure: unknown) => failure instanceof ApiError && failure.code === SESSION_CHANGED;

function failedRequestContext(headers: Headers): FailedRequestContext {
  const accessToken = /^Bearer\s+(\S+)$/i.exec(headers.get('Authorization')?.trim() ?? '')?.[1];
  return accessToken ? { accessToken } : {};
}

function withParams(url: string, params: ApiRequest['params']): string {
  const pairs = Object.entries(params ?? {}).flatMap(([name, value]) =>
    value === null || value === undefined ? [] : [`${encodeURIComponent(name)}=${encodeURIComponent(value)}`],
  );
  if (pairs.length === 0) return url;
  return `${url}${url.includes('?') ? '&' : '?'}${pairs.join('&')}`;
}
