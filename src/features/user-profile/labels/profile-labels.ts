import type { Translate } from '@/i18n';

const RELATIONSHIPS = [
  'self',
  'lover',
  'partner',
  'parent',
  'child',
  'friend',
  'family',
  'colleague',
  'other',
] as const;

// A relationship that the app doesn't offer is shown as it was typed.
export function translateProfileRelationship(
  relationship: string | null | undefined,
  t: Translate<'profile'>,
): string | undefined {
  const text = relationship?.trim();
  if (!text) return undefined;
  const key = text === '自己' ? 'self' : text.toLowerCase();
  const offered = RELATIONSHIPS.find((one) => one === key);
  return offered ? t(`editProfile.relationships.${offered}`) : text;
}

// What is read as one sign: a flag, or a character with its marks, skin tone and all that is joined to it.
const SIGN = /[\u{1F1E6}-\u{1F1FF}]{2}|.(?:\p{M}|[\u{1F3FB}-\u{1F3FF}]|[\u{E0020}-\u{E007F}]|\u200D.)*/gu;
const signsOf = (word = ''): string[] => word.match(SIGN) ?? [];

export function getUserProfileInitials(name: string): string {
  const words = name.trim().split(/\s+/);
  const letters = words.length > 1 ? words.flatMap((word) => signsOf(word).slice(0, 1)) : signsOf(words[0]);
  return letters.slice(0, 2).join('').toUpperCase() || '?';
}
