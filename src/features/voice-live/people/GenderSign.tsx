/*
 * Draws a coloured sign for exactly `male` or `female`, and nothing for other values.
 */
import { Glyph } from '@/ui/Glyph';
import { female } from '@/ui/glyphs/female';
import { male } from '@/ui/glyphs/male';

/**
 * The keys `of` and `color` are the glyph's prop names, as each entry is spread into it.
 */
const SIGNS = { male: { of: male, color: '#3478D4' }, female: { of: female, color: '#D2408A' } };

/** Nothing for whoever hasn't told. */
export function GenderSign({ gender }: { gender?: string | null }) {
  const sign = gender === 'male' || gender === 'female' ? SIGNS[gender] : null;
  return sign && <Glyph {...sign} size={18} />;
}
