/*
 * Loads the published settings as one snapshot and reads typed values out of it. A definition ties
 * a key to the schema of its value; resolving looks the key up and runs that schema. Both ways of
 * failing there end in one error class, told apart by its code.
 */
import {
  appRemoteConfigKeySchema,
  type GetAppRemoteConfigResponse,
  getAppRemoteConfigResponseSchema,
} from '@orlavo/shared-types/remote-config';
import type { z } from 'zod';
import { apiGet, buildApiUrl } from '@/services/api';

// Everything that the server has published, fetched at one moment.
export type AppRemoteConfigSnapshot = GetAppRemoteConfigResponse;

export interface AppRemoteConfigDefinition<Schema extends z.ZodType = z.ZodType> {
  readonly key: string;
  readonly schema: Schema;
}

interface ResolvedAppRemoteConfig<Value> {
  key: string;
  value: Value;
  revision: number;
  /**
   * Belongs to the snapshot as a whole, while revision counts for this entry alone.
   */
  snapshotRevision: string;
  publishedAt: string;
}

const PROBLEMS = {
  MISSING_CONFIG: 'is not published',
  INVALID_CONFIG_VALUE: 'failed schema validation',
};

export class AppRemoteConfigError extends Error {
  override name = 'AppRemoteConfigError';
  readonly code: keyof typeof PROBLEMS;
  readonly configKey: string;

  constructor(code: keyof typeof PROBLEMS, configKey: string, options?: ErrorOptions) {
    super(`Remote config "${configKey}" ${PROBLEMS[code]}`, options);
    this.code = code;
    this.configKey = configKey;
  }
}

/**
 * A malformed key such as "Party" throws here, which for a constant of a module means on import.
 * The frozen object also serves as the memo's key in the cache.
 */
export const defineAppRemoteConfig = <Schema extends z.ZodType>(
  key: string,
  schema: Schema,
): AppRemoteConfigDefinition<Schema> => Object.freeze({ key: appRemoteConfigKeySchema.parse(key), schema });

export async function loadAppRemoteConfigSnapshot(): Promise<AppRemoteConfigSnapshot> {
  // An answer of the wrong shape rejects here, so no half-checked snapshot gets any further.
  return getAppRemoteConfigResponseSchema.parse(
    await apiGet(buildApiUrl('/app/remote-config'), { skipGlobalErrorToast: true }),
  );
}

export function resolveAppRemoteConfig<Schema extends z.ZodType>(
  snapshot: AppRemoteConfigSnapshot,
  { key, schema }: AppRemoteConfigDefinition<Schema>,
): ResolvedAppRemoteConfig<z.infer<Schema>> {
  const entry = snapshot.configs.find((config) => config.key === key);
  // Only a missing entry ends here. One published with the value null goes on to the schema, which
  // may accept it.
  if (!entry) throw new AppRemoteConfigError('MISSING_CONFIG', key);
  const { success, data, error } = schema.safeParse(entry.value);
  if (!success) throw new AppRemoteConfigError('INVALID_CONFIG_VALUE', key, { cause: error });
  const { revision, publishedAt } = entry;
  // The value is the schema's output, with its defaults and transforms applied, not the raw one.
  return { key, value: data, revision, snapshotRevision: snapshot.revision, publishedAt };
}

/**
 * Asks the server at every call, past the query cache.
 */
export const loadAppRemoteConfig = async <Schema extends z.ZodType>(
  definition: AppRemoteConfigDefinition<Schema>,
): Promise<ResolvedAppRemoteConfig<z.infer<Schema>>> =>
  resolveAppRemoteConfig(await loadAppRemoteConfigSnapshot(), definition);
