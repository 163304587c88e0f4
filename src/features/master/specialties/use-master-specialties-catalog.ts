/*
 * Joins the remote specialties configuration with the current locale into a catalog, and passes
 * the query's own state along with it.
 */
import { masterSpecialtiesConfigSchema } from '@orlavo/shared-types/master';
import { useMemo } from 'react';
import { defineAppRemoteConfig, useAppRemoteConfig } from '@/services/remote-config';
import { useLocaleStore } from '@/store/locale.store';
import { buildMasterSpecialtyCatalog } from './catalog';

export const MASTER_SPECIALTIES_CONFIG_KEY = 'master.specialties';
export const masterSpecialtiesConfigDefinition = defineAppRemoteConfig(
  MASTER_SPECIALTIES_CONFIG_KEY,
  masterSpecialtiesConfigSchema,
);

export function useMasterSpecialtiesCatalog() {
  const locale = useLocaleStore((state) => state.locale);
  const query = useAppRemoteConfig(masterSpecialtiesConfigDefinition);
  const entry = query.data;
  // The catalog keeps its identity until the entry or the locale changes, so callers can use it as
  // a hook dependency.
  const catalog = useMemo(
    () => (entry ? buildMasterSpecialtyCatalog(entry.value, locale) : null),
    [entry, locale],
  );
  // Both catalog and revision are null until an entry exists.
  return { ...query, catalog, revision: entry?.revision ?? null };
}
