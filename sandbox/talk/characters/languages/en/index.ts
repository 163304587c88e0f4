/*
 * Gathers the separate English text tables into one object, so that a consumer can take the whole
 * language through a single import.
 */
import type { Language } from '../../language';
import { asides } from './asides';
import { characters, reasons } from './characters';
import { chart } from './chart';
import { cries } from './cries';
import { subjects } from './subjects';
import { talk } from './talk';
import { tarot } from './tarot';
import { troubles } from './troubles';
import { verdicts } from './verdicts';

/**
 * Shorthand properties make the import names double as the Language keys, so renaming an import
 * breaks the match. The annotation makes the compiler reject a missing or misspelt section. The
 * tables are shared by reference, not copied.
 */
export const en: Language = {
  characters,
  reasons,
  subjects,
  chart,
  tarot,
  verdicts,
  troubles,
  asides,
  cries,
  talk,
};
