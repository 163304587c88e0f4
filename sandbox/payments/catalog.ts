/*
 * Derives the coin products of all three providers from one table of packs. The provider decides
 * the platform and the currency, while keys and store ids are the same everywhere, so a lookup
 * needs the provider as well. Prices stay whole numbers in minor units and are divided only for
 * display.
 */
import type { PaymentProductProvider, PaymentProductSummary } from '@orlavo/shared-types/payment';

/**
 * Both prices count hundredths: 490 sen is shown as RM 4.90, and 600 fen as ¥6.00.
 */
const PACKS = [
  { coins: 60, sen: 490, fen: 600 },
  { coins: 300, sen: 2290, fen: 3000 },
  { coins: 620, sen: 4490, fen: 6000 },
  { coins: 1280, sen: 8990, fen: 12_800 },
  { coins: 3280, sen: 21_990, fen: 32_800 },
  { coins: 6480, sen: 41_990, fen: 64_800 },
];

export const inYuan = (fen: number) => `¥${(fen / 100).toFixed(2)}`;

export interface CoinProduct extends PaymentProductSummary {
  coins: number;
  priceSnapshot: { displayPrice: string; amountMinor: number };
}

const productsOf = (provider: PaymentProductProvider) =>
  PACKS.map(
    ({ coins, sen, fen }): CoinProduct => ({
      productKey: `coins_${coins}`,
      provider,
      platform: provider === 'apple' ? 'ios' : 'android',
      storeProductId: `orlavo.coins.${coins}`,
      productType: 'consumable',
      benefitType: 'coins',
      coins,
      entitlementCode: null,
      durationUnit: null,
      durationCount: null,
      status: 'active',
      priceSnapshot:
        provider === 'cn-provider'
          ? { displayPrice: inYuan(fen), amountMinor: fen }
          : { displayPrice: `RM ${(sen / 100).toFixed(2)}`, amountMinor: sen },
      metadata: null,
    }),
  );

/**
 * Three providers times six packs make 18 products, built once on loading.
 */
export const COIN_PRODUCTS = (['google', 'cn-provider', 'apple'] as const).flatMap(productsOf);

/** By its key or by its id in the store. */
export const coinProduct = (provider: PaymentProductProvider, name: string) =>
  COIN_PRODUCTS.find(
    (one) => one.provider === provider && [one.productKey, one.storeProductId].includes(name),
  );

export const titleOf = ({ coins }: CoinProduct) => `${coins} ORLAVO Coins`;
