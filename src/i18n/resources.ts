import { firstVisit as enFirstVisit } from './catalogs/en/first-visit';
import { live as enLive } from './catalogs/en/live';
import { remaining as enRemaining } from './catalogs/en/remaining';
import { gather } from './catalogs/gather';
import { firstVisit as idFirstVisit } from './catalogs/id/first-visit';
import { live as idLive } from './catalogs/id/live';
import { remaining as idRemaining } from './catalogs/id/remaining';
import { firstVisit as kmFirstVisit } from './catalogs/km/first-visit';
import { live as kmLive } from './catalogs/km/live';
import { remaining as kmRemaining } from './catalogs/km/remaining';
import { firstVisit as msFirstVisit } from './catalogs/ms/first-visit';
import { live as msLive } from './catalogs/ms/live';
import { remaining as msRemaining } from './catalogs/ms/remaining';
import { firstVisit as thFirstVisit } from './catalogs/th/first-visit';
import { live as thLive } from './catalogs/th/live';
import { remaining as thRemaining } from './catalogs/th/remaining';
import { firstVisit as viFirstVisit } from './catalogs/vi/first-visit';
import { live as viLive } from './catalogs/vi/live';
import { remaining as viRemaining } from './catalogs/vi/remaining';
import * as zhCNBazi from './catalogs/zh-CN/bazi';
import { firstVisit as zhCNFirstVisit } from './catalogs/zh-CN/first-visit';
import { live as zhCNLive } from './catalogs/zh-CN/live';
import { remaining as zhCNRemaining } from './catalogs/zh-CN/remaining';
import type { AppLocale } from './locales';
import type { Resources } from './namespaces';

export const resources: Resources = {
  'zh-CN': { ...zhCNFirstVisit, ...zhCNRemaining, ...zhCNLive, bazi: gather(zhCNBazi) },
  en: { ...enFirstVisit, ...enRemaining, ...enLive },
  id: { ...idFirstVisit, ...idRemaining, ...idLive },
  km: { ...kmFirstVisit, ...kmRemaining, ...kmLive },
  vi: { ...viFirstVisit, ...viRemaining, ...viLive },
  ms: { ...msFirstVisit, ...msRemaining, ...msLive },
  th: { ...thFirstVisit, ...thRemaining, ...thLive },
};

// Phones carry every language from the start, so nothing here ever waits.
export const loadFirstVisitCatalogs = async (_locale: AppLocale): Promise<void> => {};
export const loadCatalogs = async (_locale: AppLocale): Promise<void> => {};
export const loadLiveCatalogs = async (_locale: AppLocale): Promise<void> => {};
export const hasCatalogs = (_locale: AppLocale): boolean => true;
export const subscribeCatalogs = (_onLoaded: () => void) => () => {};
