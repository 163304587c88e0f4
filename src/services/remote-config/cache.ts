import { queryOptions, useQuery } from '@tanstack/react-query';
import type { z } from 'zod';
import { queryClient } from '@/core/query-client';
import {
  type AppRemoteConfigDefinition,
  loadAppRemoteConfigSnapshot,
  resolveAppRemoteConfig,
} from './remote-config';

export const APP_REMOTE_CONFIG_QUERY_KEY = ['app-remote-config'] as const;

const snapshotQuery = queryOptions({
  queryKey: APP_REMOTE_CONFIG_QUERY_KEY,
  queryFn: loadAppRemoteConfigSnapshot,
  staleTime: 5 * 60_000,
});

export const getCachedAppRemoteConfigSnapshot = () => queryClient.getQueryData(snapshotQuery.queryKey);

export const refreshAppRemoteConfigSnapshot = () =>
  queryClient.fetchQuery({ ...snapshotQuery, staleTime: 0 });

export const useAppRemoteConfigSnapshot = () => useQuery(snapshotQuery);

export const useAppRemoteConfig = <Schema extends z.ZodType>(definition: AppRemoteConfigDefinition<Schema>) =>
  useQuery({ ...snapshotQuery, select: (snapshot) => resolveAppRemoteConfig(snapshot, definition) });
