/*
 * Works out which payment methods a client is offered. The policy picks one of two routes:
 * 'device-v1' goes by the declared platform and channel alone, anything else joins the methods of
 * the region with those of the resolved channel. The result is then put in the shared order, with
 * coins added on both routes.
 */
import { z } from 'zod';
import type { ReportCatalogClientContext, ReportCatalogDistributionChannel } from './client-context';

/** Every list of methods follows this order. */
export const REPORT_PURCHASE_METHOD_ORDER = ['orlavo-coins', 'apple', 'google', 'alipay', 'wechat'] as const;
export const reportPurchaseMethodSchema = z.enum(REPORT_PURCHASE_METHOD_ORDER);
export type ReportPurchaseMethod = z.infer<typeof reportPurchaseMethodSchema>;

export type ReportPaymentContext = Pick<
  ReportCatalogClientContext,
  'platform' | 'distributionChannel' | 'market' | 'paymentCapabilityPolicy'
>;

/** A development build pays like the channel that its device would get it from. */
export function resolveReportDistributionChannel({
  distributionChannel,
  market,
  platform,
}: ReportPaymentContext): Exclude<ReportCatalogDistributionChannel, 'development'> {
  if (distributionChannel !== 'development') return distributionChannel;
  if (platform === 'ios') return 'app-store';
  return market === 'CN' ? 'china-android' : 'google-play';
}

/** What the declared platform and channel can do by themselves. */
function methodsOfDevice({ platform, distributionChannel }: ReportPaymentContext): ReportPurchaseMethod[] {
  // The channel is taken as declared, not resolved, so 'development' or a mismatched pair such as
  // ios with google-play reaches the default and leaves only coins.
  switch (`${platform} ${distributionChannel}`) {
    case 'ios app-store':
      return ['apple'];
    case 'android google-play':
      return ['google'];
    case 'android china-android':
      return ['google', 'alipay', 'wechat'];
    default:
      return [];
  }
}

/**
 * Outside Android only the ROW market adds Apple here; an App Store client in CN still gets it
 * from methodsOfChannel.
 */
function methodsOfRegion({ platform, market }: ReportPaymentContext): ReportPurchaseMethod[] {
  if (platform === 'android') return market === 'CN' ? ['alipay', 'wechat'] : ['google'];
  return market === 'ROW' ? ['apple'] : [];
}

function methodsOfChannel(context: ReportPaymentContext): ReportPurchaseMethod[] {
  switch (`${context.platform} ${resolveReportDistributionChannel(context)}`) {
    case 'ios app-store':
      return ['apple'];
    case 'android google-play':
      return ['google'];
    case 'android china-android':
      return ['alipay', 'wechat'];
    default:
      return [];
  }
}

/** ORLAVO Coins are always offered. */
export function getReportPaymentMethodsForContext(context: ReportPaymentContext): ReportPurchaseMethod[] {
  const external =
    context.paymentCapabilityPolicy === 'device-v1'
      ? methodsOfDevice(context)
      : [...methodsOfRegion(context), ...methodsOfChannel(context)];
  // Filtering the fixed list sorts the methods and drops repeats: android, china-android, ROW
  // gives google by region and alipay, wechat by channel, hence orlavo-coins, google, alipay,
  // wechat.
  return REPORT_PURCHASE_METHOD_ORDER.filter(
    (method) => method === 'orlavo-coins' || external.includes(method),
  );
}
