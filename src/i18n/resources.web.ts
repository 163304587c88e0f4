/*
 * Fetches catalogs by dynamic import and merges them into one shared table. `loadCatalogs`
 * completes a locale together with English and the Chinese chart terms, and `loadLiveCatalogs`
 * adds the live texts. Two sets remember what has arrived, so a repeated call can return early.
 * Once any live texts are there, a locale counts as ready only with its own.
 */
import { createListeners } from '@/core/listeners';
import { firstVisit as englishFirstVisit } from './catalogs/en/first-visit';
import { gather } from './catalogs/gather';
import type { AppLocale } from './locales';
import type { CatalogsByNamespace, Resources } from './namespaces';

// A visit loads the languages it shows and no other: first what the login page needs, then the rest.
// The translation instance reads this table itself, so what is added here is found at once.
export const resources: Resources = { en: { ...englishFirstVisit } };

type Chunk = 'firstVisit' | 'remaining' | 'live';

/**
 * Functions, so that no import starts before its chunk is asked for. The paths are written out
 * because a bundler needs literal ones to split the chunks.
 */
const chunks: Record<AppLocale, Record<Chunk, () => Promise<CatalogsByNamespace>>> = {
  'zh-CN': {
    firstVisit: async () => (await import('./catalogs/zh-CN/first-visit')).firstVisit,
    remaining: async () => (await import('./catalogs/zh-CN/remaining')).remaining,
    live: async () => (await import('./catalogs/zh-CN/live')).live,
  },
  en: {
    // Came with the static import above, so nothing is fetched.
    firstVisit: async () => englishFirstVisit,
    remaining: async () => (await import('./catalogs/en/remaining')).remaining,
    live: async () => (await import('./catalogs/en/live')).live,
  },
  id: {
    firstVisit: async () => (await import('./catalogs/id/first-visit')).firstVisit,
    remaining: async () => (await import('./catalogs/id/remaining')).remaining,
    live: async () => (await import('./catalogs/id/live')).live,
  },
  km: {
    firstVisit: async () => (await import('./catalogs/km/first-visit')).firstVisit,
    remaining: async () => (await import('./catalogs/km/remaining')).remaining,
    live: async () => (await import('./catalogs/km/live')).live,
  },
  vi: {
    firstVisit: async () => (await import('./catalogs/vi/first-visit')).firstVisit,
    remaining: async () => (await import('./catalogs/vi/remaining')).remaining,
    live: async () => (await import('./catalogs/vi/live')).live,
  },
  ms: {
    firstVisit: async () => (await import('./catalogs/ms/first-visit')).firstVisit,
    remaining: async () => (await import('./catalogs/ms/remaining')).remaining,
    live: async () => (await import('./catalogs/ms/live')).live,
  },
  th: {
    firstVisit: async () => (await import('./catalogs/th/first-visit')).firstVisit,
    remaining: async () => (await import('./catalogs/th/remaining')).remaining,
    live: async () => (await import('./catalogs/th/live')).live,
  },
};

const complete = new Set<AppLocale>();
const withLive = new Set<AppLocale>();
const listeners = createListeners();

/**
 * Adds the texts without marking the locale complete, so `hasCatalogs` doesn't turn true through
 * this alone.
 */
export async function loadFirstVisitCatalogs(locale: AppLocale): Promise<void> {
  add(locale, await chunks[locale].firstVisit());
}

/** The texts of the live rooms. Once they are there, every other language brings its own. */
export async function loadLiveCatalogs(locale: AppLocale): Promise<void> {
  // A locale is marked only after its texts have arrived. If an import fails, the call rejects and
  // a later one tries again.
  if (withLive.has(locale)) return;
  const [english, own] = await Promise.all([chunks.en.live(), chunks[locale].live()]);
  add('en', english);
  add(locale, own);
  withLive.add('en').add(locale);
}

export async function loadCatalogs(locale: AppLocale): Promise<void> {
  // Comes before the check for completeness, because a complete locale can still lack live texts.
  // If "th" was completed first and live texts then came for "en", a call for "th" still has those
  // to fetch.
  if (withLive.size > 0) await loadLiveCatalogs(locale);
  if (complete.has(locale)) return;
  // Fetched side by side, and nothing from this group is added unless all four arrive.
  const [english, firstVisit, remaining, chineseBazi] = await Promise.all([
    chunks.en.remaining(),
    chunks[locale].firstVisit(),
    chunks[locale].remaining(),
    // Charts show their terms in Chinese to every reader.
    import('./catalogs/zh-CN/bazi'),
  ]);
  // Goes under "zh-CN" whatever the reader's locale, so that entry can hold `bazi` and nothing
  // else.
  add('zh-CN', { bazi: gather(chineseBazi) });
  add('en', english);
  add(locale, { ...firstVisit, ...remaining });
  // English is complete too, since its first-visit texts are in the table from the start.
  complete.add('en').add(locale);
  // Told last, so that a listener asking `hasCatalogs` finds the texts added and the locale
  // marked.
  listeners.tell();
}

export const hasCatalogs = (locale: AppLocale): boolean =>
  complete.has(locale) && (withLive.size === 0 || withLive.has(locale));

export const subscribeCatalogs = listeners.add;

/**
 * Merges by whole namespaces: one that arrives again replaces the earlier one, and the locale's
 * other namespaces stay. A locale without an entry starts from nothing.
 */
function add(locale: AppLocale, catalogs: CatalogsByNamespace): void {
  resources[locale] = { ...resources[locale], ...catalogs };
}
