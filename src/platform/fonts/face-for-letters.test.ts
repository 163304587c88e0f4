/*
 * Checks the real font files against the Vietnamese catalog: each line of its sources goes through
 * faceForLetters, and the face it picks must hold a glyph for every Latin letter there.
 */
import { readdirSync, readFileSync } from 'node:fs';
import opentype from 'opentype.js';
import { expect, it } from 'vitest';
import { faceForLetters } from './face-for-letters';

const CATALOG = 'src/i18n/catalogs/vi';
const texts = readdirSync(CATALOG, { recursive: true, encoding: 'utf8' })
  .filter((file) => file.endsWith('.ts'))
  .flatMap((file) => readFileSync(`${CATALOG}/${file}`, 'utf8').split('\n'));

it.each(['400Regular', '500Medium', '600SemiBold', '700Bold'])(
  'sets every Vietnamese text of Poppins %s in one face that has all its letters',
  (weight) => {
    const faces = new Map<string, opentype.Font>();
    const load = (face: string) => {
      // "Montserrat_500Medium" gives the package folder "montserrat" and the subfolder
      // "500Medium".
      const [family, own] = face.split('_');
      const file = `node_modules/@expo-google-fonts/${family?.toLowerCase()}/${own}/${face}.ttf`;
      return opentype.parse(Uint8Array.from(readFileSync(file)).buffer);
    };
    const lacking = new Set<string>();
    for (const text of texts) {
      const face = faceForLetters(`Poppins_${weight}`, text);
      // Each face is parsed once per weight, not once per line.
      const font = faces.get(face) ?? load(face);
      faces.set(face, font);
      // Combining marks count too; index 0 is a font's missing glyph.
      for (const [letter] of text.matchAll(/\p{Script=Latin}|[\u0300-\u036F]/gu))
        if (!font.charToGlyphIndex(letter)) lacking.add(`${letter} in ${face}`);
    }
    expect([...lacking]).toEqual([]);
  },
);
