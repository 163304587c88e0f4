/*
 * Gives the payment pages their bitmaps under one constant table.
 */
import balanceBackground from '@/assets/payment/balance-bg.webp';
import walletBalanceMascot from '@/assets/payment/wallet-balance-mascot.webp';

export const paymentImages = {
  balanceBackground,
  walletBalanceMascot,
} as const;
