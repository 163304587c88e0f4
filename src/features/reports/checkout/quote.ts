import type { ReportPurchaseMethod } from '@orlavo/shared-types/report-catalog';
import { formatCoins, formatMoney } from '@/core/text/format-number';
import type { Translate } from '@/i18n';
import type { ReportCatalogItem } from '../catalog/report-catalog.service';
import { getFirstDiscountPrice, isSoulmatePortrait } from '../catalog/report-offer';
import type { ReportBenefitAvailability } from '../catalog/use-report-benefit-availability';
import type { ReportNativePrice } from './use-report-native-price';

export const findOption = ({ purchaseOptions }: ReportCatalogItem, method: ReportPurchaseMethod | null) =>
  purchaseOptions?.find((option) => option.method === method);

export const isFreeFor = (item: ReportCatalogItem, benefit: ReportBenefitAvailability) =>
  benefit === 'available' && !isSoulmatePortrait(item);

export interface Terms {
  item: ReportCatalogItem;
  method: ReportPurchaseMethod | null;
  benefit: ReportBenefitAvailability;
  /** Null while it isn't known: the server then decides. */
  availableCoins: number | null;
  /** An order for this report is still open, and may already have taken the coins. */
  mayBePaid?: boolean;
  storePrice: Pick<ReportNativePrice, 'displayPrice' | 'isLoading'>;
}

/** What a report costs by the chosen method, and whether it can be paid that way. */
export function quoteReport(terms: Terms, t: Translate<'reports'>) {
  const { item, method, benefit, availableCoins, storePrice } = terms;
  const option = findOption(item, method);
  const discounted = getFirstDiscountPrice(item);
  const priceCoins = discounted ?? item.priceCoins;
  const isFree = isFreeFor(item, benefit);
  const isOffered = benefit !== 'unresolved' && (isFree || method !== null);
  const isByStore = !isFree && (method === 'apple' || method === 'google');
  const isByWallet = method === 'alipay' || method === 'wechat';
  const isInCoins = !isFree && isOffered && (method === 'orlavo-coins' || (isByWallet && !option));
  const lacksCoins = availableCoins !== null && availableCoins < priceCoins && !terms.mayBePaid;
  const isShort = !isFree && method === 'orlavo-coins' && lacksCoins;

  function priceText(): string {
    if (isFree) return t('purchase.free');
    if (!isOffered) return t('purchase.unavailable');
    if (isByStore && storePrice.isLoading) return t('purchase.nativePriceLoading');
    if (isByStore) return storePrice.displayPrice ?? t('purchase.nativePriceUnavailable');
    if (!option || !('amountMinor' in option)) return formatCoins(priceCoins);
    return `¥${formatMoney(option.amountMinor / 100, 2)}`;
  }

  const text = priceText();
  const formerCoins = isInCoins && discounted !== null ? item.priceCoins : null;
  return {
    paymentMethod: isFree ? ('new-user-benefit' as const) : method,
    priceCoins,
    text,
    spoken: isFree || isInCoins ? t('accessibility.price', { coins: priceCoins }) : text,
    struckCoins: isFree ? priceCoins : formerCoins,
    isInCoins,
    isFree,
    isShort,
    isPayable: isOffered && !isShort && !(isByStore && (storePrice.isLoading || !storePrice.displayPrice)),
  };
}
export type ReportQuote = ReturnType<typeof quoteReport>;
