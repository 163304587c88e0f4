/*
 * Declares a store shelf whose state is one counter, starting at 0.
 */
import { shelf } from '../../store';

export const fortuneScripts = shelf(() => ({ untranslated: 0 }));
