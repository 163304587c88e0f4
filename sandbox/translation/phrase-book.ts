import { readIn, type Translated } from '../languages';
import { type Store, shelf } from '../store';
import { languageOfLetters } from './letters';

/** What the cast have written, and what it is in the other languages. */
const phraseBook = shelf(() => new Map<string, Translated>());

export function learnPhrase(store: Store, phrase: Translated) {
  for (const text of phrase) store.get(phraseBook).set(text, phrase);
}

/** Translates the cast's phrases, and marks any other text as translated. */
export function translate(
  store: Store,
  text: string,
  targetLanguage: string,
  language: string = languageOfLetters(text),
): string {
  const phrase = store.get(phraseBook).get(text);
  if (phrase) return readIn(phrase, targetLanguage);
  return language.split('-')[0] === targetLanguage.split('-')[0] ? text : `[${targetLanguage}] ${text}`;
}
