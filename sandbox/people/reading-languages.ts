import { type AppLocale, appLocaleSchema } from '@orlavo/shared-types/common';
import { type Store, shelf } from '../store';
import { personById } from './people';

/** In which each person's app was set when it last asked for something. */
const readingLanguages = shelf(() => new Map<string, AppLocale>());

/** What a browser sends by itself, such as "en-US,en", says nothing of the app. */
export function noteLanguage(store: Store, personId: string, header: string | undefined) {
  const { data: language } = appLocaleSchema.safeParse(header);
  if (language) store.get(readingLanguages).set(personId, language);
}

export const languageOf = (store: Store, personId: string) =>
  store.get(readingLanguages).get(personId) ?? personById(store, personId)?.language;
