/*
 * Pairs each payment glyph with its fixed colour, so callers pick a finished icon by key. The
 * icons are made once, when the module loads.
 */
import { checkmarkCircle } from '../glyphs/checkmark-circle';
import { flash } from '../glyphs/flash';
import { logoAlipay } from '../glyphs/logo-alipay';
import { logoWechat } from '../glyphs/logo-wechat';
import { ribbon } from '../glyphs/ribbon';
import { vectorIcon } from './vector-icon';

export const paymentIcons = {
  alipay: vectorIcon(logoAlipay, '#1677FF'),
  check: vectorIcon(checkmarkCircle, '#8D35FF'),
  popularBadge: vectorIcon(ribbon, '#FC65B0'),
  popularLightning: vectorIcon(flash, '#FFB020'),
  wechatPay: vectorIcon(logoWechat, '#07C160'),
} as const;
