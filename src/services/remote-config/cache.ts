/*
 * Keeps one snapshot of the remote config in the query cache and hands out single entries of it.
 * The hooks and the refresh share one query, so a refreshed snapshot reaches the components that
 * are mounted. Entries are picked and checked on reading, by way of a memo per definition.
 */
import { queryOptions, useQuery } from '@tanstack/react-query';
import type { z } from 'zod';
import { queryClient } from '@/core/query-client';
import {
  type AppRemoteConfigDefinition,
  type AppRemoteConfigSnapshot,
  loadAppRemoteConfigSnapshot,
  resolveAppRemoteConfig,
} from './remote-config';

export const APP_REMOTE_CONFIG_QUERY_KEY = ['app-remote-config'] as const;

const snapshotQuery = queryOptions({
  queryKey: APP_REMOTE_CONFIG_QUERY_KEY,
  queryFn: loadAppRemoteConfigSnapshot,
  staleTime: 5 * 60_000,
});

/**
 * Undefined until a first fetch has succeeded; it never starts one.
 */
export const getCachedAppRemoteConfigSnapshot = () => queryClient.getQueryData(snapshotQuery.queryKey);

/**
 * Zero makes even a snapshot fetched a second ago count as stale.
 */
export const refreshAppRemoteConfigSnapshot = () =>
  queryClient.fetchQuery({ ...snapshotQuery, staleTime: 0 });

export const useAppRemoteConfigSnapshot = () => useQuery(snapshotQuery);

// Each reader would check the same entry of the same snapshot again, at every render.
const entries = new WeakMap<AppRemoteConfigDefinition, { snapshot: unknown; entry: unknown }>();

function resolveOnce<Schema extends z.ZodType>(
  snapshot: AppRemoteConfigSnapshot,
  definition: AppRemoteConfigDefinition<Schema>,
) {
  const known = entries.get(definition);
  // Compared by identity, so a definition built anew at each render would never hit. A failed
  // check throws before anything is stored, and is repeated.
  if (known?.snapshot === snapshot) return known.entry as ReturnType<typeof resolveAppRemoteConfig<Schema>>;
  const entry = resolveAppRemoteConfig(snapshot, definition);
  entries.set(definition, { snapshot, entry });
  return entry;
}

export const useAppRemoteConfig = <Schema extends z.ZodType>(definition: AppRemoteConfigDefinition<Schema>) =>
  useQuery({ ...snapshotQuery, select: (snapshot) => resolveOnce(snapshot, definition) });
