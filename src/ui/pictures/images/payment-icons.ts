/*
 * Binds payment glyphs to colours of their own through vectorIcon, which a caller can still
 * override with the color prop.
 */
import { PALETTE } from '../../look/colors';
import { checkmarkCircle } from '../glyphs/checkmark-circle';
import { flash } from '../glyphs/flash';
import { logoAlipay } from '../glyphs/logo-alipay';
import { logoWechat } from '../glyphs/logo-wechat';
import { ribbon } from '../glyphs/ribbon';
import { vectorIcon } from './vector-icon';

/**
 * Built once at module load, so the entries stay the same components between renders.
 */
export const paymentIcons = {
  alipay: vectorIcon(logoAlipay, '#1677FF'),
  check: vectorIcon(checkmarkCircle, PALETTE.brand),
  popularBadge: vectorIcon(ribbon, PALETTE.pink),
  popularLightning: vectorIcon(flash, '#FFB020'),
  wechatPay: vectorIcon(logoWechat, '#07C160'),
} as const;
