import { QueryClient } from '@tanstack/react-query';

// Offline, a request fails at once. A paid action that waited for the network would be sent much later by itself.
const networkMode = 'always';

export const queryClient = new QueryClient({
  defaultOptions: {
    queries: { networkMode, refetchOnWindowFocus: false },
    mutations: { networkMode },
  },
});
