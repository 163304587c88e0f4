import { firstVisit as enFirstVisit } from './catalogs/en/first-visit';
import { remaining as enRemaining } from './catalogs/en/remaining';
import { gather } from './catalogs/gather';
import { firstVisit as idFirstVisit } from './catalogs/id/first-visit';
import { remaining as idRemaining } from './catalogs/id/remaining';
import { firstVisit as kmFirstVisit } from './catalogs/km/first-visit';
import { remaining as kmRemaining } from './catalogs/km/remaining';
import { firstVisit as msFirstVisit } from './catalogs/ms/first-visit';
import { remaining as msRemaining } from './catalogs/ms/remaining';
import { firstVisit as thFirstVisit } from './catalogs/th/first-visit';
import { remaining as thRemaining } from './catalogs/th/remaining';
import { firstVisit as viFirstVisit } from './catalogs/vi/first-visit';
import { remaining as viRemaining } from './catalogs/vi/remaining';
import * as zhCNBazi from './catalogs/zh-CN/bazi';
import { firstVisit as zhCNFirstVisit } from './catalogs/zh-CN/first-visit';
import { remaining as zhCNRemaining } from './catalogs/zh-CN/remaining';
import type { AppLocale } from './locales';
import type { Resources } from './namespaces';

export const resources: Resources = {
  'zh-CN': { ...zhCNFirstVisit, ...zhCNRemaining, bazi: gather(zhCNBazi) },
  en: { ...enFirstVisit, ...enRemaining },
  id: { ...idFirstVisit, ...idRemaining },
  km: { ...kmFirstVisit, ...kmRemaining },
  vi: { ...viFirstVisit, ...viRemaining },
  ms: { ...msFirstVisit, ...msRemaining },
  th: { ...thFirstVisit, ...thRemaining },
};

// Phones carry every language from the start, so nothing here ever waits.
export const loadFirstVisitCatalogs = async (_locale: AppLocale): Promise<void> => {};
export const loadCatalogs = async (_locale: AppLocale): Promise<void> => {};
export const hasCatalogs = (_locale: AppLocale): boolean => true;
export const subscribeCatalogs = (_onLoaded: () => void) => () => {};
