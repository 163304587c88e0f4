/*
 * Describes the catalog as a client lists it: each report with its texts, its price in coins and,
 * where given, the ways to pay for it. The payment options are told apart by method and share
 * their store fields through plain objects that are spread in.
 */
import { z } from 'zod';
import { countSchema, positiveIntSchema, trimmedText } from '../common';
import { reportTypeSchema } from '../report/report-type';

export const reportCatalogStoreProductIdSchema = trimmedText(1, 200);

const productKeySchema = trimmedText(1, 120);
const storeOptionShape = { productKey: productKeySchema, storeProductId: reportCatalogStoreProductIdSchema };
const chinaOptionShape = {
  /** Hundredths of a yuan. */
  amountMinor: positiveIntSchema,
  currency: z.literal('CNY'),
  ...storeOptionShape,
};

/**
 * Coins need no store product. The two store methods carry a product but no amount, while alipay
 * and wechat add both: an amountMinor of 1990 means 19.90 yuan.
 */
export const reportPurchaseOptionSchema = z.discriminatedUnion('method', [
  z.object({
    method: z.literal('orlavo-coins'),
    priceCoins: positiveIntSchema,
    productKey: productKeySchema,
  }),
  z.object({ method: z.literal('apple'), ...storeOptionShape }),
  z.object({ method: z.literal('google'), ...storeOptionShape }),
  z.object({ method: z.literal('alipay'), ...chinaOptionShape }),
  z.object({ method: z.literal('wechat'), ...chinaOptionShape }),
]);
export type ReportPurchaseOption = z.infer<typeof reportPurchaseOptionSchema>;

/**
 * A report without a first discount has null or no price for it, as 0 is refused. A missing
 * requiredProfileCount is read as 1.
 */
export const reportCatalogListItemSchema = z.object({
  reportId: trimmedText(1, 80),
  reportType: reportTypeSchema.optional(),
  title: trimmedText(1, 80),
  summary: trimmedText(1, 240),
  coverImageUrl: z.url(),
  priceCoins: positiveIntSchema,
  firstDiscountPriceCoins: positiveIntSchema.nullish(),
  firstDiscountAvailable: z.boolean().optional(),
  displayUnlockedCount: countSchema,
  isNew: z.boolean(),
  purchaseOptions: z.array(reportPurchaseOptionSchema).optional(),
  requiredProfileCount: z.int().min(1).max(2).default(1),
});
export type ReportCatalogListItem = z.infer<typeof reportCatalogListItemSchema>;

export const reportCatalogListResponseSchema = z.object({
  items: z.array(reportCatalogListItemSchema),
  /** Confirms that the list was made under this policy. */
  paymentCapabilityPolicy: z.literal('device-v1').optional(),
});
export type ReportCatalogListResponse = z.infer<typeof reportCatalogListResponseSchema>;
