export const PAYMENT_PRODUCTS_QUERY_KEY = ['payments', 'products'] as const;
// Under the catalogue's key, so that the prices are refreshed with it.
export const NATIVE_RECHARGE_PRICE_QUERY_KEY = [...PAYMENT_PRODUCTS_QUERY_KEY, 'native-prices'] as const;
export const PAYMENT_PURCHASE_HISTORY_QUERY_KEY = ['payments', 'purchase-history'] as const;
export const PAYMENT_ENTITLEMENTS_QUERY_KEY = ['payments', 'entitlements'] as const;
