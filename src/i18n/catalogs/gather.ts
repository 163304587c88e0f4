import type { Catalog, CatalogValue } from '../namespaces';

type AllOf<Union> = (Union extends unknown ? (one: Union) => void : never) extends (all: infer All) => void
  ? All
  : never;

const isGroup = (value: CatalogValue | undefined): value is Catalog =>
  typeof value === 'object' && !Array.isArray(value);

function join(first: Catalog, second: Catalog): Catalog {
  const catalog = { ...first };
  for (const [key, value] of Object.entries(second)) {
    const held = catalog[key];
    catalog[key] = isGroup(held) && isGroup(value) ? join(held, value) : value;
  }
  return catalog;
}

// Joins the texts that several features write for one namespace. They may share groups, not texts.
export function gather<Fragments extends Record<string, Catalog>>(fragments: Fragments) {
  return Object.values(fragments).reduce(join, {}) as AllOf<Fragments[keyof Fragments]>;
}
