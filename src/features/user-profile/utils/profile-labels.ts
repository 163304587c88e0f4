const RELATIONSHIPS = new Set([
  'self',
  'lover',
  'partner',
  'parent',
  'child',
  'friend',
  'family',
  'colleague',
  'other',
]);

// Takes the translation function of the "profile" texts. A relationship that the app doesn't offer
// is shown as it was typed.
export function translateProfileRelationship(
  relationship: string | null | undefined,
  t: (key: string) => string,
): string | undefined {
  const text = relationship?.trim();
  if (!text) return undefined;
  const key = text === '自己' ? 'self' : text.toLowerCase();
  return RELATIONSHIPS.has(key) ? t(`editProfile.relationships.${key}`) : text;
}

export function getUserProfileInitials(name: string): string {
  const words = name.trim().split(/\s+/);
  const letters = words.length > 1 ? words.flatMap((word) => [...word].slice(0, 1)) : [...(words[0] ?? '')];
  return letters.slice(0, 2).join('').toUpperCase() || '?';
}
