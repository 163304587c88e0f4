export {
  buildApiUrl,
  buildApiWebSocketUrl,
  clearRuntimeApiBaseUrlOverride,
  getApiBaseUrl,
  getConfiguredApiBaseUrl,
  getRuntimeApiBaseUrlOverride,
  setRuntimeApiBaseUrlOverride,
} from '@/core/addresses/server-address';
export { ApiError, type ApiErrorDetails } from './api-error';
export { apiPath } from './api-path';
export {
  apiClient,
  apiDelete,
  apiGet,
  apiPatch,
  apiPost,
  apiPut,
  apiRequest,
  configureApiClient,
  setApiClientBaseUrl,
} from './client';
export {
  canAccessApiBaseUrlDebug,
  grantApiBaseUrlDebugAccess,
  isApiBaseUrlDebugPassphrase,
} from './debug-access';
export { describeApiFailure } from './describe-failure';
export type {
  ApiClientHooks,
  ApiRequest,
  ApiRequestOptions,
  AuthScope,
  FailedRequestContext,
} from './types';
export { withQuery } from './with-query';
