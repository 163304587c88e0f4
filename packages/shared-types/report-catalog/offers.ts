/*
 * Decides which purchase offers are well formed and which of them suit a client. Parsing checks
 * the fields first and then, for active offers, the rules that tie a payment method to its
 * channel, market and payment product. Matching is a separate step that asks the payment methods
 * module what the client can use and then compares targets.
 */
import { z } from 'zod';
import { trimmedText, utcDateTimeSchema } from '../common';
import {
  type ReportPurchaseMarket,
  reportAppVersionSchema,
  reportPurchaseMarketSchema,
} from './client-context';
import {
  getReportPaymentMethodsForContext,
  type ReportPaymentContext,
  reportPurchaseMethodSchema,
  resolveReportDistributionChannel,
} from './payment-methods';

export const reportPurchaseTargetDistributionChannelSchema = z.enum([
  'app-store',
  'google-play',
  'china-android',
]);
export type ReportPurchaseTargetDistributionChannel = z.infer<
  typeof reportPurchaseTargetDistributionChannelSchema
>;

export const reportPurchaseProductStatusSchema = z.enum(['active', 'inactive']);
export type ReportPurchaseProductStatus = z.infer<typeof reportPurchaseProductStatusSchema>;

export const reportPurchasePriceTierSchema = z.enum(['first', 'normal']);
export type ReportPurchasePriceTier = z.infer<typeof reportPurchasePriceTierSchema>;

const isUnique = (values: readonly string[]) => new Set(values).size === values.length;
/**
 * A missing list counts as no match, and so does a longer one: ['CN', 'ROW'] is not exactly 'CN'.
 */
const isExactly = (values: readonly string[] | undefined, only: string) =>
  values?.length === 1 && values[0] === only;

/**
 * Targets may be left out here, because an inactive offer can be saved unfinished. A list that is
 * given must be non-empty and free of repeats.
 */
const offerFieldsSchema = z.object({
  activatedAt: utcDateTimeSchema.nullish(),
  method: reportPurchaseMethodSchema,
  minAppVersion: reportAppVersionSchema.nullish(),
  paymentProductKey: trimmedText(1, 120).nullish(),
  priceTier: reportPurchasePriceTierSchema.default('normal'),
  reportId: trimmedText(1, 80),
  status: reportPurchaseProductStatusSchema,
  targetDistributionChannels: z
    .array(reportPurchaseTargetDistributionChannelSchema)
    .min(1)
    .refine(isUnique, 'Values must be unique')
    .optional(),
  targetMarkets: z
    .array(reportPurchaseMarketSchema)
    .min(1)
    .refine(isUnique, 'Values must be unique')
    .optional(),
});
type OfferFields = z.infer<typeof offerFieldsSchema>;

/**
 * Market and its refusal text go together: the market check runs only when both are set.
 */
type StoreRule = {
  channel: ReportPurchaseTargetDistributionChannel;
  channelRefusal: string;
  market?: ReportPurchaseMarket;
  marketRefusal?: string;
};

const CHINA_ANDROID_RULE: StoreRule = {
  channel: 'china-android',
  channelRefusal: 'Native payment requires China Android',
  market: 'CN',
  marketRefusal: 'Native payment requires CN market',
};
/**
 * The key type leaves out coins alone, so a new payment method without a rule does not compile.
 * Apple names no market and may be sold in either.
 */
const STORE_RULES: Record<Exclude<OfferFields['method'], 'orlavo-coins'>, StoreRule> = {
  apple: { channel: 'app-store', channelRefusal: 'Apple requires App Store' },
  google: {
    channel: 'google-play',
    channelRefusal: 'Google requires Google Play',
    market: 'ROW',
    marketRefusal: 'Google requires ROW market',
  },
  alipay: CHINA_ANDROID_RULE,
  wechat: CHINA_ANDROID_RULE,
};

function checkActiveOffer(offer: OfferFields, context: z.RefinementCtx) {
  // Inactive offers skip all the rules below, so switching one to active can bring up refusals
  // that were not there before.
  if (offer.status !== 'active') return;
  const { method, paymentProductKey, targetDistributionChannels, targetMarkets } = offer;
  // Adds an issue and carries on, so one pass shows all the problems. An active google offer with
  // no targets and no product key gets five.
  const refuse = (field: keyof OfferFields, message: string) =>
    context.addIssue({ code: 'custom', path: [field], message });

  if (!targetMarkets?.length) refuse('targetMarkets', 'Active offers require target markets');
  if (!targetDistributionChannels?.length) {
    refuse('targetDistributionChannels', 'Active offers require target distribution channels');
  }
  if (method === 'orlavo-coins') {
    if (paymentProductKey) {
      refuse('paymentProductKey', 'ORLAVO Coins offers cannot reference a payment product');
    }
    if (!targetDistributionChannels) {
      refuse('targetDistributionChannels', 'Invalid ORLAVO Coins channel');
    }
    // Coins have no entry in STORE_RULES, so they must leave before the lookup below.
    return;
  }
  if (!paymentProductKey) refuse('paymentProductKey', 'External offers require a payment product');
  const rule = STORE_RULES[method];
  // Exactly one channel is allowed: google with both 'google-play' and 'app-store' is refused.
  if (!isExactly(targetDistributionChannels, rule.channel)) {
    refuse('targetDistributionChannels', rule.channelRefusal);
  }
  if (rule.market && rule.marketRefusal && !isExactly(targetMarkets, rule.market)) {
    refuse('targetMarkets', rule.marketRefusal);
  }
}

export const reportPurchaseOfferSchema = offerFieldsSchema.superRefine(checkActiveOffer);
export type ReportPurchaseOffer = z.infer<typeof reportPurchaseOfferSchema>;
export const reportPurchaseProductSchema = reportPurchaseOfferSchema;

/** Its market or its channel is enough, once the client can pay by its method. */
export function reportPurchaseOfferMatchesContext(
  offer: Pick<ReportPurchaseOffer, 'method' | 'targetMarkets' | 'targetDistributionChannels'>,
  context: ReportPaymentContext,
): boolean {
  // Comes first because a fitting market or channel cannot make up for a method the client is
  // unable to use. Status and minAppVersion are not looked at, so the caller has to check those.
  if (!getReportPaymentMethodsForContext(context).includes(offer.method)) return false;
  const channel = resolveReportDistributionChannel(context);
  // A missing list yields undefined, which Boolean turns into false. An offer for ['CN'] matches a
  // CN client even when its channels do not include the client's.
  return Boolean(
    offer.targetMarkets?.includes(context.market) || offer.targetDistributionChannels?.includes(channel),
  );
}
