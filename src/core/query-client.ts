import { QueryClient } from '@tanstack/react-query';

// Offline, a request fails at once. A paid action that waited for the network would be sent much later by itself.
const networkMode = 'always';

export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      networkMode,
      refetchOnWindowFocus: false,
      refetchOnReconnect: true,
      retry: (failures, error) => failures < 1 && mayPassNextTime(error),
    },
    mutations: { networkMode },
  },
});

// The server doesn't change its mind about a refusal, nor about an answer that breaks its contract.
export function mayPassNextTime(error: Error & { status?: number; code?: string }): boolean {
  return (
    error.name === 'ApiError' &&
    error.code !== 'AUTH_SESSION_CHANGED' &&
    (error.status === undefined || error.status >= 500)
  );
}
