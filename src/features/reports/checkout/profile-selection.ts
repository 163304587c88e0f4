export const normalizeReportProfileCount = (count?: number | null): number =>
  typeof count === 'number' && Number.isInteger(count) && count >= 1 ? count : 1;

/** A selection that may stand as it is comes back as the very same list. */
export function reconcileReportProfileSelection(
  selectedIds: string[],
  availableIds: readonly string[],
  requiredCount?: number,
): string[] {
  const kept = [...new Set(selectedIds)]
    .filter((id) => availableIds.includes(id))
    .slice(0, normalizeReportProfileCount(requiredCount));
  return kept.length === selectedIds.length ? selectedIds : kept;
}

/** In a full selection the oldest choice makes way. */
export function toggleReportProfileSelection(selectedIds: string[], id: string, requiredCount?: number) {
  const most = normalizeReportProfileCount(requiredCount);
  const base = reconcileReportProfileSelection(selectedIds, selectedIds, most);
  if (!base.includes(id)) return [...base, id].slice(-most);
  return most === 1 ? base : base.filter((other) => other !== id);
}
