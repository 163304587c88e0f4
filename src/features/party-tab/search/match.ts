export const normalizeSearchText = (text: string): string => text.trim().toLowerCase();

/** Matches a part of any of the names, whatever their capitals. */
export const matchesSearch = (query: string, ...names: (string | null | undefined)[]): boolean =>
  query !== '' && names.some((name) => name?.toLowerCase().includes(query));
