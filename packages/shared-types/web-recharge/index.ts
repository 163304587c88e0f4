/*
 * Describes what passes between a client and the server when coins are bought on the web: the
 * product list, the request for an order, the checkout address that answers it, and the state of
 * the order afterwards. A product's storeProductId goes back in the order request, and the orderId
 * from the response appears again in the status. The objects are strict, so a key that isn't
 * listed fails the parse instead of being dropped.
 */
import { z } from 'zod';
import { countSchema, positiveIntSchema, trimmedText, utcDateTimeSchema } from '../common';
import { webLocaleSchema } from '../web-login/ticket';

export const webRechargeCurrencySchema = z.enum(['MYR']);
export type WebRechargeCurrency = z.infer<typeof webRechargeCurrencySchema>;

/**
 * With two decimals to the currency, an amountMinor of 1250 is 12.50. The schema doesn't compare
 * priceLabel with it, so whoever fills in a product must keep the two in step.
 */
export const webRechargeProductSchema = z.strictObject({
  storeProductId: trimmedText(),
  coins: positiveIntSchema,
  /** Hundredths of the currency. */
  amountMinor: positiveIntSchema,
  currency: webRechargeCurrencySchema,
  priceLabel: trimmedText(),
});
export type WebRechargeProduct = z.infer<typeof webRechargeProductSchema>;

export const webRechargeProductsResponseSchema = z.strictObject({
  products: z.array(webRechargeProductSchema),
});
export type WebRechargeProductsResponse = z.infer<typeof webRechargeProductsResponseSchema>;

/**
 * Names the product but has no field for coins or price, and being strict it refuses them if they
 * are sent along.
 */
export const createWebRechargeOrderRequestSchema = z.strictObject({
  storeProductId: trimmedText(),
  clientRequestId: z.uuid(),
  locale: webLocaleSchema,
});
export type CreateWebRechargeOrderRequest = z.infer<typeof createWebRechargeOrderRequestSchema>;

export const createWebRechargeOrderResponseSchema = z.strictObject({
  orderId: trimmedText(),
  checkoutUrl: z.url(),
  expiresAt: utcDateTimeSchema,
});
export type CreateWebRechargeOrderResponse = z.infer<typeof createWebRechargeOrderResponseSchema>;

export const webRechargeOrderStatusSchema = z.enum(['pending_payment', 'granted', 'failed', 'refunded']);
export type WebRechargeOrderStatus = z.infer<typeof webRechargeOrderStatusSchema>;

/**
 * The coins bought and the coins granted are separate fields, and neither is checked against the
 * status.
 */
export const webRechargeOrderStatusResponseSchema = z.strictObject({
  orderId: trimmedText(),
  status: webRechargeOrderStatusSchema,
  coins: positiveIntSchema,
  priceLabel: z.string(),
  grantedCoins: countSchema,
});
export type WebRechargeOrderStatusResponse = z.infer<typeof webRechargeOrderStatusResponseSchema>;
