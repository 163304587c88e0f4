import { keepFormats } from './kept-formats';

const formatsOf = keepFormats(Intl.NumberFormat);

/**
 * Grouped alike for every reader, whatever their language: prices, balances and counts stand side by side, and money
 * comes from the stores as 1,280.50. With up to three decimals, or with exactly so many.
 */
export const formatNumber = (value: number, decimals?: number): string =>
  formatsOf('en', { minimumFractionDigits: decimals, maximumFractionDigits: decimals }).format(value);

/** A sum of coins within a text. Beside a picture of the coin it is a `CoinAmount`. */
export const formatCoins = (coins: number | null | undefined, decimals?: number): string =>
  typeof coins === 'number' ? formatNumber(coins, decimals) : '--';

/** A sum of money, without its currency: whole, or to the cent. */
export const formatMoney = (amount: number, decimals = Number.isInteger(amount) ? 0 : 2): string =>
  formatNumber(amount, decimals);
