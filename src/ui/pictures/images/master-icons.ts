/*
 * Names glyphs by what they mean on the masters' screens, so that a screen asks for priceNotice
 * and not for a price tag. Each is made once, at load.
 */
import { callOutline } from '../glyphs/call-outline';
import { cashOutline } from '../glyphs/cash-outline';
import { chatbubbleEllipsesOutline } from '../glyphs/chatbubble-ellipses-outline';
import { pricetagOutline } from '../glyphs/pricetag-outline';
import { trendingDownOutline } from '../glyphs/trending-down-outline';
import { walletOutline } from '../glyphs/wallet-outline';
import { vectorIcon } from './vector-icon';

/**
 * No entry passes a colour, so all six share vectorIcon's default.
 */
export const masterIcons = {
  lowIncomeLevel: vectorIcon(trendingDownOutline),
  masterCenterWithdraw: vectorIcon(cashOutline),
  priceNotice: vectorIcon(pricetagOutline),
  textChat: vectorIcon(chatbubbleEllipsesOutline),
  voiceCall: vectorIcon(callOutline),
  wallet: vectorIcon(walletOutline),
} as const;
