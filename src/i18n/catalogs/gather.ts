import type { Catalog, CatalogValue } from '../namespaces';

const isGroup = (value: CatalogValue | undefined): value is Catalog =>
  typeof value === 'object' && !Array.isArray(value);

// Joins the texts that several features write for one namespace. They may share groups, not texts.
export function gather(...fragments: Catalog[]): Catalog {
  const catalog: Catalog = {};
  for (const fragment of fragments) {
    for (const [key, value] of Object.entries(fragment)) {
      const held = catalog[key];
      catalog[key] = isGroup(held) && isGroup(value) ? gather(held, value) : value;
    }
  }
  return catalog;
}
