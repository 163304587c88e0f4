import type { ApiError } from './api-error';

// The signed-in session that a request belongs to.
export interface AuthScope {
  isCurrent(): boolean;
}

type QueryValue = string | number | boolean | null | undefined;

export interface ApiRequestOptions {
  headers?: Record<string, string>;
  timeout?: number;
  signal?: AbortSignal;
  // Values that are null or absent are left out.
  params?: Record<string, QueryValue>;
  data?: unknown;
  // A 401 answer fails at once.
  skipAuthRefresh?: boolean;
  skipGlobalErrorToast?: boolean;
  showGlobalErrorToast?: boolean;
  _authSessionScope?: AuthScope;
}

export interface ApiRequest extends ApiRequestOptions {
  method: string;
  url: string;
}

export interface FailedRequestContext {
  // The token that the request was sent with.
  accessToken?: string;
}

type Answer<T> = T | Promise<T>;
type OptionalText = string | null | undefined;

export interface ApiClientHooks {
  getAuthToken?: () => Answer<OptionalText>;
  captureAuthSession?: () => AuthScope;
  getLocale?: () => Answer<OptionalText>;
  getRequestId?: () => Answer<string>;
  getAuthFlowId?: () => Answer<OptionalText>;
  refreshAuthToken?: () => Answer<OptionalText>;
  onAuthFailure?: (error: ApiError, context: FailedRequestContext) => Answer<void>;
  onUnhandledApiError?: (error: ApiError, context: { method: string; url: string }) => Answer<void>;
}
