/*
 * Reads the store's prices for recharge products and checks that an Apple price the user saw still
 * holds. Both share the price lists in the query cache: the check reads the cached list, looks the
 * price up afresh, writes the result back and only then compares. It rejects with a
 * PurchaseFlowError, whose code tells a changed price from one that can't be had.
 */
import type { PaymentPlatform, PaymentProductSummary } from '@orlavo/shared-types/payment';
import type { QueryClient } from '@tanstack/react-query';
import { withTimeout } from '@/core/time/with-timeout';
import type { StoreProduct } from '@/platform/store-purchase';
import { PurchaseFlowError } from '../purchase/purchase-errors';
import { fetchNativeProducts, type StorePriceList } from '../store/store-purchases';
import { NATIVE_RECHARGE_PRICE_QUERY_KEY } from './query-keys';

const APPLE_LOOKUP_TIMEOUT_MS = 15_000;

/** A price as the user saw it. */
export interface PriceQuote {
  displayPrice: string;
  currency: string;
  price: number;
}

export const entriesOf = (list?: StorePriceList): StoreProduct[] =>
  list ? [...list.consumables, ...list.subscriptions] : [];

/**
 * A quote needs a label, a currency and a numeric price; if one is missing there is none. A price
 * of 0 passes, because only its type is checked.
 */
export function readPriceQuote(entry?: StoreProduct): PriceQuote | undefined {
  const displayPrice = entry?.displayPrice?.trim();
  if (!displayPrice || !entry?.currency || typeof entry.price !== 'number') return;
  return { displayPrice, currency: entry.currency, price: entry.price };
}

/**
 * The label isn't compared, so the same amount written differently still matches. Two missing
 * quotes don't count as the same.
 */
const isSameQuote = (one?: PriceQuote, other?: PriceQuote): boolean =>
  one !== undefined && one.currency === other?.currency && one.price === other.price;

/**
 * The ids are joined in the order given, so the same products in another order have another key.
 */
export const getNativeRechargePriceQueryKey = (
  platform: PaymentPlatform,
  products: readonly PaymentProductSummary[],
) => [...NATIVE_RECHARGE_PRICE_QUERY_KEY, platform, products.map((one) => one.storeProductId).join('|')];

export async function fetchRechargeNativePrices(
  platform: PaymentPlatform,
  products: readonly PaymentProductSummary[],
): Promise<StorePriceList> {
  const lookup = fetchNativeProducts(products);
  return platform === 'ios'
    ? withTimeout(lookup, APPLE_LOOKUP_TIMEOUT_MS, 'Apple price lookup timed out')
    : lookup;
}

/** Resolves when the price that the user saw still holds. Either way the screens show the fresh one afterwards. */
export async function revalidateAppleRechargePrice(
  queryClient: QueryClient,
  products: readonly PaymentProductSummary[],
  storeProductId: string,
  expectedPrice?: PriceQuote,
): Promise<void> {
  const appleProducts = products.filter(({ provider }) => provider === 'apple');
  const filter = { queryKey: [...NATIVE_RECHARGE_PRICE_QUERY_KEY, 'ios'] };
  // fetchQuery would otherwise join a lookup that is already under way for its key, and a late
  // answer could put an older price over the fresh one.
  await queryClient.cancelQueries(filter);

  const queryKey = getNativeRechargePriceQueryKey('ios', appleProducts);
  const cached = queryClient.getQueryData<StorePriceList>(queryKey);
  const selected = appleProducts.find((product) => product.storeProductId === storeProductId);
  const entryIn = (list?: StorePriceList, id = storeProductId) =>
    entriesOf(list).find((entry) => entry.id === id);
  const isExpectedIn = (list?: StorePriceList) => isSameQuote(readPriceQuote(entryIn(list)), expectedPrice);
  let hasChanged = false;

  async function lookUp(): Promise<StorePriceList> {
    const isComplete = appleProducts.every((product) => entryIn(cached, product.storeProductId));
    // One product is enough to look up only if the cache has them all and shows the expected
    // price. In any other case the whole list is fetched.
    if (cached && selected && isComplete && isExpectedIn(cached)) {
      const single = await fetchRechargeNativePrices('ios', [selected]);
      const fresh = entryIn(single);
      if (!fresh || !readPriceQuote(fresh)) throw new Error('Selected Apple product price is unavailable');
      // With 6 and 12 cached and 6 expected, a fresh 6 replaces its own entry and the 12 stays as
      // it was.
      const renew = (entries: StoreProduct[]) => entries.map((old) => (old.id === fresh.id ? fresh : old));
      if (isExpectedIn(single))
        return { consumables: renew(cached.consumables), subscriptions: renew(cached.subscriptions) };
      // The other prices may have moved too, so the whole list follows, unless this product is all
      // of it.
      hasChanged = true;
      if (appleProducts.length === 1) return single;
    }
    return fetchRechargeNativePrices('ios', appleProducts);
  }

  // With a stale time of 0 the cached list is never accepted as the answer, so the store is asked
  // each time.
  const prices = await queryClient
    .fetchQuery({ queryKey, queryFn: lookUp, staleTime: 0, retry: false })
    .catch((error) => {
      // Not awaited, and its own failure is dropped, so that the lookup's error is the one that
      // reaches the caller.
      queryClient.resetQueries(filter, { cancelRefetch: true }).catch(() => {});
      throw new PurchaseFlowError('store_price_unavailable', error);
    });
  // Has to come before the checks below, because they throw.
  queryClient.setQueriesData(filter, prices);

  if (!expectedPrice || !readPriceQuote(entryIn(prices))) {
    const cause = new Error('A complete displayed Apple price is required');
    throw new PurchaseFlowError('store_price_unavailable', cause);
  }
  // A change seen in the single lookup counts even if the whole list then shows the old price
  // again.
  if (hasChanged || !isExpectedIn(prices)) {
    const cause = new Error('Apple price changed; confirm the updated quote');
    throw new PurchaseFlowError('store_price_changed', cause);
  }
}
