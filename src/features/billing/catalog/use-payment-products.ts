/*
 * Joins two queries: the catalogue from the server, and the store's prices for those of its
 * products that the store sells. The second depends on the first, which supplies its key and its
 * products. Labels and quotes are kept by store product id and worked out again when either answer
 * changes. A failed price lookup is reported apart from a catalogue error, so the catalogue can be
 * shown without it.
 */
import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import { appInfo } from '@/platform/app-info';
import { listPaymentProducts } from '../purchase/payments.service';
import { STORE_PROVIDER } from '../store/store-purchases';
import { getRechargeProductAvailability } from './availability';
import { PAYMENT_PRODUCTS_QUERY_KEY } from './query-keys';
import {
  entriesOf,
  fetchRechargeNativePrices,
  getNativeRechargePriceQueryKey,
  type PriceQuote,
  readPriceQuote,
} from './recharge-price.service';

/** The recharge catalogue, with the store's own prices for what is sold there. */
export function usePaymentProducts({ enabled = true }: { enabled?: boolean } = {}) {
  const { platform } = appInfo;
  const catalog = useQuery({
    queryKey: [...PAYMENT_PRODUCTS_QUERY_KEY, platform],
    queryFn: () => listPaymentProducts(platform),
    enabled,
  });
  const listed = catalog.data?.products;
  const { allowStoreProducts } = getRechargeProductAvailability();
  const storeProducts =
    listed?.filter(({ provider }) => allowStoreProducts && provider === STORE_PROVIDER) ?? [];
  // Without store products the price query is switched off, and its loading and error flags are
  // held at false.
  const hasStoreProducts = storeProducts.length > 0;
  const prices = useQuery({
    queryKey: getNativeRechargePriceQueryKey(platform, storeProducts),
    queryFn: () => fetchRechargeNativePrices(platform, storeProducts),
    enabled: enabled && hasStoreProducts,
    retry: false,
  });

  const priced = useMemo(() => {
    const nativePriceLabels: Record<string, string> = {};
    const nativePriceQuotes: Record<string, PriceQuote> = {};
    for (const entry of entriesOf(prices.data)) {
      // A label needs only the display text, while a quote also needs the currency and the number,
      // so an entry may have the first without the second.
      const [label, quote] = [entry.displayPrice?.trim(), readPriceQuote(entry)];
      if (label) nativePriceLabels[entry.id] = label;
      if (quote) nativePriceQuotes[entry.id] = quote;
    }
    // A Google product is dropped only once prices are there and give it no label. Until then it
    // stays in the list, as products of other providers always do.
    const products = (listed ?? []).filter(
      ({ provider, storeProductId }) =>
        !prices.data || provider !== 'google' || nativePriceLabels[storeProductId],
    );
    return { products, nativePriceLabels, nativePriceQuotes };
  }, [listed, prices.data]);

  return {
    ...priced,
    isLoading: catalog.isLoading,
    error: catalog.isLoadingError ? catalog.error : null,
    isNativePriceLoading: hasStoreProducts && prices.isLoading,
    isNativePriceError: hasStoreProducts && prices.isError,
    // Waits for both but returns the catalogue's result alone. A price lookup that is already
    // running is joined, not started over.
    async refetch() {
      const [result] = await Promise.all([
        catalog.refetch(),
        hasStoreProducts && prices.refetch({ cancelRefetch: false }),
      ]);
      return result;
    },
  };
}
