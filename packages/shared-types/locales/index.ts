/** The languages of the app. Whatever else lists them derives from here, or fails to compile when one is added. `src/i18n/README.md` says how to add one. */
export const SUPPORTED_LOCALES = ['ms', 'en', 'zh-CN', 'th', 'id', 'vi', 'km'] as const;
export type AppLocale = (typeof SUPPORTED_LOCALES)[number];

type LanguageOf<Locale> = Locale extends `${infer Language}-${string}` ? Language : Locale;
/** The same without a region, such as "zh". */
export type AppLanguage = LanguageOf<AppLocale>;

const LANGUAGES = SUPPORTED_LOCALES.map((locale) => locale.split('-', 1)[0] as AppLanguage);

/** Which of the app's languages a tag such as "ms_MY" is of. */
export const languageOf = (tag?: string | null): AppLanguage | undefined =>
  LANGUAGES.find((language) => tag?.toLowerCase().startsWith(language));

/** Every language once, in an order of the caller's. */
export const everyLocale = <const List extends readonly AppLocale[]>(
  list: List & (AppLocale extends List[number] ? unknown : { lacks: Exclude<AppLocale, List[number]> }),
): List => list;

/** A text for each language, in the order of the list. */
export type TextsIn<List extends readonly AppLocale[]> = { readonly [Place in keyof List]: string };

/** What is written for readers of all languages is written in Chinese, then translated. */
export const SOURCE_LOCALE = 'zh-CN';
export const TRANSLATED_LOCALES = ['en', 'ms', 'th', 'id', 'vi', 'km'] as const;
export const WRITTEN_LOCALES = everyLocale([SOURCE_LOCALE, ...TRANSLATED_LOCALES]);
