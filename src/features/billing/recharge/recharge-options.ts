/*
 * Turns the flat product list into the packages a user can pick, and works out which package and
 * which payment method to preselect. Products are filtered by availability, priced, and merged by
 * store product id. The resulting options then feed the suggestion and the choice of native
 * provider. All of it is free of state, so callers can run it again on each render.
 */
import type { NativePaymentProvider, PaymentProductSummary } from '@orlavo/shared-types/payment';
import type { Translate } from '@/i18n';
import type { RechargeProductAvailability } from '../catalog/availability';

export const RECHARGE_PACKAGE_COLUMN_COUNT = 3;

/**
 * In order of preference: the first field that holds a non-blank string wins.
 */
const PRICE_FIELDS = ['displayPrice', 'localizedPrice', 'priceLabel', 'formattedPrice'];

export interface RechargePackageOption {
  /** The store product id that all its products share. */
  id: string;
  coins: number;
  price: string;
  products: PaymentProductSummary[];
}

/** Paid with Alipay or WeChat Pay, not in a store. */
export const isNativeRechargeProduct = ({ platform, provider }: PaymentProductSummary): boolean =>
  platform === 'android' && provider === 'cn-provider';

export const isCoinProduct = ({ productType, benefitType }: PaymentProductSummary): boolean =>
  productType === 'consumable' && (benefitType === 'coins' || benefitType === 'coins_and_entitlement');

/**
 * Blank labels are skipped, so a displayPrice of " " gives way to a localizedPrice of "RM 5". Null
 * leaves the choice of a fallback to the caller.
 */
export const extractCatalogPriceLabel = ({ priceSnapshot }: PaymentProductSummary): string | null =>
  PRICE_FIELDS.map((field) => priceSnapshot?.[field]).find(
    (label): label is string => typeof label === 'string' && label.trim() !== '',
  ) ?? null;

function isOnSale(product: PaymentProductSummary, availability: RechargeProductAvailability): boolean {
  if (product.status !== 'active' || !isCoinProduct(product)) return false;
  // Native products depend on their own flag alone. For store products domesticProductsOnly
  // overrules allowStoreProducts.
  return isNativeRechargeProduct(product)
    ? availability.allowChinaNativeProducts
    : availability.allowStoreProducts && !availability.domesticProductsOnly;
}

/**
 * Several products may stand behind one package, such as a store product and a native one with the
 * same id. The first that is on sale fixes the coins and the price, and later ones are only added
 * to its products. The order of the input therefore matters, both for what is shown and for the
 * order of the packages.
 */
export function buildRechargePackageOptions(
  products: readonly PaymentProductSummary[],
  fallbackPrice: string,
  availability: RechargeProductAvailability,
  storePriceLabels: Record<string, string> = {},
  areStorePricesLoading = false,
): RechargePackageOption[] {
  function priceOf(product: PaymentProductSummary): string | null {
    // Store labels are keyed by product id, which a native product can share, so it must be priced
    // from the catalog before they are looked up.
    if (isNativeRechargeProduct(product)) return extractCatalogPriceLabel(product);
    const label = storePriceLabels[product.storeProductId];
    if (label) return label;
    // A placeholder rather than the catalog price, which could differ from what the store is about
    // to report.
    if (areStorePricesLoading) return '--';
    // An Apple product gets no catalog price: null makes the builder use fallbackPrice. Other
    // store products may show the catalog label.
    return product.provider === 'apple' ? null : extractCatalogPriceLabel(product);
  }

  const options = new Map<string, RechargePackageOption>();
  for (const product of products) {
    const { storeProductId: id, coins } = product;
    // Products with zero or missing coins are dropped here, so each option has a coin amount to
    // sort and compare by.
    if (!coins || !isOnSale(product, availability)) continue;
    const option = options.get(id) ?? { id, coins, price: priceOf(product) ?? fallbackPrice, products: [] };
    option.products.push(product);
    options.set(id, option);
  }
  return [...options.values()];
}

/** The smallest that covers what is missing, or else the largest. The first where nothing is known to be missing. */
export function suggestRechargePackage(
  options: readonly RechargePackageOption[],
  missingCoins: number | null,
): RechargePackageOption | null {
  // Zero is treated like null: nothing is missing, so the catalog's own order decides.
  if (!missingCoins) return options[0] ?? null;
  // Sorts a copy, because sort works in place and the caller's order is the one on display.
  const bySize = [...options].sort((one, other) => one.coins - other.coins);
  return bySize.find(({ coins }) => coins >= missingCoins) ?? bySize.at(-1) ?? null;
}

/**
 * Seven items in three columns give rows of 3, 3 and 1. The last row isn't padded, and an empty
 * list gives no rows.
 */
export const chunkRechargePackageRows = <Item>(
  items: readonly Item[],
  columns = RECHARGE_PACKAGE_COLUMN_COUNT,
): Item[][] =>
  Array.from({ length: Math.ceil(items.length / columns) }, (_, row) =>
    items.slice(row * columns, (row + 1) * columns),
  );

/**
 * An empty list means the package is paid for in a store, or that there is none. Alipay is offered
 * without a check here, so the caller has to filter by what the device can do.
 */
export function getNativeProviderOptions(
  option: RechargePackageOption | null,
  isWechatAvailable: boolean,
): NativePaymentProvider[] {
  if (!option?.products.some(isNativeRechargeProduct)) return [];
  return isWechatAvailable ? ['alipay', 'wechat'] : ['alipay'];
}

/**
 * A choice that is no longer offered gives way to the first one offered, and null comes back only
 * when nothing is offered.
 */
export const resolveActiveNativeProvider = (
  chosen: NativePaymentProvider | null,
  offered: readonly NativePaymentProvider[],
): NativePaymentProvider | null => offered.find((provider) => provider === chosen) ?? offered[0] ?? null;

export const getNativeProviderLabel = (provider: NativePaymentProvider, t: Translate<'home'>): string =>
  t(provider === 'wechat' ? 'payment.method.wechat' : 'payment.method.alipay');

export const getNativeProviderCaption = (provider: NativePaymentProvider): string =>
  provider === 'wechat' ? 'WeChat Pay' : 'Alipay';
