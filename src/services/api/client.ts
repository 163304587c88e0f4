/*
 * Creates the app's shared API client, with the fetch transport and the configured base address,
 * and offers a short function for each of five HTTP methods. These lead through apiRequest to the
 * same client, so what configureApiClient sets applies to them too.
 */
import { getApiBaseUrl } from '@/core/addresses/server-address';
import { createApiClient } from './create-api-client';
import { fetchTransport } from './transport';
import type { ApiRequest, ApiRequestOptions } from './types';

export const apiClient = createApiClient({ baseUrl: getApiBaseUrl(), transport: fetchTransport });

export const configureApiClient = apiClient.configure;
export const setApiClientBaseUrl = apiClient.setBaseUrl;

// Each resolves with the body as the server sent it; the caller checks it against its contract.
export const apiRequest = (request: ApiRequest) => apiClient.request(request);
/**
 * The method and address come after the options, so an option of the same name can't replace them.
 */
export const apiGet = (url: string, options?: ApiRequestOptions) =>
  apiRequest({ ...options, method: 'GET', url });
export const apiDelete = (url: string, options?: ApiRequestOptions) =>
  apiRequest({ ...options, method: 'DELETE', url });
export const apiPost = (url: string, data?: unknown, options?: ApiRequestOptions) =>
  apiRequest({ ...options, method: 'POST', url, data });
export const apiPut = (url: string, data?: unknown, options?: ApiRequestOptions) =>
  apiRequest({ ...options, method: 'PUT', url, data });
export const apiPatch = (url: string, data?: unknown, options?: ApiRequestOptions) =>
  apiRequest({ ...options, method: 'PATCH', url, data });
