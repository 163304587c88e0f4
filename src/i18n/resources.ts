/*
 * Holds the texts of each locale in one table that fills itself. An entry starts as a getter,
 * which builds the catalogs at its first read and puts the result in its own place. The loading
 * functions therefore have nothing to do, and a subscriber has no change to wait for.
 */
import { gather } from './catalogs/gather';
import { type AppLocale, SUPPORTED_LOCALES } from './locales';
import type { CatalogsByNamespace, Resources } from './namespaces';

/**
 * Each `require` stands inside a function, so a catalog's module isn't evaluated before that
 * function runs. Where two spreads bring the same namespace, the later one replaces it whole.
 */
const catalogs: Record<AppLocale, () => CatalogsByNamespace> = {
  'zh-CN': () => ({
    ...require('./catalogs/zh-CN/first-visit').firstVisit,
    ...require('./catalogs/zh-CN/remaining').remaining,
    ...require('./catalogs/zh-CN/live').live,
    bazi: gather(require('./catalogs/zh-CN/bazi')),
  }),
  en: () => ({
    ...require('./catalogs/en/first-visit').firstVisit,
    ...require('./catalogs/en/remaining').remaining,
    ...require('./catalogs/en/live').live,
  }),
  id: () => ({
    ...require('./catalogs/id/first-visit').firstVisit,
    ...require('./catalogs/id/remaining').remaining,
    ...require('./catalogs/id/live').live,
  }),
  km: () => ({
    ...require('./catalogs/km/first-visit').firstVisit,
    ...require('./catalogs/km/remaining').remaining,
    ...require('./catalogs/km/live').live,
  }),
  vi: () => ({
    ...require('./catalogs/vi/first-visit').firstVisit,
    ...require('./catalogs/vi/remaining').remaining,
    ...require('./catalogs/vi/live').live,
  }),
  ms: () => ({
    ...require('./catalogs/ms/first-visit').firstVisit,
    ...require('./catalogs/ms/remaining').remaining,
    ...require('./catalogs/ms/live').live,
  }),
  th: () => ({
    ...require('./catalogs/th/first-visit').firstVisit,
    ...require('./catalogs/th/remaining').remaining,
    ...require('./catalogs/th/live').live,
  }),
};

// A phone carries every language, and evaluates one when its first text is read. Few people read more than two.
export const resources: Resources = {};
for (const locale of SUPPORTED_LOCALES) {
  // Turns the accessor into a plain property, so the catalogs are built once and later reads get
  // the same object. As the setter it does the same with an assigned value, and an assignment
  // before the first read means the catalogs are never built.
  const hold = (value: CatalogsByNamespace) => {
    Object.defineProperty(resources, locale, { value, enumerable: true, writable: true });
    return value;
  };
  // Must be configurable, or the second `defineProperty` in `hold` would throw. Listing the
  // table's keys builds nothing, but spreading the table reads every locale.
  Object.defineProperty(resources, locale, {
    get: () => hold(catalogs[locale]()),
    set: hold,
    enumerable: true,
    configurable: true,
  });
}

// So nothing here ever waits.
export const loadFirstVisitCatalogs = async (_locale: AppLocale): Promise<void> => {};
export const loadCatalogs = async (_locale: AppLocale): Promise<void> => {};
export const loadLiveCatalogs = async (_locale: AppLocale): Promise<void> => {};
export const hasCatalogs = (_locale: AppLocale): boolean => true;
export const subscribeCatalogs = (_onLoaded: () => void) => () => {};
