/*
 * Compares texts and guesses their language from characters alone, without asking a service.
 */
import { type AppLocale, resolveLocale } from './locales';

export const mapLocaleToTranslationLanguage = (locale?: string | null): AppLocale => resolveLocale(locale);

// Whether a translation says nothing that its source doesn't.
export function areTranslationTextsEquivalent(first: string, second: string): boolean {
  const bare = bareText(first);
  // Without the first check, "!!!" and "?" would both be bare and count as equal.
  return bare !== '' && bare === bareText(second);
}

const bareText = (text: string) =>
  text
    .normalize('NFKC')
    .toLowerCase()
    .replace(/[\p{P}\p{S}\s]/gu, '');

const LETTER = /\p{L}/u;
const KANA_OR_HANGUL = /[\u3040-\u30ff\uac00-\ud7af]/;
const LANGUAGE_BY_SCRIPT = [
  ['zh-CN', /[\u3400-\u4dbf\u4e00-\u9fff\uf900-\ufaff]/g],
  ['th', /[\u0e00-\u0e7f]/g],
  ['km', /[\u1780-\u17ff]/g],
] as const;

// Guesses a message's language from its characters. Null: there is nothing to translate.
export function resolveMessageTranslationSourceLanguage(text: string): 'zh-CN' | 'th' | 'km' | 'auto' | null {
  if (!LETTER.test(text)) return null;
  if (KANA_OR_HANGUL.test(text)) return 'auto';
  // `search` always starts at the beginning, so the `g` flag, which `replace` needs to remove
  // every match, carries nothing over between calls.
  const found = LANGUAGE_BY_SCRIPT.filter(([, script]) => text.search(script) >= 0);
  // Takes out the scripts that were found. "明天 call 我" leaves "call", whose letters make the
  // answer "auto".
  const otherLetters = found.reduce((rest, [, script]) => rest.replace(script, ''), text);
  const [only, ...more] = found;
  return only && more.length === 0 && !LETTER.test(otherLetters) ? only[0] : 'auto';
}
