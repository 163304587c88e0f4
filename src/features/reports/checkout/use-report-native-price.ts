import type { ReportPurchaseMethod } from '@orlavo/shared-types/report-catalog';
import { useQuery } from '@tanstack/react-query';
import { fetchNativeProducts } from '@/features/billing/public/report-payments';

const isStoreMethod = (method: string | null | undefined) => method === 'apple' || method === 'google';

async function fetchStorePrice(storeProductId: string): Promise<string | null> {
  const { consumables, subscriptions } = await fetchNativeProducts([
    { storeProductId, productType: 'consumable' },
  ]);
  const product = [...consumables, ...subscriptions].find(({ id }) => id === storeProductId);
  return product?.displayPrice?.trim() || null;
}

interface StoreProduct {
  method: ReportPurchaseMethod | null | undefined;
  storeProductId?: string | null;
}

/** A report's price as the store writes it. */
export function useReportNativePrice({ method, storeProductId }: StoreProduct) {
  const provider = isStoreMethod(method) ? method : null;
  const productId = storeProductId?.trim() ?? '';
  const enabled = provider !== null && productId !== '';
  const { data, isPending } = useQuery({
    queryKey: ['reports', 'native-price', provider, productId],
    queryFn: () => fetchStorePrice(productId),
    enabled,
    retry: false,
  });
  return {
    displayPrice: data ?? null,
    isLoading: enabled && isPending,
    isUnavailable: enabled && !isPending && !data,
  };
}
export type ReportNativePrice = ReturnType<typeof useReportNativePrice>;
