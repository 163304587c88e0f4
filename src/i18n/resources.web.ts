import { firstVisit as englishFirstVisit } from './catalogs/en/first-visit';
import { gather } from './catalogs/gather';
import type { AppLocale } from './locales';
import type { CatalogsByNamespace, Resources } from './namespaces';

// A visit loads the languages it shows and no other: first what the login page needs, then the rest.
// The translation instance reads this table itself, so what is added here is found at once.
export const resources: Resources = { en: { ...englishFirstVisit } };

const chunks: Record<AppLocale, Record<'firstVisit' | 'remaining', () => Promise<CatalogsByNamespace>>> = {
  'zh-CN': {
    firstVisit: async () => (await import('./catalogs/zh-CN/first-visit')).firstVisit,
    remaining: async () => (await import('./catalogs/zh-CN/remaining')).remaining,
  },
  en: {
    firstVisit: async () => englishFirstVisit,
    remaining: async () => (await import('./catalogs/en/remaining')).remaining,
  },
  id: {
    firstVisit: async () => (await import('./catalogs/id/first-visit')).firstVisit,
    remaining: async () => (await import('./catalogs/id/remaining')).remaining,
  },
  km: {
    firstVisit: async () => (await import('./catalogs/km/first-visit')).firstVisit,
    remaining: async () => (await import('./catalogs/km/remaining')).remaining,
  },
  vi: {
    firstVisit: async () => (await import('./catalogs/vi/first-visit')).firstVisit,
    remaining: async () => (await import('./catalogs/vi/remaining')).remaining,
  },
  ms: {
    firstVisit: async () => (await import('./catalogs/ms/first-visit')).firstVisit,
    remaining: async () => (await import('./catalogs/ms/remaining')).remaining,
  },
  th: {
    firstVisit: async () => (await import('./catalogs/th/first-visit')).firstVisit,
    remaining: async () => (await import('./catalogs/th/remaining')).remaining,
  },
};

const complete = new Set<AppLocale>();
const listeners = new Set<() => void>();

export async function loadFirstVisitCatalogs(locale: AppLocale): Promise<void> {
  add(locale, await chunks[locale].firstVisit());
}

export async function loadCatalogs(locale: AppLocale): Promise<void> {
  if (complete.has(locale)) return;
  const [english, firstVisit, remaining, chineseBazi] = await Promise.all([
    chunks.en.remaining(),
    chunks[locale].firstVisit(),
    chunks[locale].remaining(),
    // Charts show their terms in Chinese to every reader.
    import('./catalogs/zh-CN/bazi'),
  ]);
  add('zh-CN', { bazi: gather(chineseBazi) });
  add('en', english);
  add(locale, { ...firstVisit, ...remaining });
  complete.add('en').add(locale);
  for (const onLoaded of listeners) onLoaded();
}

export const hasCatalogs = (locale: AppLocale): boolean => complete.has(locale);

export function subscribeCatalogs(onLoaded: () => void): () => void {
  listeners.add(onLoaded);
  return () => listeners.delete(onLoaded);
}

function add(locale: AppLocale, catalogs: CatalogsByNamespace): void {
  resources[locale] = { ...resources[locale], ...catalogs };
}
