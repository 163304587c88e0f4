/*
 * Gathers the withdrawal screens' bundled pictures under names without the files' common prefix.
 * Each import is a static path, so a renamed file must be changed here too.
 */
import balanceCardBackground from '@/assets/master/withdraw/withdraw-balance-card-bg.webp';
import bankTag from '@/assets/master/withdraw/withdraw-bank-tag.webp';
import confirmBankBadge from '@/assets/master/withdraw/withdraw-confirm-bank-badge.webp';
import confirmRmBadge from '@/assets/master/withdraw/withdraw-confirm-rm-badge.webp';
import emptyMethod from '@/assets/master/withdraw/withdraw-empty-method.webp';
import masterGoldMascot from '@/assets/master/withdraw/withdraw-master-gold-mascot.webp';
import noteCrossBorder from '@/assets/master/withdraw/withdraw-note-cross-border.webp';
import noteLocalBanks from '@/assets/master/withdraw/withdraw-note-local-banks.webp';
import noteMinAmount from '@/assets/master/withdraw/withdraw-note-min-amount.webp';

/**
 * Badges belong to the confirmation and the three note pictures to the hints; their keys share a
 * prefix for that reason.
 */
export const masterWithdrawImages = {
  balanceCardBackground,
  emptyMethod,
  masterGoldMascot,
  bankTag,
  confirmBankBadge,
  confirmRmBadge,
  noteCrossBorder,
  noteLocalBanks,
  noteMinAmount,
} as const;
