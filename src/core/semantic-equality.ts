const presentEntries = (value: object) => Object.entries(value).filter(([, member]) => member !== undefined);

/** Compares data by content. A field without a value counts as missing. */
export function areSemanticValuesEqual(one: unknown, other: unknown): boolean {
  if (Object.is(one, other)) return true;
  if (typeof one !== 'object' || typeof other !== 'object' || !one || !other) return false;
  if (Array.isArray(one) || Array.isArray(other)) {
    return (
      Array.isArray(one) &&
      Array.isArray(other) &&
      one.length === other.length &&
      one.every((item, index) => areSemanticValuesEqual(item, other[index]))
    );
  }
  const entries = presentEntries(one);
  const others = new Map(presentEntries(other));
  return (
    entries.length === others.size &&
    entries.every(([key, member]) => areSemanticValuesEqual(member, others.get(key)))
  );
}
