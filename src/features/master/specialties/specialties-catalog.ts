/*
 * Supplies the specialties catalog from remote config in the current language, and names stored
 * values with its help. The hook returns a null catalog until configuration data is there. The
 * resolver is a plain function that takes a catalog, so callers have to deal with that null before
 * using it.
 */
import type { AppLocale } from '@orlavo/shared-types/common';
import { type MasterSpecialtiesConfig, masterSpecialtiesConfigSchema } from '@orlavo/shared-types/master';
import { defineAppRemoteConfig, useAppRemoteConfig } from '@/services/remote-config';
import { useLocaleStore } from '@/store/locale.store';

const masterSpecialtiesConfigDefinition = defineAppRemoteConfig(
  'master.specialties',
  masterSpecialtiesConfigSchema,
);

interface Specialty {
  id: string;
  legacyValue: string;
  label: string;
}

function buildMasterSpecialtyCatalog(config: MasterSpecialtiesConfig, locale: AppLocale) {
  // Labels are chosen by locale, then English, then legacyValue, and an empty string counts as
  // missing. Equal sortOrder values are settled by id, so the order doesn't depend on how the
  // configuration lists them.
  const items = config.items
    .map((item) => ({ ...item, label: item.labels[locale] || item.labels.en || item.legacyValue }))
    .sort((one, other) => one.sortOrder - other.sortOrder || one.id.localeCompare(other.id));
  return { items, selectableItems: items.filter(({ enabled }) => enabled) };
}

export function useMasterSpecialtiesCatalog() {
  const locale = useLocaleStore((state) => state.locale);
  const { data } = useAppRemoteConfig(masterSpecialtiesConfigDefinition);
  return { catalog: data ? buildMasterSpecialtyCatalog(data.value, locale) : null };
}

/** What the catalog knows comes first, in its order; any other value is its own label. */
export function resolveMasterSpecialties(
  stored: readonly string[],
  catalog: { items: readonly Specialty[] },
) {
  // Values are trimmed before duplicates are removed, and those that end up empty are dropped.
  const values = [...new Set(stored.map((value) => value.trim()).filter(Boolean))];
  const names = (item: Specialty, value: string) => item.id === value || item.legacyValue === value;
  const known = catalog.items.filter((item) => values.some((value) => names(item, value)));
  const unmappedValues = values.filter((value) => !known.some((item) => names(item, value)));
  // An unknown value serves as its own id, without a prefix. It can't equal the id of a listed
  // item, since such a value would have counted as known.
  const others = unmappedValues.map((value) => ({ id: value, legacyValue: value, label: value }));
  return { items: [...known, ...others], unmappedValues };
}
