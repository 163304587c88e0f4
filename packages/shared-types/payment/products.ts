/*
 * Holds the vocabulary of the payment schemas, such as providers, platforms and product types, and
 * builds the product summary and product list from it. The history and purchase schemas import
 * some of these enums, so a changed value reaches them as well.
 */
import { z } from 'zod';
import { countSchema, positiveIntSchema, trimmedText } from '../common';

/**
 * Not interchangeable with `paymentProductProviderSchema`: `wechat` passes here and is refused
 * there, and `cn-provider` the other way round.
 */
export const paymentProviderSchema = z.enum(['apple', 'google', 'wechat', 'alipay']);
export type PaymentProvider = z.infer<typeof paymentProviderSchema>;

export const paymentProductProviderSchema = z.enum(['apple', 'google', 'cn-provider']);
export type PaymentProductProvider = z.infer<typeof paymentProductProviderSchema>;

export const paymentPlatformSchema = z.enum(['ios', 'android']);
export type PaymentPlatform = z.infer<typeof paymentPlatformSchema>;

export const paymentProductTypeSchema = z.enum(['consumable', 'subscription']);
export type PaymentProductType = z.infer<typeof paymentProductTypeSchema>;

export const paymentBenefitTypeSchema = z.enum(['coins', 'entitlement', 'coins_and_entitlement', 'report']);
export type PaymentBenefitType = z.infer<typeof paymentBenefitTypeSchema>;

export const paymentProductStatusSchema = z.enum(['active', 'inactive']);
export type PaymentProductStatus = z.infer<typeof paymentProductStatusSchema>;

/**
 * Values stay `unknown`, so code that reads, say, `displayPrice` from a price snapshot must check
 * its type first.
 */
const anyFieldsSchema = z.record(z.string(), z.unknown());

/**
 * The nullable fields must still be sent. A pack of 100 coins, for example, gives `coins: 100` and
 * an explicit null for `entitlementCode`, `durationUnit` and `durationCount`.
 */
export const paymentProductSummarySchema = z.object({
  productKey: trimmedText(),
  provider: paymentProductProviderSchema,
  platform: paymentPlatformSchema,
  storeProductId: trimmedText(),
  productType: paymentProductTypeSchema,
  benefitType: paymentBenefitTypeSchema,
  coins: countSchema.nullable(),
  entitlementCode: trimmedText().nullable(),
  durationUnit: z.enum(['day', 'month', 'year']).nullable(),
  durationCount: positiveIntSchema.nullable(),
  status: paymentProductStatusSchema,
  priceSnapshot: anyFieldsSchema.nullable(),
  metadata: anyFieldsSchema.nullable(),
});
export type PaymentProductSummary = z.infer<typeof paymentProductSummarySchema>;

export const paymentsListProductsResponseSchema = z.object({
  products: z.array(paymentProductSummarySchema),
});
export type PaymentsListProductsResponse = z.infer<typeof paymentsListProductsResponseSchema>;
