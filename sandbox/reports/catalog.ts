/*
 * Holds the reports on sale and turns a report's coin price into what the ways of paying need.
 * `reportShop` starts with copies of `REPORTS`, so switches can change the offer while the
 * constant stays as it is. `priceOf` settles the first-purchase price and the product keys.
 * `purchaseOptionsOf` then maps that result onto the payment methods which the shared policy
 * allows for a client's context.
 */
import {
  getReportPaymentMethodsForContext,
  REPORT_CATALOG_LOCALES,
  type ReportPaymentContext,
  type ReportPurchaseOption,
  type VisibleReportCatalogLocalizedContent,
} from '@orlavo/shared-types/report-catalog';
import { shelf } from '../store';
import { REPORT_TEXTS } from './texts';

/** A report's id is its type. */
export type ReportType = keyof typeof REPORT_TEXTS;

export interface Report {
  type: ReportType;
  coins: number;
  /** The price for somebody who has never bought it. */
  firstCoins?: number;
  unlocked: number;
  isNew?: boolean;
  requiredProfileCount?: 1 | 2;
}

export const REPORTS: readonly Report[] = [
  { type: 'love_2026', coins: 68, unlocked: 12840 },
  { type: 'career_2026', coins: 68, unlocked: 9312 },
  { type: 'wealth_2026', coins: 88, unlocked: 7650 },
  { type: 'soulmate_portrait', coins: 128, firstCoins: 68, unlocked: 21406, isNew: true },
  { type: 'personal_growth_2026', coins: 68, unlocked: 4178 },
  { type: 'current_status_2026', coins: 38, unlocked: 965, isNew: true },
  { type: 'comprehensive_exploration_2026', coins: 168, unlocked: 5823 },
];

/** What is on offer, and how the server behaves. The switches change it. */
export const reportShop = shelf(() => ({
  reports: REPORTS.map((report) => ({ ...report })),
  /** It knows neither the payment capability policy, nor purchase options, nor the history's flags. */
  isOlderServer: false,
}));

export const localizedContentOf = (type: ReportType) =>
  Object.fromEntries(
    REPORT_CATALOG_LOCALES.map((locale) => {
      const [title, summary] = REPORT_TEXTS[type][locale];
      return [locale, { title, summary }];
    }),
  ) as VisibleReportCatalogLocalizedContent;

/** One price in all its forms. */
export function priceOf({ type, coins, firstCoins }: Report, isFirst: boolean) {
  // A report without `firstCoins` falls back to `coins`, even for a first purchase.
  // `soulmate_portrait` costs 68 coins at first, which gives 680 fen, 590 sen (5.44 rounds down to
  // 5, then 5 * 100 + 90) and keys ending in `.first`. Later it costs 128 coins, 1280 fen and 1090
  // sen.
  const first = isFirst ? firstCoins : undefined;
  const priceCoins = first ?? coins;
  const suffix = first ? '.first' : '';
  return {
    isFirst: first !== undefined,
    priceCoins,
    fen: priceCoins * 10,
    sen: Math.floor(priceCoins * 0.08) * 100 + 90,
    productKey: `report.${type}${suffix}`,
    storeProductId: `orlavo.report.${type}${suffix}`,
  };
}
export type ReportPrice = ReturnType<typeof priceOf>;

export const purchaseOptionsOf = (
  { priceCoins, fen, productKey, storeProductId }: ReportPrice,
  context: ReportPaymentContext,
) =>
  getReportPaymentMethodsForContext(context).map((method): ReportPurchaseOption => {
    if (method === 'orlavo-coins') return { method, priceCoins, productKey };
    // The app stores are given a product id and no amount. The wallets further down need the
    // amount itself, in fen.
    if (method === 'apple' || method === 'google') return { method, productKey, storeProductId };
    return { method, productKey, storeProductId, amountMinor: fen, currency: 'CNY' };
  });
