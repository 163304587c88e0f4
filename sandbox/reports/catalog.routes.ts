/*
 * Lists the reports' products in the store once, when the routes are set up, and then serves the
 * catalog with prices that depend on who asks. Setup goes through the fixed `REPORTS`, while each
 * request reads the list in `reportShop`, so a change there shows in the next answer.
 */
import {
  reportCatalogListQuerySchema,
  reportCatalogListResponseSchema,
} from '@orlavo/shared-types/report-catalog';
import { readQuery, reply } from '../contract';
import type { Sandbox } from '../domain';
import { mediaUrl } from '../media';
import { listInStore } from '../payments/app-store';
import { Refusal } from '../refusal';
import { localizedContentOf, priceOf, purchaseOptionsOf, REPORTS, reportShop } from './catalog';
import { priceFor } from './orders';

export default function reportCatalog({ api, store, signedIn }: Sandbox) {
  for (const report of REPORTS) {
    const { title } = localizedContentOf(report.type).en;
    // A report with a first-time price is listed twice, once at each price. Without `firstCoins`,
    // or with 0, it is listed once.
    for (const isFirst of report.firstCoins ? [false, true] : [false]) {
      const { storeProductId, sen } = priceOf(report, isFirst);
      // `sen` are hundredths of a ringgit: 1990 is shown as "RM 19.90".
      listInStore(store, { id: storeProductId, title, displayPrice: `RM ${(sen / 100).toFixed(2)}` });
    }
  }

  api.get('/reports/catalog', (c) => {
    // The catalog is open to callers without the header, who are given the price that isn't the
    // first-time one.
    const person = c.req.header('authorization') ? signedIn(c) : null;
    const query = readQuery(c, reportCatalogListQuerySchema);
    // Only a query that names a platform can get purchase options.
    const context = 'platform' in query ? query : undefined;
    const { reports, isOlderServer } = store.get(reportShop);
    // Plays a server that doesn't know this key yet and refuses it as a failed validation. Without
    // the key, such a server answers, but leaves out the purchase options.
    if (isOlderServer && context?.paymentCapabilityPolicy)
      throw new Refusal(400, 'INVALID_REQUEST', 'Validation failed', {
        errors: { formErrors: ['Unrecognized key'], fieldErrors: {} },
      });

    const items = reports.map((report) => {
      // `isFirst` of this price also decides `firstDiscountAvailable`, so the flag and the
      // purchase options agree.
      const price = person ? priceFor(store, person, report) : priceOf(report, false);
      return {
        reportId: report.type,
        reportType: report.type,
        ...localizedContentOf(report.type)[query.locale],
        coverImageUrl: mediaUrl(`reports/${report.type}.webp`),
        priceCoins: report.coins,
        firstDiscountPriceCoins: report.firstCoins ?? null,
        firstDiscountAvailable: price.isFirst,
        displayUnlockedCount: report.unlocked,
        isNew: report.isNew ?? false,
        purchaseOptions: context && !isOlderServer ? purchaseOptionsOf(price, context) : undefined,
        requiredProfileCount: report.requiredProfileCount,
      };
    });
    return reply(c, reportCatalogListResponseSchema, {
      items,
      paymentCapabilityPolicy: context?.paymentCapabilityPolicy,
    });
  });
}
