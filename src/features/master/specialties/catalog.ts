/*
 * Turns the specialties configuration into a labelled, sorted catalog and matches stored values
 * against it. Disabled items stay in `items` so that old choices can still be named, while
 * `selectableItems` holds just what can be chosen now. Values that match no item are wrapped as
 * specialties of their own, so callers handle one shape.
 */
import type { AppLocale } from '@orlavo/shared-types/common';
import {
  type MasterServiceScope,
  type MasterSpecialtiesConfig,
  type MasterSpecialtyItem,
  matchesMasterSpecialtyServiceScope,
} from '@orlavo/shared-types/master';

type MasterSpecialty = MasterSpecialtyItem & { label: string };

interface MasterSpecialtyCatalog {
  items: MasterSpecialty[];
  selectableItems: MasterSpecialty[];
}

export function buildMasterSpecialtyCatalog(
  config: MasterSpecialtiesConfig,
  locale: AppLocale,
): MasterSpecialtyCatalog {
  // An empty label falls through as a missing one does: with th '' and en 'Tarot', the label is
  // 'Tarot'. The sort works on the array made by map, so the configuration keeps its order.
  const items = config.items
    .map((item) => ({ ...item, label: item.labels[locale] || item.labels.en || item.legacyValue }))
    .sort((one, other) => one.sortOrder - other.sortOrder || one.id.localeCompare(other.id));
  return { items, selectableItems: items.filter(({ enabled }) => enabled) };
}

export const specialtyMatchesMasterServiceScope = (
  scopes: readonly MasterServiceScope[],
  scope: MasterServiceScope,
) => matchesMasterSpecialtyServiceScope(scopes, scope);

export const filterSpecialtiesForMasterServiceScope = (
  items: readonly MasterSpecialty[],
  scope: MasterServiceScope,
) => items.filter((item) => specialtyMatchesMasterServiceScope(item.serviceScope, scope));

/**
 * The prefix marks the id as made here and not taken from the catalog. The item is disabled and
 * has the largest sortOrder, so sorting by that field puts it last.
 */
const createHistoricalMasterSpecialty = (value: string): MasterSpecialty => ({
  id: `historical:${value}`,
  legacyValue: value,
  enabled: false,
  sortOrder: Number.MAX_SAFE_INTEGER,
  serviceScope: [],
  labels: { ms: value, en: value, 'zh-CN': value, th: value, id: value, vi: value, km: value },
  label: value,
});

/** What the catalog knows comes first, in its order; any other value is its own label. */
export function resolveMasterSpecialties(
  stored: readonly string[],
  catalog: { items: readonly MasterSpecialty[] },
) {
  // Trimming comes before the Set, so ' tarot ' and 'tarot' count as one value; blank values are
  // dropped.
  const values = [...new Set(stored.map((value) => value.trim()).filter(Boolean))];
  const names = (item: MasterSpecialty, value: string) => item.id === value || item.legacyValue === value;
  // Filtering the catalog, not the values, gives catalog order and lists an item once even when
  // both its id and its legacyValue were stored.
  const known = catalog.items.filter((item) => values.some((value) => names(item, value)));
  const unmappedValues = values.filter((value) => !known.some((item) => names(item, value)));
  return { items: [...known, ...unmappedValues.map(createHistoricalMasterSpecialty)], unmappedValues };
}
