/*
 * Describes paying on Android through WeChat Pay or Alipay: the request that opens an order, the
 * answer that hands the client its payment parameters, and the answer that reports how the order
 * stands. The `orderId` of the first answer appears again in the status answer, which ties the two
 * together. Purchase status and client action are shared with `purchases`, so both ways of paying
 * report their result in the same terms.
 */
import { z } from 'zod';
import { walletSnapshotSchema } from '../billing/wallet';
import { countSchema, trimmedText, utcDateTimeSchema } from '../common';
import { paymentClientActionSchema, paymentPurchaseStatusSchema } from './purchases';

/** The providers that an Android phone pays with outside a store. */
export const nativePaymentProviderSchema = z.enum(['wechat', 'alipay']);
export type NativePaymentProvider = z.infer<typeof nativePaymentProviderSchema>;

export const nativePaymentOrderStatusSchema = z.enum([
  'created',
  'provider_order_created',
  'pending_payment',
  'paid',
  'granted',
  'closed',
  'expired',
  'failed',
  'refunded',
]);
export type NativePaymentOrderStatus = z.infer<typeof nativePaymentOrderStatusSchema>;

/**
 * `packageValue` takes one fixed text, so any other kind of WeChat Pay request is refused here,
 * before a client could pass it on.
 */
export const wechatClientPayParamsSchema = z.object({
  provider: z.literal('wechat'),
  appId: trimmedText(),
  partnerId: trimmedText(),
  prepayId: trimmedText(),
  nonceStr: trimmedText(),
  timeStamp: trimmedText(),
  packageValue: z.literal('Sign=WXPay'),
  sign: trimmedText(),
});
export type WechatClientPayParams = z.infer<typeof wechatClientPayParamsSchema>;

export const alipayClientPayParamsSchema = z.object({
  provider: z.literal('alipay'),
  orderString: trimmedText(),
});
export type AlipayClientPayParams = z.infer<typeof alipayClientPayParamsSchema>;

/**
 * `provider` selects the branch, so a WeChat object is checked against the WeChat fields alone and
 * TypeScript narrows the type the same way. A new provider needs a branch here as well as an entry
 * in `nativePaymentProviderSchema`.
 */
export const nativeClientPayParamsSchema = z.discriminatedUnion('provider', [
  wechatClientPayParamsSchema,
  alipayClientPayParamsSchema,
]);
export type NativeClientPayParams = z.infer<typeof nativeClientPayParamsSchema>;

export const createNativePaymentOrderRequestSchema = z.object({
  provider: nativePaymentProviderSchema,
  platform: z.literal('android'),
  storeProductId: trimmedText(),
});
export type CreateNativePaymentOrderRequest = z.infer<typeof createNativePaymentOrderRequestSchema>;

/**
 * The outer `provider` and the one inside `clientPayParams` are checked separately; the inner one
 * decides which parameters are present.
 */
export const createNativePaymentOrderResponseSchema = z.object({
  orderId: trimmedText(),
  provider: nativePaymentProviderSchema,
  platform: z.literal('android'),
  storeProductId: trimmedText(),
  orderStatus: nativePaymentOrderStatusSchema,
  expiresAt: utcDateTimeSchema,
  clientPayParams: nativeClientPayParamsSchema,
});
export type CreateNativePaymentOrderResponse = z.infer<typeof createNativePaymentOrderResponseSchema>;

/**
 * `purchaseStatus` and `walletSnapshot` can be null, but `grantedCoins` and `clientAction` must
 * have a value: an order that has granted nothing sends 0 and can send `none`.
 */
export const nativePaymentOrderStatusResponseSchema = z.object({
  orderId: trimmedText(),
  provider: nativePaymentProviderSchema,
  orderStatus: nativePaymentOrderStatusSchema,
  purchaseStatus: paymentPurchaseStatusSchema.nullable(),
  walletSnapshot: walletSnapshotSchema.nullable(),
  grantedCoins: countSchema,
  clientAction: paymentClientActionSchema,
});
export type NativePaymentOrderStatusResponse = z.infer<typeof nativePaymentOrderStatusResponseSchema>;

export const wechatPaymentErrorResponseSchema = z.object({
  code: z.literal('WECHAT_PAYMENT_UNSUPPORTED'),
  status: z.literal('unsupported_application'),
  message: trimmedText(1, 500),
});
export type WechatPaymentErrorResponse = z.infer<typeof wechatPaymentErrorResponseSchema>;
