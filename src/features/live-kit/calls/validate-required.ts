/**
 * Counts undefined, null and the empty string as missing. An empty array passes, unlike in
 * assertGiven.
 */
export function validateRequired(
  params: object,
  fields: readonly string[],
): { valid: true } | { valid: false; missing: string[] } {
  const missing = fields.filter((field) => ((params as Record<string, unknown>)[field] ?? '') === '');
  return missing.length === 0 ? { valid: true } : { valid: false, missing };
}
